using System.Numerics;
using MultiGame;

namespace Game;

// From the touch of a blade to what is told of it, and from the server's answer to what is seen. The server alone decides the damage.
public partial class CharacterBattle
{
    private const int SecondsAfterDamage = 5;

    private bool _hasAttackHitSucceeded;

    /// <summary>By the servers' clock, when another player hurt the character last.</summary>
    public DateTime RecentDamageTime { get; private set; }

    /// <summary>What this client told last of a hit on the character.</summary>
    public OldDamage? oldDamage { get; private set; }

    /// <summary>False for a moment after another player has hurt the character.</summary>
    public bool IsChangeZoneEnable
    {
        get
        {
            var seconds = eConstValue.RecentDamageTime.GetConstValue();
            return (NetworkDevice.Now - RecentDamageTime).TotalSeconds > (seconds > 0 ? seconds : SecondsAfterDamage);
        }
    }

    /// <summary>A blow of the character has touched somebody, since its last skill began.</summary>
    public bool HasAttackHitSucceeded
    {
        get => _hasAttackHitSucceeded;
        set
        {
            if (value == _hasAttackHitSucceeded) return;
            _hasAttackHitSucceeded = value;
            _owner.Live()?.SetActingBool(CharacterAnimatorHash.HasAttackHitSucceeded, value, sendToNetworkImmediately: false, isPassAuth: false);
        }
    }

    /// <summary>Seconds since then.</summary>
    public float LastAttackHitElapsedTime { get; set; }

    /// <summary>The character's blow has touched somebody just now.</summary>
    public void TellHit() => (LastAttackHitElapsedTime, HasAttackHitSucceeded) = (0, true);

    /// <summary>Reports a hit on the character, if this client may.</summary>
    public void ProcessDamage(BodyCollider body, AttackCollider attackCollider, HitInfo? hitInfo, bool explosionDamage)
    {
        if (IsInvincible || Global.GameManager.Setting is { God: true } || IsDeathState || _owner == null) return;
        if (Stat!.stateRefCount.IsState(CMState.IgnoreCollider)) return;
        if (attackCollider.OwnerCharacter.Live() is not { } attacker || attackCollider.CurrentAttack is not { Info: var attack }) return;
        if (attacker.IsMyPlayerCommander()) Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.PlayerChangeComboCount);
        GetCalcKnockBack(attackCollider, attack, out var knockBack);
        Damage(
            attacker, hitInfo?.hitPoint ?? attackCollider.Transform.Position, isPoison: false, attacker.Battle.MotionLayer, knockBack,
            applyReflectDamage: attackCollider is not Projectile, attack.TableIDX, explosionDamage);
    }

    public void Damage(
        Commander? attacker, Vector3 hitPosition, bool isPoison, int attackLayer, KnockBackData knockBackData, bool applyReflectDamage, int AttackID,
        bool explosionDamage)
    {
        if (_owner == null || _owner.NetworkSceneObject == null || attacker == null || attacker.IsBoss || !_owner.IsSendCharacterDamage(attacker)) return;
        oldDamage = new OldDamage(attacker, hitPosition, isPoison, attackLayer, knockBackData, applyReflectDamage, AttackID, explosionDamage);
        Level.Instance.Live()?.GetNetworkMgr<BattleNetworkManager>().Live()?.SendCharacterDamage(
            _owner, attacker, 0, hitPosition, false, attackLayer, AttackID, explosionDamage, knockBackData);
    }

    /// <summary>The server has said that the character was hit.</summary>
    public void LocalDamage(Commander? attacker, int attackLayer)
    {
        if (_owner == null || attacker == null || attacker.Battle.IsDeathState) return;
        if (Stat!.HasAuthority && attacker.IsPlayer()) RecentDamageTime = NetworkDevice.Now;
        if (!IsKnockBackState && !IsDamageMotionState) _owner.FindQXComponent<DamageProcess>()?.LocalDamage(attacker, attackLayer);
    }

    public void LocalHeal(Commander? healer, float heal, eHealType healType)
    {
        if (IsDeathState || _owner == null || !_owner.IsMyPlayerCommander()) return;
        if (healType is eHealType.Potion or eHealType.ActiveBufff)
            Global.GameManager.IngameSetting.TextEffectManager.Live()?.AddHealText(healer, _owner, MathF.Max(1, heal));
    }
}
