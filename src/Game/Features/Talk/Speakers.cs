using System.Numerics;
using TBL.NPCTable;
using TBL.Quest;
using TBL.WorldMap;
using UIExtension;

namespace Game;

/// <summary>Where those are who speak in a conversation: quests go on wherever the player stands.</summary>
internal static class Speakers
{
    private const int VoiceFromZone = 919000001, VoiceFromAfar = 919000002;

    /// <summary>Who stands so near is there, and who stands nearer may be faced.</summary>
    private const float Here = 8, Beside = 4;

    /// <summary>The nearest one of those who speak, if he stands beside the player.</summary>
    public static NonPlayer? FindBeside(Vector3 player, int group)
    {
        var (nearest, shortest) = ((NonPlayer?)null, Beside);
        foreach (var line in Conversation.Array_)
        {
            if (line.GroupID != group || Find(line.CharName) is not { } person) continue;
            var distance = Vector3.Distance(person.GetPosition(), player);
            if (distance < shortest) (nearest, shortest) = (person, distance);
        }
        return nearest;
    }

    /// <summary>Says of a speaker who cannot be seen where the voice comes from; empty for everybody else.</summary>
    public static string NoteOf(int name)
    {
        if (OwnPlayer.Current is not { } player || RowOf(name) is not { } row) return "";
        if (Find(name) is { } person) return Vector3.Distance(person.GetPosition(), player.GetPosition()) < Here ? "" : TextExtension.GetText(VoiceFromAfar);
        return Global.PathFinder.GetSpecialNodePosition(row.NPCID, out var home, out _) && Zone.Map_.TryGetValue(home, out var zone)
            ? TextExtension.GetText(VoiceFromZone, TextExtension.GetText(zone.Title)) : "";
    }

    private static NonPlayer? Find(int name) => RowOf(name) is { } row ? Global.ObjectManager.FindByNID<NonPlayer>(row.NPCID).Live() : null;

    private static NPC? RowOf(int name) => Array.Find(NPC.Array_, row => row.Name == name);
}
