namespace TBL.LDTriggerAction;

/// <summary>What a trigger of the level design does.</summary>
[Sheet]
public sealed partial class LDTriggerInfo
{
    [Key] public readonly int LDTriggerActionID;
    /// <summary>Network scene ids of the triggers the action concerns.</summary>
    [Length(3)] public readonly int[] LDTriggerNetworkSceneID;
    /// <summary>Delete time of the operator.</summary>
    public readonly float LDTriggerOperatorDeleteTime;
    /// <summary>Delay time of the operator.</summary>
    public readonly float LDTriggerOperatorDelayTime;
    /// <summary>Action id that deactivates it.</summary>
    public readonly int LDTriggerDeActiveActionID;
}
