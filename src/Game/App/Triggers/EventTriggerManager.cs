namespace Game;

/// <summary>
/// The bus from an event kind to its listeners. They are called before <see cref="TriggerEvent"/> returns, in the order in which
/// they were added, and stay from scene to scene until they are detached.
/// </summary>
public sealed partial class EventTriggerManager : GlobalManager<EventTriggerManagerSetting>
{
    private readonly Dictionary<QXEventTriggerType, List<QXEventTrigger>> m_listenerTable = new(new QXEventTriggerTypeComparer());

    protected override string MissingSettingText => "EventTriggerManager is null";

    public override void OnAppStart(ManagerSetting? managerSetting)
    {
        base.OnAppStart(managerSetting);
        CreateRootObject("EventTriggerManager");
    }

    public override void OnAppEnd() => DestroyRootObject();

    /// <summary>False when the same method of the same object already listens to the kind.</summary>
    public bool AddListener(QXEventTrigger? listener, QXEventTriggerType eventName)
    {
        if (listener is null)
        {
            Log.Info("Event Manager: AddListener failed due to no listener or event name specified.");
            return false;
        }
        if (!m_listenerTable.TryGetValue(eventName, out var listeners)) m_listenerTable.Add(eventName, listeners = []);
        if (listeners.Contains(listener)) return false;
        listeners.Add(listener);
        return true;
    }

    /// <summary>
    /// Begins or ends to listen. A component lists what it hears once, in <c>void Listen(bool on)</c>, and calls that from
    /// <c>OnEnabled</c> and <c>OnDisabled</c>.
    /// </summary>
    public void Hear(bool on, QXEventTriggerType what, QXEventTrigger listener)
    {
        if (on) AddListener(listener, what);
        else DetachListener(listener, what);
    }

    /// <summary>False only when nobody ever listened to the kind.</summary>
    public bool DetachListener(QXEventTrigger listener, QXEventTriggerType eventName)
    {
        if (!m_listenerTable.TryGetValue(eventName, out var listeners)) return false;
        listeners.Remove(listener);
        return true;
    }

    /// <summary>
    /// Tells every listener. One that throws is logged and keeps those after it from hearing the event; the answer is then false, as
    /// it is when nobody ever listened.
    /// </summary>
    public bool TriggerEvent(QXEventTriggerType evt, params object[] args)
    {
        if (!m_listenerTable.TryGetValue(evt, out var listeners)) return false;
        try
        {
            // Listeners may add and detach others meanwhile: who is added still hears this event, and who follows a detached one is
            // passed over.
            for (var i = 0; i < listeners.Count; i++)
                // What was destroyed in this frame detaches only at its end, and its parts are gone.
                if (listeners[i].Target is not Component component || component) listeners[i](args);
            return true;
        }
        catch (Exception error)
        {
            Log.Exception(error, evt);
            return false;
        }
    }
}
