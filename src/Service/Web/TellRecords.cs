using System.Text.Json.Nodes;

namespace Service;

/// <summary>
/// Lets a test compare what a client knows with what the next sign-in would tell it: "/test/records/NAME" answers with the records of the
/// character and those that all characters of its account share, in the form in which they travel.
/// </summary>
internal sealed class TellRecords : IWebHandler
{
    public static string Path => "/test/records/";

    public static WebAnswer? Answer(GameService service, WebRequest request)
    {
        if (!service.Options.IsTest || service.Online.Values.FirstOrDefault(player => player.Selected?.Name == request.Rest) is not { } player) return null;
        return WebAnswer.Of(new JsonObject
        {
            ["character"] = Convert.ToBase64String(Form.Of(player.Character.Tables.SentWhole())),
            ["shared"] = Convert.ToBase64String(Form.Of(player.Account.Shared.SentWhole())),
        });
    }
}
