namespace TBL.Quest;

/// <summary>A line of a conversation.</summary>
[Sheet]
public sealed partial class Conversation
{
    [Key] public readonly int ID;
    /// <summary>The conversation the line belongs to.</summary>
    public readonly int GroupID;
    /// <summary>Side of the speaker's image: 0 left, any other value right.</summary>
    public readonly short ImgAnchor;
    /// <summary>Icon sprite path of the speaker's image.</summary>
    public readonly string CharImg;
    /// <summary>Text id of the speaker's name.</summary>
    public readonly int CharName;
    /// <summary>Text id of the line.</summary>
    public readonly int ScriptID;
    public readonly string NPCVoicePath;
    public readonly string PrefabName;
}
