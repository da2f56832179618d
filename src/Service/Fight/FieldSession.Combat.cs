using System.Numerics;
using MultiGame;
using DB.game;

namespace Service;

// Clients tell whom they hit; what a hit does is decided here. Monsters hit by themselves, so what clients saw of that is dropped.
internal sealed partial class FieldSession
{
    private const float FarthestHit = 60;
    private const int ReviveCost = 10;

    public override void NormalAttack(NetworkSceneId attackerNetworkSceneId, NetworkSceneId targetNetworkSceneId, int attackId, Current current__)
    {
        var now = Service.Now;
        if (IsMine(attackerNetworkSceneId)) _channel.Tell(client => client.OnNormalAttack(attackerNetworkSceneId, targetNetworkSceneId, attackId, now), except: this);
    }

    public override void CharacterDamage(CharacterDamageRequestInfo characterDamageRequestInfo, Current current__)
    {
        var seen = characterDamageRequestInfo;
        if (!IsMine(seen.attackerNetworkSceneId) || !IsAlive) return;
        var ratio = TBL.Skill.Attack.Map_.GetValueOrDefault(seen.attackID)?.attackPowerRatio ?? 1;
        var power = ratio > 0 ? ratio : 1;
        if (_channel.FindMonster(seen.networkSceneId) is { IsAlive: true } monster && Reaches(monster.Net.position)) Strike(monster, monster.HitBy(Stats, power), seen);
        else if (_channel.Stage.IsPvP && _channel.FindMember(seen.networkSceneId) is { IsAlive: true } other && other != this && Reaches(other.Position))
            other.Suffer(SceneId, Hit.Of(Stats, other.Stats, power), seen.attackID);
    }

    /// <summary>Takes a hit of somebody in the channel.</summary>
    public void Suffer(NetworkSceneId attacker, Hit hit, int attackId)
    {
        if (!IsAlive) return;
        Tables.hp.value = Math.Max(0, Tables.hp.value - hit.Damage);
        TellDamage(new CharacterDamageRequestInfo { networkSceneId = SceneId, attackerNetworkSceneId = attacker, attackID = attackId }, hit, Tables.hp.value);
        if (!IsAlive) _channel.Tell(client => client.CharacterDeath(SceneId, attacker));
    }

    public override void CharacterEvade(NetworkSceneId networkSceneId, Delegate_CharacterEvade__out__ return_action__, Current current__)
    {
        var may = IsMine(networkSceneId) && IsAlive;
        if (may) _channel.Tell(client => client.OnCharacterEvade(networkSceneId), except: this);
        return_action__(may ? eSERVER_ERROR.SUCCESS : eSERVER_ERROR.FAILURE);
    }

    /// <summary>Revives the own character where players arrive.</summary>
    public override void CharacterRevive(NetworkSceneId networkSceneId, Delegate_CharacterRevive__out__ return_action__, Current current__)
    {
        if (!IsMine(networkSceneId) || IsAlive)
        {
            return_action__(eSERVER_ERROR.FAILURE);
            return;
        }
        var place = Service.World.Levels.Arrival(_channel.Stage, 0);
        (Position, Heading) = (place.position, place.radY);
        Revive(isElsewhere: true);
        return_action__(eSERVER_ERROR.SUCCESS);
    }

    /// <summary>Revives the own character on the spot.</summary>
    public override void ReviveUseBonusCash(Delegate_ReviveUseBonusCash__out__ return_action__, Current current__) =>
        _player.Do(deed =>
        {
            Need(!IsAlive);
            deed.Mine.Pay(eCostType.BonusCash, ReviveCost);
            deed.Mine.Tables.hp.value = Stats.MaxHealth;
            deed.Then(() => TellRevival(isElsewhere: false));
        }, return_action__.Invoke);

    private bool Reaches(Vector3 place) => Vector3.DistanceSquared(Position, place) <= FarthestHit * FarthestHit;

    private void Strike(Monster monster, Hit hit, CharacterDamageRequestInfo seen)
    {
        var isLast = monster.Suffer(this, hit);
        TellDamage(seen, hit, monster.Net.HealthPoint);
        if (!isLast) return;
        _channel.Tell(client => client.CharacterDeath(seen.networkSceneId, SceneId));
        _player.Do(deed =>
        {
            var reward = deed.Mine.Reward(eRewardReasonType.MonsterDead);
            reward.Shown.networkSceneId = seen.networkSceneId;
            reward.AddDrop(monster.Row.Drop_ID);
            Count(deed, task => task.ObjectiveType == eQuestObjectiveTargetType.Clear && task.ObjectiveID.Contains(monster.Row.Monster_ID));
            deed.Then(() => Client!.OnDropReward(monster.Row.Monster_ID, seen.networkSceneId, reward.Shown));
        });
    }

    private void TellDamage(CharacterDamageRequestInfo seen, Hit hit, HealthPoint left)
    {
        var damage = new CharacterDamageResponseInfo
        {
            networkSceneId = seen.networkSceneId,
            attackerNetworkSceneId = seen.attackerNetworkSceneId,
            type = eAttackDamageType.AttackInfo,
            damage = hit.Damage,
            isCritical = hit.IsCritical,
            attackMotionLayer = seen.attackMotionLayer,
            isExplosion = seen.explosionDamage,
            attackId = seen.attackID,
            remainHealthPoint = left,
            knockback = seen.knockback,
        };
        _channel.Tell(client => client.CharacterDamage(damage));
    }

    private void Revive(bool isElsewhere)
    {
        Tables.hp.value = Stats.MaxHealth;
        TellRevival(isElsewhere);
    }

    private void TellRevival(bool isElsewhere) => _channel.Tell(client => client.OnCharacterRevive(SceneId, Tables.hp.value, isElsewhere, Position, Heading));
}
