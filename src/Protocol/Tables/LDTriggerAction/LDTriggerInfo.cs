namespace TBL.LDTriggerAction;

/// <summary>What a trigger of the level design does.</summary>
[Sheet]
public sealed partial class LDTriggerInfo
{
    [Key] public readonly int LDTriggerActionID;
    [Length(3)] public readonly int[] LDTriggerNetworkSceneID;
    public readonly float LDTriggerOperatorDeleteTime;
    public readonly float LDTriggerOperatorDelayTime;
    public readonly int LDTriggerDeActiveActionID;
}
