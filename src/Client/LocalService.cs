using System.Diagnostics;
using Engine;

namespace Client;

/// <summary>
/// The game service of this machine: a process that the program starts, and starts again when somebody asks for it after it has ended.
/// It ends with the program, since its input does.
/// </summary>
internal sealed class LocalService : IDisposable
{
    private static readonly TimeSpan s_pauseBetweenStarts = TimeSpan.FromSeconds(1);
    private static readonly TimeSpan s_patienceAtEnd = TimeSpan.FromSeconds(5);

    private readonly ProcessStartInfo _start;
    private Process? _process;
    private long _startedAt;
    private volatile string? _address;

    public LocalService(Options options, HostSettings client)
    {
        _start = new ProcessStartInfo(Path.Combine(AppContext.BaseDirectory, "Service"),
        [
            "--data", Path.Combine(options.Data, "service"),
            "--content", options.Content,
            "--app-version", client.AppVersion,
            "--app-id", client.AppId,
            .. options.Offline ? ["--web-only"] : Array.Empty<string>(),
        ])
        {
            RedirectStandardInput = true,
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        };
        Start();
    }

    /// <summary>Where clients begin; null while the service starts.</summary>
    public string? FindAddress()
    {
        if (_process is not { HasExited: false } && Stopwatch.GetElapsedTime(_startedAt) > s_pauseBetweenStarts) Start();
        return _address;
    }

    /// <summary>Waits until everything is saved, so that the next start finds it.</summary>
    public void Dispose()
    {
        if (_process is not { } process) return;
        process.StandardInput.Close();
        if (!process.WaitForExit(s_patienceAtEnd)) process.Kill();
        process.Dispose();
    }

    private void Start()
    {
        _process?.Dispose();
        _process = null;
        _address = null;
        _startedAt = Stopwatch.GetTimestamp();
        try
        {
            _process = Process.Start(_start)!;
            _process.OutputDataReceived += (sender, line) =>
            {
                if (sender == _process) _address ??= line.Data;
            };
            _process.ErrorDataReceived += static (_, line) => Report(line.Data);
            _process.BeginOutputReadLine();
            _process.BeginErrorReadLine();
        }
        catch (Exception exception) when (exception is System.ComponentModel.Win32Exception or InvalidOperationException)
        {
            Log.Error($"The service cannot be started: {exception.Message}");
        }
    }

    /// <summary>Client and service share one log.</summary>
    private static void Report(string? line)
    {
        if (line == null) return;
        if (line.StartsWith("Error", StringComparison.Ordinal)) Log.Error($"Service: {line}");
        else Log.Info($"Service: {line}");
    }
}
