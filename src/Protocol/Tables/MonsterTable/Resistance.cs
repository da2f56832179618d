namespace TBL.MonsterTable;

/// <summary>Resistances by type.</summary>
[Sheet]
public sealed partial class Resistance
{
    [Key] public readonly short Type;
    public readonly float AttackEvasionRate;
    public readonly float Knockback_Resistance;
    public readonly float Pulling_Resistance;
    public readonly float Knockdown_Resistance;
    public readonly float AirBorne_Resistance;
    public readonly float Stun_Resistance;
    public readonly float Freezing_Resistance;
    public readonly float Taunt_Resistance;
    public readonly float Fear_Resistance;
    public readonly float Silent_Resistance;
    public readonly float Chaos_Resistance;
}
