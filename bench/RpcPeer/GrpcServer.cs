/*
 * Serves the Repeat operation over unencrypted HTTP/2 on the loopback address until standard input
 * ends. PeerProcess reads the first line of output as the address and closes the input to stop the
 * server, so both streams belong to that exchange.
 */
using System.Net;
using Grpc.Core;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Server.Kestrel.Core;
using Microsoft.Extensions.DependencyInjection;
using Microsoft.Extensions.Logging;

namespace Bench.RpcPeer;

/// <summary>The peer that our runtime is measured against: the same operation over gRPC, without logging or encryption.</summary>
internal static class GrpcServer
{
    public static async Task Run(int port)
    {
        var builder = WebApplication.CreateSlimBuilder();
        // Log lines on the console would mix with the address that the parent reads.
        builder.Logging.ClearProviders();
        builder.Services.AddGrpc();
        builder.WebHost.ConfigureKestrel(options =>
        {
            // Kestrel allows 100 streams by default, while the benchmark keeps 1,000 calls open
            // over one channel.
            options.Limits.Http2.MaxStreamsPerConnection = 10_000;
            options.Listen(IPAddress.Loopback, port, listen => listen.Protocols = HttpProtocols.Http2);
        });
        await using var app = builder.Build();
        app.MapGrpcService<RepeaterService>();
        await app.StartAsync();
        // Printed only after the start, so that whoever reads the address can connect at once.
        Console.WriteLine($"http://127.0.0.1:{port}");
        await Task.Run(Console.In.ReadToEnd);
        await app.StopAsync();
    }

    private sealed class RepeaterService : Repeater.RepeaterBase
    {
        public override Task<Repetition> Repeat(Repetition request, ServerCallContext context) =>
            Task.FromResult(new Repetition { Number = request.Number, Text = request.Text });
    }
}
