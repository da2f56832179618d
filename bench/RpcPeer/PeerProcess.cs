using System.Diagnostics;

namespace Bench.RpcPeer;

/// <summary>The server of a benchmark in a process of its own: "rpc" for our runtime, "grpc" for the other.</summary>
public sealed class PeerProcess : IDisposable
{
    private readonly Process _process;

    public PeerProcess(string kind)
    {
        _process = Process.Start(new ProcessStartInfo("dotnet", [typeof(PeerProcess).Assembly.Location, kind])
        {
            RedirectStandardInput = true,
            RedirectStandardOutput = true,
        })!;
        Address = _process.StandardOutput.ReadLine()!;
    }

    public string Address { get; }

    public TimeSpan ProcessorTime
    {
        get
        {
            _process.Refresh();
            return _process.TotalProcessorTime;
        }
    }

    public void Dispose()
    {
        _process.StandardInput.Close();
        if (!_process.WaitForExit(TimeSpan.FromSeconds(5))) _process.Kill();
        _process.Dispose();
    }
}
