using System.Buffers.Binary;
using System.Net;
using System.Net.Sockets;
using Rpc.Sample;
using ZozivuVIR;

namespace Rpc.Tests;

public class DatagramTests
{
    [Fact]
    public void EveryFrameOfADatagramIsAnsweredToItsSender() => DispatchLoop.Run(async () =>
    {
        using var pair = new Pair();
        var port = EchoServer.FreePort();
        using var acceptor = new UDPAcceptor(pair.ServerAdapter, port);
        acceptor.Start();
        using var client = new UdpClient(new IPEndPoint(IPAddress.Loopback, 0));
        client.Connect(IPAddress.Loopback, port);

        await client.SendAsync("no frame at all, only bytes"u8.ToArray());
        await client.SendAsync(Convert.FromHexString("020000000004" + "160000000001" + "0700000000000000" + "FFFFFFFF" + "01000000" + "00000000"));
        var first = await client.ReceiveAsync().WaitAsync(TimeSpan.FromSeconds(30));
        var second = await client.ReceiveAsync().WaitAsync(TimeSpan.FromSeconds(30));
        Assert.Equal("020000000005", Convert.ToHexString(first.Buffer));
        Assert.Equal(42, second.Buffer.Length);
    });

    [Fact]
    public async Task AProxyOfADatagramAddressCannotSend()
    {
        using var pair = new Pair();
        var proxy = pair.ClientAdapter.CreateProxyNoConnect(new Endpoint("udp: -s 1 -h 127.0.0.1 -p 9"));
        Assert.IsType<UDPTransceiver>(proxy.Transceiver);
        Assert.False((await proxy.Ping()).ret__);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public async Task ThePublicAddressIsTheOneThatTheStunServerSees(bool answers)
    {
        using var pair = new Pair();
        using var acceptor = new UDPAcceptor(pair.ServerAdapter, EchoServer.FreePort());
        using var stun = new UdpClient(new IPEndPoint(IPAddress.Loopback, 0));
        var answering = answers ? Answer(stun) : Task.CompletedTask;

        Assert.True(acceptor.GetNATIP("127.0.0.1", ((IPEndPoint)stun.Client.LocalEndPoint!).Port, out var local, out var seen));
        Assert.Equal(new IPEndPoint(IPAddress.Loopback, acceptor.Endpoint.Port), local);
        Assert.Equal(answers ? new IPEndPoint(IPAddress.Parse("203.0.113.7"), 4321) : local, seen);
        await answering;
    }

    private static async Task Answer(UdpClient stun)
    {
        var request = await stun.ReceiveAsync();
        var answer = new byte[40];
        BinaryPrimitives.WriteUInt16BigEndian(answer, 0x0101);
        answer[3] = 20;
        request.Buffer.AsSpan(4, 16).CopyTo(answer.AsSpan(4));
        // An attribute that means nothing here, then the address.
        Convert.FromHexString("0004000400000000" + "00010008" + "0001" + "10E1" + "CB007107").CopyTo(answer.AsSpan(20));
        await stun.SendAsync(answer, request.RemoteEndPoint);
    }
}
