namespace TBL.BossDictionary;

/// <summary>A raid boss and the rewards for killing it often.</summary>
[Sheet]
public sealed partial class RaidBoss
{
    /// <summary>The boss's monster id.</summary>
    [Key] public readonly int Monster_ID;
    public readonly short Order;
    /// <summary>Icon sprite of the boss in the raid list (dungeon bosses use their monster's icon).</summary>
    public readonly string RaidListIconName;
    /// <summary>Message id of the story.</summary>
    public readonly int NormalDetailStory;
    /// <summary>Message id of the habitat.</summary>
    public readonly int NormalHabitat;
    /// <summary>Message id of the attack pattern.</summary>
    public readonly int NormalAttackFeature;
    /// <summary>Message id of the phases.</summary>
    public readonly int NormalPhaseFeature;
    /// <summary>Kill count needed for reward tier k.</summary>
    [Length(8)] public readonly short[] RaidKillAmount;
    /// <summary>Fixed reward of tier k.</summary>
    [Length(8)] public readonly int[] RaidKillReward;
    /// <summary>Content link of the enter button.</summary>
    public readonly int LinkContentsID;
    /// <summary>Argument of that link.</summary>
    public readonly int HardDungeonLevelInfo;
    /// <summary>X offset of the model in the 3D preview.</summary>
    public readonly float PositionX;
    /// <summary>Y offset of the model.</summary>
    public readonly float PositionY;
    /// <summary>Z offset of the model.</summary>
    public readonly float PositionZ;
    /// <summary>Scale of the model on all three axes.</summary>
    public readonly float CharacterScale;
}
