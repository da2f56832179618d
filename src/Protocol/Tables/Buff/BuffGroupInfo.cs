namespace TBL.Buff;

/// <summary>Effects that the buffs of a group share.</summary>
[Sheet]
public sealed partial class BuffGroupInfo
{
    [Key] public readonly int GroupID;
    public readonly bool isGroupInfoUse; // the group acts as one
    public readonly int GroupName; // text id of the group's name
    public readonly int GroupDescription; // text id of the group's description
    public readonly string GroupIcon; // sprite name of the group's icon
    [Length(2)] public readonly int[] GroupStartEffects; // effect-information ids played when a buff of the group starts
    [Length(2)] public readonly int[] GroupSustainEffects; // effect-information ids kept while it lasts
    [Length(2)] public readonly int[] GroupBreakEffects; // effect-information ids played when it ends or breaks
    public readonly int messageID;
    public readonly string messageColor;
    public readonly float messageTime;
}
