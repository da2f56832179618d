namespace TBL.PropTable;

/// <summary>A prop that gives a buff.</summary>
[Sheet]
public sealed partial class Ability
{
    [Key] public readonly int ID;
    public readonly int BuffGroupID;
    public readonly int BuffGroupApplyID;
}
