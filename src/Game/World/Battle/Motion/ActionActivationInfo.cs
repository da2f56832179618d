namespace Game;

/// <summary>When a motion comes to a blow.</summary>
[Authored]
public partial class ActionActivationInfo
{
    public string triggerName = "";

    /// <summary>Seconds into the clip.</summary>
    public float activationTime;

    /// <summary>Whether it lies between two looks at the clip, also across the end of one that repeats.</summary>
    public bool IsDue(float previous, float now) =>
        now >= previous ? activationTime >= previous && activationTime <= now : activationTime <= now || activationTime >= previous;
}
