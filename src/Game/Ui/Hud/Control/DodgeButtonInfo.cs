using Engine.UI;

namespace Game;

/// <summary>Shows how often the character can still dodge.</summary>
public partial class DodgeButtonInfo : UIControlButtonInfo
{
    [Authored] private Image guageImage = null!;
    [Authored] private Image iconImage = null!;

    /// <summary>How much of the gauge shows without any point, and with all of them.</summary>
    [Authored] private float startPosition;
    [Authored] private float endPosition = 1;

    /// <summary>The icon while the points do not suffice.</summary>
    [Authored] private Color disableColor = new(1, 0, 0);

    /// <summary>A dodge was asked for. The points that it takes show by themselves.</summary>
    public void SetDodge() { }

    protected override void OnCreated() => Owner.EnsureComponent<CanvasGroup>();

    protected override void OnFrame()
    {
        if (OwnPlayer.Current is not { } player) return;
        var (points, most) = (player.Battle.EvadePoint, player.Stat.EvadeMaxPoint);
        guageImage.FillAmount = float.Lerp(startPosition, endPosition, most > 0 ? Math.Clamp(points / most, 0, 1) : 0);
        iconImage.Color = points >= player.Stat.EvadeUsePoint ? Color.White : disableColor;
    }
}
