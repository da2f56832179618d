using System.Text;
using TBL.Message_UI;

namespace Service;

/// <summary>What players agree to, and what is kept of them: plain texts whose paragraphs stand among the words.</summary>
internal sealed class Documents : IWebHandler
{
    private const int Paragraphs = 100;

    public const string Terms = "terms", Privacy = "privacy";

    public static string Path => "/documents/";

    /// <summary>Addresses are NAME/LANGUAGE.</summary>
    public static WebAnswer? Answer(GameService service, WebRequest request)
    {
        if (request.Rest.Split('/') is not [var name, var language]) return null;
        var first = name switch { Terms => 902000100, Privacy => 902000200, _ => 0 };
        if (first == 0) return null;
        var text = service.Words.In(language).Where(word => word.ID >= first && word.ID < first + Paragraphs).OrderBy(static word => word.ID).Select(static word => word.Text);
        return new WebAnswer(Encoding.UTF8.GetBytes(string.Join("\n\n", text)), "text/plain; charset=utf-8");
    }
}
