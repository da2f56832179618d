using DB;
using TBL.PveVelmarch;
using TBL.RewardTable;
using TBL.VIP;

namespace Game;

/// <summary>How far the character has climbed, and what is still to be had there today.</summary>
internal static class FloorRules
{
    private const int BlockSize = 10;

    public static int Highest => VelmarchGameManager.HighestFloor;

    public static int Last => Floor.Array_.Length == 0 ? 0 : Floor.Array_.Max(static floor => floor.ID);

    /// <summary>The next one to be cleared for the first time.</summary>
    public static int Challenge => Math.Clamp(Highest + 1, 1, Math.Max(1, Last));

    public static int EntriesLeft => UIChallengeModePage.Left(BaseValue.Array_.FirstOrDefault()?.DailyEntryCount ?? 0, ePveType.Velmarch);

    public static VIPInfo? Patron => RecordHost.Player.vipInfo.tblVipInfo;

    /// <summary>Friends may clear the lower floors today, and some of those have not paid yet.</summary>
    public static bool MaySweep => RecordHost.Player.UsedCount(eResetDateType.PvEDailyVelmarchUseSweep) == 0
        && EntriesLeft > 0 && Highest > 0 && Patron is { } patron && (patron.VIPLevel > 0 || Highest >= patron.PveVelmarch_EndFloor)
        && Array.Exists(Floor.Array_, floor => floor.ID >= patron.PveVelmarch_StartFloor && floor.ID <= Math.Min(patron.PveVelmarch_EndFloor, Highest) && MarkOf(floor.ID) == eVelmarchReward.None);

    /// <summary>What a floor has paid today.</summary>
    public static eVelmarchReward MarkOf(int floor) =>
        RecordHost.Player.pve_velmarch_info.Find(block => block.pos == (floor - 1) / BlockSize && block.expire_date > NetworkDevice.Now)?.reward[(floor - 1) % BlockSize] ?? eVelmarchReward.None;

    /// <summary>The first reward as long as it is not had, and as long as it was had today.</summary>
    public static FixedReward? RewardOf(Floor floor) => FixedReward.Map_.GetValueOrDefault(
        floor.ID <= Highest && MarkOf(floor.ID) != eVelmarchReward.FirstClear ? floor.Repeat_Reward_ID : floor.First_Reward_ID);
}
