/*
 * Works out dots for collections and ranks afresh on each call, from the player's records and the
 * game tables, and keeps no marks of its own. The boss checks walk a table and leave the
 * comparison to HasBossReward, while the wider questions just join narrower ones. Style and VIP
 * look up the row of the next step, so a missing row means no dot.
 */
using DB;
using TBL.BossDictionary;
using TBL.ContentsTable;
using TBL.Costume;
using TBL.VIP;

namespace Game;

// Rewards of collections and ranks that can be taken now, and workshops that have just opened.
public static partial class GameNotificationManager
{
    /// <summary>
    /// Indexes into a boss record's reward_level and kill_amount, so their values must match the
    /// order of those arrays.
    /// </summary>
    private const int Normal = 0, Hard = 1;

    public static bool ShowBossDictionaryNotification() =>
        ShowNormalBossDictionaryNotification() || ShowHardBossDictionaryNotification() || ShowRaidBossDictionaryNotification();

    public static bool ShowNormalBossDictionaryNotification()
    {
        foreach (var boss in DungeonBoss.Array_)
            if (HasBossReward(boss.Monster_ID, Normal, boss.NormalKillAmount, boss.NormalKillReward)) return true;
        return false;
    }

    public static bool ShowHardBossDictionaryNotification()
    {
        foreach (var boss in DungeonBoss.Array_)
            if (HasBossReward(boss.Monster_ID, Hard, boss.HardKillAmount, boss.HardKillReward)) return true;
        return false;
    }

    /// <summary>
    /// Raid bosses have one difficulty, whose progress is read from the Normal slot of the record.
    /// </summary>
    public static bool ShowRaidBossDictionaryNotification()
    {
        foreach (var boss in RaidBoss.Array_)
            if (HasBossReward(boss.Monster_ID, Normal, boss.RaidKillAmount, boss.RaidKillReward)) return true;
        return false;
    }

    /// <summary>A free costume waits to be drawn.</summary>
    public static bool ShowCostumeNotification() => RecordHost.Player.CanFreeCostumeGacha(eWearingCostumeType.None);

    public static bool ShowItemDictionaryNotification() => ShowItemCostumeDictionaryNotification() || ShowStyleNotification();

    public static bool ShowItemCostumeDictionaryNotification() => RecordHost.Player.item_dictionary.Exists(static entry => entry.isGetRewards);

    /// <summary>The next style level is reached.</summary>
    public static bool ShowStyleNotification() =>
        RecordHost.Player.costume_style is var style && StyleLevelInfo.Map_.TryGetValue((short)(style.style_level + 1), out var next) && style.style_exp >= next.MinExp;

    /// <summary>A VIP reward waits.</summary>
    public static bool ShowVIPNotification() =>
        RecordHost.Player.vipInfo is var vip && VIPInfo.Map_.TryGetValue(vip.reward_count, out var next) && vip.level >= vip.reward_count && vip.point >= next.Payment;

    /// <summary>A workshop of the forge has just opened.</summary>
    public static bool ShowForgeNotification()
    {
        // Asks with saveInfo false, so that drawing the dot does not use up the newness of the
        // workshop.
        foreach (var row in Contents.Array_)
            if (row is { UIMainClassName: "UIForgePage", UISubClassName.Length: > 0 }
                && ContentsOpenManager.GetContentsOpenStatus(row.UISubClassName, false) == ContentsOpenStatus.NewOpen) return true;
        return false;
    }

    /// <summary>
    /// The level after reward_level is the next to take. With rewards for two levels, reward_level
    /// 0 and kills of 10 and 50, the dot shows from 50 kills on; at reward_level 1 the next index
    /// is 2, past the end, and nothing is left. A boss without a record gives false. The kills
    /// array must be at least as long as the rewards.
    /// </summary>
    private static bool HasBossReward(int boss, int mode, short[] kills, int[] rewards)
    {
        foreach (var record in RecordHost.Player.boss_dictionary)
            if (record.id == boss) return record.reward_level[mode] + 1 is var next && next < rewards.Length && record.kill_amount[mode] >= kills[next];
        return false;
    }
}
