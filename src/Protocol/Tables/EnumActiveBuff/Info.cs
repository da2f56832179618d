namespace TBL.EnumActiveBuff;

/// <summary>The name of a kind of active buff.</summary>
[Sheet]
public sealed partial class Info
{
    [Key] public readonly eActiveBuffType Type;
    /// <summary>Text id of the kind's name.</summary>
    public readonly int NameID;
    public readonly short UiType;
}
