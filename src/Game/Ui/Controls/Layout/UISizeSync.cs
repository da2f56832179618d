using System.Numerics;
using Engine.UI;

namespace Game;

/// <summary>Keeps its rectangle as large as another, or larger by a margin.</summary>
[Waiting("For screens; none needs it yet.")]
public sealed partial class UISizeSync : UIComponent
{
    public Rect? syncTarget;
    public Vector2 additionalSize;
    public bool syncWidth = true;
    public bool syncHeight = true;

    protected override void OnFrame()
    {
        if (syncTarget == null) return;
        var wanted = syncTarget.SizeDelta + additionalSize;
        Rect.SizeDelta = new Vector2(syncWidth ? wanted.X : Rect.SizeDelta.X, syncHeight ? wanted.Y : Rect.SizeDelta.Y);
    }
}
