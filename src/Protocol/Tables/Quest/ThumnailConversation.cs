namespace TBL.Quest;

/// <summary>A conversation that runs beside the play.</summary>
[Sheet]
public sealed partial class ThumnailConversation
{
    [Key] public readonly int ID;
    public readonly string CharImg;
    public readonly int CharName;
    [Length(7)] public readonly int[] ScriptID;
}
