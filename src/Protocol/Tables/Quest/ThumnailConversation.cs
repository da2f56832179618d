namespace TBL.Quest;

/// <summary>A conversation that runs beside the play.</summary>
[Sheet]
public sealed partial class ThumnailConversation
{
    [Key] public readonly int ID;
    /// <summary>Icon sprite path of the speaker.</summary>
    public readonly string CharImg;
    /// <summary>Text id of the speaker's name.</summary>
    public readonly int CharName;
    /// <summary>Text ids of the lines in order, ended by the first -1.</summary>
    [Length(7)] public readonly int[] ScriptID;
}
