/*
 * Keeps the player's MineWarState in step with the messages of the servers and passes what is
 * worth seeing on to the mine page. OnGuildMineWarJoin fills the state and starts listening to
 * game events; the messages after it change minerals, deadlines and player lists;
 * OnGuildMineWarEnd works out the rewards, and ResetGuildMineWar takes the player out of the war.
 * Most handlers pick a side by comparing a team with the attacking and defending teams, so the
 * join must have set those first. Apart from that, members are called to a fight by a routine that
 * waits until they can read it.
 */
using System.Collections;
using DB;
using DB.game.guild;
using DB.game.guild.mine_matching;
using MultiGame;
using UIExtension;
using ZozivuVIR;

namespace Game;

// The mine war as the servers of the guild's territory tell it.
public static partial class GuildManager
{
    private const int MineAttacked = 942000101, GuildAttacks = 942000102;
    private const float CallTime = 8;

    /// <summary>The mine war that the player takes part in.</summary>
    public static MineWarState MineWarInfo => InPlay.Of<MineWarState>();

    public static List<MineWarPlayerState> AttackMineWarPlayerState => MineWarInfo.Attackers;

    public static List<MineWarPlayerState> DefenseMineWarPlayerState => MineWarInfo.Defenders;

    private static UIGuildMineHUD? MinePage => Global.UIManager.GetHUD() as UIGuildMineHUD;

    /// <summary>The player arrives in a war, or one begins where he is.</summary>
    public static void OnGuildMineWarJoin(
        GuildMineWarBattleInfo battleInfo, GuildMineWarOpponentGuildInfo opponentGuildInfo,
        List<GuildMineWarPlayerBattleInfo> attackerBattleInfoList, List<GuildMineWarPlayerBattleInfo> defenseBattleInfoList)
    {
        // Without an own player neither side nor team can be told, so the whole message is dropped
        // and the player does not count as being in a war.
        if (OwnPlayer.Current is not { } own) return;
        var war = MineWarInfo;
        (war._isInMineWar, war._isEnd) = (true, false);
        // Measured from today's opening, not from the start of this fight: with an opening at
        // 20:00, arriving at 20:03:10 gives 3 minutes 10 seconds.
        war._totalPlayTime = NetworkDevice.Now - MineWarTimes.Opening;
        // The side follows from whether the own id is among the attackers. A missing list
        // therefore makes the player a defender.
        war._isInAttack = attackerBattleInfoList?.Exists(info => info.networkSceneId == own.NetworkSceneId) == true;
        // The own team and this one are dealt out to attack and defence below. Any own team but
        // Red gets Red as its opponent.
        var other = own.characterTeam == eTeamType.Red ? eTeamType.Blue : eTeamType.Red;
        (war._attackTeam, war._defenseTeam) = war._isInAttack ? (own.characterTeam, other) : (other, own.characterTeam);
        (war._opponentGuildUid, war._opponentGuildName, war._opponentGuildEmblem) = (opponentGuildInfo.guildUid, opponentGuildInfo.guildName, opponentGuildInfo.guildMark);
        OnGuildMineWarBattleInfo(battleInfo);
        war._isAttackTeamSurren = war._isDefenseTeamSurren = false;
        // The lists can be filled only now, because AddMineWarPlayerState files players by the two
        // teams set above.
        Begin(war.Attackers, attackerBattleInfoList);
        Begin(war.Defenders, defenseBattleInfoList);
        MinePage?.OpenMineWar();
        // These are the characters that already stand in the level. If the level or its commander
        // manager is gone, the loop runs over an empty list.
        foreach (var character in Level.Instance.Live()?.CommanderMgr.Live()?.GetCommanders() ?? []) AttachGuildMineWarTeamEffect(character);
        HearOfWar(true);
        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.GuildMineWarStart);
    }

    public static void OnGuildMineWarBattleInfo(GuildMineWarBattleInfo battleInfo)
    {
        var war = MineWarInfo;
        NoteMinerals(war, battleInfo);
        (war._isAttackTeamStart, war._isDefenseTeamStart) = (battleInfo.attackerStart, battleInfo.defenseStart);
        // A positive number counts from now, so 90 means a minute and a half from this message.
        // Zero or less falls back to the common deadline after the opening.
        war._attackStartSurrenTime = DeadlineIn(battleInfo.attackerSurrenWaitRemainTime);
        war._defenseStartSurrenTime = DeadlineIn(battleInfo.defenseSurrenWaitRemainTime);

        // Guilds can find each other long after the mine has opened.
        static DateTime DeadlineIn(int seconds) => seconds > 0 ? NetworkDevice.Now.AddSeconds(seconds) : MineWarTimes.StartDeadline;
    }

    /// <summary>What is left for a side, whichever it is.</summary>
    public static void OnGuildMineWarDefenseRemainMineral(eTeamType teamType, int mineral)
    {
        // The servers send what remains, while the state holds what is gathered. With a goal of
        // 1000 and 700 remaining, the side has gathered 300. A team that is on neither side
        // changes nothing.
        var (war, gathered) = (MineWarInfo, MineWarTimes.Rules.GoalMineral - mineral);
        if (teamType == war._attackTeam) war._attackMineral = gathered;
        else if (teamType == war._defenseTeam) war._defenseMineral = gathered;
    }

    public static void OnGuildMineWarTeamStart(eTeamType teamType)
    {
        var war = MineWarInfo;
        if (teamType == war._attackTeam) war._isAttackTeamStart = true;
        else if (teamType == war._defenseTeam) war._isDefenseTeamStart = true;
    }

    /// <summary>A side has nobody left, and gives up after so many seconds.</summary>
    public static void OnGuildMineWarPlayerZeroSurrenWaitTimeStart(eTeamType teamType, int surrenWaitRemainTime)
    {
        // The seconds are turned into a point in time at once, so that a screen can count down
        // without further messages.
        var (war, end) = (MineWarInfo, NetworkDevice.Now.AddSeconds(surrenWaitRemainTime));
        if (teamType == war._attackTeam) (war._isAttackTeamSurren, war._attackSurrenTime) = (true, end);
        else if (teamType == war._defenseTeam) (war._isDefenseTeamSurren, war._defenseSurrenTime) = (true, end);
    }

    public static void OnGuildMineWarPlayerZeroSurrenWaitTimeStop(eTeamType teamType, int surrenWaitRemainTime)
    {
        var war = MineWarInfo;
        if (teamType == war._attackTeam) war._isAttackTeamSurren = false;
        else if (teamType == war._defenseTeam) war._isDefenseTeamSurren = false;
    }

    public static void OnGuildMineWarPlayerBattleInfo(GuildMineWarPlayerBattleInfo info)
    {
        var war = MineWarInfo;
        // The message does not say which side the player is on, so both lists are searched by his
        // id. Somebody found in neither is added as new, without a line in the log.
        foreach (var isAttack in (ReadOnlySpan<bool>)[true, false])
        {
            if (war.PlayersOf(isAttack).Find(state => state._networkSceneId == info.networkSceneId) is not { } player) continue;
            // The message carries totals, so the gain is the difference from the stored amount and
            // must be taken before that is overwritten: 50 after 30 logs 20. An unchanged or
            // smaller total logs nothing.
            var gain = info.getMineral - player._mineral;
            if (gain > 0) MinePage?.AddGuildMineWarMineralLog(player._name, war.TeamOf(isAttack), gain);
            (player._killCount, player._mineral) = (info.killCount, info.getMineral);
            // The panel reads a player's place from his index in the list, so new numbers call for
            // a new order.
            Rank(war, isAttack);
            return;
        }
        AddMineWarPlayerState(info, sort: true);
    }

    public static void OnGuildMineWarEnd(
        eTeamType winTeamType, int winTeamMvpNetworkSceneId, bool isSurrender, GuildMineWarBattleInfo battleInfo,
        List<GuildMineWarPlayerBattleInfo> attackers, List<GuildMineWarPlayerBattleInfo> defenders)
    {
        var war = MineWarInfo;
        NoteMinerals(war, battleInfo);
        // The lists from before the end are the source of names and of the minerals already
        // counted, so they are read before being replaced. The new lists keep the order in which
        // the servers name the players.
        war.Attackers = Reward(war.Attackers, attackers, winTeamMvpNetworkSceneId);
        war.Defenders = Reward(war.Defenders, defenders, winTeamMvpNetworkSceneId);
        (war._isEnd, war._autoExitTime) = (true, NetworkDevice.Now.AddSeconds(MineWarTimes.Rules.EndtoOutTime));
        MinePage?.OpenResultImage(winTeamType, isSurrender);
    }

    /// <summary>Files a player under the side whose colour he wears. Who is not known yet comes with his next numbers.</summary>
    public static void AddMineWarPlayerState(GuildMineWarPlayerBattleInfo info, bool sort)
    {
        if (Level.Instance.Live()?.GetNetworkMgr<BaseNetworkManager>()?.GetPeer(info.networkSceneId) is not { } peer) return;
        var war = MineWarInfo;
        // The team comes from the network peer, not from the message. A peer who wears neither
        // colour is not filed at all.
        var isAttack = peer.team_type == war._attackTeam;
        if (!isAttack && peer.team_type != war._defenseTeam) return;
        war.PlayersOf(isAttack).Add(new MineWarPlayerState
        {
            _networkSceneId = info.networkSceneId,
            _name = peer.name,
            _killCount = info.killCount,
            _mineral = info.getMineral,
        });
        if (sort) Rank(war, isAttack);
    }

    /// <summary>Entering or leaving a level of the guild: whatever war there was is over for the player.</summary>
    public static void ResetGuildMineWar()
    {
        // Only this flag is cleared, which is enough to end IsGoingOn. Minerals, names and lists
        // stay until the next join overwrites them.
        MineWarInfo._isInMineWar = false;
        HearOfWar(false);
    }

    /// <summary>Lays a ring in the colour of its side under a character.</summary>
    public static void AttachGuildMineWarTeamEffect(Commander? character)
    {
        if (OwnPlayer.Current is { } own) TeamMark.Show(character, own.characterTeam);
    }

    /// <summary>Calls the members to the fight that has just begun for their guild, wherever they are.</summary>
    public static void OnMineMatchingUpdate(GuildTables? updateGuildTable)
    {
        // Needs a match that has not ended and whose entry is marked as changed, so an update that
        // leaves the match alone calls nobody.
        if (updateGuildTable?.guild_mine_matching is { end: false, eflag: not eDirtyFlag.NONE } match) Global.StartRoutine(Call(match), Global.Instance);
    }

    /// <summary>Also calls who signs in or becomes a member while the guild fights.</summary>
    private static void CallToRunningWar()
    {
        var now = NetworkDevice.Now;
        // The match stores its day as one number: the seventh of March adds 307 to the year times
        // 10000, so it ends in 0307. The match must be of today, and the clock between the
        // opening, included, and the scheduled end, excluded.
        if (Tables?.guild_mine_matching is { end: false } match && match.date == now.Year * 10000 + now.Month * 100 + now.Day
            && now >= MineWarTimes.Opening && now < MineWarTimes.ScheduledEnd) Global.StartRoutine(Call(match), Global.Instance);
    }

    /// <summary>Who is on his way reads it where he arrives.</summary>
    private static IEnumerator Call(t_guild_mine_matching match)
    {
        // The wording is chosen before the wait, from whether the match names an attacking guild.
        var call = TextExtension.GetMessageText(match.attacker_guild_uid != 0 ? MineAttacked : GuildAttacks);
        while (Global.IsTransitionScene || !Global.GameManager.IngameSetting.IngamePage) yield return null;
        // Checked after the wait, since the player may have left the guild or arrived in the war
        // in the meantime, and then needs no call.
        if (!HasGuild() || MineWarInfo._isInMineWar) yield break;
        Global.GameManager.IngameSetting.IngamePage.Live()?.AddScreenMessageText(InGameTextMsgType.Notice, call, CallTime, 0, true);
        Global.ChatManager.AddSystemLine(call);
    }

    /// <summary>Shows above the own character what its guild has gained.</summary>
    public static void OnMineMineralUpdate(GuildTables? prevGuildTable, GuildTables? updateGuildTable)
    {
        // A gain needs an earlier state to compare with, and the update must list the player
        // himself among its members.
        if (OwnPlayer.Current is not { } own || prevGuildTable is null || updateGuildTable?.guild_member_list?.Exists(static member => member.character_uid == RecordHost.Player.character_uid) != true) return;
        // The flag tells how to read the amount. UPDATE carries the new total, so 530 after 500 is
        // a gain of 30; UPDATE_INCREASE carries the gain itself. Any other flag yields 0, which is
        // still handed to the effect.
        var gain = updateGuildTable.info.eflag switch
        {
            eDirtyFlag.UPDATE => updateGuildTable.info.guild_mineral - prevGuildTable.info.guild_mineral,
            eDirtyFlag.UPDATE_INCREASE => updateGuildTable.info.guild_mineral,
            _ => 0,
        };
        Global.GameManager.IngameSetting.TextEffectManager.Live()?.AddGuildMineMineralUpdate(own, gain, gain);
    }

    /// <summary>
    /// Joining turns the three handlers on and resetting turns them off. A handler added here is
    /// covered by both.
    /// </summary>
    private static void HearOfWar(bool on)
    {
        Global.EventTriggerManager.Hear(on, QXEventTriggerType.Remove, OnGuildMineWarPlayerLeave);
        Global.EventTriggerManager.Hear(on, QXEventTriggerType.UpdateBuffIcon, OnGuildMineWarUpdateBuff);
        Global.EventTriggerManager.Hear(on, QXEventTriggerType.PropInteractState, OnGuildMineWarPropInteractState);
    }

    private static void OnGuildMineWarPlayerLeave(object[] evt)
    {
        if (!MineWarInfo._isInMineWar || evt is not [int id, ..]) return;
        MineWarInfo.Attackers.RemoveAll(player => player._networkSceneId == id);
        MineWarInfo.Defenders.RemoveAll(player => player._networkSceneId == id);
    }

    /// <summary>An elite of a side is beaten, or stands again.</summary>
    private static void OnGuildMineWarUpdateBuff(object[] evt)
    {
        // Goes on only for a monster with a buff list and a table row, while the war is running
        // and the mine page is open. After the end the log is left as it is.
        if (MineWarInfo is not { _isInMineWar: true, _isEnd: false } || evt is not [Monster { Battle.BuffList: { } buffs } elite, ..]
            || MinePage is not { } page || !TBL.MonsterTable.Monster.Map_.TryGetValue(elite.tableIDX, out var row)) return;
        // The event says only that some buff changed, so the whole list is searched for the group
        // that marks a beaten elite. If it is missing, the elite counts as standing and its entry
        // is taken away.
        foreach (var (info, _) in buffs)
        {
            if (info.buffGroupId != MineWarTimes.Rules.EliteMoribundBuffGroupID) continue;
            page.AddEliteKillLog(elite.characterTeam, row.DisplayIconSprite_path);
            return;
        }
        page.RemoveEliteKillLog(elite.characterTeam);
    }

    private static void OnGuildMineWarPropInteractState(object[] evt)
    {
        if (MineWarInfo._isInMineWar && evt is [QXInteractProp deposit, Commander digger, ..])
            MinePage?.AddGuildMineWarMineralLog(digger.DisplayName ?? "", digger.characterTeam, deposit.displayName ?? "");
    }

    private static void NoteMinerals(MineWarState war, GuildMineWarBattleInfo battleInfo)
    {
        var goal = MineWarTimes.Rules.GoalMineral;
        (war._attackMineral, war._defenseMineral) = (goal - battleInfo.attackerRemainMineral, goal - battleInfo.defenseRemainMineral);
    }

    private static void Begin(List<MineWarPlayerState> side, List<GuildMineWarPlayerBattleInfo>? players)
    {
        side.Clear();
        // A missing list compares as false here, so the side is simply left empty. Sorting is
        // asked for with the last player, which spares a sort per player.
        for (var i = 0; i < players?.Count; i++) AddMineWarPlayerState(players[i], sort: i == players.Count - 1);
    }

    private static void Rank(MineWarState war, bool isAttack)
    {
        // Both orders are descending: attackers by minerals, defenders by kills. The stable sort
        // keeps players with equal numbers in their present order, so they do not swap places at
        // each update.
        if (isAttack) war.Attackers.SortStably(static (a, b) => b._mineral.CompareTo(a._mineral));
        else war.Defenders.SortStably(static (a, b) => b._killCount.CompareTo(a._killCount));
    }

    /// <summary>What everybody takes home. Half of what the best one gets is for being that.</summary>
    private static List<MineWarPlayerState> Reward(List<MineWarPlayerState> side, List<GuildMineWarPlayerBattleInfo>? ends, int mvp)
    {
        var rewarded = new List<MineWarPlayerState>();
        foreach (var end in ends ?? [])
        {
            // Only players known on both sides of the comparison are kept: one missing from the
            // old list has no name here, and one the servers leave out is dropped.
            if (side.Find(state => state._networkSceneId == end.networkSceneId) is not { } player) continue;
            player._isMvp = player._networkSceneId == mvp;
            player._mvpRewardMineral = player._isMvp ? end.getMineral / 2 : 0;
            // What was gathered is already counted in _mineral, so it is taken off. For an end
            // amount of 200 and 80 gathered, the best player gets 100 for being that and 100 - 80
            // = 20 here, and 80 + 20 + 100 is 200. Another player gets 0 and 120.
            player._gameRewardMineral = (player._isMvp ? end.getMineral / 2 : end.getMineral) - player._mineral;
            rewarded.Add(player);
        }
        return rewarded;
    }
}
