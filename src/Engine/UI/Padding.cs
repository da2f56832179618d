namespace Engine.UI;

/// <summary>Room kept free inside a rectangle's edges.</summary>
public readonly record struct Padding(int Left, int Right, int Top, int Bottom)
{
    public Padding(int all) : this(all, all, all, all) { }

    /// <summary>Both sides along an axis: 0 for left and right, 1 for top and bottom.</summary>
    internal int Both(int axis) => axis == 0 ? Left + Right : Top + Bottom;

    /// <summary>The side where lines begin: left or top.</summary>
    internal int First(int axis) => axis == 0 ? Left : Top;
}
