namespace Engine;

/// <summary>Switches an object on or off, or calls a method, when a state reaches a time.</summary>
public sealed class StateEvent
{
    /// <summary>Seconds into the state's clip.</summary>
    public float Time { get; init; }

    /// <summary>Path below the animator's object; empty for the object itself.</summary>
    public string Target { get; init; } = "";

    /// <summary>Set for a switch. Entering the state late applies the switches before that time, but calls nothing.</summary>
    public bool? Active { get; init; }

    /// <summary>A public method without parameters of one of the target's components.</summary>
    public string Method { get; init; } = "";
}
