using System.Collections;
using System.Reflection;
using DB;
using DB.game;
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

    public static List<string> Ask(Wanderer player) => player.Settle(() => Compare(player));

    private static List<string> Compare(Wanderer player)
    {
        if (player.AskService("records/{0}") is not { } records) return ["The service does not know that the player is there"];
        var kept = Read<PCTables>(records["character"]!.GetValue<string>());
        var known = PCTables.Create();
        RecordHost.Player.CopyTo(known);
        var earlier = PCTables.Create();
        known.CopyTo(earlier);
        return [.. Rows(kept.ChangesSince(earlier, []))
            .Where(static row => row.Row.eflag != eDirtyFlag.NONE && !Array.Exists(s_exceptions, exception => exception.List == row.List))
            .Select(row => $"Not known before the next sign-in: {row.List} {row.Row.eflag}\n  {Tell(row.Row)}")];
    }

    public static T Read<T>(string form) where T : Message, new()
    {
        T? thing = new();
        thing.OnDestroy();
        var reader = new BinaryReader(Convert.FromBase64String(form));
        reader.ReadObject(ref thing);
        return thing!;
    }

    private static IEnumerable<(string List, Record Row)> Rows(PCTables tables) =>
        from member in typeof(PCTables).GetFields(BindingFlags.Public | BindingFlags.Instance)
        from row in member.GetValue(tables) is IEnumerable many ? many.Cast<object>() : [member.GetValue(tables)!]
        where row is Record
        select (member.Name, (Record)row);

    private static string Tell(Record row) =>
        string.Join(", ", row.GetType().GetFields(BindingFlags.Public | BindingFlags.Instance).Select(field => $"{field.Name} {field.GetValue(row)}"));
}
