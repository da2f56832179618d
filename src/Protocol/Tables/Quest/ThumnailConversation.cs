namespace TBL.Quest;

/// <summary>A conversation that runs beside the play.</summary>
[Sheet]
public sealed partial class ThumnailConversation
{
    [Key] public readonly int ID;
    public readonly string CharImg; // icon sprite path of the speaker
    public readonly int CharName; // text id of the speaker's name
    [Length(7)] public readonly int[] ScriptID; // text ids of the lines in order, ended by the first -1
}
