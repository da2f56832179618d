namespace TBL.ItemTable;

/// <summary>What every item has; other sheets add to the row of the same id.</summary>
[Sheet]
public sealed partial class Item
{
    [Key] public readonly int ID;
    public readonly short Grade;
    /// <summary>Text id of the item's name.</summary>
    public readonly int Name;
    public readonly eInvenItemType InventoryType;
    /// <summary>Which kind of character record holds the item.</summary>
    public readonly eItemGroupType ItemGroupType;
    /// <summary>What using the item does.</summary>
    public readonly eItemUseType ItemUseType;
    /// <summary>Most units one inventory slot holds.</summary>
    public readonly short Stack;
    public readonly short ItemLevel;
    /// <summary>The item may be sold on the trade market.</summary>
    public readonly bool Tradeable;
    /// <summary>The item may be sold to the shop.</summary>
    public readonly bool IsSell;
    /// <summary>Gold paid for one unit when the item is sold to the shop.</summary>
    public readonly int SellCostGold;
    /// <summary>How the item detail popup uses the item.</summary>
    public readonly eItemUseFunctionType ItemUseFunctionType;
    /// <summary>Name of the item's icon sprite.</summary>
    public readonly string IconName;
    /// <summary>Message id of the item's description.</summary>
    public readonly int Desc;
    /// <summary>Content-notice group of the item.</summary>
    public readonly int ConentsPopupGroup;
}
