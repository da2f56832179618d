namespace TBL.GuardianRun;

/// <summary>Runners that race together.</summary>
[Sheet]
public sealed partial class GuardianRunSet
{
    [Key] public readonly int ID;
    public readonly short GuardianRunSetGroup;
    [Length(5)] public readonly int[] GuardianRunSequenceID;
}
