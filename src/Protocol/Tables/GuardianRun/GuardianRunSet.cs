namespace TBL.GuardianRun;

/// <summary>Runners that race together.</summary>
[Sheet]
public sealed partial class GuardianRunSet
{
    [Key] public readonly int ID;
    /// <summary>Group of line-ups.</summary>
    public readonly short GuardianRunSetGroup;
    /// <summary>The sequences (GuardianRunSequence ids) that run together.</summary>
    [Length(5)] public readonly int[] GuardianRunSequenceID;
}
