namespace TBL.Quest;

/// <summary>A line of a conversation.</summary>
[Sheet]
public sealed partial class Conversation
{
    [Key] public readonly int ID;
    public readonly int GroupID;
    public readonly short ImgAnchor;
    public readonly string CharImg;
    public readonly int CharName;
    public readonly int ScriptID;
    public readonly string NPCVoicePath;
    public readonly string PrefabName;
}
