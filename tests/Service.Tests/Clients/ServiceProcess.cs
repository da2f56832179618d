using System.Collections.Concurrent;
using System.Diagnostics;
using System.Text.Json.Nodes;

namespace Service.Tests;

/// <summary>The service as clients start it: a process of its own.</summary>
internal sealed class ServiceProcess : IDisposable
{
    private static readonly HttpClient s_web = new();

    private readonly Process _process;
    private readonly ConcurrentQueue<string> _log = [];
    private bool _isDisposed;

    public ServiceProcess(string data, params string[] options) : this([], data, options) { }

    /// <param name="around">A command that runs the service in surroundings of its own.</param>
    public ServiceProcess(string[] around, string data, params string[] options)
    {
        // Making the small world would empty the tables of who has read others.
        string[] content = options.Contains("--content") ? [] : ["--content", SmallWorld.Folder];
        string[] command = [.. around, "dotnet", typeof(GameService).Assembly.Location, "--data", data, "--game-master", "master", "--test", .. content, .. options];
        _process = Process.Start(new ProcessStartInfo(command[0], command[1..])
        {
            RedirectStandardInput = true,
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        })!;
        _process.ErrorDataReceived += (_, line) =>
        {
            if (line.Data is { } text) _log.Enqueue(text);
        };
        _process.BeginErrorReadLine();
        ClientInfoUrl = _process.StandardOutput.ReadLine() ?? throw new InvalidOperationException("The service did not start.");
    }

    public string ClientInfoUrl { get; }

    /// <summary>What it has written since that was last asked.</summary>
    public string TakeLog()
    {
        var lines = new List<string>();
        while (_log.TryDequeue(out var line)) lines.Add(line);
        return string.Join('\n', lines);
    }

    public TimeSpan ProcessorTime
    {
        get
        {
            _process.Refresh();
            return _process.TotalProcessorTime;
        }
    }

    /// <summary>The most memory that it ever had.</summary>
    public long PeakBytes
    {
        get
        {
            _process.Refresh();
            return _process.PeakWorkingSet64;
        }
    }

    /// <summary>Lets time pass in the game.</summary>
    public Task Advance(TimeSpan time) => Ask($"advance/{time}");

    /// <summary>Lets the rest of the time pass until a moment of the game, however much of it a busy machine has used already.</summary>
    public async Task AdvanceTo(DateTime moment)
    {
        var now = await GetNow();
        if (now < moment) await Advance(moment - now);
    }

    public async Task<DateTime> GetNow() => JsonNode.Parse(await Ask("advance/0:00"))!["result"]!["now"]!.GetValue<DateTime>();

    /// <summary>Asks for what only tests may.</summary>
    public Task<string> Ask(string question) => s_web.GetStringAsync(new Uri(new Uri(ClientInfoUrl), "/test/" + question));

    public bool HasEnded => _process.HasExited;

    /// <summary>Its client ends, and others play on.</summary>
    public void LeaveToOthers()
    {
        _process.StandardInput.Close();
        if (_process.StandardOutput.ReadLine() == null) throw new InvalidOperationException("The service has ended.");
    }

    /// <summary>Somebody wants it to end.</summary>
    public void AskToEnd() => Signal("-TERM");

    /// <summary>Says nothing more, as over a slow line, until it goes on.</summary>
    public void Hold() => Signal("-STOP");

    public void GoOn() => Signal("-CONT");

    /// <summary>Breaks off without a word.</summary>
    public void Kill()
    {
        _process.Kill();
        _process.WaitForExit();
    }

    /// <summary>Ends as when its parent is gone.</summary>
    public void Dispose()
    {
        if (_isDisposed) return;
        _isDisposed = true;
        _process.StandardInput.Close();
        if (!_process.WaitForExit(TimeSpan.FromMinutes(1)))
        {
            _process.Kill();
            throw new TimeoutException("The service did not end with its parent.");
        }
        _process.Dispose();
    }

    private void Signal(string name)
    {
        using var kill = Process.Start("kill", [name, $"{_process.Id}"]);
        kill.WaitForExit();
    }
}
