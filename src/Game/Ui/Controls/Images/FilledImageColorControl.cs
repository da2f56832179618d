using Engine.UI;

namespace Game;

/// <summary>Colours a gauge by how full it is.</summary>
[Waiting("For screens; none needs it yet.")]
public sealed partial class FilledImageColorControl : FilledImageControl
{
    public Color defaultFilledColor = new(0, 1, 0);

    /// <summary>The first that fits counts.</summary>
    public FilledColorInfo[] filledColorInfos = [];

    public void UpdateFilledColor() => Follow();

    protected override void Show(Image image, float filled)
    {
        var info = Array.Find(filledColorInfos, info => filled >= info.filledAmountMin && filled <= info.filledAmountMax);
        image.Color = info?.filledColor ?? defaultFilledColor;
    }
}
