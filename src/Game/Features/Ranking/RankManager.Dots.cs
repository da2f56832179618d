using DB;
using DB.game.ranking;
using DB.guild_ranking;
using TBL.Pvp;
using TBL.Ranking;

namespace Game;

// What of the rankings the player has not seen yet. It is remembered on this machine, by character.
public static partial class RankManager
{
    private const int NotRanked = -1;

    public static BaseValue? baseValue => BaseValue.Array_.FirstOrDefault();

    /// <summary>Whose marks were worked out last.</summary>
    public static CharacterUid CurUID => Totals.Owner;

    /// <summary>The day whose renewal was settled, -1 for none.</summary>
    public static int CurRankDate => Totals.RenewalDay;

    /// <summary>New rankings have been counted since the player looked at them.</summary>
    public static bool IsRenewDayRankingRedDot => Totals.IsRenewed;

    private static string RenewalKey => $"RankYearDay{RecordHost.Player.character_uid}";

    /// <summary>Notices each frame whether a new day has begun.</summary>
    public static void UpdateRenewDayRankingRedDot()
    {
        if (OwnPlayer.Current is null || baseValue is not { } rules) return;
        var now = NetworkDevice.Now;
        if (new CountingTime(rules.DailyStartTime, rules.DailyEndTime).Holds(now)) Totals.IsRenewed = false;
        else SetRenewDayRankingRedDot(now);
    }

    /// <summary>Marks the rankings of a day that the player has not looked at; true when the mark is new.</summary>
    public static bool SetRenewDayRankingRedDot(DateTime now)
    {
        var (totals, today) = (Totals, RankingDay.KeyOf(now));
        if (today == totals.RenewalDay) return false;
        totals.RenewalDay = today;
        totals.IsRenewed = Preferences.GetInt(RenewalKey) != today;
        if (totals.IsRenewed) Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.UpdateRanking);
        return totals.IsRenewed;
    }

    /// <summary>The player looks at the rankings.</summary>
    public static void ReadRenewDayRedDot()
    {
        if (!Totals.IsRenewed) return;
        Totals.IsRenewed = false;
        Preferences.SetInt(RenewalKey, Totals.RenewalDay);
        Preferences.Flush();
        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.UpdateRanking);
    }

    /// <summary>Works out in which of the rankings somebody holds a place that he has not seen.</summary>
    public static void SetTotalRankingRedDotList(CharacterUid UID)
    {
        Totals.Owner = UID;
        Totals.News.Clear();
        SetTotalRankingCrimsonBattleRedDot(UID, CurPVPCrimsonList);
        SetTotalRankingRedDot(UID, CurPVPHonorList);
        SetTotalRankingRedDot(UID, eTotalRankingType.PvPKillCount, CurPVPKillList);
        SetTotalRankingRedDot(UID, eTotalRankingType.BattlePower, CurBattlePowerList);
        SetTotalRankingRedDot(UID, eTotalRankingType.ItemLevel, CurItemLevelList);
        SetTotalRankingRedDot(UID, eTotalRankingType.BossKillCount, CurBossKillList);
        SetTotalRankingRedDot(UID, eTotalGuildRankingType.Point, CurGuildPointList);
        SetTotalRankingRedDot(UID, eTotalGuildRankingType.BattlePower, CurGuildBattlePowerList);
        Preferences.Flush();
    }

    public static void SetTotalRankingCrimsonBattleRedDot(CharacterUid uid, List<t_total_ranking> list) =>
        Mark(ContentsType.PvpCrimsonBattle_DailyRank, uid, list.Find(row => row.character_uid == uid)?.rank);

    public static void SetTotalRankingRedDot(CharacterUid uid, List<t_pvp_honor_ranking> list) =>
        Mark(ContentsType.PvpHonor_SeasonRank, uid, list.Find(row => row.character_uid == uid)?.rank);

    public static void SetTotalRankingRedDot(CharacterUid uid, eTotalRankingType rankType, List<t_total_ranking> list) =>
        Mark(GetTotalRankingType(rankType), uid, list.Find(row => row.character_uid == uid)?.rank);

    public static void SetTotalRankingRedDot(CharacterUid uid, eTotalGuildRankingType rankType, List<t_guild_total_ranking> list) =>
        Mark(GetTotalGuildRankingType(rankType), uid, list.Find(row => row.character_uid == uid)?.rank);

    public static ContentsType GetTotalRankingType(eTotalRankingType type) => type switch
    {
        eTotalRankingType.PvPKillCount => ContentsType.PVPKillCount_DailyRank,
        eTotalRankingType.BattlePower => ContentsType.BattlePower_DailyRank,
        eTotalRankingType.ItemLevel => ContentsType.ItemLevel_DailyRank,
        _ => ContentsType.BossKills_DailyRank,
    };

    public static ContentsType GetTotalGuildRankingType(eTotalGuildRankingType type) =>
        type == eTotalGuildRankingType.BattlePower ? ContentsType.GuildBattlePower_DailyRank : ContentsType.GuildPoint_DailyRank;

    public static bool IsRedDot(ContentsType type) => Totals.News.ContainsKey(type);

    public static bool IsPVPRedDot() => IsRedDot(ContentsType.PvpCrimsonBattle_DailyRank) || IsRedDot(ContentsType.PvpHonor_SeasonRank) || IsRedDot(ContentsType.PVPKillCount_DailyRank);

    public static bool IsCharRedDot() => IsRedDot(ContentsType.BattlePower_DailyRank) || IsRedDot(ContentsType.ItemLevel_DailyRank);

    public static bool IsDungeonRedDot() => IsRedDot(ContentsType.BossKills_DailyRank);

    public static bool IsGuildRedDot() => IsRedDot(ContentsType.GuildPoint_DailyRank) || IsRedDot(ContentsType.GuildBattlePower_DailyRank);

    /// <summary>The player looks at one of the rankings.</summary>
    /// <param name="action">Runs when there was a mark to take away.</param>
    public static void ReadRedDot(ContentsType type, Action? action)
    {
        if (!Totals.News.Remove(type, out var rank)) return;
        Preferences.SetInt(KeyOf(type, CurUID), rank);
        Preferences.Flush();
        action?.Invoke();
    }

    private static void Mark(ContentsType type, CharacterUid uid, int? rank)
    {
        if (rank is null or NoRank) Preferences.SetInt(KeyOf(type, uid), NotRanked);
        else if (rank <= baseValue?.DailyLimitCount && rank != Preferences.GetInt(KeyOf(type, uid), NotRanked)) Totals.News[type] = rank.Value;
    }

    /// <summary>The names are kept on players' machines, so they stay.</summary>
    private static string KeyOf(ContentsType type, CharacterUid uid) => $"{type}{uid.Value}";
}
