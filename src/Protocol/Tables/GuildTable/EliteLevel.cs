namespace TBL.GuildTable;

/// <summary>A grade of an elite monster.</summary>
[Sheet]
public sealed partial class EliteLevel
{
    [Key] public readonly int Index;
    public readonly short EliteID; // the elite (an EliteInfo row)
    public readonly short EliteGrade;
    public readonly int MonsterLevel; // level of the elite's monster at this grade
    public readonly int ExpMin; // lowest elite experience of this grade
    public readonly int ExpMax; // highest elite experience of this grade
    public readonly int GreetingBuffGroupID; // buff group of the elite's greeting buff
    public readonly float GreetingBuffGroupLifeTime;
    [Length(2)] public readonly int[] GreetingBuffID;
    [Length(2)] public readonly float[] GreetingBuffLifeTime;
    public readonly int EliteName; // text id of the elite's name
    public readonly int MonsterID; // the elite's monster
    public readonly int NPCID; // the non-player character that stands for the elite in the territory
    public readonly string BossImageName; // icon sprite of the elite
    [Length(2)] public readonly int[] GreetingMessagePopup;
}
