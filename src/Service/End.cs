using System.Runtime.InteropServices;

namespace Service;

/// <summary>Tells when the service has to end.</summary>
internal static class End
{
    /// <summary>
    /// Completes when the standard input ends, which also happens when the parent dies without a word, or when the system asks
    /// the process to end.
    /// </summary>
    public static async Task OfParent()
    {
        var asked = new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously);
        using var terminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Ask);
        using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, Ask);
        await Task.WhenAny(Task.Run(Console.In.ReadToEnd), asked.Task);

        void Ask(PosixSignalContext signal)
        {
            signal.Cancel = true;
            asked.TrySetResult();
        }
    }
}
