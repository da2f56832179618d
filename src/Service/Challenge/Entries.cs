using DB.game;
using TBL.PveChallengeTower;
using TBL.PveDailyDungeon;

namespace Service;

/// <summary>Who may go into a challenge, by the same counts that its screens show.</summary>
internal static class Entries
{
    private const int InPearls = 0;

    /// <summary>Only floors that the character has reached, and that have not paid today.</summary>
    public static bool MayClimb(PCTables tables, short floor, DateTime now) =>
        TBL.PveVelmarch.BaseValue.Array_ is [var rules, ..] && TBL.PveVelmarch.Floor.Map_.ContainsKey(floor)
        && tables.character.level >= rules.EntranceLevel && Used(tables, ePveType.Velmarch) < rules.DailyEntryCount
        && floor <= Climbs.HighestFloor(tables) + 1 && Climbs.MarkOf(tables, floor, now) == eVelmarchReward.None;

    public static bool MayVisit(PCTables tables, DungeonPlayInfo play, DateTime now) =>
        BaseValue.Array_ is [var rules, ..] && tables.character.level >= play.NeedLevel && Used(tables, ePveType.DailyDungeon) < rules.EnteranceMaxCount
        && DailyDungeonTotalInfo.Map_.GetValueOrDefault(play.DailyDungeonType)?.OpenDay[(int)now.DayOfWeek] == true;

    public static bool MayEnterTower(PCTables tables) => TowerPrice(tables) is not var (type, price) || tables.GetCostType(type) >= price;

    /// <summary>What one more visit to the tower costs; null while the day's own last.</summary>
    public static (eCostType Type, int Price)? TowerPrice(PCTables tables)
    {
        if (EntryInfo.Array_ is not [var rules, ..]) return null;
        var extra = Used(tables, ePveType.ChallengeTower) - rules.DayMaxCount;
        if (extra < 0 || rules.AdditionalCost.Length == 0) return null;
        return (rules.AdditionalCostType[^1] == InPearls ? eCostType.BonusCash : eCostType.Gold, rules.AdditionalCost[Math.Min(extra, rules.AdditionalCost.Length - 1)]);
    }

    private static int Used(PCTables tables, ePveType kind) => tables.UsedCount(eResetDateType.PvePlayCount, (int)kind);
}
