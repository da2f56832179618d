/*
 * Turns table rows into pairs of stat and value and adds them up in a fresh StatCalculator, which
 * is initialized before anything is added. Characters, monsters, bare classes and hired helpers
 * each have their own Of, and the simpler ones go through Sum. A missing level, type or hired row
 * does not fail but falls back to fixed numbers. Timed titles are checked against the current
 * time, so a character's result holds for the moment of counting and has to be counted again after
 * a change.
 */
using DB;
using DB.game;
using TBL.EnumStat;
using TBL.MonsterLevelTable;
using TBL.Title;
using LevelRow = TBL.PlayerLevelTable.Character;

namespace Service;

/// <summary>Counts together everything that gives somebody numbers: fights, lists and rankings go by the same sum as the client's pages.</summary>
internal static class Stats
{
    /// <summary>
    /// Health and attack of whoever has no row for his level or hire.
    /// </summary>
    private const int NakedHealth = 660, NakedAttack = 20;

    extension(StatCalculator stats)
    {
        // The fraction is cut off, and the floor of 1 keeps a sum such as 0.6 from becoming 0.
        public int MaxHealth => Math.Max(1, (int)stats.CalculateMaxHP);

        /// <summary>A sum that tells how strong somebody is; only for stats without buffs.</summary>
        public int Power => (int)Info.Array_.Sum(row => stats.StatDic.GetValueOrDefault(row.Type) * row.BattlePowerCoefficientRatio);
    }

    /// <summary>Those of a character: of its level, what it wears and knows, its titles and its guardian.</summary>
    public static StatCalculator Of(PCTables tables)
    {
        var stats = new StatCalculator();
        stats.InitializeStat();
        // Find gives null when no row has both this class and this level, and OfLevel then answers
        // with the naked numbers.
        stats.Add(OfLevel(Array.Find(LevelRow.Array_, row => row.ClassType == tables.class_type && row.Level == tables.character.level)));
        if (TBL.PlayerTable.EvadeInfo.Map_.TryGetValue(tables.class_type, out var evade)) stats.AddProperties(eStatType.Evade_Point_Max, evade.MaxEvadePoint, false);
        stats.Add(tables.equipment.SelectMany(ItemStatus.Contributions));
        // Takes the equipment as a whole, apart from what each item contributes by itself above.
        stats.Add(SharedProcess.SetBonuses(tables.equipment));
        // Passives that are not found for this class and level are dropped by OfType and add
        // nothing.
        stats.Add(tables.passiveList.Select(learnt => StatSources.FindPassive(tables.class_type, learnt.id, learnt.level)).OfType<TBL.PlayerPassive.Info>().SelectMany(StatSources.Passive));
        // Each block keeps ids and expiry dates in two lists that belong together by position; Zip
        // pairs them and ends with the shorter one.
        stats.Add(StatSources.Titles(tables.title.SelectMany(static block => block.title_id.Zip(block.expire_date)).Where(static title => Holds(title.First, title.Second)).Select(static title => title.First)));
        // Of the guardians owned only the equipped one counts; without a match Find hands on null.
        stats.Add(StatSources.Guardian(tables.guardianList.Find(guardian => guardian.guardian_uid == tables.guardianInfo.equip_guardian_uid)));
        return stats;
    }

    /// <summary>
    /// Multiplies the numbers of the level by the rates of the type: 500 health at a rate of 1.5
    /// makes 750. Without a level row it starts from 100 health and 10 attack, and without a type
    /// row the rates are 1. Regeneration and absorption come from the type alone, whatever the
    /// level.
    /// </summary>
    public static StatCalculator Of(TBL.MonsterTable.Monster monster, int level)
    {
        var stats = new StatCalculator();
        stats.InitializeStat();
        var basis = MonsterBaseLevel.Map_.GetValueOrDefault((short)level);
        var type = MonsterType.Map_.GetValueOrDefault(monster.MonsterType_ID);
        stats.Add(
        [
            (eStatType.Max_Hp, (basis?.HP ?? 100) * (type?.HPRate ?? 1)),
            (eStatType.AttackPower, (basis?.AttackPower ?? 10) * (type?.AttackPowerRate ?? 1)),
            (eStatType.DefensePower, (basis?.DefensePower ?? 0) * (type?.DefensePowerRate ?? 1)),
            (eStatType.Critical_Rate, (basis?.CriticalAttackPossibility ?? 0) * (type?.CriticalAttackPossibilityRate ?? 1)),
            (eStatType.Critical_Damage_Ratio, (basis?.CriticalAttackDamageIncreaseRatio ?? 0) * (type?.CriticalAttackDamageIncreaseRatioRate ?? 1)),
            (eStatType.HP_Regen_Per_Recovery, type?.HpRecovery ?? 0),
            (eStatType.Fixed_Damage_Absorption, type?.FixedDamageAbsorption ?? 0),
        ]);
        // Resistances are added only when the monster's row names a known set; otherwise they stay
        // as initialized.
        if (TBL.MonsterTable.Resistance.Map_.TryGetValue(monster.ResistanceID, out var resistance)) stats.Add(Of(resistance));
        return stats;
    }

    /// <summary>Those of a class at a level, without anything that somebody wears or knows.</summary>
    public static StatCalculator Of(eCharacterClassType type, int level) => Sum(OfLevel(Array.Find(LevelRow.Array_, row => row.ClassType == type && row.Level == level)));

    /// <summary>
    /// Null stands for nobody known and gives 660 health, 20 attack and 0 for the rest.
    /// </summary>
    public static StatCalculator Of(TBL.Mercenary.MercenaryLevelType? hired) => Sum(
    [
        (eStatType.Max_Hp, hired?.HP ?? NakedHealth),
        (eStatType.AttackPower, hired?.AttackPower ?? NakedAttack),
        (eStatType.DefensePower, hired?.DefensePower ?? 0),
        (eStatType.Critical_Rate, hired?.CriticalAttackPossibility ?? 0),
        (eStatType.Critical_Damage_Ratio, hired?.CriticalAttackDamageIncreaseRatio ?? 0),
    ]);

    /// <summary>
    /// Each call makes a new calculator, so a caller may add more to the result without touching
    /// anybody else's.
    /// </summary>
    public static StatCalculator Sum(IEnumerable<(eStatType, float)> stats)
    {
        var sum = new StatCalculator();
        sum.InitializeStat();
        sum.Add(stats);
        return sum;
    }

    /// <summary>
    /// Accepts null, so callers can pass on a failed search as it is.
    /// </summary>
    private static (eStatType, float)[] OfLevel(LevelRow? row) =>
    [
        (eStatType.Max_Hp, row?.HP ?? NakedHealth),
        (eStatType.AttackPower, row?.AttackPower ?? NakedAttack),
        (eStatType.DefensePower, row?.DefensePower ?? 0),
        (eStatType.Critical_Rate, row?.CriticalAttackPossibility ?? 0),
        (eStatType.Critical_Damage_Ratio, row?.CriticalAttackDamageIncreaseRatio ?? 0),
        (eStatType.HP_Regen_Per_Recovery, row?.HpRecovery ?? 0),
    ];

    /// <summary>
    /// Values go over unchanged, scaled neither by level nor by type.
    /// </summary>
    private static (eStatType, float)[] Of(TBL.MonsterTable.Resistance row) =>
    [
        (eStatType.AttackEvasionRate, row.AttackEvasionRate),
        (eStatType.Knockback_Resistance, row.Knockback_Resistance),
        (eStatType.Pulling_Resistance, row.Pulling_Resistance),
        (eStatType.Knockdown_Resistance, row.Knockdown_Resistance),
        (eStatType.AirBorne_Resistance, row.AirBorne_Resistance),
        (eStatType.Stun_Resistance, row.Stun_Resistance),
        (eStatType.Freezing_Resistance, row.Freezing_Resistance),
        (eStatType.Taunt_Resistance, row.Taunt_Resistance),
        (eStatType.Silent_Resistance, row.Silent_Resistance),
        (eStatType.Chaos_Resistance, row.Chaos_Resistance),
    ];

    /// <summary>
    /// A title without a row gives nothing. The end matters only for the types Period and Time, and
    /// one that ends exactly now no longer counts; other types hold whatever their date says.
    /// </summary>
    private static bool Holds(short title, DateTime end) =>
        TitleTable.Map_.TryGetValue(title, out var row) && (row.MaintainType is not (eTitleMaintainType.Period or eTitleMaintainType.Time) || end > RecordHost.Now());
}
