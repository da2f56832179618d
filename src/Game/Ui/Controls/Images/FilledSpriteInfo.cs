namespace Game;

/// <summary>The sprite of a gauge between two shares.</summary>
[Authored]
public sealed partial class FilledSpriteInfo
{
    public float filledAmountMin;
    public float filledAmountMax = 0.3f;
    public Sprite? filledSprite;
}
