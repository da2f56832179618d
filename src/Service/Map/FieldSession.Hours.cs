using TBL.WorldMap;

namespace Service;

// Some zones are there for hours only.
internal sealed partial class FieldSession
{
    /// <summary>Who walks on while his portal opens is called again.</summary>
    private static readonly TimeSpan s_nextCall = TimeSpan.FromSeconds(20);

    private DateTime _nextCall;

    /// <summary>When the zone closes, everybody goes to its town.</summary>
    public void LeaveInTime(DateTime now)
    {
        if (Zone is not { NeedTicket: true } zone || now < _nextCall || IsAway || ZoneScheduler.IsOpen(zone, now)) return;
        _nextCall = now + s_nextCall;
        Client!.OnMoveTargetZoneNotify(zone.ReturnTownID);
    }
}
