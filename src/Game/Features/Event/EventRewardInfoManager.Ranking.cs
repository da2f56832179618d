using DB;
using DB.game.ranking;
using TBL.EventReward;

namespace Game;

// Who has bought or spent the most.
public sealed partial class EventRewardInfoManager
{
    private const int SecondsBetweenRankings = 600;

    private static EventRankings Rankings => InPlay.Of<EventRankings>();

    /// <summary>Whether there was an answer already.</summary>
    public bool firstRankingUpdated => Rankings.IsKnown;

    /// <summary>From when on the ranking may be asked for again, in whole seconds since the program began.</summary>
    public int rankingUpdateTime => Rankings.NextRequest;

    public bool needRefreshranking => Rankings.IsOutdated;

    /// <param name="forced_">Also when no ranking runs. Nobody asks twice in ten minutes.</param>
    public void RefreshEventRankingList(bool forced_)
    {
        var rankings = Rankings;
        if (rankings.IsAsked || (int)Clock.RealTime < rankings.NextRequest) return;
        if (forced_) rankings.IsOutdated = false;
        else if (FindType(eEventRewardType.SeasonalChargingRanking) is not { } row || Events.Running?.Exists(info => info.event_type_id == row.EventTypeID) != true) return;
        rankings.IsAsked = true;
        _RequestEventRankingList(rankings).LeaveRunning();
    }

    /// <summary>The player has paid, so that the ranking of an event may have changed. It is asked for when he looks at it.</summary>
    public void RefreshEventRankingList(eChargingAccumulationType chargingAccumulationType_)
    {
        if (FindType(eEventRewardType.SeasonalChargingRanking) is not { } type) return;
        foreach (var info in Events.Running ?? [])
        {
            if (info.event_type_id != type.EventTypeID || SeasonalChargingRanking.Map_.GetValueOrDefault(info.ref_event_id)?.SeasonalChargingRankingType != chargingAccumulationType_) continue;
            (Rankings.NextRequest, Rankings.IsOutdated) = ((int)Clock.RealTime, true);
            return;
        }
    }

    public void ResetRankingInfo() => InPlay.Forget<EventRankings>();

    /// <summary>The ranks of an event, the first ones first.</summary>
    public void GetEventRankingList(EventId eventId_, ref List<t_event_ranking> rankingList_)
    {
        rankingList_.Clear();
        rankingList_.AddRange(Rankings.Ranks.Where(row => row.event_id == eventId_).OrderBy(static row => row.rank));
    }

    /// <summary>What the character itself has bought or spent.</summary>
    public double GetEventRecordValue(EventId eventId_) =>
        Rankings.Records.Find(record => record.event_id == eventId_ && record.character_uid == RecordHost.Player.character_uid)?.value ?? 0;

    private static async Task _RequestEventRankingList(EventRankings rankings)
    {
        await Requests.Ask(server => server.GetEventRankingList(), reply =>
        {
            (rankings.Ranks, rankings.Records) = (reply.out_event_list, reply.out_event_record_list);
            (rankings.NextRequest, rankings.IsKnown) = ((int)Clock.RealTime + SecondsBetweenRankings, true);
            (Global.UIManager.GetCurScene() as UIEventRewardScene)?.RefreshSeasonalChargingRankingPage();
        });
        rankings.IsAsked = false;
    }
}
