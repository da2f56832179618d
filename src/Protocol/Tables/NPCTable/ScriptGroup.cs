namespace TBL.NPCTable;

/// <summary>What such characters say to themselves; a 0 ends the list.</summary>
[Sheet(IsNamed = true)]
public sealed partial class ScriptGroup
{
    [Key] public readonly short ID;
    public readonly float WaitTimeMin;
    public readonly float WaitTimeMax;
    /// <summary>Message ids of the speech-bubble lines.</summary>
    [Length(30)] public readonly int[] MessageID;
}
