namespace TBL.MonsterTable;

/// <summary>Resistances by type.</summary>
[Sheet]
public sealed partial class Resistance
{
    [Key] public readonly short Type; // what ResistanceID of a Monster row names
    public readonly float AttackEvasionRate; // rate of evading attacks
    public readonly float Knockback_Resistance; // resistance to knock-back
    public readonly float Pulling_Resistance; // resistance to pulling
    public readonly float Knockdown_Resistance; // resistance to knock-down
    public readonly float AirBorne_Resistance; // resistance to being thrown into the air
    public readonly float Stun_Resistance; // resistance to stun
    public readonly float Freezing_Resistance; // resistance to freezing
    public readonly float Taunt_Resistance; // resistance to taunt
    public readonly float Fear_Resistance; // resistance to fear
    public readonly float Silent_Resistance; // resistance to silence
    public readonly float Chaos_Resistance; // resistance to chaos
}
