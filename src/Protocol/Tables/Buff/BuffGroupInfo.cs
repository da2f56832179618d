namespace TBL.Buff;

/// <summary>Effects that the buffs of a group share.</summary>
[Sheet(IsNamed = true)]
public sealed partial class BuffGroupInfo
{
    [Key] public readonly int GroupID;
    /// <summary>The group acts as one.</summary>
    public readonly bool isGroupInfoUse;
    /// <summary>Text id of the group's name.</summary>
    public readonly int GroupName;
    /// <summary>Text id of the group's description.</summary>
    public readonly int GroupDescription;
    /// <summary>Sprite name of the group's icon.</summary>
    public readonly string GroupIcon;
    /// <summary>Effect-information ids played when a buff of the group starts.</summary>
    [Length(2)] public readonly int[] GroupStartEffects;
    /// <summary>Effect-information ids kept while it lasts.</summary>
    [Length(2)] public readonly int[] GroupSustainEffects;
    /// <summary>Effect-information ids played when it ends or breaks.</summary>
    [Length(2)] public readonly int[] GroupBreakEffects;
    public readonly int messageID;
    public readonly string messageColor;
    public readonly float messageTime;
}
