using System.Diagnostics;

namespace Play.Driver;

/// <summary>A game service that runs until the test stops it. It keeps its address and its accounts.</summary>
internal sealed class RunningService : IDisposable
{
    private readonly string _data = Directory.CreateTempSubdirectory("lanternreach-service-").FullName;
    private readonly string[] _options;
    private Process? _program;

    public RunningService(params string[] options)
    {
        _options = options;
        Start();
    }

    public string Address { get; private set; } = "";

    public void Start()
    {
        if (_program != null) return;
        var port = Address.Length == 0 ? 0 : new Uri(Address).Port;
        _program = Programs.Start("Service", null, ["--content", Programs.Content, "--data", _data, "--port", $"{port}", .. _options], talks: true);
        Address = _program.StandardOutput.ReadLine()!;
    }

    /// <summary>Takes requests but answers none, so that one is under way when it stops.</summary>
    public void Freeze()
    {
        using var signal = Process.Start("sh", ["-c", $"kill -STOP {_program!.Id}"]);
        signal.WaitForExit();
    }

    /// <summary>Asks for what only tests may; the service runs with "--test".</summary>
    public async Task Ask(string question)
    {
        using var web = new HttpClient();
        using var answer = await web.GetAsync(new Uri(new Uri(Address), "/test/" + question));
        answer.EnsureSuccessStatusCode();
    }

    /// <summary>Breaks off without a word.</summary>
    public void Stop()
    {
        _program?.Kill();
        _program?.WaitForExit();
        _program?.Dispose();
        _program = null;
    }

    public void Dispose()
    {
        Stop();
        Directory.Delete(_data, recursive: true);
    }
}
