/*
 * Answers whether the character may draw a free costume or make one, from the costume tables and
 * the character's own rows. Both checks refuse a class listed in NonApplyClassType; neither
 * changes anything.
 */
using TBL.Costume;

namespace DB.game;

public partial class PCTables
{
    /// <summary>Whether a costume can be drawn for free now; for None, of any kind.</summary>
    public bool CanFreeCostumeGacha(eWearingCostumeType wearingCostumeType_)
    {
        var (player, now) = (RecordHost.Player.character, RecordHost.Now());
        // Only the first row sets the waiting time, and an empty table means no free draw. Waiting
        // exactly that long is enough: with 24 hours, a draw 23 hours ago still blocks.
        if (CostumeGatchaBasicInfo.Array_ is not [var basic, ..] || now - player.last_free_costume_gacha_date < basic.FreeGatchaRefreshTime) return false;
        foreach (var gacha in CostumeGatcha.Array_)
            if ((wearingCostumeType_ == eWearingCostumeType.None || gacha.CostumeCategory == wearingCostumeType_)
                && gacha.SellPeriodStartDate <= now && now <= gacha.SellPeriodEndDate
                && !gacha.NonApplyClassType.Contains(player.class_type)) return true;
        return false;
    }

    /// <summary>Whether the character can wear the costume and has what making it takes.</summary>
    public bool CanMakeCostume(CostumeMake costumeMake_) => !costumeMake_.NonApplyClassType.Contains(class_type)
        && (!costumeMake_.IsClassItemGroup || HasCostumeFor(class_type, costumeMake_.CostumeID))
        && costumeMake_.MaterialID.Zip(costumeMake_.Quantity).All(material => CountOf(material.First) >= material.Second);

    /// <summary>
    /// A class group holds one costume per class, so some row must match both group and wearer.
    /// </summary>
    private static bool HasCostumeFor(eCharacterClassType wearer, int group) =>
        Array.Exists(TBL.ItemTable.Costume.Array_, costume => costume.ClassItemGroupID == group && costume.EquipClassType == wearer);

    /// <summary>
    /// Adds up all stacks of the item: stacks of 30 and 15 cover a need of 40.
    /// </summary>
    private int CountOf(int itemId) => consume_inventory.Where(item => item.item_id == itemId).Sum(item => item.count);
}
