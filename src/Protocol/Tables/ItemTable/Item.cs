namespace TBL.ItemTable;

/// <summary>What every item has; other sheets add to the row of the same id.</summary>
[Sheet]
public sealed partial class Item
{
    [Key] public readonly int ID;
    public readonly short Grade;
    public readonly int Name; // text id of the item's name
    public readonly eInvenItemType InventoryType;
    public readonly eItemGroupType ItemGroupType; // which kind of character record holds the item
    public readonly eItemUseType ItemUseType; // what using the item does
    public readonly short Stack; // most units one inventory slot holds
    public readonly short ItemLevel;
    public readonly bool Tradeable; // the item may be sold on the trade market
    public readonly bool IsSell; // the item may be sold to the shop
    public readonly int SellCostGold; // gold paid for one unit when the item is sold to the shop
    public readonly eItemUseFunctionType ItemUseFunctionType; // how the item detail popup uses the item
    public readonly string IconName; // name of the item's icon sprite
    public readonly int Desc; // message id of the item's description
    public readonly int ConentsPopupGroup; // content-notice group of the item
}
