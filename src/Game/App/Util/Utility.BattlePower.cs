using DB.game;
using TBL.EnumStat;
using TBL.Mercenary;
using MercenaryRow = TBL.Mercenary.Mercenary;

namespace Game;

/// <summary>What things are worth in battle, judged by the client; the servers count the character's own power.</summary>
public static partial class Utility
{
    /// <summary>What a piece of equipment adds, with its enchants, gems and options.</summary>
    public static float CalculateBattlePower(t_equip_item equipment) => equipment.itemStatus.battlePower;

    /// <summary>What worn equipment adds together, with the bonuses of its sets.</summary>
    public static int CalculateBattlePower(IReadOnlyList<t_equip_item?> equipmentList) => SharedProcess.CalculateBattlePower(equipmentList);

    /// <summary>0 for a mercenary that the tables lack.</summary>
    public static int CalculateMercenaryBattlePower(int mercenaryID) => CalculateMercenaryBattlePower(MercenaryRow.Map_.GetValueOrDefault(mercenaryID));

    /// <inheritdoc cref="CalculateMercenaryBattlePower(int)"/>
    public static int CalculateMercenaryBattlePower(MercenaryRow? tblMercenary)
    {
        var stats = Array.Find(
            MercenaryLevelType.Array_,
            row => row.MercenaryTypeID == tblMercenary?.MercenaryTypeID && row.Level == tblMercenary.Level);
        if (stats is null) return 0;
        return (int)(Worth(eStatType.AttackPower, stats.AttackPower)
            + Worth(eStatType.DefensePower, stats.DefensePower)
            + Worth(eStatType.Max_Hp, stats.HP)
            + Worth(eStatType.Critical_Rate, stats.CriticalAttackPossibility)
            + Worth(eStatType.Critical_Damage_Ratio, stats.CriticalAttackDamageIncreaseRatio));

        static float Worth(eStatType stat, float value) => value * (Info.Map_.GetValueOrDefault(stat)?.BattlePowerCoefficientRatio ?? 0);
    }
}
