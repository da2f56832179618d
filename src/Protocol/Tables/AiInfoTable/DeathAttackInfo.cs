namespace TBL.AiInfoTable;

/// <summary>Attacks that a death sets off.</summary>
[Sheet]
public sealed partial class DeathAttackInfo
{
    [Key] public readonly int Ai_ID;
    /// <summary>Apply id of the death attack.</summary>
    public readonly int ApplyID;
    /// <summary>Time of the death attack.</summary>
    public readonly float ApplyTime;
    /// <summary>Debuffs given by its hits.</summary>
    [Length(2)] public readonly int[] hitDebuffs;
    /// <summary>How its damage is counted.</summary>
    public readonly eDamageCountType DamageType;
    /// <summary>Value of that damage counting.</summary>
    public readonly float DamageTypeValue;
    /// <summary>Maximum count of that damage counting.</summary>
    public readonly short DamageTypeMaxCount;
    /// <summary>Attack power of the death attack.</summary>
    public readonly int AttackPower;
    /// <summary>Hit effect of the death attack.</summary>
    public readonly string HitEffectResourcePath;
}
