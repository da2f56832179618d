namespace TBL.EnumStat;

/// <summary>Name, form and battle-power weight of a stat.</summary>
[Sheet]
public sealed partial class Info
{
    [Key] public readonly eStatType Type;
    /// <summary>Text id of the stat's name.</summary>
    public readonly int NameID;
    /// <summary>How a value of the stat is written.</summary>
    public readonly short UiType;
    public readonly eWriteType WriteType;
    // Weight of the stat in battle power, which readers compute as a sum of stat values times these weights.
    public readonly float BattlePowerCoefficientRatio;
    public readonly int ActiveEffectID;
}
