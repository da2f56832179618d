/*
 * Feeds GuildManager the messages a server sends during a mine war and checks the picture it
 * keeps: both sides' minerals, rankings, deadlines and rewards. The constructor puts the player on
 * the red team and adds three peers, since players are known by their network ids. Every test then
 * enters the war through Join and goes on with single messages.
 */
using Game.Tests.World.Commanders;
using MultiGame;
using Shared;
using static Game.GuildManager;

namespace Game.Tests.Features.Guild;

/// <summary>What the servers tell of a fight for a mine, and what the player is shown of it.</summary>
public sealed class MineWarMirrorTests : CharacterHost
{
    private const int Friend = 501, Foe = 502, Late = 503;

    private readonly int _own;

    public MineWarMirrorTests()
    {
        var meadow = new Meadow(eWorldType.Guild);
        // The team is set on the character and on his peer entry alike, so both sources agree that
        // the player is red.
        var own = meadow.EnterOwn();
        (own.characterTeam, own._peerInfo!.team_type, _own) = (eTeamType.Red, eTeamType.Red, own.NetworkSceneId);
        foreach (var (id, team) in new[] { (Friend, eTeamType.Red), (Foe, eTeamType.Blue), (Late, eTeamType.Blue) })
            meadow.Level.BaseNetworkMgr!.Peers!.Add(new NetPlayer { networkSceneID = id, team_type = team, name = $"{id}" });
    }

    [Fact]
    public void Whoever_attacks_sees_both_sides_ranked_by_what_counts_for_them()
    {
        Join([Did(_own, 3), Did(Friend, 8)], [Did(Foe, 5, 1)]);
        var war = MineWarInfo;
        Assert.Equal((true, true, eTeamType.Red, eTeamType.Blue), (war._isInMineWar, war._isInAttack, war._attackTeam, war._defenseTeam));
        // The server tells what is still missing, while the state keeps what has been gathered:
        // the goal less 200 and less 100.
        Assert.Equal((Goal - 200, Goal - 100), (war._attackMineral, war._defenseMineral));
        Assert.Equal([Friend, _own], Ids(AttackMineWarPlayerState));

        OnGuildMineWarPlayerBattleInfo(Did(_own, 9));
        OnGuildMineWarPlayerBattleInfo(Did(Late, 0, 2));
        // No peer has the id 999, so his 50 minerals must not put him in either ranking.
        OnGuildMineWarPlayerBattleInfo(Did(999, 50));
        Assert.Equal([_own, Friend], Ids(AttackMineWarPlayerState));
        // Attackers rank by minerals, 9 before 8, but defenders by victories: Late has 2 and no
        // minerals, yet stands above Foe with 1 and 5.
        Assert.Equal([Late, Foe], Ids(DefenseMineWarPlayerState));

        OnGuildMineWarDefenseRemainMineral(eTeamType.Blue, 40);
        // A message for no team changes neither side.
        OnGuildMineWarDefenseRemainMineral(eTeamType.NONE, 7);
        Assert.Equal((Goal - 200, Goal - 40), (war._attackMineral, war._defenseMineral));

        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.Remove, Late, true);
        Assert.Equal([Foe], Ids(DefenseMineWarPlayerState));
        ResetGuildMineWar();
        // After the reset a player who goes away is no longer taken off the list, so Foe is still
        // counted. The reset itself does not empty the list.
        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.Remove, Foe, true);
        Assert.Equal((false, 1), (war._isInMineWar, DefenseMineWarPlayerState.Count));
    }

    [Fact]
    public void Half_of_what_the_best_one_gets_is_for_being_that()
    {
        Join([Did(_own, 2), Did(Friend, 4)], [Did(Foe, 5)]);
        var arrival = MineWarInfo._totalPlayTime;
        // The closing lists replace the standings: Friend is missing from them and drops out, and
        // 999 is no peer. The best one's share is half of 7 with the remainder dropped, 3; Foe is
        // not the best and gets 0.
        OnGuildMineWarEnd(eTeamType.Red, _own, false, new GuildMineWarBattleInfo(), [Did(_own, 7), Did(999, 9)], [Did(Foe, 6)]);
        Assert.Equal((true, arrival), (MineWarInfo._isEnd, MineWarInfo._totalPlayTime));
        Assert.Equal([(_own, true, 1, 3)], AttackMineWarPlayerState.Select(static one => ((int)one._networkSceneId, one._isMvp, one._gameRewardMineral, one._mvpRewardMineral)));
        Assert.Equal([(Foe, false, 1, 0)], DefenseMineWarPlayerState.Select(static one => ((int)one._networkSceneId, one._isMvp, one._gameRewardMineral, one._mvpRewardMineral)));
    }

    /// <summary>The mine has been open for hours when the other guild is called.</summary>
    [Fact]
    public void A_side_has_as_long_to_come_as_the_servers_say()
    {
        Join([Did(_own, 0)], [], defendersComeIn: 120);
        // The limit runs from the moment of joining, and the range allows ten seconds for the test
        // itself.
        Assert.InRange(MineWarInfo._defenseStartSurrenTime - NetworkDevice.Now, TimeSpan.FromSeconds(110), TimeSpan.FromSeconds(120));
        // The attackers' limit, by contrast, is counted from the day's opening time in the tables
        // and not from now.
        Assert.Equal(NetworkDevice.Now.Date + Rules.OpenTime + TimeSpan.FromSeconds(Rules.StartSurrenWaitTime), MineWarInfo._attackStartSurrenTime);

        OnGuildMineWarTeamStart(eTeamType.Blue);
        OnGuildMineWarPlayerZeroSurrenWaitTimeStart(eTeamType.Blue, 30);
        Assert.Equal((true, true, false), (MineWarInfo._isDefenseTeamStart, MineWarInfo._isDefenseTeamSurren, MineWarInfo._isAttackTeamSurren));
        OnGuildMineWarPlayerZeroSurrenWaitTimeStop(eTeamType.Blue, 12);
        Assert.False(MineWarInfo._isDefenseTeamSurren);
    }

    private static TBL.GuildTable.MineWarInfo Rules => TBL.GuildTable.MineWarInfo.Array_[0];

    private static int Goal => Rules.GoalMineral;

    /// <summary>
    /// A wait of 0 means the defenders are already there; any other number leaves their side not
    /// started, with that many seconds to come.
    /// </summary>
    private static void Join(List<GuildMineWarPlayerBattleInfo> attackers, List<GuildMineWarPlayerBattleInfo> defenders, int defendersComeIn = 0) => OnGuildMineWarJoin(
        new GuildMineWarBattleInfo { attackerRemainMineral = 200, attackerStart = true, defenseRemainMineral = 100, defenseStart = defendersComeIn == 0, defenseSurrenWaitRemainTime = defendersComeIn },
        new GuildMineWarOpponentGuildInfo { guildName = "Moths" }, attackers, defenders);

    private static GuildMineWarPlayerBattleInfo Did(int who, int lampstone, int victories = 0) => new() { networkSceneId = who, getMineral = lampstone, killCount = victories };

    private static IEnumerable<int> Ids(List<MineWarPlayerState> side) => side.Select(static one => (int)one._networkSceneId);
}
