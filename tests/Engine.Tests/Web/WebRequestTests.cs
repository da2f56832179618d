/*
 * Sends real requests to a WebServer on this machine and checks outcome, status, body and form
 * encoding, as well as the ways in which a request can fail. Most tests set the server's Answers
 * first and then call Run, which sends the request and ticks the host until it is done. What the
 * server received is read back from its Requests, in the order of sending.
 */
using System.Text;

namespace Engine.Tests.Web;

public sealed class WebRequestTests : HeadlessHost
{
    private readonly WebServer _server = new();

    [Fact]
    public void AnswersComeWithTheirBodyAlsoWhenTheyAreErrors()
    {
        // Three characters in nine bytes, so the text comes out right only when it is read as
        // UTF-8.
        _server.Answers["/text"] = Encoding.UTF8.GetBytes("등불");
        _server.Answers["/dot.png"] = Pictures.RedDot;
        var text = Run(WebRequest.Get(_server.Address + "/text"));
        Assert.Equal((WebOutcome.Success, 200, "등불", 1f), (text.Outcome, text.Status, text.Text, text.Progress));
        Assert.Null(text.Image);
        Assert.Equal([255, 0, 0, 255], Run(WebRequest.Get(_server.Address + "/dot.png")).Image!.Pixels);

        // Nothing is set for this path, so the server answers 404 with a body. That body stays
        // readable although the outcome is an error.
        var missing = Run(WebRequest.Get(_server.Address + "/missing"));
        Assert.Equal((WebOutcome.HttpError, 404, "nothing here"), (missing.Outcome, missing.Status, missing.Text));
    }

    [Theory]
    [InlineData(5, 4, new byte[] { 0, 0, 0 })]
    [InlineData(3, 4, new byte[] { 0, 0, 0 })]
    [InlineData(2, 2, new byte[] { 50, 60, 70 })]
    public void APictureIsHalvedAsLongAsItStaysWideEnough(int width, int left, byte[] first)
    {
        // Black above, and below two red, green and blue pixels beside two black ones; blue stands first in such a file, and the lowest row.
        byte[] head = [.. "BM"u8, 78, 0, 0, 0, 0, 0, 0, 0, 54, 0, 0, 0, 40, 0, 0, 0, 4, 0, 0, 0, 2, 0, 0, 0, 1, 0, 24, 0, .. new byte[24]];
        _server.Answers["/four.bmp"] = [.. head, 140, 120, 100, 140, 120, 100, .. new byte[6], .. new byte[12]];
        // The picture is 4 × 2. Asked for 5, it is too narrow already and stays; asked for 3, half
        // of it would be only 2 wide, so it stays too; asked for 2, it is halved once. The first
        // pixel is then the mean of two black ones and two of 100, 120, 140: 50, 60, 70.
        var picture = Run(WebRequest.Get(_server.Address + "/four.bmp")).ReadImage(width).Result!;
        Assert.Equal((left, left / 2), (picture.Width, picture.Height));
        Assert.Equal(first, picture.Pixels![..3]);
    }

    [Theory]
    [InlineData("http://127.0.0.1:1/")]
    [InlineData("no address")]
    [InlineData("http://")]
    [InlineData("file:///etc/hostname")]
    public void WithoutAnAnswerThereIsATransportError(string address)
    {
        // Nothing listening, no valid address, no host or a scheme other than HTTP: each must end
        // as an outcome with status 0 and a message, not as an exception from Get or Send.
        var request = Run(WebRequest.Get(address));
        Assert.Equal((WebOutcome.TransportError, 0), (request.Outcome, request.Status));
        Assert.NotEmpty(request.Error);
    }

    [Fact]
    public void ABodyThatBreaksOffIsATransportError()
    {
        _server.Answers["/long"] = new byte[1000];
        // The server announces 1000 bytes but closes the connection after 500.
        _server.CutAfter = 500;
        Assert.Equal(WebOutcome.TransportError, Run(WebRequest.Get(_server.Address + "/long")).Outcome);
    }

    [Fact]
    public void FormsArriveInTheirTwoForms()
    {
        // An empty answer still counts as an answer; without it the server would give 404.
        _server.Answers["/"] = [];
        var plain = WebRequest.Post(_server.Address + "/", [new("a", "1 & 2"), new("b", "é")]);
        plain.SetHeader("X-Test", "yes");
        Run(plain);
        var form = new WebForm();
        form.Add("note", "hello");
        form.Add("picture", [1, 2], "dot.png");
        Run(WebRequest.Post(_server.Address + "/", form));

        Assert.Contains("X-Test: yes", _server.Requests[0]);
        // A space becomes a plus, the ampersand inside the value %26, and é its two UTF-8 bytes,
        // so only the bare ampersand parts the two fields.
        Assert.EndsWith("\r\n\r\na=1+%26+2&b=%C3%A9", _server.Requests[0]);
        Assert.Matches("(?s)multipart/form-data.*name=note.*hello.*name=picture; filename=dot.png", _server.Requests[1]);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ARequestThatGetsNoAnswerEndsWhenDisposedOrOutOfPatience(bool isDisposed)
    {
        using var silent = new System.Net.Sockets.TcpListener(System.Net.IPAddress.Loopback, 0);
        // The listener takes connections but never replies, so the request ends only by Dispose or
        // by its limit of half a second.
        silent.Start();
        var request = WebRequest.Get($"http://{silent.LocalEndpoint}/").Send(isDisposed ? null : TimeSpan.FromSeconds(0.5));
        Frames(3);
        Assert.False(request.Done);
        if (isDisposed) request.Dispose();
        Host.TickUntil(request);
        Assert.Equal(WebOutcome.TransportError, request.Outcome);
    }

    public override void Dispose()
    {
        // Stopping the listener ends the server's accept loop, which catches the error that this
        // raises.
        _server.Dispose();
        base.Dispose();
    }

    /// <summary>
    /// Returns the same request, finished, so that a call can be read in one expression.
    /// </summary>
    private WebRequest Run(WebRequest request)
    {
        Host.TickUntil(request.Send());
        return request;
    }
}
