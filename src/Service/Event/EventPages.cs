/*
 * Answers web requests below /events/ with either the newspaper, printed as HTML anew for each
 * request, or a PNG picture from the content folder. EventSeason.Describe builds the addresses
 * with AddressOf, and Answer reads the part after the path again to tell which of the two is
 * meant.
 */
using System.Net;
using System.Text;
using TBL.Message_UI;

namespace Service;

/// <summary>The pictures of events, and the harbour's newspaper, to which one of them leads.</summary>
internal sealed class EventPages : IWebHandler
{
    private const string Newspaper = "gazette", Language = "language";

    public static string Path => "/events/";

    /// <summary>Where a page or picture is, empty for none.</summary>
    /// <param name="server">The address of the web services.</param>
    /// <param name="language">Of who will read it.</param>
    public static string AddressOf(string page, string server, string language = "") => page.Length switch
    {
        0 => "",
        _ when language.Length > 0 => $"{server}{Path}{page}?{Language}={language}",
        _ => server + Path + page,
    };

    public static WebAnswer? Answer(GameService service, WebRequest request)
    {
        if (request.Rest == Newspaper) return new WebAnswer(Encoding.UTF8.GetBytes(Print(Gazette.Read(service.Words.In(request.Query.GetValueOrDefault(Language))))), "text/html; charset=utf-8");
        // Only ASCII letters, digits and underscores pass, so a name holds no dot or separator and
        // cannot lead out of the event folder.
        if (request.Rest.Length == 0 || !request.Rest.All(static letter => char.IsAsciiLetterOrDigit(letter) || letter == '_')) return null;
        // The name is lowered first: Banner_01 is read from banner_01.png, so on a case-sensitive
        // file system the files need lower-case names.
        var path = System.IO.Path.Combine(service.Options.Content, "ui_new", "event", request.Rest.ToLowerInvariant() + ".png");
        return File.Exists(path) ? new WebAnswer(File.ReadAllBytes(path), "image/png") : null;
    }

    private static string Print(Gazette gazette)
    {
        var name = WebUtility.HtmlEncode(gazette.Name);
        // With $$ a value stands in double braces, which leaves the single braces of the style
        // rules as plain text.
        var page = new StringBuilder($$"""
            <!DOCTYPE html>
            <html><head><meta charset="utf-8"><title>{{name}}</title><style>
            body { background: #14213c; color: #f3e9d2; font: 18px/1.6 Georgia, "Nanum Myeongjo", serif; max-width: 42em; margin: 3em auto; padding: 0 1.5em }
            h1 { color: #f6b94f; font-size: 2.4em; text-align: center; border-bottom: 3px double #f6b94f }
            h2 { color: #f6b94f; margin: 1.6em 0 0.2em }
            </style></head><body><h1>{{name}}</h1>
            """);
        foreach (var (heading, text) in gazette.Articles) page.Append($"<h2>{WebUtility.HtmlEncode(heading)}</h2><p>{WebUtility.HtmlEncode(text)}</p>\n");
        return page.Append("</body></html>").ToString();
    }
}
