namespace TBL.MonsterTable;

/// <summary>A monster: its looks, its group and its behaviour.</summary>
[Sheet]
public sealed partial class Monster
{
    [Key] public readonly int Monster_ID; // the monster's table id (the world object's table index)
    public readonly int MonsterType_ID; // id of the TBL.MonsterLevelTable.MonsterType row
    public readonly eMonsterGradeType MonsterGrade;
    public readonly int Name; // text id of the display name
    public readonly int Title; // text id of the subtitle shown under the name
    public readonly float Scale; // uniform scale of the body
    public readonly float AttackScale; // factor applied to the sizes of the character's simple hit checks
    public readonly bool IsOffensive; // offensive monster: it looks for targets by itself
    public readonly float ActiveRange;
    public readonly float WanderRange; // radius around the spawn point within which the AI roams
    public readonly float SearchRange;
    public readonly float AttackInterval; // attack cool-down that starts whenever the monster uses a skill
    public readonly bool UseHItEffectAnchor;
    public readonly float WalkSpeed;
    public readonly float RunSpeed;
    public readonly short ResistanceID;
    // While the character is knocked back, its movement does not turn it towards its moving direction.
    public readonly bool useKnockBackRotating;
    public readonly bool isHitMotionImmune;
    public readonly bool isFixture; // fixed in place: the character is never knocked back and its movement controller is switched off
    public readonly bool FixRotate;
    public readonly bool isDieWithSummonDie;
    public readonly byte VariationColorR;
    public readonly byte VariationColorG;
    public readonly byte VariationColorB;
    public readonly float VariationColorRatio;
    public readonly int Resource_Path_ID; // id of the TBL.PathInfoTable.CharacterPath row with the body's assets
    public readonly int BehaviorTree_Path;
    public readonly string DisplayIconSprite_path; // sprite name of the monster's icon
    public readonly eHitMaterial TargetMaterial; // material of the body, which selects hit effects and sounds when it is hit
    public readonly int Ai_ID; // id of the TBL.AiInfoTable.AiInfo row that sets up the AI controller
    public readonly int Drop_ID;
    public readonly int RankerPvPFieldDrop_ID;
    public readonly bool MonsterDropBroadcast; // announce spawns
    public readonly int Description;
    public readonly string MapIconName; // sprite name of the map icon in the "AT_HUD" atlas
    public readonly bool isTargetPossible; // whether the monster can be targeted
    public readonly float VisibilityAlly; // opacity (alpha) of the body when the monster's side is the player's own or neutral
    public readonly float VisibilityEnemy; // opacity (alpha) of the body on any other side
}
