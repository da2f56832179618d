namespace TBL.AiInfoTable;

/// <summary>Attacks that a death sets off.</summary>
[Sheet]
public sealed partial class DeathAttackInfo
{
    [Key] public readonly int Ai_ID;
    public readonly int ApplyID; // apply id of the death attack
    public readonly float ApplyTime; // time of the death attack
    [Length(2)] public readonly int[] hitDebuffs; // debuffs given by its hits
    public readonly eDamageCountType DamageType; // how its damage is counted
    public readonly float DamageTypeValue; // value of that damage counting
    public readonly short DamageTypeMaxCount; // maximum count of that damage counting
    public readonly int AttackPower; // attack power of the death attack
    public readonly string HitEffectResourcePath; // hit effect of the death attack
}
