using ZozivuVIR;

namespace Rpc.Tests;

public class EndpointTests
{
    [Theory]
    [InlineData("", "tcp:     ")]
    [InlineData("tcp: 1", "tcp:     ")]
    [InlineData("-h 10.0.0.2 -s 5", "tcp: -s 5  -h 10.0.0.2  ")]
    [InlineData("UDP:  -p 80   -k -7 what -h game.example.org", "udp:  -k -7 -h game.example.org  -p 80")]
    [InlineData("-p 1 -p 2", "tcp:     -p 2")]
    public void TextIsReadLooselyAndWrittenExactly(string text, string normal)
    {
        Assert.Equal(normal, new Endpoint(text).ToString());
        Assert.Equal(normal, new Endpoint(normal).ToString());
    }

    [Theory]
    [InlineData("-p")]
    [InlineData("-s -1")]
    [InlineData("-k many")]
    [InlineData("-p 99999999999")]
    public void AnOptionWithoutAProperValueIsRefused(string text) =>
        Assert.True(Record.Exception(() => new Endpoint(text)) is FormatException or OverflowException);

    [Theory]
    [InlineData("-h a -p 1 -s 1", "-h a -p 1 -k 2", true)]
    [InlineData("-h a -p 1", "-h A -p 1", false)]
    [InlineData("-h a -p 1", "udp: -h a -p 1", false)]
    [InlineData("-p 1", "-p 1", false)]
    public void EndpointsOfOneAddressShareAConnection(string one, string other, bool share) =>
        Assert.Equal(share, EndpointEqualityComparer.Instance.Equals(new Endpoint(one), new Endpoint(other)));
}
