using TBL.WorldMap;

namespace Service;

// Some zones are there for hours only.
internal sealed partial class FieldSession
{
    /// <summary>Who walks on while his portal opens is called again.</summary>
    private static readonly TimeSpan s_nextCall = TimeSpan.FromSeconds(20);

    private DateTime _nextCall;

    /// <summary>When a zone closes, everybody goes to its town: who is there at once, who is in a battle meanwhile when he comes back.</summary>
    public void LeaveInTime(DateTime now)
    {
        if (now < _nextCall || IsAway) return;
        if (Zone is not { } zone)
        {
            if (Service.World.LeaveClosedZone(Tables.recent_play_zone)) _player.Lobby.UpdateRecentPlayZone(Tables.recent_play_zone.Sent());
        }
        else if (!ZoneScheduler.IsOpen(zone, now))
        {
            _nextCall = now + s_nextCall;
            Client!.OnMoveTargetZoneNotify(zone.ReturnTownID);
        }
    }
}
