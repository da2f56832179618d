using System.Numerics;
using MultiGame;
using TBL.Skill;

namespace Service;

// Clients tell whom they hit; what a hit does is decided here. Monsters hit by themselves, so what clients saw of that is dropped.
internal sealed partial class FieldSession
{
    /// <summary>Places are a little old when they come.</summary>
    private const float Delay = 2;

    public override void NormalAttack(NetworkSceneId attackerNetworkSceneId, NetworkSceneId targetNetworkSceneId, int attackId, Current current__)
    {
        if (!IsMine(attackerNetworkSceneId)) return;
        var striker = Driven(attackerNetworkSceneId);
        (striker?.Strokes ?? _channel.FindHireling(this, attackerNetworkSceneId)?.Strokes)?.End(attackId, _player.IsGameMaster ? float.PositiveInfinity : striker?.StrokeSpeed ?? 1);
        if (Attack.Map_.TryGetValue(attackId, out var attack)) ActWith(attack, attackerNetworkSceneId);
        var now = Service.Now;
        _channel.Tell(client => client.OnNormalAttack(attackerNetworkSceneId, targetNetworkSceneId, attackId, now), except: this);
    }

    public override void CharacterDamage(CharacterDamageRequestInfo characterDamageRequestInfo, Current current__)
    {
        var seen = characterDamageRequestInfo;
        if (!IsMine(seen.attackerNetworkSceneId) || IsAway || _channel.Match is { IsPeace: true } || !Attack.Map_.TryGetValue(seen.attackID, out var attack)) return;
        if (_channel.FindFighter(seen.networkSceneId) is not { IsAlive: true } victim) return;
        ActWith(attack, seen.attackerNetworkSceneId);
        if (Driven(seen.attackerNetworkSceneId) is { } striker) striker.Strike(victim, attack, seen);
        else if (_channel.FindHireling(this, seen.attackerNetworkSceneId) is { Stands: true } helper && Hero.IsFoeOf(victim)) StrikeFor(helper, victim, attack, seen);
    }

    /// <summary>A skill counts from when it was cast: what it has left burning goes on while its player watches a film.</summary>
    private void ActWith(Attack attack, NetworkSceneId attacker)
    {
        if (attacker == SceneId && attack.AttackType == eAttackType.Normal) Hero.Act();
    }

    /// <summary>Who was hired hits as hard as it can itself, and from where it stands.</summary>
    private void StrikeFor(Hireling helper, Fighter victim, Attack attack, in CharacterDamageRequestInfo seen)
    {
        if (!Hirelings.Knows(helper.Net, attack) || !helper.IsNear(victim, attack.validMaxDistance + Delay)) return;
        if (!helper.Strokes.Touch(attack, victim.SceneId)) return;
        var push = Contender.PushOf(attack, victim, seen.knockback.colliderCenter, helper.Position);
        victim.Suffer(new Blow(Hero, attack, attack.attackPowerRatio, push, seen.attackMotionLayer, Striker: new Striker(helper.SceneId, helper.Stats)));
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
        deed.Mine.AdvanceHunt(id, _channel.Stage.Zone?.ZoneID ?? 0);
        deed.Mine.Tally(eAchievementType.Monster_Total_Kill_Quantity);
        deed.Mine.Tally(eAchievementType.Monster_ID_Kill_Quantity, 1, id);
        deed.Mine.Tally(eAchievementType.Monster_ClassType_Kill_Quantity, 1, grade);
        deed.Mine.BossBook.Note(id, _channel.Match is { IsHard: true });
        if (monster.IsBoss) TotalRankings.NoteBoss(deed, Me.Uid);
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

    /// <summary>The fighter of this number, if this client moves it.</summary>
    private Contender? Driven(NetworkSceneId id) => Client == null ? null : id == SceneId ? Hero : _channel.FindBot(this, id);
}
