using System.Text;

namespace Engine.Tests.Web;

public sealed class WebRequestTests : HeadlessHost
{
    private readonly WebServer _server = new();

    [Fact]
    public void AnswersComeWithTheirBodyAlsoWhenTheyAreErrors()
    {
        _server.Answers["/text"] = Encoding.UTF8.GetBytes("등불");
        _server.Answers["/dot.png"] = Pictures.RedDot;
        var text = Run(WebRequest.Get(_server.Address + "/text"));
        Assert.Equal((WebOutcome.Success, 200, "등불", 1f), (text.Outcome, text.Status, text.Text, text.Progress));
        Assert.Null(text.Image);
        Assert.Equal([255, 0, 0, 255], Run(WebRequest.Get(_server.Address + "/dot.png")).Image!.Pixels);

        var missing = Run(WebRequest.Get(_server.Address + "/missing"));
        Assert.Equal((WebOutcome.HttpError, 404, "nothing here"), (missing.Outcome, missing.Status, missing.Text));
    }

    [Theory]
    [InlineData("http://127.0.0.1:1/")]
    [InlineData("no address")]
    [InlineData("http://")]
    [InlineData("file:///etc/hostname")]
    public void WithoutAnAnswerThereIsATransportError(string address)
    {
        var request = Run(WebRequest.Get(address));
        Assert.Equal((WebOutcome.TransportError, 0), (request.Outcome, request.Status));
        Assert.NotEmpty(request.Error);
    }

    [Fact]
    public void ABodyThatBreaksOffIsATransportError()
    {
        _server.Answers["/long"] = new byte[1000];
        _server.CutAfter = 500;
        Assert.Equal(WebOutcome.TransportError, Run(WebRequest.Get(_server.Address + "/long")).Outcome);
    }

    [Fact]
    public void FormsArriveInTheirTwoForms()
    {
        _server.Answers["/"] = [];
        var plain = WebRequest.Post(_server.Address + "/", [new("a", "1 & 2"), new("b", "é")]);
        plain.SetHeader("X-Test", "yes");
        Run(plain);
        var form = new WebForm();
        form.Add("note", "hello");
        form.Add("picture", [1, 2], "dot.png");
        Run(WebRequest.Post(_server.Address + "/", form));

        Assert.Contains("X-Test: yes", _server.Requests[0]);
        Assert.EndsWith("\r\n\r\na=1+%26+2&b=%C3%A9", _server.Requests[0]);
        Assert.Matches("(?s)multipart/form-data.*name=note.*hello.*name=picture; filename=dot.png", _server.Requests[1]);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ARequestThatGetsNoAnswerEndsWhenDisposedOrOutOfPatience(bool isDisposed)
    {
        using var silent = new System.Net.Sockets.TcpListener(System.Net.IPAddress.Loopback, 0);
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
        _server.Dispose();
        base.Dispose();
    }

    private WebRequest Run(WebRequest request)
    {
        Host.TickUntil(request.Send());
        return request;
    }
}
