namespace Game;

public static class Unawaited
{
    /// <summary>For what a button starts and nobody awaits: a failure goes to the log.</summary>
    public static void LeaveRunning(this Task task) => task.ContinueWith(Utility.OnEventFailed, TaskContinuationOptions.OnlyOnFaulted);
}
