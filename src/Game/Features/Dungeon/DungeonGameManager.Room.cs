using TBL.WorldMap;
using UIExtension;

namespace Game;

// Whose room it is, and until when the place is open.
public partial class DungeonGameManager
{
    private const int SentAway = 10000073;

    /// <summary>Fields that close watch the clock.</summary>
    private Action? _updateCallback;

    /// <summary>When they last looked: frames are no measure of the servers' time.</summary>
    private DateTime _watchedAt;

    /// <summary>The room belongs to somebody else now.</summary>
    public void OnChangeOwner(int networkSceneId)
    {
        if (RoomOwnerNetworkID == networkSceneId) return;
        RoomOwnerNetworkID = networkSceneId;
        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.RoomOwnerChange, networkSceneId);
    }

    /// <summary>The room's owner has sent the player away. He reads it where he comes to.</summary>
    public void OnBanFromOwner()
    {
        Ingame.OpenMessage = TextExtension.GetMessageText(SentAway);
        OutgameTransition_RecentPlayZone();
    }

    /// <summary>Tells some time before a field closes, in the moment in which it is due.</summary>
    public void UpdateZoneSchedulerEndAlarm()
    {
        if (!ZoneScheduler.Map_.TryGetValue(Ingame.IngameID, out var schedule)) return;
        var (before, now) = (_watchedAt, NetworkDevice.Now);
        _watchedAt = now;
        foreach (var window in OpeningWindow.OfWeek(schedule, now))
        {
            if (!window.Holds(now)) continue;
            foreach (var row in ZoneSchedulerEndAlarm.Array_)
            {
                var alarm = window.Closes - row.CloseLeftTime;
                if (now <= alarm || before > alarm) continue;
                Global.UIManager.OpenMsgPopup(row.MessagePopupID, null, null, row.CloseLeftTime.Minutes < 1 ? row.CloseLeftTime.Seconds : row.CloseLeftTime.Minutes);
            }
            return;
        }
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        _updateCallback?.Invoke();
    }

    private void WatchClosingTime()
    {
        if (Ingame.World.IsZone && Zone.Map_.GetValueOrDefault(Ingame.IngameID) is { NeedTicket: true })
            (_watchedAt, _updateCallback) = (NetworkDevice.Now, UpdateZoneSchedulerEndAlarm);
    }
}
