using Maths;

namespace Engine;

/// <summary>One motion of a controller: a clip, or several that are blended by a parameter.</summary>
public sealed class AnimationState(string name)
{
    public string Name { get; } = name;

    public string Tag { get; init; } = "";

    /// <summary>One clip, or one for each of <see cref="BlendAt"/>. A state without clips lasts one second.</summary>
    public AnimationClip[] Clips { get; init; } = [];

    /// <summary>The float that chooses between the clips.</summary>
    public string BlendBy { get; init; } = "";

    /// <summary>The parameter's value at which each clip plays alone, in rising order.</summary>
    public float[] BlendAt { get; init; } = [];

    public float Speed { get; init; } = 1;

    /// <summary>A float that the speed is multiplied by.</summary>
    public string SpeedBy { get; init; } = "";

    /// <summary>A float, 0 to 1, that the state's time follows instead of running by itself.</summary>
    public string TimeBy { get; init; } = "";

    public StateTransition[] Transitions { get; init; } = [];

    /// <summary>Copied for each animator.</summary>
    public StateBehaviour[] Behaviours { get; init; } = [];

    public StateEvent[] Events { get; init; } = [];

    /// <summary>Names of layer, machines and state with dots between them.</summary>
    public string Path { get; private set; } = "";

    public int NameHash { get; } = TextHash.Of(name);

    public int PathHash { get; private set; }

    internal int TagHash { get; private set; }

    internal int BlendHash { get; private set; }

    internal int SpeedHash { get; private set; }

    internal int TimeHash { get; private set; }

    internal bool Loops => Clips.Length > 0 && Clips[0].Loop;

    /// <summary>Its place among all states of the layer.</summary>
    internal int Index { get; private set; }

    /// <summary>The machines around the state, the layer's own first.</summary>
    internal AnimationMachine[] Machines { get; private set; } = [];

    internal void Link(AnimationMachine[] machines, int index)
    {
        if (BlendAt.Length > 0 && BlendAt.Length != Clips.Length)
            throw new ArgumentException($"{Name} blends {Clips.Length} clips at {BlendAt.Length} values.");
        Machines = machines;
        Index = index;
        Path = $"{machines[^1].Path}.{Name}";
        PathHash = TextHash.Of(Path);
        TagHash = HashOrNone(Tag);
        BlendHash = HashOrNone(BlendBy);
        SpeedHash = HashOrNone(SpeedBy);
        TimeHash = HashOrNone(TimeBy);
    }

    private static int HashOrNone(string name) => name.Length == 0 ? 0 : TextHash.Of(name);
}
