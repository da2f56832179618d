using System.Net;
using System.Net.Sockets;
using ZozivuVIR;

namespace Rpc.Sample;

/// <summary>A server process: prints the endpoint of its <see cref="Echo"/> and runs until its input ends.</summary>
public static class EchoServer
{
    public static void Run() => DispatchLoop.Run(async () =>
    {
        var communicator = new Communicator(20, false, "server");
        var adapter = communicator.CreateObjectAdapter($"tcp: -h 127.0.0.1 -p {FreePort()}");
        Console.WriteLine(adapter.Add(new Echo()));
        await Task.Run(Console.In.ReadToEnd);
        communicator.Destroy();
    });

    public static int FreePort()
    {
        using var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        return ((IPEndPoint)listener.LocalEndpoint).Port;
    }
}
