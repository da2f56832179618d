using TBL.Costume;

namespace DB.game;

public partial class PCTables
{
    /// <summary>Whether a costume can be drawn for free now; for None, of any kind.</summary>
    public bool CanFreeCostumeGacha(eWearingCostumeType wearingCostumeType_)
    {
        var (player, now) = (RecordHost.Player.character, RecordHost.Now());
        return CostumeGatchaBasicInfo.Array_ is [var basic, ..] && now - player.last_free_costume_gacha_date >= basic.FreeGatchaRefreshTime
            && Array.Exists(CostumeGatcha.Array_, gacha => !gacha.NonApplyClassType.Contains(player.class_type)
                && gacha.SellPeriodStartDate <= now && now <= gacha.SellPeriodEndDate
                && (wearingCostumeType_ == eWearingCostumeType.None || gacha.CostumeCategory == wearingCostumeType_));
    }

    /// <summary>Whether the character can wear the costume and has what making it takes.</summary>
    public bool CanMakeCostume(CostumeMake costumeMake_) => !costumeMake_.NonApplyClassType.Contains(class_type)
        && (!costumeMake_.IsClassItemGroup || HasCostumeFor(class_type, costumeMake_.CostumeID))
        && costumeMake_.MaterialID.Zip(costumeMake_.Quantity).All(material => CountOf(material.First) >= material.Second);

    private static bool HasCostumeFor(eCharacterClassType wearer, int group) =>
        Array.Exists(TBL.ItemTable.Costume.Array_, costume => costume.ClassItemGroupID == group && costume.EquipClassType == wearer);

    private int CountOf(int itemId) => consume_inventory.Where(item => item.item_id == itemId).Sum(item => item.count);
}
