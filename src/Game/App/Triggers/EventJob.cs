namespace Game;

/// <summary>Something named that an <see cref="EventScheduler"/> carries on from frame to frame.</summary>
public class EventJob
{
    public const string COMMAND_START_EVENT_JOB = "START_EVENT_JOB";
    public const string COMMAND_END_EVENT_JOB = "END_EVENT_JOB";

    private readonly string _name;
    private readonly OnEventJobCallBack? _callback;

    public EventJob(string name, OnEventJobCallBack? callback)
    {
        _name = name;
        _callback = callback;
        Init();
    }

    /// <summary>Is told what happens to the job.</summary>
    public delegate void OnEventJobCallBack(string command, EventJob job);

    public string Name => _name;

    public override string ToString() => $"{_name}, {_callback?.ToString() ?? "null is callback"}";

    public virtual void Init() { }

    public virtual object[]? GetParameters() => null;

    /// <summary>Runs once a frame.</summary>
    public virtual void ExecuteJob(float delta) { }

    public virtual void DoJob() { }

    public void CallBackEventDelegate(string command) => _callback?.Invoke(command, this);
}
