namespace Game;

/// <summary>When a motion comes to a blow.</summary>
[Authored]
public partial class ActionActivationInfo
{
    public string triggerName = "";

    /// <summary>Seconds into the clip.</summary>
    public float activationTime;
}
