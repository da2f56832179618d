using Maths;

namespace Engine;

/// <summary>States and further machines that belong together. Its first state is where it is entered by its name.</summary>
public sealed class AnimationMachine(string name)
{
    public string Name { get; } = name;

    public AnimationState[] States { get; init; } = [];

    public AnimationMachine[] Machines { get; init; } = [];

    /// <summary>Open from every state inside, before the states' own ones.</summary>
    public StateTransition[] Transitions { get; init; } = [];

    /// <summary>These hear of every state inside, and when the machine itself is entered and left.</summary>
    public StateBehaviour[] Behaviours { get; init; } = [];

    public string Path { get; private set; } = "";

    internal int NameHash { get; } = TextHash.Of(name);

    internal int PathHash { get; private set; }

    /// <summary>Its place among all machines of the layer.</summary>
    internal int Index { get; private set; }

    internal AnimationState? First => States.Length > 0 ? States[0] : Machines.Select(machine => machine.First).FirstOrDefault(first => first != null);

    internal void Link(AnimationMachine[] around, int index)
    {
        Index = index;
        Path = around.Length == 0 ? Name : $"{around[^1].Path}.{Name}";
        PathHash = TextHash.Of(Path);
    }
}
