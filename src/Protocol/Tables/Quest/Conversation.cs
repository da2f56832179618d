namespace TBL.Quest;

/// <summary>A line of a conversation.</summary>
[Sheet]
public sealed partial class Conversation
{
    [Key] public readonly int ID;
    public readonly int GroupID; // the conversation the line belongs to
    public readonly short ImgAnchor; // side of the speaker's image: 0 left, any other value right
    public readonly string CharImg; // icon sprite path of the speaker's image
    public readonly int CharName; // text id of the speaker's name
    public readonly int ScriptID; // text id of the line
    public readonly string NPCVoicePath;
    public readonly string PrefabName;
}
