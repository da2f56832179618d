using TBL.ContentsTable;
using TBL.NPCTable;
using Reaction = TBL.Reaction.ReactionGroup;

namespace Game;

/// <summary>What the people of the town do for the player beside talk.</summary>
internal static class Services
{
    /// <summary>Whether the screen that a content opens exists.</summary>
    public static bool IsThere(int contentsId) =>
        Contents.Map_.TryGetValue(contentsId, out var contents) && Global.UIManager.IsDrawn(contents.UIMainClassName);

    /// <summary>The services of whoever greets with a conversation.</summary>
    public static List<Reaction> Of(int conversation)
    {
        var services = new List<Reaction>();
        foreach (var person in NPC.Array_)
        {
            if (!Array.Exists(person.ReactionID, id => Find(id) is { ContentsID: < 1 } talk && talk.Conversation == conversation)) continue;
            foreach (var id in person.ReactionID)
                if (Find(id) is { ContentsID: >= 1 } service && IsThere(service.ContentsID)) services.Add(service);
            break;
        }
        return services;
    }

    private static Reaction? Find(int id) => Reaction.Map_.GetValueOrDefault(id);
}
