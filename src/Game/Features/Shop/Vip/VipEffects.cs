/*
 * Lists, as finished texts, what a VIP level changes against the level just below it. Of runs
 * through two tables: s_effects compares fields of the two VIPInfo rows, and s_talk compares the
 * chat allowances in ChatGrade. Each entry of s_effects holds a message, a test for the change and
 * the values to fill in, so a new effect is a new entry there. Texts come out in the order of the
 * tables, effects before chat, and are made only as the caller enumerates them.
 */
using System.Globalization;
using TBL.CostTable;
using TBL.VIP;
using UIExtension;

namespace Game;

/// <summary>What a VIP level gives that the one below it does not.</summary>
internal static class VipEffects
{
    /// <summary>
    /// Relative tolerance for Differ: a millionth of the larger value.
    /// </summary>
    private const float Tiny = 1e-6f;

    /// <summary>The message of an effect, whether a level has it over the one below, and what is said of it.</summary>
    private static readonly (int Message, Func<VIPInfo, VIPInfo, bool> IsNew, Func<VIPInfo, VIPInfo, object[]> Values)[] s_effects =
    [
        (700000001, static (now, before) => now.ShopMileageMax != before.ShopMileageMax, static (now, _) => [now.ShopMileageMax]),
        (700000002, static (now, before) => now.PVESlot > before.PVESlot, static (_, _) => []),
        (700000003, static (now, before) => now.PVPSlot > before.PVPSlot, static (_, _) => []),
        (700000005, static (now, before) => now.PvpCrimsonBattleReCharge != before.PvpCrimsonBattleReCharge, static (now, before) => [now.PvpCrimsonBattleReCharge - before.PvpCrimsonBattleReCharge]),
        (700000006, static (now, before) => now.PvpHonorBattleReCharge != before.PvpHonorBattleReCharge, static (now, before) => [now.PvpHonorBattleReCharge - before.PvpHonorBattleReCharge]),
        (700000007, static (now, before) => Differ(now.TradeCommisionRatio, before.TradeCommisionRatio), static (now, _) => [(now.TradeCommisionRatio * 100).ToString("#0.##", CultureInfo.InvariantCulture)]),
        (700000008, static (now, before) => now.SellRegistrations != before.SellRegistrations, static (now, before) => [now.SellRegistrations - before.SellRegistrations]),
        (700000011, static (now, before) => now.PveVelmarch_CostType != eCostType.None && now.PveVelmarch_CleanCost != before.PveVelmarch_CleanCost,
            static (now, _) => [TextExtension.GetText(Cost.Map_.GetValueOrDefault(now.PveVelmarch_CostType)?.Name ?? 0), now.PveVelmarch_CleanCost]),
        (700000012, static (now, before) => now.PveVelmarch_EndFloor != before.PveVelmarch_EndFloor, static (now, _) => [now.PveVelmarch_EndFloor]),
        (700000013, static (now, before) => now.DungeonEntryCount != before.DungeonEntryCount, static (now, _) => [now.DungeonEntryCount]),
        (700000014, static (now, before) => Differ(now.EnchantSuccessRateAddValue, before.EnchantSuccessRateAddValue), static (now, _) => [Percent(now.EnchantSuccessRateAddValue)]),
        Cheaper(700000015, static row => row.EnchantRequireGoldRatio),
        Cheaper(700000016, static row => row.GemSocketAttachRequireGoldRatio),
        Cheaper(700000017, static row => row.ItemMakeRequireGoldRatio),
        Cheaper(700000018, static row => row.PlayerSkillNeedGoldRatio),
        Cheaper(700000019, static row => row.PlayerPassiveNeedGoldRatio),
        Cheaper(700000021, static row => row.ConstHealthpotion_CooltimeRatio),
        (700000022, static (now, before) => now.FreeMercenary != before.FreeMercenary, static (_, _) => []),
        (700000029, static (now, before) => now.TransportationPoint != before.TransportationPoint, static (now, before) => [now.TransportationPoint - before.TransportationPoint]),
        (700000032, static (now, before) => now.PveDailyDungeonInitializeEnteranceCount != before.PveDailyDungeonInitializeEnteranceCount,
            static (now, before) => [now.PveDailyDungeonInitializeEnteranceCount - before.PveDailyDungeonInitializeEnteranceCount]),
    ];

    /// <summary>
    /// Each chat type has one message for the number of uses and one for the waiting time. A type
    /// can yield both, one or neither.
    /// </summary>
    private static readonly (eChatType Type, int Count, int Pause)[] s_talk =
        [(eChatType.Server, 700000023, 700000024), (eChatType.Public, 700000025, 700000026), (eChatType.Invite, 700000030, 700000031)];

    /// <summary>The lowest level has nothing over another.</summary>
    public static IEnumerable<string> Of(int level)
    {
        // Both rows are needed for a comparison. If one is missing, the effects are skipped, but
        // the chat part below still runs on its own table.
        if (VIPInfo.Map_.GetValueOrDefault((short)level) is { } now && VIPInfo.Map_.GetValueOrDefault((short)(level - 1)) is { } before)
            foreach (var (message, isNew, values) in s_effects)
                if (isNew(now, before)) yield return TextExtension.GetMessageText(message, values(now, before));
        // Chat grades are searched by VIPLV, not by position. If either level has no grade, the
        // list ends here.
        if (Array.Find(TBL.VIP.ChatGrade.Array_, row => row.VIPLV == level) is not { } talk || Array.Find(TBL.VIP.ChatGrade.Array_, row => row.VIPLV == level - 1) is not { } talkBefore) yield break;
        foreach (var (type, count, pause) in s_talk)
        {
            // The position of the type in the present level's ChatType indexes its counts and
            // waiting times, which must be at least as long. The same position is used for the
            // level below, so both grades must list their types in the same order.
            var place = Array.IndexOf(talk.ChatType, type);
            if (place < 0) continue;
            // If the lower grade's list is shorter, its value counts as 0. With 10 uses now and no
            // entry below, 10 differs from 0 and is told as new.
            if (talk.ChatUseCount[place] != talkBefore.ChatUseCount.ElementAtOrDefault(place)) yield return TextExtension.GetMessageText(count, talk.ChatUseCount[place]);
            if (talk.ChatUseCoolTime[place] != talkBefore.ChatUseCoolTime.ElementAtOrDefault(place)) yield return TextExtension.GetMessageText(pause, talk.ChatUseCoolTime[place]);
        }
    }

    /// <summary>
    /// Builds the entry for a ratio of which less remains to be paid or waited. The text gives the
    /// whole reduction from 100, not the step from the level below: going from 0.8 to 0.75 says 25,
    /// not 5.
    /// </summary>
    private static (int, Func<VIPInfo, VIPInfo, bool>, Func<VIPInfo, VIPInfo, object[]>) Cheaper(int message, Func<VIPInfo, float> ratio) =>
        (message, (now, before) => Differ(ratio(now), ratio(before)), (now, _) => [100 - Percent(ratio(now))]);

    /// <summary>
    /// Rounds down to whole percent: 0.125 gives 12. In Cheaper this rounds the reduction up, as
    /// 0.875 gives 87 and so 13.
    /// </summary>
    private static int Percent(float ratio) => (int)MathF.Floor(ratio * 100f);

    /// <summary>
    /// Compares ratios with a tolerance, so that rounding noise in a float is not announced as an
    /// effect. For 0.8 and 0.75 the gap of 0.05 is far above the tolerance of 0.0000008. The small
    /// floor is needed when both are 0: without it the test would be 0 &gt;= 0, and two equal zeros
    /// would count as different.
    /// </summary>
    private static bool Differ(float a, float b) => MathF.Abs(a - b) >= MathF.Max(Tiny * MathF.Max(MathF.Abs(a), MathF.Abs(b)), 8 * float.Epsilon);
}
