using DB.game;
using TBL.MonsterLevelTable;
using LevelRow = TBL.PlayerLevelTable.Character;

namespace Service;

/// <summary>The numbers that decide a fight.</summary>
internal readonly record struct Stats(int MaxHealth, int Attack, int Defence, float CriticalChance, float CriticalFactor)
{
    private const int NakedHealth = 660, NakedAttack = 20;

    /// <summary>A sum that tells how strong somebody is.</summary>
    public int Power => MaxHealth / 10 + Attack + Defence;

    /// <summary>Those of a character: of its level and of what it wears.</summary>
    public static Stats Of(PCTables tables)
    {
        var level = Array.Find(LevelRow.Array_, row => row.ClassType == tables.class_type && row.Level == tables.character.level);
        var worn = tables.equipment.Select(item => TBL.ItemTable.EquipItem.Map_.GetValueOrDefault(item.item_id)).OfType<TBL.ItemTable.EquipItem>().ToArray();
        return new Stats(
            (level?.HP ?? NakedHealth) + worn.Sum(item => item.HP),
            (level?.AttackPower ?? NakedAttack) + worn.Sum(item => item.AttackPower),
            (level?.DefensePower ?? 0) + worn.Sum(item => item.DefensePower),
            (level?.CriticalAttackPossibility ?? 0) + worn.Sum(item => item.Critical),
            level?.CriticalAttackDamageIncreaseRatio ?? 0);
    }

    public static Stats Of(TBL.MonsterTable.Monster monster, int level)
    {
        var basis = MonsterBaseLevel.Map_.GetValueOrDefault((short)level);
        var type = MonsterType.Map_.GetValueOrDefault(monster.MonsterType_ID);
        return new Stats(
            Math.Max(1, (int)((basis?.HP ?? 100) * (type?.HPRate ?? 1))),
            (int)((basis?.AttackPower ?? 10) * (type?.AttackPowerRate ?? 1)),
            (int)((basis?.DefensePower ?? 0) * (type?.DefensePowerRate ?? 1)),
            basis?.CriticalAttackPossibility ?? 0,
            basis?.CriticalAttackDamageIncreaseRatio ?? 0);
    }
}
