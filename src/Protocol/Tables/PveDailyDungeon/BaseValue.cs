namespace TBL.PveDailyDungeon;

/// <summary>Rules of the daily dungeons; the first row counts.</summary>
[Sheet]
public sealed partial class BaseValue
{
    [Key] public readonly int ID;
    /// <summary>Game mode of the daily dungeon scenes.</summary>
    public readonly int GameModeID;
    /// <summary>Entries per day.</summary>
    public readonly short EnteranceMaxCount;
    public readonly int MagicLab_InvincibleBuffID;
    public readonly float MagicLab_InvincibleBuffTime;
    /// <summary>Objective count of MagicLab stages.</summary>
    public readonly short MagicLab_ObjectiveQuantity;
    public readonly int MagicLab_WarningMessageID;
    public readonly int MagicLab_WarningDurationSeconds;
}
