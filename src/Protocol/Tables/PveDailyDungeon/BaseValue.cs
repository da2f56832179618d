namespace TBL.PveDailyDungeon;

/// <summary>Rules of the daily dungeons; the first row counts.</summary>
[Sheet]
public sealed partial class BaseValue
{
    [Key] public readonly int ID;
    public readonly int GameModeID;
    public readonly short EnteranceMaxCount;
    public readonly int MagicLab_InvincibleBuffID;
    public readonly float MagicLab_InvincibleBuffTime;
    public readonly short MagicLab_ObjectiveQuantity;
    public readonly int MagicLab_WarningMessageID;
    public readonly int MagicLab_WarningDurationSeconds;
}
