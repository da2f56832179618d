namespace TBL.GuardianRun;

/// <summary>Runners that race together.</summary>
[Sheet]
public sealed partial class GuardianRunSet
{
    [Key] public readonly int ID;
    public readonly short GuardianRunSetGroup; // group of line-ups
    [Length(5)] public readonly int[] GuardianRunSequenceID; // the sequences (GuardianRunSequence ids) that run together
}
