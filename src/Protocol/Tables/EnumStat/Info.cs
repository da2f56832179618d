namespace TBL.EnumStat;

/// <summary>Name, form and battle-power weight of a stat.</summary>
[Sheet]
public sealed partial class Info
{
    [Key] public readonly eStatType Type;
    public readonly int NameID;
    public readonly short UiType;
    public readonly eWriteType WriteType;
    public readonly float BattlePowerCoefficientRatio;
    public readonly int ActiveEffectID;
}
