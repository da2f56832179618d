namespace TBL.ItemTable;

/// <summary>Stones that open options.</summary>
[Sheet]
public sealed partial class ItemOpenStone
{
    [Key] public readonly int ID;
    public readonly bool Immediate_change;
    public readonly int ForgeDesc;
}
