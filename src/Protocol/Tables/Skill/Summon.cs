namespace TBL.Skill;

/// <summary>Whom a skill calls up, and for how long.</summary>
[Sheet(IsNamed = true)]
public sealed partial class Summon
{
    [Key] public readonly int ID;
    public readonly string TriggerName;
    /// <summary>Table id of the summoned monster (its character path).</summary>
    public readonly int SummonID;
    public readonly short DeltaLevel;
    public readonly int BuffID;
    public readonly short GroupID;
    public readonly short SummonCount;
    public readonly eSummonPositionType SummonPositionType;
    public readonly short RadiusMin;
    public readonly short RadiusMax;
    public readonly eAnnihilationType AnnihilationType;
    public readonly short NaturalDeathTime;
    public readonly int NaturalDeathBuffGroupID;
    public readonly int NaturalDeathBuffGroupApplyID;
    public readonly bool NaturalDeathUseAiInfo;
}
