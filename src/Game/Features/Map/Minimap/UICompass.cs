using Engine.UI;

namespace Game;

/// <summary>Slides a strip of headings by the way in which the own character looks.</summary>
[Waiting("The small map shows the way.")]
public sealed partial class UICompass : Component
{
    /// <summary>Its width stands for a whole turn.</summary>
    public Rect? CompassImage;

    protected override void OnFrame()
    {
        if (CompassImage && OwnPlayer.Current is { } player)
            CompassImage.AnchoredPosition = CompassImage.AnchoredPosition with { X = player.Transform.EulerAngles.Y * CompassImage.Width / 360 };
    }
}
