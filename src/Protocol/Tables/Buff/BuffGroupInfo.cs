namespace TBL.Buff;

/// <summary>Effects that the buffs of a group share.</summary>
[Sheet]
public sealed partial class BuffGroupInfo
{
    [Key] public readonly int GroupID;
    public readonly bool isGroupInfoUse;
    public readonly int GroupName;
    public readonly int GroupDescription;
    public readonly string GroupIcon;
    [Length(2)] public readonly int[] GroupStartEffects;
    [Length(2)] public readonly int[] GroupSustainEffects;
    [Length(2)] public readonly int[] GroupBreakEffects;
    public readonly int messageID;
    public readonly string messageColor;
    public readonly float messageTime;
}
