namespace TBL.AiInfoTable;

/// <summary>Attacks that a death sets off.</summary>
[Sheet]
public sealed partial class DeathAttackInfo
{
    [Key] public readonly int Ai_ID;
    public readonly int ApplyID;
    public readonly float ApplyTime;
    [Length(2)] public readonly int[] hitDebuffs;
    public readonly eDamageCountType DamageType;
    public readonly float DamageTypeValue;
    public readonly short DamageTypeMaxCount;
    public readonly int AttackPower;
    public readonly string HitEffectResourcePath;
}
