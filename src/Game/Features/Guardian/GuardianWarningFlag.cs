namespace Game;

/// <summary>What a player may regret about a guardian that joins another one.</summary>
[Flags]
public enum GuardianWarningFlag
{
    None = 0,
    Level = 1,
    Enchant = 2,
    Rare = 4,
    SameGrade = 8,
}
