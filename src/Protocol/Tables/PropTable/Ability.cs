namespace TBL.PropTable;

/// <summary>A prop that gives a buff.</summary>
[Sheet]
public sealed partial class Ability
{
    /// <summary>The table id of a buff pick-up prop.</summary>
    [Key] public readonly int ID;
    /// <summary>GroupID of the TBL.Buff.BuffGroupInfo row that the prop grants.</summary>
    public readonly int BuffGroupID;
    public readonly int BuffGroupApplyID;
}
