/*
 * Answers requests for combat texts, for filling the pool and for clearing with Unbuilt.Tell()
 * alone. The arguments go unused and no text is created, so callers get no result to build on.
 */
namespace Game;

/// <summary>The numbers that rise from characters.</summary>
public partial class TextEffectManagerWidget : UIHUD
{
    public void AddHealText(Commander attacker, Commander defender, float heal) => Unbuilt.Tell();

    /// <summary>Fills the pool with texts.</summary>
    public void Preload() => Unbuilt.Tell();

    public void AddNormalDamageText(Commander? attacker, Commander defender, bool isCritical, float damage) => Unbuilt.Tell();

    public void AddCrowdControlResistance(Commander target, bool resistanceImmune) => Unbuilt.Tell();

    public void AddAttackEvasionText(Commander target) => Unbuilt.Tell();

    public void ClearAll() => Unbuilt.Tell();
}
