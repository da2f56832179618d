using DB.game;
using TBL.Pvp;
using TBL.PvpHonorBattle;

namespace Service;

// The search for battles between players.
internal sealed partial class LobbySession
{
    public override void JoinQuickMatchingPVPChannelAsync(ePVPType pvp_type, Delegate_JoinQuickMatchingPVPChannelAsync__out__ return_action__, Current current__)
    {
        var hindrance = pvp_type == ePVPType.Honor && player.Selected != null ? FindHindrance() : eSERVER_ERROR.FAILURE;
        if (hindrance == eSERVER_ERROR.SUCCESS) Service.HonorQueue.Join(player, return_action__.Invoke);
        else HonorQueue.Refuse(return_action__.Invoke, hindrance);
    }

    public override void LeaveQuickMatchingChannelAsync(Current current__) => Service.HonorQueue.Leave(player);

    /// <summary>An entry is taken only when the battle begins.</summary>
    private eSERVER_ERROR FindHindrance()
    {
        var now = Service.Now;
        if (BaseValue.Array_ is not [var rules, ..]) return eSERVER_ERROR.FAILURE;
        if (new CountingTime(rules.DailyStartTime, rules.DailyEndTime).Holds(now)) return eSERVER_ERROR.PVP_JOIN_MAINTENANCE_TIME;
        var today = Array.Find(Schedule.Array_, day => day.DayOfWeek == (int)now.DayOfWeek);
        if (today == null || !today.Open.Zip(today.Close).Any(window => window.First <= now.Hour && now.Hour < window.Second)) return eSERVER_ERROR.FAILURE;
        if (HonorLadder.Of(Service, player.Character, now).end_of_penalty_date > now) return eSERVER_ERROR.NOT_END_OF_PVP_PENALTY_TIME;
        return player.Character.Tables.UsedCount(eResetDateType.PvPPlayCount, (int)ePVPType.Honor) < rules.MaxPVPCost ? eSERVER_ERROR.SUCCESS : eSERVER_ERROR.MATCHING_START_NO_MORE_TODAY_TICKET;
    }
}
