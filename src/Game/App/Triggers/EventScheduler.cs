namespace Game;

/// <summary>Named jobs that are carried on once a frame. Each is told when it is added and when it is removed.</summary>
public sealed class EventScheduler
{
    private readonly Dictionary<string, EventJob> _eventJobs = [];

    public void InitializeEventScheduler() => _eventJobs.Clear();

    public void FinalizeEventScheduler() => RemoveAllEventJob();

    /// <summary>False for no job, and when there is one of its name.</summary>
    public bool AddEventJob(EventJob? eventJob)
    {
        if (eventJob is null || IsEventJob(eventJob.Name)) return false;
        eventJob.CallBackEventDelegate(EventJob.COMMAND_START_EVENT_JOB);
        _eventJobs.Add(KeyOf(eventJob.Name), eventJob);
        return true;
    }

    public bool IsEventJob(string? name) => _eventJobs.ContainsKey(KeyOf(name));

    public EventJob? GetEventJob(string? name) => _eventJobs.GetValueOrDefault(KeyOf(name));

    public void RemoveEventJob(EventJob? eventJob)
    {
        if (eventJob is null || !IsEventJob(eventJob.Name)) return;
        eventJob.CallBackEventDelegate(EventJob.COMMAND_END_EVENT_JOB);
        _eventJobs.Remove(KeyOf(eventJob.Name));
    }

    public void RemoveEventJobWithName(string? name)
    {
        if (!string.IsNullOrEmpty(name)) RemoveEventJob(GetEventJob(name));
    }

    public void RemoveAllEventJob()
    {
        foreach (var job in _eventJobs.Values) job.CallBackEventDelegate(EventJob.COMMAND_END_EVENT_JOB);
        _eventJobs.Clear();
    }

    public void ExecuteAllJob(float delta)
    {
        foreach (var job in _eventJobs.Values) job.ExecuteJob(delta);
    }

    private static string KeyOf(string? name) => name ?? "";
}
