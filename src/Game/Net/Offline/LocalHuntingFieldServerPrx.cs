/*
 * Plays the server's part in a hunting field within the client's own process. GetMyNetPlayer has
 * to come first, because it stores the player whom LoadingCompletedAsync names as authority over
 * the monsters and whom NormalAttack accepts as target. Blows in both directions end in Wound,
 * which lowers the health kept here and reports the result through the client's callbacks. A
 * monster without health is reported dead and, after a delay, as having left.
 */
using System.Numerics;
using DB.game;
using DB.game.friend;
using DB.game.guild;
using LevelDesign;
using MultiGame;
using TBL.MonsterLevelTable;
using MonsterRow = TBL.MonsterTable.Monster;

namespace Game;

/// <summary>
/// A hunting field of offline play. The client drives its monsters. The fallen come back with the next visit; the player never falls, as nobody
/// could help him up.
/// </summary>
public class LocalHuntingFieldServerPrx(ClientCallbackDisp_? clientCallback, int zoneId, PCTables localPCTables, Friends localFriendTables, GuildTables localGuildTables)
    : LocalZoneServerPrx(clientCallback, zoneId, localPCTables, localFriendTables, localGuildTables)
{
    /// <summary>
    /// The least health a monster's blow leaves the player, so the death branch in Wound is reached
    /// only for monsters.
    /// </summary>
    private const int LastBreath = 1;
    private static readonly TimeSpan s_bodyStays = TimeSpan.FromSeconds(6);

    /// <summary>
    /// Fallen monsters stay in here with no health, which makes Wound ignore further hits on them.
    /// </summary>
    private readonly Dictionary<NetworkSceneId, NetMonster> _monsters = [];
    private NetPlayer? _player;

    public override async ValueTask<TwowayResponseObject_GetMyNetPlayer__> GetMyNetPlayer()
    {
        var reply = await base.GetMyNetPlayer();
        // The caller gets this same object, so health that Wound takes from the player shows there
        // too.
        _player = reply.outMyNetPlayer;
        return reply;
    }

    public override async ValueTask<TwowayResponseObject_LoadingCompletedAsync__> LoadingCompletedAsync(ClientCallbackPrx roomClientCallback)
    {
        var reply = await base.LoadingCompletedAsync(roomClientCallback);
        // Without a scene there are no monsters, and a place whose table id is unknown is passed
        // over. A repeated call puts new monsters with full health under the same ids.
        foreach (var place in LDScene?._objects.OfType<LDSpawnObject>() ?? [])
            if (place._objectType == eObjectType.MONSTER && MonsterRow.Map_.TryGetValue(place._tblID, out var row))
                reply.outNetworkObjects.Add(_monsters[place._networkSceneID] = Appear(place, row));
        return reply;
    }

    /// <summary>The player's blade has touched a monster.</summary>
    public override void CharacterDamage(CharacterDamageRequestInfo hit)
    {
        // A least health of 0 lets the monster die; an id that is not in the field does nothing.
        if (_monsters.TryGetValue(hit.networkSceneId, out var monster)) Wound(monster, hit, OwnStrength, StrengthOf(monster, static row => row.DefensePower), 0);
    }

    /// <summary>A monster strikes; the player's own strokes count when they touch somebody.</summary>
    public override void NormalAttack(NetworkSceneId attackerNetworkSceneId, NetworkSceneId targetNetworkSceneId, int attackId)
    {
        // Only a known monster that strikes the own player passes; before GetMyNetPlayer has run,
        // nothing does.
        if (_player is not { } player || targetNetworkSceneId != player.networkSceneID || !_monsters.TryGetValue(attackerNetworkSceneId, out var monster)) return;
        var hit = new CharacterDamageRequestInfo { networkSceneId = targetNetworkSceneId, attackerNetworkSceneId = attackerNetworkSceneId, attackID = attackId };
        Wound(player, hit, StrengthOf(monster, static row => row.AttackPower), OwnDefence, LastBreath);
    }

    // Nobody else is here to be told of it.
    public override void Transform(TransformInfo transform) { }

    public override void ChangeAnimSpeed(NetworkSceneId network_scene_id, float animSpeed) { }

    public override void AirBorneHeight(NetworkSceneId networkSceneId, float positionY) { }

    public override void AggroTarget(NetworkSceneId networkSceneId, NetworkSceneId aggroTargetNetworkSceneId) { }

    public override void AIPhaseChanged(NetworkSceneId networkSceneId, int phaseIndex) { }

    public override void CharacterDeactivateSkill(NetworkSceneId networkSceneId, int skillInfoIndex) { }

    private static float OwnStrength => OwnPlayer.Current?.Stat.finalStat.CalculateAttackPower ?? 0;

    private static float OwnDefence => OwnPlayer.Current?.Stat.finalStat.CalculateDefensePower ?? 0;

    /// <summary>
    /// Looks the figure up by the monster's level, not its kind; a level without a row counts as 0.
    /// </summary>
    private static float StrengthOf(NetMonster monster, Func<MonsterBaseLevel, int> figure) =>
        MonsterBaseLevel.Map_.TryGetValue(monster.level, out var row) ? figure(row) : 0;

    /// <summary>Defence as high as the attack halves the damage.</summary>
    private void Wound(NetCharacter victim, CharacterDamageRequestInfo hit, float attack, float defence, int leastHealth)
    {
        // Keeps a death from being reported twice when more hits land while the body still lies
        // there.
        if (victim.HealthPoint <= 0) return;
        // An unknown attack, or one whose ratio is not positive, strikes with a ratio of 1.
        var ratio = TBL.Skill.Attack.Map_.TryGetValue(hit.attackID, out var blow) && blow.attackPowerRatio > 0 ? blow.attackPowerRatio : 1;
        // With ratio 1, attack 100 and defence 300 this is 100 * 100 / 400 = 25. The inner limit
        // avoids a division by zero when both are 0; the outer one makes each blow cost at least
        // 1.
        var damage = Math.Max(1, (int)(ratio * attack * attack / Math.Max(1, attack + defence)));
        victim.HealthPoint = Math.Max(leastHealth, victim.HealthPoint - damage);
        // The health is already lowered here; without a client only the reports and the removal
        // are left out.
        if (ClientCallback is not { } client) return;
        (client.CharacterDamage_Callback__ ?? client.CharacterDamage)(new CharacterDamageResponseInfo
        {
            networkSceneId = hit.networkSceneId,
            attackerNetworkSceneId = hit.attackerNetworkSceneId,
            type = eAttackDamageType.AttackInfo,
            damage = damage,
            attackMotionLayer = hit.attackMotionLayer,
            isExplosion = hit.explosionDamage,
            attackId = hit.attackID,
            remainHealthPoint = victim.HealthPoint,
            knockback = hit.knockback,
        }, default);
        if (victim.HealthPoint > 0) return;
        (client.CharacterDeath_Callback__ ?? client.CharacterDeath)(hit.networkSceneId, hit.attackerNetworkSceneId, default);
        // Not awaited, so the blow returns at once while the body waits out its time.
        TakeAway(hit.networkSceneId).LeaveRunning();
    }

    private async Task TakeAway(NetworkSceneId monster)
    {
        // The callback is looked up only after the wait, so it is the one that is set by then.
        await Task.Delay(s_bodyStays);
        // The player may have left the field meanwhile.
        if (ClientCallback is { OnLeave_Callback__: { } leave }) leave(monster, true, default);
    }

    private NetMonster Appear(LDSpawnObject place, MonsterRow row)
    {
        // The level comes from the zone, is the same for all its monsters and is at least 1.
        var level = Math.Max((short)1, Zone?.MonsterLevel ?? 1);
        // Health of the level times the rate of the monster's type, cut to a whole number: 250 at
        // a rate of 1.5 gives 375. Missing rows count as 100 and 1.
        var health = (int)((MonsterBaseLevel.Map_.GetValueOrDefault(level)?.HP ?? 100) * (MonsterType.Map_.GetValueOrDefault(row.MonsterType_ID)?.HPRate ?? 1));
        return new NetMonster
        {
            networkSceneID = place._networkSceneID,
            tblID = row.Monster_ID,
            type = eObjectType.MONSTER,
            position = place._position,
            radY = place._radY,
            localScale = Vector3.One,
            state = CharacterState.Idle,
            level = level,
            authority_network_scene_id = _player?.networkSceneID ?? default,
            HealthPoint = health,
            MaxHealthPoint = health,
            is_boss = place._isBoss,
            is_leader = place._isLeader,
            SpawnPosition = place._position,
        };
    }
}
