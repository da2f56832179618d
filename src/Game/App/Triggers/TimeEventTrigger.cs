namespace Game;

/// <summary>Notifies after a while, once or again and again, and perhaps at its beginning too. Pause and slow motion do not matter.</summary>
[Waiting("For scenes; none needs it yet.")]
public sealed partial class TimeEventTrigger : Component
{
    public TriggerType triggerType;

    /// <summary>Notifies when it starts.</summary>
    public bool StartNotify;

    /// <summary>Notifies whenever it is switched on.</summary>
    public bool EnableNotify;

    /// <summary>In seconds.</summary>
    public float NotifyTime;
    public float ElaspeTime;

    public enum TriggerType
    {
        Once = 0,
        Loop = 1,
    }

    public Callbacks OnNotifyEvent { get; } = new();

    public void NotifyEvent() => OnNotifyEvent.Invoke();

    protected override void OnEnabled()
    {
        if (EnableNotify) NotifyEvent();
    }

    protected override void OnStarted()
    {
        if (StartNotify) NotifyEvent();
    }

    protected override void OnFrame()
    {
        ElaspeTime += Clock.UnscaledDelta;
        if (NotifyTime > ElaspeTime) return;
        NotifyEvent();
        ElaspeTime = 0;
        if (triggerType == TriggerType.Once) Enabled = false;
    }
}
