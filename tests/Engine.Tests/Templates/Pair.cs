/*
 * Links a template has to fill, and a count of those that are filled.
 */
namespace Engine.Tests.Templates;

/// <summary>A component with links that must be there.</summary>
public partial class Pair : Component
{
    [Authored] private SceneObject _left = null!;
    /// <summary>
    /// Nullable, so leaving it out is not reported, unlike the others.
    /// </summary>
    [Authored] private Transform? _middle;
    [Authored] private Knot[] _knots = [];

    public Panel Right { get; set; } = null!;

    public int Links => (_left ? 1 : 0) + (_middle ? 1 : 0) + (Right ? 1 : 0) + _knots.Count(knot => knot.At);

    [Authored]
    public partial class Knot
    {
        public SceneObject At = null!;
    }
}
