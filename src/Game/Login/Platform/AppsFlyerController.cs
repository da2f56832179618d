namespace Game;

/// <summary>
/// Takes what players do as events with a name. No service is connected to it: what is queued goes nowhere, one event after another, and
/// the other calls name an event and end there.
/// </summary>
public sealed partial class AppsFlyerController : Component
{
    private const float SEND_WAIT_TIME = 2;

    private readonly Queue<(string Name, Dictionary<string, string>? Values)> eventGroupList = new();
    private float waitTime;

    public bool isDebug, isGetConversionData;

    /// <summary>The first one; later ones give way.</summary>
    public static AppsFlyerController? Ins { get; private set; }

    /// <summary>How many events wait.</summary>
    public int Waiting => eventGroupList.Count;

    public void SendEvent(string eventName, params (string Key, object Value)[] args)
    {
        if (string.IsNullOrEmpty(eventName)) return;
        eventGroupList.Enqueue((eventName, args.Length == 0 ? null : args.ToDictionary(pair => pair.Key, pair => $"{pair.Value}")));
    }

    public void SendEventLog(string eventName) { }

    public void SendCompareIDEventLog(string eventName, int targetId, int compareId) { }

    public void SendCombineIDEventLog(string eventName, string contentName) { }

    public void SendCombineIDEventLog(string eventName, int combineId) { }

    public void SendInAppPurchaseEventLog(string productId, int price) { }

    protected override void OnCreated()
    {
        if (Ins != null)
        {
            EngineObject.Destroy(Owner);
            return;
        }
        Ins = this;
        Owner.SurviveLoads();
    }

    protected override void OnStarted() => Enabled = false;

    protected override void OnLateFrame()
    {
        if (eventGroupList.Count == 0) return;
        waitTime += Clock.Delta;
        if (waitTime < SEND_WAIT_TIME) return;
        waitTime = 0;
        eventGroupList.Dequeue();
    }

    protected override void OnDestroyed()
    {
        if (ReferenceEquals(Ins, this)) Ins = null;
    }
}
