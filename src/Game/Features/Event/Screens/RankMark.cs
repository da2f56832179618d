using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>A rank: a medal for the first three, a text for all others.</summary>
public sealed partial class RankMark : Component
{
    private const int TOP_RANK = 3;

    [Authored] private Image _rankImg = null!;
    [Authored] private TextGraphic _rankText = null!;

    /// <param name="text">Tells the rank, or the ranks.</param>
    public void Show(int rank, string text, bool isSingle = true)
    {
        var hasMedal = isSingle && rank is > 0 and <= TOP_RANK;
        _rankImg.Show(hasMedal);
        _rankText.Show(!hasMedal);
        if (hasMedal) _rankImg.ShowSprite(Global.UIManager.GetIconSpriteAtlas("AT_Exchange", $"UIT_Mark{rank}", true));
        else _rankText.Text = text;
    }
}
