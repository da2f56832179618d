/*
 * Answers with the maintenance text from the options, or with null, hence 404 from the server,
 * while none is set.
 */
using System.Text;

namespace Service;

/// <summary>Why nobody can play at the moment.</summary>
internal sealed class MaintenanceNotice : IWebHandler
{
    public static string Path => "/service/maintenance";

    public static WebAnswer? Answer(GameService service, WebRequest request) =>
        service.Options.Maintenance is { } notice ? new WebAnswer(Encoding.UTF8.GetBytes(notice), "text/plain; charset=utf-8") : null;
}
