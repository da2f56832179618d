using System.Diagnostics;

namespace Service;

/// <summary>How well clients are connected.</summary>
internal static class Pings
{
    /// <summary>Milliseconds until a client has answered.</summary>
    public static async Task<long> Measure(ObjectPrxHelperBase client)
    {
        var start = Stopwatch.GetTimestamp();
        try
        {
            await client.Ping();
        }
        catch (Exception)
        {
            // Whoever is gone leaves in a moment.
        }
        return (long)Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }
}
