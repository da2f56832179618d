/*
 * Serves web requests by passing each to the handler with the longest fitting path. The
 * constructor starts Serve, which waits for requests in a loop and starts Respond for each.
 * Respond gets the answer from Find, the first byte to send from RangeOf, and lets Send write the
 * rest; a null answer becomes 404. Dispose closes the listener, which ends the loop.
 */
using System.Globalization;
using System.Net;
using System.Reflection;

namespace Service;

/// <summary>The web services, on the loopback address alone. Handlers run on the main thread.</summary>
internal sealed class WebServer : IDisposable
{
    private const string RangeBegin = "bytes=";

    private delegate WebAnswer? Handler(GameService service, WebRequest request);

    /// <summary>
    /// Longest paths come first because Find takes the first that fits, and a path ending in a
    /// slash also fits everything below it. IsClass leaves out the interface itself, whose abstract
    /// Path has no value to read.
    /// </summary>
    private static readonly (string Path, Handler Answer)[] s_handlers =
    [
        .. from type in typeof(WebServer).Assembly.GetTypes()
           where type.IsClass && type.IsAssignableTo(typeof(IWebHandler))
           let path = (string)type.GetProperty(nameof(IWebHandler.Path), BindingFlags.Public | BindingFlags.Static)!.GetValue(null)!
           orderby path.Length descending
           select (path, type.GetMethod(nameof(IWebHandler.Answer))!.CreateDelegate<Handler>()),
    ];

    private readonly HttpListener _listener = new();
    private readonly GameService _service;

    public WebServer(int port, GameService service)
    {
        _service = service;
        Address = $"http://127.0.0.1:{port}";
        _listener.Prefixes.Add(Address + "/");
        _listener.Start();
        // Not awaited: Serve runs inside the constructor up to its first wait, so the fields and
        // the listener must be ready before this line.
        _ = Serve();
    }

    public string Address { get; }

    public void Dispose() => _listener.Close();

    private async Task Serve()
    {
        while (_listener.IsListening)
        {
            try
            {
                var context = await _listener.GetContextAsync();
                // Not awaited either, so a long download does not keep the next request waiting.
                // Respond catches its own exceptions, as nobody looks at this task.
                _ = Respond(context);
            }
            catch (Exception exception) when (exception is HttpListenerException or ObjectDisposedException)
            {
                // The listener was closed, or a client left before it had asked for anything.
            }
        }
    }

    private async Task Respond(HttpListenerContext context)
    {
        try
        {
            var answer = Find(context.Request);
            if (answer == null) context.Response.StatusCode = (int)HttpStatusCode.NotFound;
            else await Send(answer, RangeOf(context.Request, answer.Length), context.Response);
            context.Response.Close();
        }
        catch (Exception exception)
        {
            GameService.Log.Warning($"A web request was not answered: {exception.Message}");
            // Part of the answer may already be on its way, too late for another status, so the
            // connection is dropped.
            context.Response.Abort();
        }
    }

    /// <param name="from">The first byte that is asked for.</param>
    private static async Task Send(WebAnswer answer, long from, HttpListenerResponse response)
    {
        response.ContentType = answer.Type;
        // Counts only what is still to be sent: from byte 400 of 1000 the length is 600 and the
        // range reads "bytes 400-999/1000". Status and headers must be set before the body is
        // begun.
        response.ContentLength64 = answer.Length - from;
        if (from > 0)
        {
            response.StatusCode = (int)HttpStatusCode.PartialContent;
            response.AddHeader("Content-Range", $"bytes {from}-{answer.Length - 1}/{answer.Length}");
        }
        // Beside the game, which a long answer would hold up.
        await Task.Run(() => answer.WriteTo(response.OutputStream, from));
    }

    /// <summary>Where a download goes on that broke off. All other ranges are answered with the whole, as the web allows.</summary>
    private static long RangeOf(HttpListenerRequest request, long length)
    {
        // "bytes=400-" gives 400. "bytes=400-499", "bytes=-500", a missing header and a start at
        // or beyond the length all give 0, the whole answer.
        var range = request.Headers["Range"] ?? "";
        return range.StartsWith(RangeBegin, StringComparison.Ordinal) && range.EndsWith('-')
            && long.TryParse(range.AsSpan()[RangeBegin.Length..^1], NumberStyles.None, CultureInfo.InvariantCulture, out var from) && from < length ? from : 0;
    }

    private WebAnswer? Find(HttpListenerRequest request)
    {
        var path = request.Url?.AbsolutePath ?? "";
        foreach (var (begin, answer) in s_handlers)
        {
            // A path without a slash at its end must match exactly; "/test/give/" also fits
            // "/test/give/NAME/5" and leaves "NAME/5" as the rest.
            if (path != begin && !(begin.EndsWith('/') && path.StartsWith(begin, StringComparison.Ordinal))) continue;
            // A query part without a name has the key null, which a dictionary does not take;
            // OfType drops it.
            var query = request.QueryString.AllKeys.OfType<string>().ToDictionary(key => key, key => request.QueryString[key] ?? "");
            return answer(_service, new WebRequest(Uri.UnescapeDataString(path[begin.Length..]), query, Address));
        }
        return null;
    }
}
