using System.Buffers.Binary;
using ICSharpCode.SharpZipLib.BZip2;
using Rpc.Sample;
using ZozivuVIR;

namespace Rpc.Tests;

public class FrameTests
{
    private const string Ping = "02000000 00 04", Pong = "020000000005";

    [Fact]
    public void AnswersFromTheReceivingSideAreExact() => Run(async (pair, peer) =>
    {
        await peer.Send(Ping);
        Assert.Equal(Pong, await peer.Receive(6));

        // Two-way, transaction 7, to an object that is not there.
        await peer.Send("16000000 00 01 0700000000000000 FFFFFFFF 01000000 00000000");
        Assert.Equal("2600000000020700000000000000" + "0217000000" + Convert.ToHexString("ObjectNotExistException"u8), await peer.Receive(42));

        // A ping to an object, with the wrong key.
        await peer.Send($"16000000 00 01 0800000000000000 {Hex(pair.Endpoint.ServantId)} B85815D0 {Hex((uint)pair.Endpoint.Key + 1)}");
        Assert.Equal("1000000000020800000000000000" + "0101" + Hex(EchoPrx.InterfaceId), await peer.Receive(20));
    });

    [Fact]
    public void FramesArriveWholeHoweverTheyAreCut() => Run(async (pair, peer) =>
    {
        var note = Note(pair, 1);
        await peer.Send(note + note + note[..10]);
        for (var i = 0; i < 3000 && pair.Echo.Notes < 2; i++) await Task.Delay(10);
        Assert.Equal(2, pair.Echo.Notes);
        await peer.Send(note[10..20]);
        await Task.Delay(50);
        await peer.Send(note[20..] + Ping);
        await peer.Receive(6);
        await Task.Yield();
        Assert.Equal(3, pair.Echo.Notes);
    });

    [Theory]
    [InlineData("02000000 00 06")]                  // a mode that never comes as a frame
    [InlineData("02000000 00 01")]                  // a request without its header
    [InlineData("0A000000 00 02 0900000000000000")] // a reply to no call
    public void AFrameThatMeansNothingIsDropped(string frame) => Run(async (pair, peer) =>
    {
        await peer.Send(frame);
        await peer.Send(Note(pair, 1) + Ping);
        Assert.Equal(Pong, await peer.Receive(6));
        await Task.Yield();
        Assert.Equal(1, pair.Echo.Notes);
    });

    [Theory]
    [InlineData("00000000 00 00")]          // too short
    [InlineData("01000400 00 01")]          // too long by one
    [InlineData("FFFFFFFF FF FF FFFFFFFF")] // a negative length
    [InlineData("02000000 02 04")]          // neither plain nor compressed
    [InlineData("02000000 00 08")]          // no such mode
    [InlineData("0A000000 01 05000000 0102030405")] // compressed, which was not agreed on
    public void BytesThatAreNoFramesEndTheirConnection(string bytes) => Run(async (_, peer) =>
    {
        await peer.Send(bytes);
        Assert.True(await peer.IsClosed());
    });

    [Fact]
    public void ARequestWithTheWrongKeyOrOperationIsDropped() => Run(async (pair, peer) =>
    {
        var (id, key) = (pair.Endpoint.ServantId, (uint)pair.Endpoint.Key);
        await peer.Send($"12000000 00 03 {Hex(id)} {Hex(EchoPrx.NoteId)} {Hex(key + 1)} 01000000");
        await peer.Send($"16000000 00 01 0100000000000000 {Hex(id)} {Hex(EchoPrx.RepeatId)} {Hex(key + 1)}");
        await peer.Send($"16000000 00 01 0200000000000000 {Hex(id)} {Hex(12345)} {Hex(key)}");
        await peer.Send(Note(pair, 1) + Ping);
        Assert.Equal(Pong, await peer.Receive(6));
        await Task.Yield();
        Assert.Equal(1, pair.Echo.Notes);
    });

    [Theory]
    [InlineData(0, 1)]
    [InlineData(1, 0)]       // more announced than there is
    [InlineData(1 << 30, 0)] // more announced than may be
    public void ACompressedFrameCountsWhenItIsWhole(int tooMuch, int served) => DispatchLoop.Run(async () =>
    {
        using var pair = new Pair(usingCompress: true);
        using var peer = await RawPeer.Introduce(pair.Endpoint);
        var body = Convert.FromHexString(Note(pair, 1)[10..]);
        using var compressed = new MemoryStream();
        BZip2.Compress(new MemoryStream(body), compressed, isStreamOwner: false, 1);
        var length = (uint)compressed.Length + 5;
        await peer.Send($"{Hex(length)} 01 {Hex((uint)(body.Length + tooMuch))} {Convert.ToHexString(compressed.ToArray())}" + Ping);
        Assert.Equal(Pong, await peer.Receive(6));
        await Task.Yield();
        Assert.Equal(served, pair.Echo.Notes);
    });

    private static void Run(Func<Pair, RawPeer, Task> test) => DispatchLoop.Run(async () =>
    {
        using var pair = new Pair();
        using var peer = await RawPeer.Introduce(pair.Endpoint);
        await test(pair, peer);
        Assert.Equal(7, (await (await pair.Connect()).Repeat(7, "others are served as before")).ret__);
    });

    private static string Note(Pair pair, int number) =>
        $"12000000 00 03 {Hex(pair.Endpoint.ServantId)} {Hex(EchoPrx.NoteId)} {Hex((uint)pair.Endpoint.Key)} {Hex((uint)number)}".Replace(" ", "");

    private static string Hex(uint value) => BinaryPrimitives.ReverseEndianness(value).ToString("X8");
}
