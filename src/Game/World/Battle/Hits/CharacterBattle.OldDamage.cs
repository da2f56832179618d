using System.Numerics;
using MultiGame;

namespace Game;

public partial class CharacterBattle
{
    /// <summary>What was told of a hit.</summary>
    public readonly record struct OldDamage(
        Commander attacker, Vector3 hitPosition, bool isPoison, int attackLayer, KnockBackData knockBackData, bool applyReflectDamage, int AttackID,
        bool explosionDamage);
}
