using Engine.Dialogue;
using TBL.Quest;

namespace Game;

/// <summary>Writes the script of a conversation from its rows.</summary>
internal static class ConversationScript
{
    public const string StartBlock = "START";

    /// <summary>None when the group has no rows.</summary>
    public static DialogueScript? Make(int group)
    {
        if (!Array.Exists(Conversation.Array_, row => row.GroupID == group)) return null;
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
}
