using TBL.DungeonTable;

namespace TBL.Mercenary;

/// <summary>A mercenary for hire.</summary>
[Sheet]
public sealed partial class Mercenary
{
    [Key] public readonly int ID;
    /// <summary>Mercenary group.</summary>
    public readonly int GroupID;
    /// <summary>Nickname text id of the name.</summary>
    public readonly int Name;
    public readonly int Title;
    public readonly int MercenaryTypeID;
    /// <summary>Level of the mercenary.</summary>
    public readonly short Level;
    /// <summary>Key of the TBL.PathInfoTable.CharacterPath row with its model and controllers.</summary>
    public readonly int ResorucePath;
    /// <summary>Material of the body when hit.</summary>
    public readonly eHitMaterial TargetMaterial;
    // Keys of TBL.Skill.Attack rows from which the mercenary's attack list is built, in order.
    [Length(2)] public readonly int[] PVE_Attack_Info;
    public readonly int Ai_ID;
    public readonly int BehaviorTree_Path;
    public readonly float RunSpeed;
    public readonly float Scale;
    /// <summary>Interval between the mercenary's attacks (the battle module's attack interval).</summary>
    public readonly float AttackInterval;
    // Sprite name of the mercenary's portrait icon (invite list, party list, companion gauge).
    public readonly string DisplayIconSprite_path;

    /// <summary>Whether it lets itself be hired for a dungeon or raid.</summary>
    public bool GoesTo(DungeonInfo dungeon, int difficulty) => Level >= dungeon.RequireLevel.ElementAtOrDefault(difficulty)
        && DungeonLevelInfo.Map_.TryGetValue(dungeon.LevelInfoID.ElementAtOrDefault(difficulty), out var level) && level.MercenaryGroup == GroupID;
}
