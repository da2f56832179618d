namespace TBL.Mercenary;

/// <summary>A mercenary for hire.</summary>
[Sheet]
public sealed partial class Mercenary
{
    [Key] public readonly int ID;
    public readonly int GroupID; // mercenary group
    public readonly int Name; // nickname text id of the name
    public readonly int Title;
    public readonly int MercenaryTypeID;
    public readonly short Level; // level of the mercenary
    public readonly int ResorucePath; // key of the TBL.PathInfoTable.CharacterPath row with its model and controllers
    public readonly eHitMaterial TargetMaterial; // material of the body when hit
    // Keys of TBL.Skill.Attack rows from which the mercenary's attack list is built, in order.
    [Length(2)] public readonly int[] PVE_Attack_Info;
    public readonly int Ai_ID;
    public readonly int BehaviorTree_Path;
    public readonly float RunSpeed;
    public readonly float Scale;
    public readonly float AttackInterval; // interval between the mercenary's attacks (the battle module's attack interval)
    // Sprite name of the mercenary's portrait icon (invite list, party list, companion gauge).
    public readonly string DisplayIconSprite_path;
}
