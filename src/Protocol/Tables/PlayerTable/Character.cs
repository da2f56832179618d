namespace TBL.PlayerTable;

/// <summary>A playable class; its index is the value of the class.</summary>
[Sheet]
public sealed partial class Character
{
    [Key] public readonly int index;
    public readonly int Name; // text id of the class name (create and select screens, trade class filter, zone map)
    public readonly eCharacterClassType ClassType;
    [Length(2)] public readonly int[] ClassName;
    [Length(2)] public readonly int[] ClassDesc;
    [Length(2)] public readonly string[] ClassIcon;
    public readonly short MaxLevel;
    public readonly float ReviveDistance; // copied to the battle module's revive distance
    public readonly float ReviveCastingTime;
    public readonly float WalkSpeed;
    public readonly float RunSpeed; // run speed of the player character (replaced by a guardian transformation's speed while transformed)
    public readonly float SprintSpeed; // replaced like the run speed while transformed
    // Key of the TBL.PathInfoTable.CharacterPath row with the model, collider and animator controllers.
    public readonly int Resource_Path_ID;
    public readonly int PlayerControlInfo_ID; // key of the control and camera rows
    public readonly int Ai_ID; // AI info id used when the character runs its ordinary AI
    public readonly int FullAi_ID; // AI info id used instead of Ai_ID when full AI is requested
    public readonly eHitMaterial TargetMaterial; // material of the body when hit (chooses hit effects and sounds)
    public readonly bool useKnockBackRotating;
    public readonly bool isKnockBackImmune; // copied to the battle module: knock-back does not apply
    public readonly bool isHitMotionImmune; // copied to the battle module: no hit motion is played
    public readonly bool isFixture; // copied to the movement module: the character stays in place
    [Length(1)] public readonly float[] PartBodyMaxHp;
    [Length(1)] public readonly float[] PartBodyTakeDamageIncreaseRatio;
    [Length(1)] public readonly float[] PartBodyHpRestoreRatioSpeed;
    [Length(1)] public readonly bool[] PartBodyIsOneTime;
    [Length(1)] public readonly string[] DestructedEventParameters;
    public readonly float OutGameScale;
    public readonly string AttackIcon; // sprite name of the attack button of the battle HUD
    public readonly string ChargeIcon; // sprite name of the charge button of the battle HUD
    public readonly string ClassBigIcon; // sprite name of the large class icon
    public readonly string ClassSmallIcon; // sprite name of the small class icon
    // Sprite name of the character's portrait icon (chat item links, zone map, companion gauge, match list).
    public readonly string DisplayIconSprite_path;
    public readonly string ConversationImg_path; // sprite name of the class portrait in dialogue scenes
    public readonly int CharacterEvent_ID;
    public readonly int Description;
    public readonly int AbnormalCondition_ID;
}
