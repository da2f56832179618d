using System.Net;
using System.Reflection;

namespace Service;

/// <summary>The web services, on the loopback address alone. Handlers run on the main thread.</summary>
internal sealed class WebServer : IDisposable
{
    private delegate WebAnswer? Handler(GameService service, WebRequest request);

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
            context.Response.StatusCode = (int)(answer == null ? HttpStatusCode.NotFound : HttpStatusCode.OK);
            if (answer != null)
            {
                context.Response.ContentType = answer.Type;
                context.Response.ContentLength64 = answer.Body.Length;
                await context.Response.OutputStream.WriteAsync(answer.Body);
            }
            context.Response.Close();
        }
        catch (Exception exception)
        {
            GameService.Log.Warning($"A web request was not answered: {exception.Message}");
            context.Response.Abort();
        }
    }

    private WebAnswer? Find(HttpListenerRequest request)
    {
        var path = request.Url?.AbsolutePath ?? "";
        foreach (var (begin, answer) in s_handlers)
        {
            if (path != begin && !(begin.EndsWith('/') && path.StartsWith(begin, StringComparison.Ordinal))) continue;
            var query = request.QueryString.AllKeys.OfType<string>().ToDictionary(key => key, key => request.QueryString[key] ?? "");
            return answer(_service, new WebRequest(Uri.UnescapeDataString(path[begin.Length..]), query, Address));
        }
        return null;
    }
}
