using DB.game;
using TBL.EnumStat;
using TBL.ItemGemSocket;
using TBL.ItemOptionOpen;

/// <summary>
/// What a piece of equipment gives with its enchants, gems and options. Lists ask for it at every refresh, so it is worked out
/// again only when something of that changed.
/// </summary>
public sealed class ItemStatus
{
    /// <summary>The stats that a piece has by itself, in the order in which they are shown.</summary>
    public static readonly IReadOnlyList<eStatType> StatTypes =
    [
        eStatType.AttackPower, eStatType.DefensePower, eStatType.Critical_Rate, eStatType.Max_Hp,
        eStatType.Normal_Monster_Add_Damage_Ratio, eStatType.Elite_Monster_Add_Damage_Ratio, eStatType.Boss_Monster_Add_Damage_Ratio,
        eStatType.PVPDamageIncreaseRate, eStatType.PVPDamageReductionRate, eStatType.Kill_Exp_Ratio, eStatType.Take_Damage_Ratio,
        eStatType.Fixed_Damage_Rate, eStatType.Fixed_Damage, eStatType.Fixed_Damage_Absorption,
    ];

    private readonly Dictionary<eStatType, float> _totalStatDic = [];
    private (ulong Uid, int ItemId, short EnchantLevel)? _previous;
    private int[] _gems = [], _options = [];

    public float equipItemLevel { get; set; }

    /// <summary>What the piece adds to the battle power of its wearer, counted in decimals.</summary>
    public float battlePower { get; private set; }

    public float CalculateAttack => GetProperties(eStatType.AttackPower) * (GetProperties(eStatType.AttackPower_Ratio) + 1);
    public float CalculateDefense => GetProperties(eStatType.DefensePower) * (GetProperties(eStatType.DefensePower_Ratio) + 1);
    public float CalculateMaxHP => GetProperties(eStatType.Max_Hp) * (GetProperties(eStatType.Max_Hp_Ratio) + 1);
    public float CriticalRate => GetProperties(eStatType.Critical_Rate);

    public float GetProperties(eStatType type) => _totalStatDic.GetValueOrDefault(type);

    public void AddProperties(eStatType type, float value)
    {
        if (value != 0) _totalStatDic[type] = GetProperties(type) + value;
    }

    public void Calculate(t_equip_item equipItem)
    {
        if (!IsOldData(equipItem)) return;
        _previous = (equipItem.item_uid, equipItem.item_id, equipItem.enchant_level);
        _gems = [.. equipItem.gem_socket_item_id];
        _options = [.. equipItem.option_open_value_id];

        _totalStatDic.Clear();
        var power = 0m;
        foreach (var (type, value) in Contributions(equipItem))
        {
            if (value == 0) continue;
            AddProperties(type, value);
            power += Info.GetBattlePower(type, value);
        }
        battlePower = (float)power;
        equipItemLevel = SharedProcess.CalculateEquipItemLevel(equipItem);
    }

    private bool IsOldData(t_equip_item equipItem) => _previous != (equipItem.item_uid, equipItem.item_id, equipItem.enchant_level)
        || !_gems.AsSpan().SequenceEqual(equipItem.gem_socket_item_id) || !_options.AsSpan().SequenceEqual(equipItem.option_open_value_id);

    /// <summary>Everything that a piece gives, one after the other: its own stats, those of its gems, those of its options.</summary>
    public static IEnumerable<(eStatType Type, float Value)> Contributions(t_equip_item equipItem)
    {
        foreach (var type in StatTypes) yield return (type, equipItem.CalculateStatValue(equipItem.enchant_level, type));
        foreach (var id in equipItem.Gems)
        {
            if (!GemInfo.Map_.TryGetValue(id, out var gem)) continue;
            foreach (var stat in gem.StatType.Zip(gem.StatValue)) yield return stat;
        }
        foreach (var (line, id) in equipItem.option_open_value_id.Index())
        {
            if (id <= 0 || !OptionValue.Map_.TryGetValue(id, out var option) || line >= option.LineValue.Length) continue;
            yield return (option.OptionType, option.LineValue[line]);
        }
    }
}
