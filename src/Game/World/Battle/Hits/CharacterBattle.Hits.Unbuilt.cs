using System.Numerics;
using MultiGame;

namespace Game;

public partial class CharacterBattle
{
    /// <summary>False for a moment after another player has hurt the character.</summary>
    public bool IsChangeZoneEnable
    {
        get
        {
            Unbuilt.Tell();
            return true;
        }
    }

    public void LocalDamage(Commander? attacker, int attackLayer) => Unbuilt.Tell();

    public void LocalHeal(Commander? healer, float heal, eHealType healType) => Unbuilt.Tell();

    public void HitEffect(int AttackID, Vector3 hitPosition, int networkSceneId, int attackerNetworkSceneId) => Unbuilt.Tell();

    public void SpecialHitEffect(Player attacker, int effectID) => Unbuilt.Tell();

    public void ActivateDamageEffect() => Unbuilt.Tell();

    /// <summary>What others aim at: the character's own place when its body names none.</summary>
    public Transform? AimTransform => Unbuilt.Answer(_owner.Live()?.Transform);

    /// <summary>The last blow has touched somebody.</summary>
    public bool HasAttackHitSucceeded { get; set; }

    public float LastAttackHitElapsedTime { get; set; }

    /// <summary>Reports a hit, if this client may.</summary>
    public void ProcessDamage(BodyCollider body, AttackCollider attackCollider, HitInfo? hitInfo, bool explosionDamage) => Unbuilt.Tell();
}
