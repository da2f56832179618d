/*
 * Keeps one running sum per stat type in a dictionary and derives the fight values from those sums
 * on each read. InitializeStat must come first, because it creates the keys; then Add and
 * AddProperties feed in the sources, and GetStatValue or the Calculate properties read the result.
 * Since nothing derived is stored, sources may be added or removed in any order between reads.
 */
using static eStatType;

/// <summary>Sums up a character's numbers by their kinds, and works out those that follow from several. Nothing is rounded or bounded.</summary>
public sealed class StatCalculator
{
    /// <summary>
    /// Holds a key for each type but None once InitializeStat has run. The properties that index it
    /// directly throw KeyNotFoundException before that.
    /// </summary>
    private readonly Dictionary<eStatType, float> _statDic = [];

    /// <summary>
    /// A live view: later additions show through it. CopyStatValue gives a snapshot instead.
    /// </summary>
    public IReadOnlyDictionary<eStatType, float> StatDic => _statDic;

    /// <summary>
    /// Ratios are summed as fractions on top of 1, so a sum of 0 leaves the base unchanged and 0.25
    /// gives 1.25.
    /// </summary>
    public float CalculateAttackPowerRatio => _statDic[AttackPower_Ratio] + 1;
    public float CalculateDefensePowerRatio => _statDic[DefensePower_Ratio] + 1;
    public float CalculateMaxHPRatio => _statDic[Max_Hp_Ratio] + 1;

    public float CalculateBaseAttackPower => _statDic[AttackPower];
    public float CalculateBaseDefensePower => _statDic[DefensePower];
    public float CalculateBaseMaxHp => _statDic[Max_Hp];

    /// <summary>
    /// Ratios add up before they multiply, rather than compounding: base 200 with ratios 0.1 and
    /// 0.15 gives 200 * 1.25 = 250.
    /// </summary>
    public float CalculateAttackPower => CalculateBaseAttackPower * CalculateAttackPowerRatio;
    public float CalculateDefensePower => CalculateBaseDefensePower * CalculateDefensePowerRatio;
    public float CalculateMaxHP => CalculateBaseMaxHp * CalculateMaxHPRatio;

    public float CalculateFixDamageRate => _statDic[Fixed_Damage_Rate];
    public float CalculateFixDamage => _statDic[Fixed_Damage];
    public float CalculateFixDamageAbsorption => _statDic[Fixed_Damage_Absorption];

    /// <summary>
    /// KnockbackReaction_Resistance is shared by knockback, pulling, knockdown and airborne, so one
    /// point of it raises all four results.
    /// </summary>
    public float CalculateKnockbackResistance => _statDic[KnockbackReaction_Resistance] + _statDic[Knockback_Resistance];
    public float CalculatePullingResistance => _statDic[KnockbackReaction_Resistance] + _statDic[Pulling_Resistance];
    public float CalculateKnockdownResistance => _statDic[KnockbackReaction_Resistance] + _statDic[Knockdown_Resistance];
    public float CalculateAirBorneResistance => _statDic[KnockbackReaction_Resistance] + _statDic[AirBorne_Resistance];
    /// <summary>
    /// Motion_Resistance plays the same shared part for stun, freezing and taunt.
    /// </summary>
    public float CalculateStunResistance => _statDic[Motion_Resistance] + _statDic[Stun_Resistance];
    public float CalculateFreezingResistance => _statDic[Motion_Resistance] + _statDic[Freezing_Resistance];
    public float CalculateTauntResistance => _statDic[Motion_Resistance] + _statDic[Taunt_Resistance];
    /// <summary>
    /// State_Resistance is the shared part for silence and chaos.
    /// </summary>
    public float CalculateSilentResistance => _statDic[State_Resistance] + _statDic[Silent_Resistance];
    public float CalculateChaosResistance => _statDic[State_Resistance] + _statDic[Chaos_Resistance];

    /// <summary>Sets every number to 0; a calculator counts nothing before its first call.</summary>
    public void InitializeStat()
    {
        // Existing sums are overwritten too, so a used calculator can be started over. None gets
        // no key, which makes AddProperties ignore it.
        foreach (var type in Enum.GetValues<eStatType>())
            if (type != None) _statDic[type] = 0;
    }

    /// <summary>Adds everything that a source gives.</summary>
    public void Add(IEnumerable<(eStatType Type, float Value)> source)
    {
        foreach (var (type, value) in source) AddProperties(type, value, false);
    }

    /// <summary>Adds a value, or takes it out again.</summary>
    public void AddProperties(eStatType type, float value, bool isUnEquipment)
    {
        // A type without a key is dropped silently, as is everything before InitializeStat. To
        // take a source out, pass the same positive value that was added; the subtraction happens
        // here.
        if (_statDic.TryGetValue(type, out var sum)) _statDic[type] = isUnEquipment ? sum - value : sum + value;
    }

    public Dictionary<eStatType, float> CopyStatValue() => new(_statDic);

    /// <summary>The number that counts in a fight, with everything that plays into it.</summary>
    public float GetStatValue(eStatType type) => type switch
    {
        AttackPower => CalculateAttackPower,
        DefensePower => CalculateDefensePower,
        Max_Hp => CalculateMaxHP,
        Knockback_Resistance => CalculateKnockbackResistance,
        Pulling_Resistance => CalculatePullingResistance,
        Knockdown_Resistance => CalculateKnockdownResistance,
        AirBorne_Resistance => CalculateAirBorneResistance,
        Stun_Resistance => CalculateStunResistance,
        Freezing_Resistance => CalculateFreezingResistance,
        Taunt_Resistance => CalculateTauntResistance,
        Silent_Resistance => CalculateSilentResistance,
        Chaos_Resistance => CalculateChaosResistance,
        _ => _statDic.GetValueOrDefault(type),
    };

    /// <summary>As <see cref="GetStatValue"/>, but attack, defence and health without their ratios.</summary>
    public float GetBaseStatValue(eStatType type) =>
        type is AttackPower or DefensePower or Max_Hp ? _statDic[type] : GetStatValue(type);
}
