namespace Service.Tests;

/// <summary>Waits for what a push brings about.</summary>
internal static class Until
{
    /// <summary>Only ends what hangs: a busy machine takes its time.</summary>
    private static readonly TimeSpan s_limit = TimeSpan.FromMinutes(2);

    /// <param name="meanwhile">What happens between two looks, for who does not want to wait.</param>
    public static async Task True(Func<bool> condition, Func<Task>? meanwhile = null)
    {
        for (var start = DateTime.UtcNow; !condition(); await (meanwhile?.Invoke() ?? Task.Delay(5)))
            if (DateTime.UtcNow - start > s_limit) throw new TimeoutException("It did not come about.");
    }

    /// <summary>Tries until it succeeds.</summary>
    public static async Task<T> Done<T>(Func<Task<T>> attempt)
    {
        for (var start = DateTime.UtcNow; ; await Task.Delay(50))
        {
            try
            {
                return await attempt();
            }
            catch (Exception) when (DateTime.UtcNow - start < s_limit)
            {
                // Not yet.
            }
        }
    }
}
