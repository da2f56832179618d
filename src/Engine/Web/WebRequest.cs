using System.Text;

namespace Engine;

/// <summary>
/// One request to a web server. Yield it, await it or look at <see cref="AsyncOperation.Done"/>. Disposing it aborts it. Addresses
/// are never logged, since they may carry secrets.
/// </summary>
public sealed class WebRequest : AsyncOperation, IDisposable
{
    private static readonly HttpClient s_client = new(new SocketsHttpHandler { PooledConnectionLifetime = TimeSpan.FromMinutes(5) })
    {
        Timeout = Timeout.InfiniteTimeSpan,
    };

    private readonly HttpRequestMessage _message;
    private readonly CancellationTokenSource _abort = new();
    private byte[] _body = [];

    private WebRequest(HttpMethod method, string address, HttpContent? content)
    {
        // What is no address at all ends like a server that cannot be reached.
        Uri.TryCreate(address, UriKind.Absolute, out var uri);
        _message = new HttpRequestMessage(method, uri) { Content = content };
    }

    public WebOutcome Outcome { get; private set; }

    /// <summary>The server's status code, 0 without an answer.</summary>
    public int Status { get; private set; }

    /// <summary>Why there was no success, else empty.</summary>
    public string Error { get; private set; } = "";

    /// <summary>The body; after a broken connection, what had come by then.</summary>
    public byte[] Bytes => _body;

    public string Text => Encoding.UTF8.GetString(_body);

    /// <summary>The body as a picture; null when it is none.</summary>
    public Texture? Image => Read(int.MaxValue);

    public static WebRequest Get(string address) => new(HttpMethod.Get, address, null);

    /// <summary>Sends the fields as an address's query is written.</summary>
    public static WebRequest Post(string address, IEnumerable<KeyValuePair<string, string>> fields) =>
        new(HttpMethod.Post, address, new FormUrlEncodedContent(fields));

    public static WebRequest Post(string address, WebForm form) => new(HttpMethod.Post, address, form.Content);

    /// <summary>Reads <see cref="Image"/> on another thread.</summary>
    /// <param name="width">The picture is halved as long as it stays at least so wide.</param>
    public Task<Texture?> ReadImage(int width) => Task.Run(() => Read(width));

    public void SetHeader(string name, string value)
    {
        if (!_message.Headers.TryAddWithoutValidation(name, value)) _message.Content?.Headers.TryAddWithoutValidation(name, value);
    }

    /// <param name="patience">A server that has not answered by then counts as lost; without it the request waits as long as that takes.</param>
    public WebRequest Send(TimeSpan? patience = null)
    {
        if (patience is { } time) _abort.CancelAfter(time);
        _ = Task.Run(Run);
        return this;
    }

    public void Dispose() => _abort.Cancel();

    private Texture? Read(int width)
    {
        try
        {
            return TextureLoader.Decode(_body, width);
        }
        catch (Exception)
        {
            return null;
        }
    }

    private async Task Run()
    {
        try
        {
            if (_message.RequestUri is null) throw new HttpRequestException("The address is not a web address.");
            using var response = await s_client.SendAsync(_message, HttpCompletionOption.ResponseHeadersRead, _abort.Token);
            Status = (int)response.StatusCode;
            await ReadBody(response.Content);
            Outcome = Status < 400 ? WebOutcome.Success : WebOutcome.HttpError;
            if (Outcome == WebOutcome.HttpError) Error = $"HTTP status {Status}";
        }
        catch (Exception error) when (error is HttpRequestException or IOException or OperationCanceledException or NotSupportedException or InvalidOperationException)
        {
            Outcome = WebOutcome.TransportError;
            Error = _abort.IsCancellationRequested ? "The request was aborted." : error.Message;
        }
        Complete(Outcome == WebOutcome.Success ? _body : null);
    }

    private async Task ReadBody(HttpContent content)
    {
        var expected = content.Headers.ContentLength;
        await using var stream = await content.ReadAsStreamAsync(_abort.Token);
        // Grows with what arrives, whatever length the server announces.
        using var body = new MemoryStream();
        var buffer = new byte[64 << 10];
        try
        {
            for (int read; (read = await stream.ReadAsync(buffer, _abort.Token)) > 0;)
            {
                body.Write(buffer, 0, read);
                if (expected > 0) Progress = Math.Min(1, (float)body.Length / expected.Value);
            }
        }
        finally
        {
            _body = body.ToArray();
        }
    }
}
