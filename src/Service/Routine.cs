namespace Service;

/// <summary>Does something every so often on the main thread, until it is disposed. What fails is logged and tried again the next time.</summary>
internal sealed class Routine(string name, TimeSpan pause, Action step) : IDisposable
{
    private bool _hasEnded;

    public async void Run()
    {
        for (; !_hasEnded; await Task.Delay(pause)) Try(name, step);
    }

    public void Dispose() => _hasEnded = true;

    /// <summary>Does one thing among others, which happen even when it fails.</summary>
    public static void Try(string name, Action step)
    {
        try
        {
            step();
        }
        catch (Exception exception)
        {
            GameService.Log.Error($"{name} failed", exception);
        }
    }
}
