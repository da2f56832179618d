namespace TBL.ItemTable;

/// <summary>Stones that open options.</summary>
[Sheet]
public sealed partial class ItemOpenStone
{
    /// <summary>Key of the ContentsUseLink row of the stone kind.</summary>
    [Key] public readonly int ID;
    /// <summary>A change made with this stone takes effect at once.</summary>
    public readonly bool Immediate_change;
    public readonly int ForgeDesc;
}
