namespace TBL.BossDictionary;

/// <summary>A raid boss and the rewards for killing it often.</summary>
[Sheet]
public sealed partial class RaidBoss
{
    [Key] public readonly int Monster_ID;
    public readonly short Order;
    public readonly string RaidListIconName;
    public readonly int NormalDetailStory;
    public readonly int NormalHabitat;
    public readonly int NormalAttackFeature;
    public readonly int NormalPhaseFeature;
    [Length(8)] public readonly short[] RaidKillAmount;
    [Length(8)] public readonly int[] RaidKillReward;
    public readonly int LinkContentsID;
    public readonly int HardDungeonLevelInfo;
    public readonly float PositionX;
    public readonly float PositionY;
    public readonly float PositionZ;
    public readonly float CharacterScale;
}
