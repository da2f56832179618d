namespace TBL.BossDictionary;

/// <summary>A dungeon boss and the rewards for killing it often.</summary>
[Sheet]
public sealed partial class DungeonBoss
{
    [Key] public readonly int Monster_ID;
    public readonly int Order;
    public readonly bool isElite;
    public readonly int NormalDetailStory;
    public readonly int NormalHabitat;
    public readonly int NormalAttackFeature;
    public readonly int NormalPhaseFeature;
    public readonly int HardDetailStory;
    public readonly int HardHabitat;
    public readonly int HardAttackFeature;
    public readonly int HardPhaseFeature;
    [Length(8)] public readonly short[] NormalKillAmount;
    [Length(8)] public readonly int[] NormalKillReward;
    [Length(8)] public readonly short[] HardKillAmount;
    [Length(8)] public readonly int[] HardKillReward;
    public readonly int LinkContentsID;
    public readonly int NormalDungeonLevelInfo;
    public readonly int HardDungeonLevelInfo;
    public readonly float PositionX;
    public readonly float PositionY;
    public readonly float PositionZ;
    public readonly float CharacterScale;
}
