using System.Net;
using System.Text;
using TBL.Message_UI;

namespace Service;

/// <summary>The pictures of events, and the harbour's newspaper, to which one of them leads.</summary>
internal sealed class EventPages : IWebHandler
{
    private const string Newspaper = "gazette";

    /// <summary>The words of the newspaper: its name, then heading and text of each article.</summary>
    private const int FirstText = 934000100, LastText = 934000199;

    public static string Path => "/events/";

    public static WebAnswer? Answer(GameService service, WebRequest request)
    {
        if (request.Rest == Newspaper) return new WebAnswer(Encoding.UTF8.GetBytes(Print()), "text/html; charset=utf-8");
        if (request.Rest.Length == 0 || !request.Rest.All(static letter => char.IsAsciiLetterOrDigit(letter) || letter == '_')) return null;
        var path = System.IO.Path.Combine(service.Options.Content, "ui_new", "event", request.Rest.ToLowerInvariant() + ".png");
        return File.Exists(path) ? new WebAnswer(File.ReadAllBytes(path), "image/png") : null;
    }

    private static string Print()
    {
        var texts = Word.Array_.Where(static word => word.ID is >= FirstText and <= LastText).OrderBy(static word => word.ID).Select(static word => WebUtility.HtmlEncode(word.Text)).ToArray();
        var page = new StringBuilder($$"""
            <!DOCTYPE html>
            <html><head><meta charset="utf-8"><title>{{texts.FirstOrDefault()}}</title><style>
            body { background: #14213c; color: #f3e9d2; font: 18px/1.6 Georgia, "Nanum Myeongjo", serif; max-width: 42em; margin: 3em auto; padding: 0 1.5em }
            h1 { color: #f6b94f; font-size: 2.4em; text-align: center; border-bottom: 3px double #f6b94f }
            h2 { color: #f6b94f; margin: 1.6em 0 0.2em }
            </style></head><body><h1>{{texts.FirstOrDefault()}}</h1>
            """);
        foreach (var article in texts.Skip(1).Chunk(2)) page.Append($"<h2>{article[0]}</h2><p>{article.ElementAtOrDefault(1)}</p>\n");
        return page.Append("</body></html>").ToString();
    }
}
