using DB.game;
using TBL.ItemMake;
using TBL.ItemTable;

namespace Game;

/// <summary>A recipe with all that it takes.</summary>
public sealed class ItemMakeData
{
    public ItemMakeData(MakeInfo row, Item item, ItemTotalCounts held)
    {
        (tblMakeInfo, tblItem) = (row, item);
        tblEquipItem = item.ItemGroupType == eItemGroupType.Equipment ? EquipItem.Map_.GetValueOrDefault(item.ID) : null;
        tblMakeEnchantCondition = MakeEnchantCondition.Map_.GetValueOrDefault(row.MakeEnchantConditionID);
        if (ContentsUseLink.Map_.TryGetValue(row.MaterialEquipContentsUseLinkID, out var piece)) needEquipmentMaterial = new ItemMakeNeedMaterialData(piece, 1, held);
        for (var i = 0; i < row.MaterialContentsUseLinkID.Length; i++)
            if (ContentsUseLink.Map_.TryGetValue(row.MaterialContentsUseLinkID[i], out var link)) needConsumeMaterialList.Add(new ItemMakeNeedMaterialData(link, row.Count[i], held));
    }

    public MakeInfo tblMakeInfo { get; }

    public Item tblItem { get; }

    public EquipItem? tblEquipItem { get; }

    /// <summary>Which levels of enchant the piece of material may have.</summary>
    public MakeEnchantCondition? tblMakeEnchantCondition { get; }

    /// <summary>The piece of equipment that is turned into something better; none for most recipes.</summary>
    public ItemMakeNeedMaterialData? needEquipmentMaterial { get; }

    public List<ItemMakeNeedMaterialData> needConsumeMaterialList { get; } = [];

    /// <summary>For how many the materials suffice.</summary>
    public int canMakeCount
    {
        get
        {
            var least = needEquipmentMaterial?.canMakeCount ?? int.MaxValue;
            foreach (var need in needConsumeMaterialList) least = Math.Min(least, need.canMakeCount);
            return least == int.MaxValue ? 0 : least;
        }
    }

    public bool EquipItemContains(int itemId) => needEquipmentMaterial?.Link.Contains(itemId) == true;

    /// <summary>Lets a blueprint save material, where the recipe allows it.</summary>
    /// <param name="ratio">The share that is left; 1 without a blueprint.</param>
    public void Reduce(float ratio)
    {
        for (var i = 0; i < needConsumeMaterialList.Count; i++)
            needConsumeMaterialList[i].reduceRatio = tblMakeInfo.isPaperApply.ElementAtOrDefault(i) ? ratio : 1;
    }
}
