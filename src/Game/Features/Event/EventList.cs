using DB.account;

namespace Game;

/// <summary>The events as the servers last told them.</summary>
internal sealed class EventList
{
    /// <summary>Null until the servers have told them.</summary>
    public List<t_event_manage_info>? All { get; set; }

    /// <summary>Those that run. It is looked at anew with each list and each day, so that nothing vanishes under the player's hand.</summary>
    public List<t_event_manage_info>? Running { get; private set; }

    public bool IsKnown => All != null;

    /// <summary>There is a newer list that nobody has asked for yet.</summary>
    public bool IsOutdated { get; set; }

    /// <returns>Whether others run than before.</returns>
    public bool Refresh()
    {
        var (earlier, now) = (Running, NetworkDevice.Now);
        Running = All?.FindAll(info => info.is_event_on != eEventOnType.NotUse && info.event_start_time <= now && now <= info.event_end_time);
        return !(earlier ?? []).SequenceEqual(Running ?? []);
    }

    /// <summary>By its place among the events of its kind, and then by its number.</summary>
    public static int CompareOrder(t_event_manage_info one, t_event_manage_info other) =>
        (one.event_link_order, one.event_id.Value).CompareTo((other.event_link_order, other.event_id.Value));
}
