namespace TBL.BossDictionary;

/// <summary>A raid boss and the rewards for killing it often.</summary>
[Sheet]
public sealed partial class RaidBoss
{
    [Key] public readonly int Monster_ID; // the boss's monster id
    public readonly short Order;
    public readonly string RaidListIconName; // icon sprite of the boss in the raid list (dungeon bosses use their monster's icon)
    public readonly int NormalDetailStory; // message id of the story
    public readonly int NormalHabitat; // message id of the habitat
    public readonly int NormalAttackFeature; // message id of the attack pattern
    public readonly int NormalPhaseFeature; // message id of the phases
    [Length(8)] public readonly short[] RaidKillAmount; // kill count needed for reward tier k
    [Length(8)] public readonly int[] RaidKillReward; // fixed reward of tier k
    public readonly int LinkContentsID; // content link of the enter button
    public readonly int HardDungeonLevelInfo; // argument of that link
    public readonly float PositionX; // x offset of the model in the 3D preview
    public readonly float PositionY; // y offset of the model
    public readonly float PositionZ; // z offset of the model
    public readonly float CharacterScale; // scale of the model on all three axes
}
