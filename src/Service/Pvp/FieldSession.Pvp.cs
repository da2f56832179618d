/*
 * Serves the lobby of the battles between players: thumbnails for both modes, the honor rankings
 * and results, and the paid recharge of the day's battles. The honor requests are answered from
 * HonorLadder, which ranks the current season anew from the records at each call but keeps past
 * seasons as stored lists. PvPRechargeJoinCount alone changes data here, in a deed that checks the
 * limit before it takes the price and clears the play count.
 */
using DB.game;
using TBL.VIP;
using CrimsonRules = TBL.PvpCrimsonBattle.BaseValue;
using HonorRules = TBL.PvpHonorBattle.BaseValue;

namespace Service;

// What the lobbies of the battles between players show and sell.
internal sealed partial class FieldSession
{
    public override void GetPVPThumbnail(Delegate_GetPVPThumbnail__out__ return_action__, Current current__)
    {
        // Between seasons there is no season row, and the thumbnails then send -1 as the index.
        var (honor, season) = (HonorLadder.Of(Service, Me, Service.Now), HonorLadder.SeasonAt(Service.Now));
        return_action__(eSERVER_ERROR.SUCCESS,
        [
            new PVPHonorThumbnail { pvp_type = ePVPType.Honor, rank = honor.rank, season_index = season?.ID ?? -1 },
            new PVPCrimsonBattleThumbnail { pvp_type = ePVPType.CrimsonBattle, rank = DuelLadder.Of(Service, Me).rank, season_index = DuelLadder.SeasonAt(Service.Now)?.ID ?? -1 },
        ]);
    }

    public override void GetPVPHonorRankings(Delegate_GetPVPHonorRankings__out__ return_action__, Current current__) =>
        return_action__(eSERVER_ERROR.SUCCESS, HonorLadder.Best(Service, Service.Now, Me.Uid).Sent());

    public override void GetPVPHonorPreviousSeasonRankings(bool twoSeasonPrevious, Delegate_GetPVPHonorPreviousSeasonRankings__out__ return_action__, Current current__)
    {
        // Past reads stored lists, which Settle fills when a season ends. Without this call a
        // season that has just ended would be missing from the answer.
        HonorLadder.Settle(Service);
        return_action__(eSERVER_ERROR.SUCCESS, HonorLadder.Past(Service, twoSeasonPrevious, Me.Uid).Sent());
    }

    /// <summary>
    /// While a season runs, someone who hasn't yet fought in it gets a row with int.MaxValue as
    /// rank, not an empty answer.
    /// </summary>
    public override void GetMyPVPHonorRanking(Delegate_GetMyPVPHonorRanking__out__ return_action__, Current current__) =>
        return_action__(eSERVER_ERROR.SUCCESS, HonorLadder.Of(Service, Me, Service.Now).Sent());

    public override void GetPVPHonorResult(Delegate_GetPVPHonorResult__out__ return_action__, Current current__) =>
        return_action__(eSERVER_ERROR.SUCCESS, Service.Pvp.Find(Me.Uid.Value)?.pvp_honor_result.Sent() ?? []);

    /// <summary>The day's battles can all be fought once more.</summary>
    public override void PvPRechargeJoinCount(ePVPType pvpType, Delegate_PvPRechargeJoinCount__out__ return_action__, Current current__) =>
        _player.Do(deed =>
        {
            var (tables, mode) = (deed.Mine.Tables, (int)pvpType);
            var patron = Need(tables.vipInfo.tblVipInfo);
            // The mode decides the price and which limit of the player's VIP row applies. A mode
            // without a case here, or one whose rules table is empty, is refused.
            var (type, price, most) = pvpType switch
            {
                ePVPType.Honor when HonorRules.Array_ is [var rules, ..] => (rules.ReChargeUseCostType, rules.ReChargeUseCostValue, patron.PvpHonorBattleReCharge),
                ePVPType.CrimsonBattle when CrimsonRules.Array_ is [var rules, ..] => (rules.ReChargeUseCostType, rules.ReChargeUseCostValue, patron.PvpCrimsonBattleReCharge),
                _ => throw new Refusal(eSERVER_ERROR.FAILURE),
            };
            // Compares what was used before this purchase: with a limit of 3, the counts 0, 1 and
            // 2 pass and 3 is refused. A limit of 0 lets nobody through.
            Need(tables.UsedCount(eResetDateType.PvPDailyRechargeCount, mode) < most, eSERVER_ERROR.PVP_JOIN_RECHARGE_VIP_NOT_REMAIN_COUNT);
            // The mode is part of the key, so that a recharge for one mode isn't taken for the
            // other's.
            deed.Once((nameof(PvPRechargeJoinCount), pvpType));
            deed.Mine.Pay(type, price);
            // Counts the recharge itself until the next midnight, apart from the battles played.
            deed.Mine.Count(eResetDateType.PvPDailyRechargeCount, deed.Now.Date.AddDays(1), mode);
            // The same type and id under which a match counts its entries. If no entry exists,
            // nothing has been played and there is nothing to clear; the other mode's count stays.
            tables.reset_date_list.Find(used => used.type == eResetDateType.PvPPlayCount && used.id == mode)?.count = 0;
        }, return_action__.Invoke);
}
