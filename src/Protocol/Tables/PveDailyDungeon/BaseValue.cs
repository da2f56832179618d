namespace TBL.PveDailyDungeon;

/// <summary>Rules of the daily dungeons; the first row counts.</summary>
[Sheet]
public sealed partial class BaseValue
{
    [Key] public readonly int ID;
    public readonly int GameModeID; // game mode of the daily dungeon scenes
    public readonly short EnteranceMaxCount; // entries per day
    public readonly int MagicLab_InvincibleBuffID;
    public readonly float MagicLab_InvincibleBuffTime;
    public readonly short MagicLab_ObjectiveQuantity; // objective count of MagicLab stages
    public readonly int MagicLab_WarningMessageID;
    public readonly int MagicLab_WarningDurationSeconds;
}
