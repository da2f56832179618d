using TBL.ItemTable;

namespace Game;

/// <summary>What a recipe takes of a material that several items satisfy.</summary>
public sealed class ItemMakeNeedMaterialData(ContentsUseLink link, int need, ItemTotalCounts held)
{
    private readonly int[] _items = [.. link.TradeableItemID.Concat(link.NonTradeableItemID).Where(static id => id > 0).Distinct()];

    public ContentsUseLink Link => link;

    /// <summary>The share that is left of the need; less than 1 with a blueprint.</summary>
    public float reduceRatio { get; set; } = 1;

    public int displayItemId { get; } = link.GetDisplayItemId();

    public int needCount => MakePaper.Reduce(need, reduceRatio);

    /// <summary>The blueprint saves some of it; a small need may stay as it is.</summary>
    public bool IsReduced => needCount < need;

    public int totalCount
    {
        get
        {
            var total = 0;
            foreach (var item in _items) total += held[item];
            return total;
        }
    }

    /// <summary>For how often it suffices.</summary>
    public int canMakeCount => totalCount < 1 || needCount < 1 ? 0 : totalCount / needCount;

    /// <summary>Whether it is a piece of equipment, of which the player chooses one.</summary>
    public bool IsEquipment => Item.Map_.GetValueOrDefault(displayItemId)?.ItemGroupType == eItemGroupType.Equipment;
}
