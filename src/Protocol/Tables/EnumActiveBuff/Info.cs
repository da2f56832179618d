namespace TBL.EnumActiveBuff;

/// <summary>The name of a kind of active buff.</summary>
[Sheet]
public sealed partial class Info
{
    [Key] public readonly eActiveBuffType Type;
    public readonly int NameID; // text id of the kind's name
    public readonly short UiType;
}
