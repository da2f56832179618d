namespace TBL.BossDictionary;

/// <summary>A dungeon boss and the rewards for killing it often.</summary>
[Sheet]
public sealed partial class DungeonBoss
{
    /// <summary>The boss's monster id.</summary>
    [Key] public readonly int Monster_ID;
    public readonly int Order;
    /// <summary>The boss stands in the elite group of the dictionary list instead of the ordinary group.</summary>
    public readonly bool isElite;
    /// <summary>Message id of the boss's story, normal difficulty.</summary>
    public readonly int NormalDetailStory;
    /// <summary>Message id of its habitat, normal.</summary>
    public readonly int NormalHabitat;
    /// <summary>Message id of its attack pattern, normal.</summary>
    public readonly int NormalAttackFeature;
    /// <summary>Message id of its phases, normal.</summary>
    public readonly int NormalPhaseFeature;
    /// <summary>Message id of the story, hard difficulty.</summary>
    public readonly int HardDetailStory;
    /// <summary>Message id of the habitat, hard.</summary>
    public readonly int HardHabitat;
    /// <summary>Message id of the attack pattern, hard.</summary>
    public readonly int HardAttackFeature;
    /// <summary>Message id of the phases, hard.</summary>
    public readonly int HardPhaseFeature;
    /// <summary>Kill count needed for reward tier k, normal.</summary>
    [Length(8)] public readonly short[] NormalKillAmount;
    /// <summary>Fixed reward of tier k, normal.</summary>
    [Length(8)] public readonly int[] NormalKillReward;
    /// <summary>Kill count needed for tier k, hard.</summary>
    [Length(8)] public readonly short[] HardKillAmount;
    /// <summary>Fixed reward of tier k, hard.</summary>
    [Length(8)] public readonly int[] HardKillReward;
    /// <summary>Content link that the boss page's enter button opens.</summary>
    public readonly int LinkContentsID;
    /// <summary>Argument of that link on the normal page.</summary>
    public readonly int NormalDungeonLevelInfo;
    /// <summary>Argument of that link on the hard page.</summary>
    public readonly int HardDungeonLevelInfo;
    /// <summary>X offset of the boss model in the 3D preview.</summary>
    public readonly float PositionX;
    /// <summary>Y offset of the model.</summary>
    public readonly float PositionY;
    /// <summary>Z offset of the model.</summary>
    public readonly float PositionZ;
    public readonly float CharacterScale;
}
