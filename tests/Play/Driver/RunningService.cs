using System.Diagnostics;

namespace Play.Driver;

/// <summary>A game service that the test starts and stops. It keeps its address and its accounts.</summary>
internal sealed class RunningService : IDisposable
{
    private readonly string _data = Directory.CreateTempSubdirectory("lanternreach-service-").FullName;
    private Process? _program;

    public RunningService()
    {
        Start();
        Stop();
    }

    public string Address { get; private set; } = "";

    public void Start()
    {
        var port = Address.Length == 0 ? 0 : new Uri(Address).Port;
        _program = Programs.Start("Service", null, ["--content", Programs.Content, "--data", _data, "--port", $"{port}"], talks: true);
        Address = _program.StandardOutput.ReadLine()!;
    }

    /// <summary>Takes requests but answers none, so that one is under way when it stops.</summary>
    public void Freeze()
    {
        using var signal = Process.Start("sh", ["-c", $"kill -STOP {_program!.Id}"]);
        signal.WaitForExit();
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
