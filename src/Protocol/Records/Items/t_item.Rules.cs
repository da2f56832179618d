/*
 * Answers questions about an item from its Item row, which tbl_item finds by item_id. Derived
 * records build on these virtual methods: t_equip_item adds its lock to GetIsSell and its own row
 * to IsValidTbl, and t_consume_item starts IsValidPotion from IsValidTbl.
 */
using TBL.ItemTable;

namespace DB.game;

// Without its row an item answers 0, None, false or an empty text.
public partial class t_item
{
    /// <summary>
    /// Passed by reference to Item.Find, so that the row found can be kept here between reads.
    /// </summary>
    private Item? _tbl_item;

    public Item? tbl_item => Item.Find(item_id, ref _tbl_item);

    /// <summary>
    /// The table level alone; enchants and gems count only in GetEquipItemLevel of t_equip_item.
    /// </summary>
    public int GetGearScore() => GetBaseItemLevel();

    public virtual int GetSellCostGold() => tbl_item?.SellCostGold ?? 0;
    public virtual int GetID() => tbl_item?.ID ?? 0;
    public virtual short GetGrade() => tbl_item?.Grade ?? 0;
    /// <summary>
    /// A number, not a text, unlike GetDesc and GetIconName.
    /// </summary>
    public virtual int GetName() => tbl_item?.Name ?? 0;
    public virtual string GetDesc() => tbl_item is { } row ? RecordHost.ItemDescription(row) : "";
    public virtual string GetIconName() => tbl_item?.IconName ?? "";
    public virtual eInvenItemType GetInventoryType() => tbl_item?.InventoryType ?? eInvenItemType.None;
    public virtual eItemGroupType GetItemType() => tbl_item?.ItemGroupType ?? eItemGroupType.None;
    public virtual eItemUseType GetItemUseType() => tbl_item?.ItemUseType ?? eItemUseType.None;
    public virtual int GetBaseItemLevel() => tbl_item?.ItemLevel ?? 0;
    public virtual short GetStack() => tbl_item?.Stack ?? 0;
    public virtual bool GetIsSell() => tbl_item?.IsSell ?? false;
    public virtual eItemUseFunctionType GetItemUseFunctionType() => tbl_item?.ItemUseFunctionType ?? eItemUseFunctionType.None;
    public virtual int GetConentsPopupGroup() => tbl_item?.ConentsPopupGroup ?? 0;
    public virtual bool IsTradeable() => tbl_item?.Tradeable ?? false;
    public virtual bool IsValidTbl() => tbl_item != null;
}
