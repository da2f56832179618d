namespace Service;

internal sealed partial class Player
{
    private static readonly TimeSpan s_eventPeriod = TimeSpan.FromMinutes(1);

    private DateTime _nextEventLook;
    private EventId[]? _eventsTold;
    private bool _isBlessed;

    /// <summary>Counts the time that was played from time to time, and tells the client when other events run.</summary>
    public void FollowEvents(DateTime now)
    {
        if (now < _nextEventLook) return;
        // Seasons follow each other at midnight.
        var (next, midnight) = (now + s_eventPeriod, now.Date.AddDays(1));
        _nextEventLook = next < midnight ? next : midnight;
        EventId[] running = [.. EventSeason.At(Service.Now).Select(static season => season.Id)];
        if (_eventsTold != null && !running.SequenceEqual(_eventsTold)) Lobby.OnChangedEventListVersion();
        _eventsTold = running;
        if (BuffEvents.AreOn(Service.Now) != _isBlessed)
        {
            _isBlessed = !_isBlessed;
            Lobby.OnChangedGlobalBuffData();
        }
        EventRankings.Settle(Service);
        HonorLadder.Settle(Service);
        DuelLadder.Settle(Service);
        TotalRankings.Settle(Service);
        this.Do(static deed => deed.Mine.Events.Renew());
    }
}
