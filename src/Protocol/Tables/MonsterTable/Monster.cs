namespace TBL.MonsterTable;

/// <summary>A monster: its looks, its group and its behaviour.</summary>
[Sheet]
public sealed partial class Monster
{
    /// <summary>The monster's table id (the world object's table index).</summary>
    [Key] public readonly int Monster_ID;
    /// <summary>Id of the TBL.MonsterLevelTable.MonsterType row.</summary>
    public readonly int MonsterType_ID;
    public readonly eMonsterGradeType MonsterGrade;
    /// <summary>Text id of the display name.</summary>
    public readonly int Name;
    /// <summary>Text id of the subtitle shown under the name.</summary>
    public readonly int Title;
    /// <summary>Uniform scale of the body.</summary>
    public readonly float Scale;
    /// <summary>Factor applied to the sizes of the character's simple hit checks.</summary>
    public readonly float AttackScale;
    /// <summary>Offensive monster: it looks for targets by itself.</summary>
    public readonly bool IsOffensive;
    public readonly float ActiveRange;
    /// <summary>Radius around the spawn point within which the AI roams.</summary>
    public readonly float WanderRange;
    public readonly float SearchRange;
    /// <summary>Attack cool-down that starts whenever the monster uses a skill.</summary>
    public readonly float AttackInterval;
    public readonly bool UseHItEffectAnchor;
    public readonly float WalkSpeed;
    public readonly float RunSpeed;
    public readonly short ResistanceID;
    // While the character is knocked back, its movement does not turn it towards its moving direction.
    public readonly bool useKnockBackRotating;
    public readonly bool isHitMotionImmune;
    /// <summary>Fixed in place: the character is never knocked back and its movement controller is switched off.</summary>
    public readonly bool isFixture;
    public readonly bool FixRotate;
    public readonly bool isDieWithSummonDie;
    public readonly byte VariationColorR;
    public readonly byte VariationColorG;
    public readonly byte VariationColorB;
    public readonly float VariationColorRatio;
    /// <summary>Id of the TBL.PathInfoTable.CharacterPath row with the body's assets.</summary>
    public readonly int Resource_Path_ID;
    public readonly int BehaviorTree_Path;
    /// <summary>Sprite name of the monster's icon.</summary>
    public readonly string DisplayIconSprite_path;
    /// <summary>Material of the body, which selects hit effects and sounds when it is hit.</summary>
    public readonly eHitMaterial TargetMaterial;
    /// <summary>Id of the TBL.AiInfoTable.AiInfo row that sets up the AI controller.</summary>
    public readonly int Ai_ID;
    public readonly int Drop_ID;
    public readonly int RankerPvPFieldDrop_ID;
    /// <summary>Announce spawns.</summary>
    public readonly bool MonsterDropBroadcast;
    public readonly int Description;
    /// <summary>Sprite name of the map icon in the "AT_HUD" atlas.</summary>
    public readonly string MapIconName;
    /// <summary>Whether the monster can be targeted.</summary>
    public readonly bool isTargetPossible;
    /// <summary>Opacity (alpha) of the body when the monster's side is the player's own or neutral.</summary>
    public readonly float VisibilityAlly;
    /// <summary>Opacity (alpha) of the body on any other side.</summary>
    public readonly float VisibilityEnemy;
}
