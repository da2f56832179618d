namespace Game;

/// <summary>The one way to start something without waiting for it.</summary>
public static class Unawaited
{
    /// <summary>For what is started and not awaited: a failure goes to the log. The compiler refuses other ways.</summary>
    public static void LeaveRunning(this Task task)
    {
        if (!task.IsCompletedSuccessfully) task.ContinueWith(Utility.OnEventFailed, TaskContinuationOptions.OnlyOnFaulted);
    }
}
