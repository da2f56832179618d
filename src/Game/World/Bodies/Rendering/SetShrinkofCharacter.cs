namespace Game;

/// <summary>Makes all parts of a character a little thinner or thicker.</summary>
public sealed partial class SetShrinkofCharacter : Component
{
    public float minShirink = -1;
    public float _minshirink = -1;
    public float maxShirink = 1;
    public float _maxshirink = 1;

    /// <summary>Below 0 thicker, above 0 thinner.</summary>
    public float shirink;

    public float _shrink;

    /// <summary>The setting as shaders read it.</summary>
    internal float Effective => shirink < 0 ? shirink * minShirink * -0.5f : shirink * maxShirink;
}
