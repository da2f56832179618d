namespace TBL.PlayerTable;

/// <summary>A playable class; its index is the value of the class.</summary>
[Sheet]
public sealed partial class Character
{
    [Key] public readonly int index;
    /// <summary>Text id of the class name (create and select screens, trade class filter, zone map).</summary>
    public readonly int Name;
    public readonly eCharacterClassType ClassType;
    [Length(2)] public readonly int[] ClassName;
    [Length(2)] public readonly int[] ClassDesc;
    [Length(2)] public readonly string[] ClassIcon;
    public readonly short MaxLevel;
    /// <summary>Copied to the battle module's revive distance.</summary>
    public readonly float ReviveDistance;
    public readonly float ReviveCastingTime;
    public readonly float WalkSpeed;
    /// <summary>Run speed of the player character (replaced by a guardian transformation's speed while transformed).</summary>
    public readonly float RunSpeed;
    /// <summary>Replaced like the run speed while transformed.</summary>
    public readonly float SprintSpeed;
    // Key of the TBL.PathInfoTable.CharacterPath row with the model, collider and animator controllers.
    public readonly int Resource_Path_ID;
    /// <summary>Key of the control and camera rows.</summary>
    public readonly int PlayerControlInfo_ID;
    /// <summary>AI info id used when the character runs its ordinary AI.</summary>
    public readonly int Ai_ID;
    /// <summary>AI info id used instead of Ai_ID when full AI is requested.</summary>
    public readonly int FullAi_ID;
    /// <summary>Material of the body when hit (chooses hit effects and sounds).</summary>
    public readonly eHitMaterial TargetMaterial;
    public readonly bool useKnockBackRotating;
    /// <summary>Copied to the battle module: knock-back does not apply.</summary>
    public readonly bool isKnockBackImmune;
    /// <summary>Copied to the battle module: no hit motion is played.</summary>
    public readonly bool isHitMotionImmune;
    /// <summary>Copied to the movement module: the character stays in place.</summary>
    public readonly bool isFixture;
    [Length(1)] public readonly float[] PartBodyMaxHp;
    [Length(1)] public readonly float[] PartBodyTakeDamageIncreaseRatio;
    [Length(1)] public readonly float[] PartBodyHpRestoreRatioSpeed;
    [Length(1)] public readonly bool[] PartBodyIsOneTime;
    [Length(1)] public readonly string[] DestructedEventParameters;
    public readonly float OutGameScale;
    /// <summary>Sprite name of the attack button of the battle HUD.</summary>
    public readonly string AttackIcon;
    /// <summary>Sprite name of the charge button of the battle HUD.</summary>
    public readonly string ChargeIcon;
    /// <summary>Sprite name of the large class icon.</summary>
    public readonly string ClassBigIcon;
    /// <summary>Sprite name of the small class icon.</summary>
    public readonly string ClassSmallIcon;
    // Sprite name of the character's portrait icon (chat item links, zone map, companion gauge, match list).
    public readonly string DisplayIconSprite_path;
    /// <summary>Sprite name of the class portrait in dialogue scenes.</summary>
    public readonly string ConversationImg_path;
    public readonly int CharacterEvent_ID;
    public readonly int Description;
    public readonly int AbnormalCondition_ID;
}
