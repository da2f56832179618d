using System.Runtime.InteropServices;

namespace Service;

/// <summary>Tells when the service has to end.</summary>
internal sealed class End : IDisposable
{
    private readonly TaskCompletionSource _asked = new(TaskCreationOptions.RunContinuationsAsynchronously), _askedAgain = new(TaskCreationOptions.RunContinuationsAsynchronously);
    private readonly PosixSignalRegistration[] _signals;

    public End() => _signals =
        [.. new[] { PosixSignal.SIGTERM, PosixSignal.SIGINT, PosixSignal.SIGHUP }.Select(signal => PosixSignalRegistration.Create(signal, Ask))];

    /// <summary>Completes when the standard input ends, which also happens when the parent dies without a word.</summary>
    public Task OfInput { get; } = Task.Run(Console.In.ReadToEnd);

    /// <summary>Completes when the system, or somebody at the terminal, asks the process to end.</summary>
    public Task OnDemand => _asked.Task;

    /// <summary>Completes when that happens a second time.</summary>
    public Task AtOnce => _askedAgain.Task;

    public void Dispose()
    {
        foreach (var signal in _signals) signal.Dispose();
    }

    private void Ask(PosixSignalContext signal)
    {
        signal.Cancel = true;
        // A terminal tells everything that was started from it, so also the parent, which closes the input when it ends itself.
        if (signal.Signal != PosixSignal.SIGTERM && Console.IsInputRedirected) return;
        if (!_asked.TrySetResult()) _askedAgain.TrySetResult();
    }
}
