/*
 * Compares the character's records as the service keeps them with those that the running game
 * holds. The service answers with one Base64 text for each record set, under the name of its type.
 * Each text is read into a fresh set and compared with a copy of the game's own, and each row that
 * differs becomes a line of text. An empty list means that both agree.
 */
using System.Collections;
using System.Reflection;
using System.Text.Json.Nodes;
using DB;
using DB.game;
using DB.game.friend;
using DB.game.guild;
using DB.game.pc.guild;
using ZozivuVIR;
using ZozivuVIR.StreamExtensions;
using Record = ZozivuVIR.Record;

namespace Game.Tests.Wandering;

/// <summary>Does the game know of the character what the next sign-in would tell?</summary>
internal static class Records
{
    /// <summary>What the game does not need to know, and why.</summary>
    private static readonly (string List, string Why)[] s_exceptions =
    [
        (nameof(PCTables.recent_play_zone), "The service notes where the character walks."),
        (nameof(PCTables.hp), "Health is told as it changes, and noted from time to time."),
    ];

    /// <summary>
    /// A difference may only be an answer still on its way, so the comparison is repeated until it
    /// finds nothing or the time that Settle allows has run out.
    /// </summary>
    public static List<string> Ask(Wanderer player) => player.Settle(() => Compare(player));

    /// <summary>
    /// Where the game holds no guild or friends yet, an empty set stands in, so that whatever the
    /// service keeps there shows up as unknown to the game.
    /// </summary>
    private static List<string> Compare(Wanderer player)
    {
        if (player.AskService("records/{0}") is not { } records) return ["The service does not know that the player is there"];
        var data = Global.DataManager;
        return
        [
            .. Compare(records, RecordHost.Player), .. Compare(records, data.SharedTable), .. Compare(records, data.MailTable),
            .. Compare(records, InPlay.Of<GuildState>().Info ?? GuildInfo.Create()), .. Compare(records, InPlay.Of<GuildState>().Tables ?? GuildTables.Create()),
            .. Compare(records, InPlay.Of<FriendState>().Friends ?? Friends.Create()),
            .. RecordHost.Player.cost.Where(static purse => purse.value < 0).Select(static purse => $"There is less than nothing in a purse\n  {Tell(purse)}"),
        ];
    }

    /// <summary>
    /// The game's set is the earlier state and the service's the later one, so the rows that come
    /// out are what the game would still have to learn. The comparison works on a copy of the
    /// game's set.
    /// </summary>
    private static IEnumerable<string> Compare<T>(JsonNode records, T known) where T : RecordSet<T>, new()
    {
        var kept = Read<T>(records[typeof(T).Name]!.GetValue<string>());
        var earlier = RecordSet<T>.Create();
        known.CopyTo(earlier);
        return Rows(kept.ChangesSince(earlier, []))
            .Where(static row => row.Row.eflag != eDirtyFlag.NONE && !Array.Exists(s_exceptions, exception => exception.List == row.List))
            .Select(row => $"Not known before the next sign-in: {row.List} {row.Row.eflag}\n  {Tell(row.Row)}{TellHeld(known, row.List)}");
    }

    /// <summary>What the game has instead, of what there is but one.</summary>
    private static string TellHeld<T>(T known, string list) =>
        Rows(known).Where(row => row.List == list).ToArray() is [var only] ? $"\n  The game has\n  {Tell(only.Row)}" : "";

    /// <summary>
    /// The type's name picks the text, but nothing in the text is checked against T here: the
    /// caller has to ask for the same type that was written.
    /// </summary>
    public static T Read<T>(string form) where T : Message, new()
    {
        T? thing = new();
        thing.OnDestroy();
        var reader = new BinaryReader(Convert.FromBase64String(form));
        reader.ReadObject(ref thing);
        return thing!;
    }

    /// <summary>
    /// Goes through the public fields by reflection. A field with many values gives each of them,
    /// any other gives itself as one, and whatever is no Record drops out, null included.
    /// </summary>
    private static IEnumerable<(string List, Record Row)> Rows<T>(T tables) =>
        from member in typeof(T).GetFields(BindingFlags.Public | BindingFlags.Instance)
        from row in member.GetValue(tables) is IEnumerable many ? many.Cast<object>() : [member.GetValue(tables)!]
        where row is Record
        select (member.Name, (Record)row);

    private static string Tell(Record row) =>
        string.Join(", ", row.GetType().GetFields(BindingFlags.Public | BindingFlags.Instance).Select(field => $"{field.Name} {field.GetValue(row)}"));
}
