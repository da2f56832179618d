using TBL.ItemTable;

namespace TBL.ItemEnchant;

public sealed partial class ItemEnchantGroup
{
    public ItemEnchantInfo? tblItemEnchantInfo => ItemEnchantInfo.Find(ItemEnchantInfoID);

    public int MaxEnchantTryCount => tblItemEnchantInfo?.MaxEnchantTryCount ?? 0;
    public int MaxEnchantLevel => tblItemEnchantInfo?.MaxEnchantLv ?? 0;
    public int RequireCountDownBonusCash => tblItemEnchantInfo?.RequireCountDownBonusCash ?? 0;
    public float ItemLevelCoefficient => tblItemEnchantInfo?.ItemLevelCoefficient ?? 0;

    /// <summary>A stat of a piece without enchant, and what the level changes it by.</summary>
    public (decimal Base, decimal Enchant) GetEnchantStatValue(EquipItem? tblEquipItem, int enchantLevel, eStatType statType)
    {
        if (tblEquipItem == null) return (0, 0);
        var level = ItemEnchantStat.FindLevel(EnchantStatGroupID, enchantLevel);
        return ((decimal)tblEquipItem.GetBaseStatValue(statType), (decimal)(level?.GetBaseStatValue(statType) ?? 0));
    }

    /// <summary>A stat of an enchanted piece. Counted in decimals, so that a tenth of 100 is 10 and no hair more.</summary>
    public float CalculateStatValue(EquipItem? tblEquipItem, int enchantLevel, eStatType statType)
    {
        var (value, enchant) = GetEnchantStatValue(tblEquipItem, enchantLevel, statType);
        if (value == 0 && enchant == 0) return 0;
        return (float)(double)(EnchantStatApplyType switch
        {
            eItemEnchantLevelApplyType.Add => value + enchant,
            eItemEnchantLevelApplyType.AddRatio => value + value * enchant,
            _ => 0,
        });
    }
}
