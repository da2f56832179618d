using MultiGame;
using TBL.Skill;

namespace Service;

/// <summary>An attack that touches somebody.</summary>
/// <param name="Power">Times the attacker's strength; nothing wounds at 0, but what else the attack does still happens.</param>
/// <param name="Push">How it throws whom it hits.</param>
/// <param name="Layer">Whoever does something weaker flinches.</param>
/// <param name="Striker">Who hits for the attacker, with a strength of its own.</param>
internal readonly record struct Blow(Fighter By, Attack Attack, float Power, KnockBackData Push = default, int Layer = 0, bool IsExplosion = false, Striker? Striker = null);
