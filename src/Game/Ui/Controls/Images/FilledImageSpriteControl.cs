using Engine.UI;

namespace Game;

/// <summary>Gives a gauge another sprite by how full it is.</summary>
[Waiting("For screens; none needs it yet.")]
public sealed partial class FilledImageSpriteControl : FilledImageControl
{
    public Sprite? defaultFilledSprite;

    /// <summary>The first that fits counts.</summary>
    public FilledSpriteInfo[] filledSpriteInfos = [];

    public void UpdateFilledSprite() => Follow();

    protected override void Show(Image image, float filled)
    {
        var info = Array.Find(filledSpriteInfos, info => filled >= info.filledAmountMin && filled <= info.filledAmountMax);
        image.Sprite = info is null ? defaultFilledSprite : info.filledSprite;
    }
}
