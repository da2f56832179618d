using Maths;

namespace Engine;

/// <summary>A way from one state into another, taken when all its conditions hold.</summary>
public sealed class StateTransition
{
    /// <summary>The name or path of a state, or of a machine, whose first state is entered then.</summary>
    public required string To { get; init; }

    public TransitionCondition[] Conditions { get; init; } = [];

    /// <summary>How often the state must have played through before the way opens, such as 1 or 0.8; 0 opens it at once.</summary>
    public float After { get; init; }

    /// <summary>Length of the cross-fade, in seconds or as a share of the left state's length.</summary>
    public float Fade { get; init; } = 0.1f;

    public bool FadeIsShare { get; init; }

    /// <summary>Where the entered state begins, 0 to 1.</summary>
    public float StartAt { get; init; }

    /// <summary>Lets a machine's transition start the state anew that plays already.</summary>
    public bool Again { get; init; }

    internal AnimationState Target { get; private set; } = null!;

    internal int NameHash { get; private set; }

    internal void Link(string from, AnimationState target)
    {
        Target = target;
        NameHash = TextHash.Of($"{from} -> {target.Path}");
    }
}
