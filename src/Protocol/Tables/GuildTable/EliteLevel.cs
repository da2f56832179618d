namespace TBL.GuildTable;

/// <summary>A grade of an elite monster.</summary>
[Sheet]
public sealed partial class EliteLevel
{
    [Key] public readonly int Index;
    public readonly short EliteID;
    public readonly short EliteGrade;
    public readonly int MonsterLevel;
    public readonly int ExpMin;
    public readonly int ExpMax;
    public readonly int GreetingBuffGroupID;
    public readonly float GreetingBuffGroupLifeTime;
    [Length(2)] public readonly int[] GreetingBuffID;
    [Length(2)] public readonly float[] GreetingBuffLifeTime;
    public readonly int EliteName;
    public readonly int MonsterID;
    public readonly int NPCID;
    public readonly string BossImageName;
    [Length(2)] public readonly int[] GreetingMessagePopup;
}
