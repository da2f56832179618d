using Maths;

namespace Engine;

/// <summary>A value by which game code steers a controller. Bools and triggers count as 0 and 1.</summary>
public sealed class AnimationParameter(string name, ParameterKind kind, float initial = 0)
{
    public string Name { get; } = name;

    public int NameHash { get; } = TextHash.Of(name);

    public ParameterKind Kind { get; } = kind;

    public float Initial { get; } = initial;
}
