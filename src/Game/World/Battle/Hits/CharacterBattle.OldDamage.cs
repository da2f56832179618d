using System.Numerics;
using MultiGame;

namespace Game;

public partial class CharacterBattle
{
    /// <summary>What was told of a hit.</summary>
    public sealed record OldDamage(
        Commander attacker, Vector3 hitPosition, bool isPoison, int attackLayer, KnockBackData knockBackData, bool applyReflectDamage, int AttackID,
        bool explosionDamage);
}
