namespace TBL.MonsterTable;

/// <summary>Resistances by type.</summary>
[Sheet(IsNamed = true)]
public sealed partial class Resistance
{
    /// <summary>What ResistanceID of a Monster row names.</summary>
    [Key] public readonly short Type;
    /// <summary>Rate of evading attacks.</summary>
    public readonly float AttackEvasionRate;
    /// <summary>Resistance to knock-back.</summary>
    public readonly float Knockback_Resistance;
    /// <summary>Resistance to pulling.</summary>
    public readonly float Pulling_Resistance;
    /// <summary>Resistance to knock-down.</summary>
    public readonly float Knockdown_Resistance;
    /// <summary>Resistance to being thrown into the air.</summary>
    public readonly float AirBorne_Resistance;
    /// <summary>Resistance to stun.</summary>
    public readonly float Stun_Resistance;
    /// <summary>Resistance to freezing.</summary>
    public readonly float Freezing_Resistance;
    /// <summary>Resistance to taunt.</summary>
    public readonly float Taunt_Resistance;
    /// <summary>Resistance to fear.</summary>
    public readonly float Fear_Resistance;
    /// <summary>Resistance to silence.</summary>
    public readonly float Silent_Resistance;
    /// <summary>Resistance to chaos.</summary>
    public readonly float Chaos_Resistance;
}
