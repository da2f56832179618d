namespace TBL.PropTable;

/// <summary>A prop that gives a buff.</summary>
[Sheet]
public sealed partial class Ability
{
    [Key] public readonly int ID; // the table id of a buff pick-up prop
    public readonly int BuffGroupID; // GroupID of the TBL.Buff.BuffGroupInfo row that the prop grants
    public readonly int BuffGroupApplyID;
}
