namespace TBL.LDTriggerAction;

/// <summary>What a trigger of the level design does.</summary>
[Sheet]
public sealed partial class LDTriggerInfo
{
    [Key] public readonly int LDTriggerActionID;
    [Length(3)] public readonly int[] LDTriggerNetworkSceneID; // network scene ids of the triggers the action concerns
    public readonly float LDTriggerOperatorDeleteTime; // delete time of the operator
    public readonly float LDTriggerOperatorDelayTime; // delay time of the operator
    public readonly int LDTriggerDeActiveActionID; // action id that deactivates it
}
