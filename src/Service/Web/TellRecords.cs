using System.Text.Json.Nodes;
using DB.game;
using DB.game.guild;

namespace Service;

/// <summary>
/// Lets a test compare what a client knows with what the next sign-in would tell it: "/test/records/NAME" answers with the sets of records that
/// a character's player is sent, by their names and in the form in which they travel.
/// </summary>
internal sealed class TellRecords : IWebHandler
{
    public static string Path => "/test/records/";

    public static WebAnswer? Answer(GameService service, WebRequest request)
    {
        if (!service.Options.IsTest || service.Online.Values.FirstOrDefault(player => player.Selected?.Name == request.Rest) is not { } player) return null;
        var (character, records) = (player.Character, new JsonObject());
        Add(character.Tables.SentWhole());
        Add(player.Account.Shared.SentWhole());
        Add(character.Guild.SentWhole());
        Add(service.Guilds.Find(character.Guild.guild_info.guild_uid.Value)?.SentWhole() ?? GuildTables.Create());
        Add(new Friendships(player).Shown());
        Add(Mailbox.Shown(character.Mails));
        return WebAnswer.Of(records);

        void Add<T>(T set) where T : RecordSet<T>, new() => records[typeof(T).Name] = Convert.ToBase64String(Form.Of(set));
    }
}
