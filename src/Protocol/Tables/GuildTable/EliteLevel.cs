namespace TBL.GuildTable;

/// <summary>A grade of an elite monster.</summary>
[Sheet]
public sealed partial class EliteLevel
{
    [Key] public readonly int Index;
    /// <summary>The elite (an EliteInfo row).</summary>
    public readonly short EliteID;
    public readonly short EliteGrade;
    /// <summary>Level of the elite's monster at this grade.</summary>
    public readonly int MonsterLevel;
    /// <summary>Lowest elite experience of this grade.</summary>
    public readonly int ExpMin;
    /// <summary>Highest elite experience of this grade.</summary>
    public readonly int ExpMax;
    /// <summary>Buff group of the elite's greeting buff.</summary>
    public readonly int GreetingBuffGroupID;
    public readonly float GreetingBuffGroupLifeTime;
    [Length(2)] public readonly int[] GreetingBuffID;
    [Length(2)] public readonly float[] GreetingBuffLifeTime;
    /// <summary>Text id of the elite's name.</summary>
    public readonly int EliteName;
    /// <summary>The elite's monster.</summary>
    public readonly int MonsterID;
    /// <summary>The non-player character that stands for the elite in the territory.</summary>
    public readonly int NPCID;
    /// <summary>Icon sprite of the elite.</summary>
    public readonly string BossImageName;
    [Length(2)] public readonly int[] GreetingMessagePopup;
}
