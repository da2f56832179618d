using DB;
using Engine.Dialogue;
using TBL.Quest;

namespace Game;

/// <summary>Writes the script of a conversation from its rows.</summary>
internal static class ConversationScript
{
    public const string StartBlock = "START";

    /// <summary>What people say instead once the story is told, if that would make no sense any more, has this more as its group.</summary>
    private const int AfterTheStory = 900_000;

    /// <summary>None when the group has no rows.</summary>
    public static DialogueScript? Make(int group)
    {
        group = EarlierHunt.WordsFor(RecordHost.Player, group);
        if (Has(group + AfterTheStory) && Story.IsTold) group += AfterTheStory;
        if (!Has(group)) return null;
        var script = new SceneObject($"Conversation {group}").AddComponent<DialogueScript>();
        var lines = new SceneObject(StartBlock, script.Transform);
        foreach (var row in Conversation.Array_)
        {
            if (row.GroupID != group) continue;
            var speaker = lines.AddComponent<QXCharacter>();
            speaker.CharacterNameId = row.CharName;
            speaker.PositionType = row.ImgAnchor == 0 ? PortraitPositionType.Left : PortraitPositionType.Right;
            // Only the player's character has a face that no row can know.
            speaker.IsPlayer = row.CharImg.Length == 0;
            if (!speaker.IsPlayer) speaker.Portrait = Global.UIManager.GetIconSprite(row.CharImg, true);
            lines.AddComponent<QXSay>().MessageId = row.ScriptID;
        }
        return script;
    }

    private static bool Has(int group) => Array.Exists(Conversation.Array_, row => row.GroupID == group);
}
