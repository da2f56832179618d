/*
 * Adds up reported heights and makes the scroll content that tall, starting again from zero after
 * each exit.
 */
using System.Numerics;
using Engine.UI;

namespace Game;

/// <summary>A module whose list grows by the heights that its elements report.</summary>
[Authored]
public partial class BasePreferredSizeUIModule : SimpleUIModule
{
    public ScrollView? _scrollrect;

    private float _contentSize;

    public virtual BaseScrollItem[]? GetElementArray(int count) => null;

    /// <summary>
    /// Each call adds to the total: reports of 40 and 60 give 100, and an element reporting twice
    /// counts twice.
    /// </summary>
    public void OnPreferredContentsSize(float preferredSize)
    {
        if (_scrollrect == null || _scrollrect.Content == null) return;
        _contentSize += preferredSize;
        _scrollrect.Content.SizeDelta = new Vector2(0, _contentSize);
    }

    public override void OnExitModule()
    {
        _contentSize = 0;
        base.OnExitModule();
    }

    public override void OnDestroyModule()
    {
        _scrollrect = null;
        base.OnDestroyModule();
    }
}
