namespace Engine.Tests;

internal static class HostExtensions
{
    /// <summary>Runs frames until something that goes on beside them has happened.</summary>
    public static void TickUntil(this Host host, Func<bool> condition)
    {
        var end = DateTime.UtcNow.AddMinutes(2);
        while (!condition() && DateTime.UtcNow < end)
        {
            host.Tick();
            Thread.Sleep(1);
        }
        Assert.True(condition(), "It did not happen in time.");
    }

    public static void TickUntil(this Host host, AsyncOperation operation) => host.TickUntil(() => operation.Done);
}
