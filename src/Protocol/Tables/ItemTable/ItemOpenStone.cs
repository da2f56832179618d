namespace TBL.ItemTable;

/// <summary>Stones that open options.</summary>
[Sheet]
public sealed partial class ItemOpenStone
{
    [Key] public readonly int ID; // key of the ContentsUseLink row of the stone kind
    public readonly bool Immediate_change; // a change made with this stone takes effect at once
    public readonly int ForgeDesc;
}
