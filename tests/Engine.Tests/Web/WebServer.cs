using System.Net;
using System.Net.Sockets;
using System.Text;
using System.Text.RegularExpressions;

namespace Engine.Tests.Web;

/// <summary>A small web server on a free port of this machine. It knows ranges; paths without an answer give 404.</summary>
internal sealed class WebServer : IDisposable
{
    private readonly TcpListener _listener = new(IPAddress.Loopback, 0);

    private int _underWay;

    public WebServer()
    {
        _listener.Start();
        // Apart from the test's thread, which stops carrying out work when the test ends.
        _ = Task.Run(Accept);
    }

    public string Address => $"http://{_listener.LocalEndpoint}";

    public Dictionary<string, byte[]> Answers { get; } = [];

    /// <summary>Ends every body after so many bytes, whatever length was announced.</summary>
    public int CutAfter { get; set; } = int.MaxValue;

    /// <summary>How long each answer takes.</summary>
    public TimeSpan Delay { get; set; }

    /// <summary>Nobody is answered before so many requests were under way at the same time.</summary>
    public int LeastAtOnce { get; set; }

    /// <summary>How many requests were under way at the same time.</summary>
    public int MostAtOnce { get; private set; }

    /// <summary>What was asked, with headers and body.</summary>
    public List<string> Requests { get; } = [];

    public void Dispose() => _listener.Dispose();

    private async Task Accept()
    {
        try
        {
            while (true)
            {
                _ = Serve(await _listener.AcceptTcpClientAsync());
            }
        }
        catch (Exception error) when (error is SocketException or ObjectDisposedException)
        {
            // The test is over.
        }
    }

    private async Task Serve(TcpClient client)
    {
        using (client)
        {
            try
            {
                var request = await ReadRequest(client.GetStream());
                lock (Requests)
                {
                    Requests.Add(request);
                    MostAtOnce = Math.Max(MostAtOnce, ++_underWay);
                }
                while (MostAtOnce < LeastAtOnce) await Task.Delay(1);
                await Task.Delay(Delay);
                // Whoever has his answer may ask again at once.
                lock (Requests) _underWay--;
                await Answer(request, client.GetStream());
            }
            catch (IOException)
            {
                // The client went away.
            }
        }
    }

    private async Task Answer(string request, NetworkStream stream)
    {
        var found = Answers.TryGetValue(request.Split(' ')[1], out var body);
        body ??= "nothing here"u8.ToArray();
        var range = Regex.Match(request, @"Range: bytes=(\d+)-");
        var from = range.Success ? Math.Min(body.Length, int.Parse(range.Groups[1].Value)) : 0;
        body = body[from..];
        var head = $"HTTP/1.1 {(!found ? "404 Not Found" : from > 0 ? "206 Partial Content" : "200 OK")}\r\nContent-Length: {body.Length}\r\nConnection: close\r\n\r\n";
        await stream.WriteAsync(Encoding.ASCII.GetBytes(head));
        await stream.WriteAsync(body.AsMemory(0, Math.Min(body.Length, CutAfter)));
    }

    private static async Task<string> ReadRequest(NetworkStream stream)
    {
        var text = new StringBuilder();
        var buffer = new byte[4096];
        while (true)
        {
            var read = await stream.ReadAsync(buffer);
            if (read == 0) throw new EndOfStreamException();
            text.Append(Encoding.UTF8.GetString(buffer, 0, read));
            var request = text.ToString();
            var headEnd = request.IndexOf("\r\n\r\n", StringComparison.Ordinal);
            if (headEnd < 0) continue;
            var length = request.Split("\r\n").FirstOrDefault(line => line.StartsWith("Content-Length: "))?["Content-Length: ".Length..];
            if (request.Length - headEnd - 4 >= int.Parse(length ?? "0")) return request;
        }
    }
}
