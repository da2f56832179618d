namespace TBL.ItemTable;

/// <summary>What every item has; other sheets add to the row of the same id.</summary>
[Sheet]
public sealed partial class Item
{
    [Key] public readonly int ID;
    public readonly short Grade;
    public readonly int Name;
    public readonly eInvenItemType InventoryType;
    public readonly eItemGroupType ItemGroupType;
    public readonly eItemUseType ItemUseType;
    public readonly short Stack;
    public readonly short ItemLevel;
    public readonly bool Tradeable;
    public readonly bool IsSell;
    public readonly int SellCostGold;
    public readonly eItemUseFunctionType ItemUseFunctionType;
    public readonly string IconName;
    public readonly int Desc;
    public readonly int ConentsPopupGroup;
}
