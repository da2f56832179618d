using System.ComponentModel;
using System.Diagnostics;
using Engine;

namespace Client;

/// <summary>
/// The game service of this machine: a process that the program starts, and starts again at the same address when it breaks down. It ends
/// with the program, since its input does, unless other programs with the same data folder play on it.
/// </summary>
internal sealed class LocalService : IDisposable
{
    private static readonly TimeSpan s_pauseBetweenStarts = TimeSpan.FromSeconds(1), s_patienceAtEnd = TimeSpan.FromSeconds(5);

    private string[] _arguments;
    private readonly CancellationTokenSource _end = new();
    private Task _running = Task.CompletedTask;
    private int _port;
    private volatile string? _address;

    public LocalService(Options options, HostSettings client)
    {
        _arguments =
        [
            // What is played alone meets nobody.
            "--data", Path.Combine(options.Data, options.Offline ? "offline" : "service"),
            "--content", options.Content,
            "--app-id", client.AppId,
            .. options.Offline ? ["--web-only"] : Array.Empty<string>(),
        ];
    }

    /// <param name="language">In which the people and guilds that it invents have their names.</param>
    public void Start(DeviceLanguage language)
    {
        if (language == DeviceLanguage.Korean) _arguments = [.. _arguments, "--language", $"{language}"];
        _running = Task.Run(KeepRunning);
    }

    /// <summary>Where clients begin; null while the service starts.</summary>
    public string? FindAddress() => _address;

    /// <summary>Waits until everything is saved, so that the next start finds it.</summary>
    public void Dispose()
    {
        _end.Cancel();
        _running.Wait();
        _end.Dispose();
    }

    private async Task KeepRunning()
    {
        while (!_end.IsCancellationRequested)
        {
            try
            {
                await RunOnce();
                if (_end.IsCancellationRequested) return;
                Log.Warning("The service has ended and is started again.");
                await Task.Delay(s_pauseBetweenStarts, _end.Token);
            }
            catch (OperationCanceledException)
            {
                return;
            }
            catch (Win32Exception exception)
            {
                Log.Error($"The service cannot be started: {exception.Message}");
                return;
            }
        }
    }

    private async Task RunOnce()
    {
        using var process = Process.Start(new ProcessStartInfo(Path.Combine(AppContext.BaseDirectory, "Service"), [.. _arguments, "--port", $"{_port}"])
        {
            RedirectStandardInput = true,
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        })!;
        process.ErrorDataReceived += static (_, line) => Report(line.Data);
        process.BeginErrorReadLine();
        using var ending = _end.Token.Register(process.StandardInput.Close);

        _address = await process.StandardOutput.ReadLineAsync();
        if (_address != null) Log.Info($"The service answers at {_address}");
        // A port that somebody else took meanwhile is given up.
        _port = Uri.TryCreate(_address, UriKind.Absolute, out var address) ? address.Port : 0;
        // Another line says that it goes on for others.
        var goesOn = await process.StandardOutput.ReadLineAsync() != null;
        _address = null;
        if (!goesOn && !process.WaitForExit(s_patienceAtEnd)) process.Kill();
    }

    /// <summary>Client and service share one log.</summary>
    private static void Report(string? line)
    {
        if (line == null) return;
        if (line.StartsWith("Error", StringComparison.Ordinal)) Log.Error($"Service: {line}");
        else Log.Info($"Service: {line}");
    }
}
