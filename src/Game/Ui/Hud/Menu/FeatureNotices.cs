using DB;

namespace Game;

/// <summary>Tells whether something waits behind the door to a feature.</summary>
internal static class FeatureNotices
{
    private const string Guardians = "UIGuardianScene", Costumes = "UICostumeGachaScene";

    private static readonly Dictionary<string, Func<bool>> s_all = new()
    {
        ["UIMissionPage"] = static () => GameNotificationManager.ShowMissionNotification(true),
        ["UIAttendancePopup"] = UIAttendancePopup.IsRemainRewardAttendance,
        ["UISkillPage"] = GameNotificationManager.ShowSkillNotification,
        ["UIDictionaryBossScene"] = GameNotificationManager.ShowBossDictionaryNotification,
        ["UIDictionaryItemScene"] = GameNotificationManager.ShowItemDictionaryNotification,
        [Costumes] = GameNotificationManager.ShowCostumeNotification,
        ["UIMailPage"] = static () => Global.DataManager.MailTable.mail_list.Count > 0,
        ["UITradeScene"] = ItemTradeManager.IsNeedNotification,
        ["UIForgePage"] = GameNotificationManager.ShowForgeNotification,
        ["UIAchievePage"] = static () => RecordHost.Player.IsRewardsAchievement(),
        ["UITotalRankingPage"] = static () => RankManager.IsRenewDayRankingRedDot,
        [Guardians] = static () => GameNotificationManager.ShowNotification(GameNotificationType.GuardianNoti),
        ["UIFriendPage"] = FriendManager.IsNeedNotification,
        ["UIVIPScene"] = GameNotificationManager.ShowVIPNotification,
        ["UIGuildPage"] = static () => GuildManager.IsGuildRedDotList,
    };

    /// <summary>These are seen in the menu only; of guardians the button to it tells no more than that some have come back.</summary>
    private static readonly string[] s_quiet = [Guardians, "UIFriendPage", "UIVIPScene", "UIGuildPage"];

    /// <summary>Whether the button to the menu has a dot.</summary>
    public static bool WaitInMenu()
    {
        foreach (var screen in s_all.Keys)
            if (Array.IndexOf(s_quiet, screen) < 0 && Waits(screen)) return true;
        return Global.UIManager.IsDrawn(Guardians) && GameNotificationManager.ShowGuardianExplorationNotification() && IsOpen(Guardians);
    }

    /// <param name="screen">The class of the feature's screen.</param>
    public static bool Waits(string screen) => s_all.TryGetValue(screen, out var waits) && Global.UIManager.IsDrawn(screen) && waits() && IsOpen(screen);

    /// <summary>Asking does not count as seeing, or the menu could never call a feature new.</summary>
    private static bool IsOpen(string screen) =>
        ContentsOpenManager.GetContentsOpenStatus(screen, saveInfo: false) != ContentsOpenStatus.NotOpen;
}
