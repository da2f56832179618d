namespace Engine.UI;

/// <summary>The room that something asks for along one axis: at least, at best, and its share of what is left over.</summary>
public readonly record struct Wish(float Min, float Preferred, float Grow = 0)
{
    public Wish Max(Wish other) => new(MathF.Max(Min, other.Min), MathF.Max(Preferred, other.Preferred), MathF.Max(Grow, other.Grow));
}
