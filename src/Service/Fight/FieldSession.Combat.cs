using System.Numerics;
using MultiGame;
using TBL.Skill;

namespace Service;

// Clients tell whom they hit; what a hit does is decided here. Monsters hit by themselves, so what clients saw of that is dropped.
internal sealed partial class FieldSession
{
    /// <summary>Places are a little old when they come.</summary>
    private const float Delay = 2;

    private readonly Strokes _strokes = new();

    public override void NormalAttack(NetworkSceneId attackerNetworkSceneId, NetworkSceneId targetNetworkSceneId, int attackId, Current current__)
    {
        if (!IsMine(attackerNetworkSceneId)) return;
        if (attackerNetworkSceneId == SceneId) _strokes.End(attackId);
        var now = Service.Now;
        _channel.Tell(client => client.OnNormalAttack(attackerNetworkSceneId, targetNetworkSceneId, attackId, now), except: this);
    }

    public override void CharacterDamage(CharacterDamageRequestInfo characterDamageRequestInfo, Current current__)
    {
        var seen = characterDamageRequestInfo;
        if (!IsMine(seen.attackerNetworkSceneId) || IsAway || !Attack.Map_.TryGetValue(seen.attackID, out var attack)) return;
        if (_channel.FindFighter(seen.networkSceneId) is not { IsAlive: true } victim || !Hero.IsFoeOf(victim)) return;
        if (_channel.FindHelper(this, seen.attackerNetworkSceneId) is { } helper)
        {
            StrikeFor(helper, victim, attack, seen);
            return;
        }
        if (!IsAlive || Hero.IsHeld) return;
        var cast = Hero.Casts.Of(attack);
        if (!Knows(attack) || attack.AttackType == eAttackType.Skill && cast == null || !_strokes.Touch(attack, victim.SceneId) || !Reaches(victim, attack, cast)) return;

        var power = attack.attackPowerRatio > 0 ? attack.attackPowerRatio + (cast?.AddedPower ?? 0) : 0;
        if (seen.explosionDamage && attack.explosionDamageRatio > 0) power *= attack.explosionDamageRatio;
        victim.Suffer(new Blow(Hero, attack, power, PushOf(attack, victim, seen.knockback.colliderCenter, Position), seen.attackMotionLayer, seen.explosionDamage));
    }

    /// <summary>Who was hired hits as hard as it can itself, and from where it stands.</summary>
    private void StrikeFor(NetCharacter helper, Fighter victim, Attack attack, in CharacterDamageRequestInfo seen)
    {
        if (!Hirelings.Knows(helper, attack) || Vector3.Distance(helper.position, victim.Position) > attack.validMaxDistance + victim.Radius + Delay) return;
        var push = PushOf(attack, victim, seen.knockback.colliderCenter, helper.position);
        victim.Suffer(new Blow(Hero, attack, attack.attackPowerRatio, push, seen.attackMotionLayer, Striker: new Striker(helper.networkSceneID, Hirelings.StatsOf(helper))));
    }

    public override void PropDamage(NetworkSceneId network_scene_id, NetworkSceneId target_network_scene_id, Current current__)
    {
        if (IsMine(network_scene_id) && IsAlive) _channel.Things.Strike(this, target_network_scene_id);
    }

    public override void CharacterEvade(NetworkSceneId networkSceneId, Delegate_CharacterEvade__out__ return_action__, Current current__)
    {
        var may = Client != null && networkSceneId == SceneId && Hero.Dodge();
        if (may) _channel.Tell(client => client.OnCharacterEvade(networkSceneId), except: this);
        return_action__(may ? eSERVER_ERROR.SUCCESS : eSERVER_ERROR.FAILURE_IGNORE);
    }

    /// <summary>The character has its part in a monster's death.</summary>
    public void Defeat(Monster monster) => _player.Do(deed =>
    {
        var (id, grade) = (monster.Row.Monster_ID, (int)monster.Row.MonsterGrade);
        deed.Mine.AdvanceHunt(id);
        deed.Mine.Tally(eAchievementType.Monster_Total_Kill_Quantity);
        deed.Mine.Tally(eAchievementType.Monster_ID_Kill_Quantity, 1, id);
        deed.Mine.Tally(eAchievementType.Monster_ClassType_Kill_Quantity, 1, grade);
        // A match pays at its end.
        if (_channel.Match == null) Find(deed, monster.Row.Drop_ID, monster.SceneId, monster.Row);
    });

    /// <summary>The character was quick when a boss put its enemies to the test.</summary>
    public void RewardTrial(int drop) => _player.Do(deed =>
    {
        var reward = deed.Mine.Reward(eRewardReasonType.DungeonQTESuccess);
        reward.AddDrop(drop);
        deed.Then(() => Client!.QTERewardNotify(reward.Shown, DB.game.PCTables.Create()));
    });

    public override void OnTouchSignalInQTE(NetworkSceneId boss_network_scene_id, NetworkSceneId player_network_scene_id, Current current__)
    {
        if (Client != null && player_network_scene_id == SceneId) _channel.FindMonster(boss_network_scene_id)?.Signal(Hero);
    }

    /// <summary>Whether the character's class has an attack, or the form that it has taken.</summary>
    private bool Knows(Attack attack) => attack.isTransformAttack ? Hero.Companion.Form?.AttackID.Contains(attack.Attack_ID) == true : TBL.PlayerTable.AttackInfo.Map_.TryGetValue(Tables.class_type, out var own) && own.PVE_Attack_Info.Contains(attack.Attack_ID);

    /// <summary>Also from where the character stood when it left something on the ground.</summary>
    private bool Reaches(Fighter victim, Attack attack, Cast? cast)
    {
        var reach = attack.validMaxDistance + attack.explosionRadius + Delay;
        return Hero.IsNear(victim, reach) || attack.hitType != eHitType.SimpleHit && cast?.Place is { } place
            && Vector3.Distance(place, victim.Position) <= reach + victim.Radius;
    }

    /// <summary>How an attack throws, from the middle of what touched: a blade, or what it left somewhere else.</summary>
    private static KnockBackData PushOf(Attack attack, Fighter victim, Vector3 middle, Vector3 attacker)
    {
        if (!Reaction.Map_.TryGetValue(attack.Reaction_ID, out var reaction) || Random.Shared.NextSingle() >= reaction.knockBackProb) return default;
        var isSound = Places.IsSound(middle) && Vector3.Distance(middle, victim.Position) <= attack.validMaxDistance + Delay;
        return Push.Of(reaction, isSound ? middle : attacker, attacker, victim.Position, victim.Weight);
    }
}
