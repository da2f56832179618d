/*
 * Answers the lobby's requests for battles between players. An honor search passes FindHindrance
 * and then waits in the shared HonorQueue, which answers later; a duel passes FindHindranceOfDuel
 * and opens at once against a bot made from the opponent. Both checks return SUCCESS or the first
 * reason against it, and a refusal is answered right away.
 */
using DB.game;
using Shared;
using TBL.Pvp;
using TBL.PvpHonorBattle;
using DuelRules = TBL.PvpCrimsonBattle.BaseValue;

namespace Service;

// The search for battles between players.
internal sealed partial class LobbySession
{
    /// <summary>Messages for what no code tells: the hours are over, somebody has moved on the ladder since he was shown, and it is being counted.</summary>
    private const eSERVER_ERROR HonorIsClosed = (eSERVER_ERROR)3001010, OutOfReach = (eSERVER_ERROR)3002012, IsCounting = (eSERVER_ERROR)3002013;

    public override void JoinQuickMatchingPVPChannelAsync(ePVPType pvp_type, Delegate_JoinQuickMatchingPVPChannelAsync__out__ return_action__, Current current__)
    {
        // The rules are only looked at for the honor mode and with a character selected; anything
        // else fails at once.
        var hindrance = pvp_type == ePVPType.Honor && player.Selected != null ? FindHindrance() : eSERVER_ERROR.FAILURE;
        if (hindrance == eSERVER_ERROR.SUCCESS) Service.HonorQueue.Join(player, return_action__.Invoke);
        else HonorQueue.Refuse(return_action__.Invoke, hindrance);
    }

    /// <summary>
    /// This also answers the join call that is still open, with QUICK_MATCHING_CANCELED.
    /// </summary>
    public override void LeaveQuickMatchingChannelAsync(Current current__) => Service.HonorQueue.Leave(player);

    /// <summary>Against somebody who need not be there: his reflection fights.</summary>
    public override void JoinPVPCrimsonBattle(CharacterUid enemy_character_uid, Delegate_JoinPVPCrimsonBattle__out__ return_action__, Current current__)
    {
        var (opponent, stage) = (Service.FindPerson(enemy_character_uid), Stage.OfMode(eWorldType.PVPCrimsonBattle, isPvP: true));
        // The null checks come first: the duel's rules need a selected character, and the code
        // after the refusal relies on opponent and stage being there.
        var hindrance = player.Selected == null || opponent == null || stage == null ? eSERVER_ERROR.FAILURE : FindHindranceOfDuel(enemy_character_uid);
        if (hindrance != eSERVER_ERROR.SUCCESS)
        {
            return_action__(hindrance, new MultiGame.ServerPrx(), 0);
            return;
        }
        var channel = Service.World.Open(stage!, channel => new DuelMatch(channel, opponent!));
        var session = new FieldSession(player, channel, Crews.PlaceOf(channel, eTeamType.Blue, 0, ePositionType.SpawnPoint));
        session.Hero.Team = eTeamType.Blue;
        channel.Add(new Bot(channel, opponent!, Crews.PlaceOf(channel, eTeamType.Red, 0, ePositionType.SpawnPoint)) { Team = eTeamType.Red });
        return_action__(eSERVER_ERROR.SUCCESS, session.Proxy, stage!.ScenePathID);
    }

    private eSERVER_ERROR FindHindranceOfDuel(CharacterUid opponent)
    {
        if (DuelRules.Array_ is not [var rules, ..]) return eSERVER_ERROR.FAILURE;
        // Being out of reach is reported before counting time and used entries.
        if (!DuelLadder.MayChallenge(Service, player.Character, opponent)) return OutOfReach;
        if (new CountingTime(rules.DailyStartTime, rules.DailyEndTime).Holds(Service.Now)) return IsCounting;
        // With a MaxPVPCost of 5, a character that has used 4 may still fight, and one that has
        // used 5 may not.
        return player.Character.Tables.UsedCount(eResetDateType.PvPPlayCount, (int)ePVPType.CrimsonBattle) < rules.MaxPVPCost ? eSERVER_ERROR.SUCCESS : eSERVER_ERROR.MATCHING_START_NO_MORE_TODAY_TICKET;
    }

    /// <summary>An entry is taken only when the battle begins.</summary>
    private eSERVER_ERROR FindHindrance()
    {
        // Read once, so that every check below judges the same moment.
        var now = Service.Now;
        if (BaseValue.Array_ is not [var rules, ..]) return eSERVER_ERROR.FAILURE;
        if (new CountingTime(rules.DailyStartTime, rules.DailyEndTime).Holds(now)) return IsCounting;
        var today = Array.Find(Schedule.Array_, day => day.DayOfWeek == (int)now.DayOfWeek);
        // Opening and closing hours are paired by position, and the closing hour is already
        // outside: 12 to 14 allows 13:59 but not 14:00. A day without a row is closed.
        if (today == null || !today.Open.Zip(today.Close).Any(window => window.First <= now.Hour && now.Hour < window.Second)) return HonorIsClosed;
        if (HonorLadder.Of(Service, player.Character, now).end_of_penalty_date > now) return eSERVER_ERROR.NOT_END_OF_PVP_PENALTY_TIME;
        // Compares the same counter that HonorMatch raises in Start for those present.
        return player.Character.Tables.UsedCount(eResetDateType.PvPPlayCount, (int)ePVPType.Honor) < rules.MaxPVPCost ? eSERVER_ERROR.SUCCESS : eSERVER_ERROR.MATCHING_START_NO_MORE_TODAY_TICKET;
    }
}
