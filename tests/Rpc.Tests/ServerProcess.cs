/*
 * Runs the echo server as a child process that lives until its input is closed.
 */
using System.Diagnostics;
using Rpc.Sample;
using ZozivuVIR;

namespace Rpc.Tests;

/// <summary>A server in a process of its own.</summary>
internal sealed class ServerProcess : IDisposable
{
    private readonly Process _process = Process.Start(new ProcessStartInfo("dotnet", typeof(EchoServer).Assembly.Location)
    {
        RedirectStandardInput = true,
        RedirectStandardOutput = true,
    })!;

    /// <summary>
    /// Blocks until the server has printed its first line, its endpoint, so a finished object can
    /// be connected to.
    /// </summary>
    public ServerProcess() => Endpoint = new Endpoint(_process.StandardOutput.ReadLine()!);

    public Endpoint Endpoint { get; }

    public void Kill() => _process.Kill();

    public void Dispose()
    {
        _process.StandardInput.Close();
        // The closed input ends the server's wait; one that lingers is killed.
        if (!_process.WaitForExit(TimeSpan.FromSeconds(5))) _process.Kill();
        _process.Dispose();
    }
}
