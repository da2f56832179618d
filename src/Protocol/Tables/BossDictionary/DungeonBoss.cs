namespace TBL.BossDictionary;

/// <summary>A dungeon boss and the rewards for killing it often.</summary>
[Sheet]
public sealed partial class DungeonBoss
{
    [Key] public readonly int Monster_ID; // the boss's monster id
    public readonly int Order;
    public readonly bool isElite; // the boss stands in the elite group of the dictionary list instead of the ordinary group
    public readonly int NormalDetailStory; // message id of the boss's story, normal difficulty
    public readonly int NormalHabitat; // message id of its habitat, normal
    public readonly int NormalAttackFeature; // message id of its attack pattern, normal
    public readonly int NormalPhaseFeature; // message id of its phases, normal
    public readonly int HardDetailStory; // message id of the story, hard difficulty
    public readonly int HardHabitat; // message id of the habitat, hard
    public readonly int HardAttackFeature; // message id of the attack pattern, hard
    public readonly int HardPhaseFeature; // message id of the phases, hard
    [Length(8)] public readonly short[] NormalKillAmount; // kill count needed for reward tier k, normal
    [Length(8)] public readonly int[] NormalKillReward; // fixed reward of tier k, normal
    [Length(8)] public readonly short[] HardKillAmount; // kill count needed for tier k, hard
    [Length(8)] public readonly int[] HardKillReward; // fixed reward of tier k, hard
    public readonly int LinkContentsID; // content link that the boss page's enter button opens
    public readonly int NormalDungeonLevelInfo; // argument of that link on the normal page
    public readonly int HardDungeonLevelInfo; // argument of that link on the hard page
    public readonly float PositionX; // x offset of the boss model in the 3D preview
    public readonly float PositionY; // y offset of the model
    public readonly float PositionZ; // z offset of the model
    public readonly float CharacterScale;
}
