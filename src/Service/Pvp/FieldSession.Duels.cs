/*
 * Answers a player's requests for the crimson duel's rankings, possible opponents and past
 * results, and sells a new search. The requests that read the ladder call DuelLadder.Settle first
 * and then send the rows it gives. Where the ranked are also shown in person, LooksOf collects
 * their equipment, looks and costumes into flat lists. The paid search reset is the one request
 * here that runs as a deed on the player.
 */
using DB.game;
using DB.game.ranking;
using TBL.PvpCrimsonBattle;

namespace Service;

// The rankings of the crimson duel, and those whom one can challenge there.
internal sealed partial class FieldSession
{
    /// <summary>
    /// Goes up with each request for relative rankings in this session, so DuelLadder.Around gets 0
    /// the first time, then 1, then 2.
    /// </summary>
    private int _looksForOpponents;

    public override void GetPVPCrimsonBattleRankings(bool isSeasonRanking, Delegate_GetPVPCrimsonBattleRankings__out__ return_action__, Current current__)
    {
        // Settle goes before Rank, so that whatever it changes is already in the rows sent.
        DuelLadder.Settle(Service);
        var (ladder, rules) = (DuelLadder.Rank(Service, Service.Now), BaseValue.Array_[0]);
        // The season's list and the overall list have separate lengths in the rules. The viewer's
        // uid goes along to Top in both cases.
        return_action__(eSERVER_ERROR.SUCCESS, (isSeasonRanking
            ? DuelLadder.Top(DuelLadder.OfSeason(ladder), rules.ShowTotalRankCount, Me.Uid) : DuelLadder.Top(ladder, rules.ShowRankCount, Me.Uid)).Sent());
    }

    public override void GetPVPCrimsonBattlePreviousSeasonRankings(Delegate_GetPVPCrimsonBattlePreviousSeasonRankings__out__ return_action__, Current current__)
    {
        // The past season is read after Settle, so that a season closed by this very call can be
        // found.
        DuelLadder.Settle(Service);
        return_action__(eSERVER_ERROR.SUCCESS, DuelLadder.Top(DuelLadder.PastSeason(Service), BaseValue.Array_[0].ShowTotalRankCount, Me.Uid).Sent());
    }

    public override void GetPVPCrimsonBattleRelativeRankings(Delegate_GetPVPCrimsonBattleRelativeRankings__out__ return_action__, Current current__)
    {
        DuelLadder.Settle(Service);
        // The counter is raised after its value is passed, so two requests in a row hand over
        // different numbers.
        var rows = DuelLadder.Around(Service, Me, _looksForOpponents++);
        var (equipment, looks, costumes) = LooksOf(rows);
        return_action__(eSERVER_ERROR.SUCCESS, rows.Sent(), equipment, looks, costumes);
    }

    public override void GetPVPCrimsonBattleTOPRankings(Delegate_GetPVPCrimsonBattleTOPRankings__out__ return_action__, Current current__)
    {
        DuelLadder.Settle(Service);
        var rows = DuelLadder.Top(Service);
        var (equipment, looks, costumes) = LooksOf(rows);
        return_action__(eSERVER_ERROR.SUCCESS, rows.Sent(), equipment, looks, costumes);
    }

    /// <summary>
    /// Find creates no record, so a character without one is answered with an empty list and
    /// nothing is stored.
    /// </summary>
    public override void GetPVPCrimsonBattleResult(Delegate_GetPVPCrimsonBattleResult__out__ return_action__, Current current__) =>
        return_action__(eSERVER_ERROR.SUCCESS, Service.Pvp.Find(Me.Uid.Value)?.pvp_crimson_battle_result.Sent() ?? []);

    /// <summary>Opponents can be looked for again at once.</summary>
    public override void PvPRankingSearchCoolTimeReset(ePVPType pvpType, Delegate_PvPRankingSearchCoolTimeReset__out__ return_action__, Current current__) =>
        _player.Do(deed =>
        {
            // Another mode is refused before the rules are read or anything is paid.
            Need(pvpType == ePVPType.CrimsonBattle);
            var rules = Need(BaseValue.Array_.FirstOrDefault());
            // The name alone is enough as a key, since one mode gets this far;
            // PvPRechargeJoinCount serves two and adds the mode to its key.
            deed.Once(nameof(PvPRankingSearchCoolTimeReset));
            deed.Mine.Pay(rules.ResearchUseCostType, rules.ResearchUseCostValue);
        }, return_action__.Invoke);

    /// <summary>What the ranked wear. Each piece says whose it is.</summary>
    private (List<t_equip_item> Equipment, List<t_customizing> Looks, List<t_costume_equip_item> Costumes) LooksOf(List<t_pvp_crimson_battle> rows)
    {
        var (equipment, looks, costumes) = (new List<t_equip_item>(), new List<t_customizing>(), new List<t_costume_equip_item>());
        foreach (var uid in rows.Select(static row => row.character_uid))
        {
            // Whoever can't be found is passed over, so the lists may cover fewer characters than
            // the rows. They must be matched by character_uid, not by position.
            if (Service.FindPerson(uid)?.Tables is not { } tables) continue;
            looks.Add(tables.customizing.Sent());
            // The index ^1 is the entry added just above.
            looks[^1].character_uid = uid;
            foreach (var piece in tables.equipment.Sent())
            {
                // Pieces of different characters lie in one list, and this uid is what tells them
                // apart.
                piece.character_uid = uid;
                equipment.Add(piece);
            }
            foreach (var piece in tables.costume_equipment.Sent())
            {
                piece.character_uid = uid;
                costumes.Add(piece);
            }
        }
        return (equipment, looks, costumes);
    }
}
