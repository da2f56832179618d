/*
 * Finds signs on the screen that have fallen behind the state of the game. Notices are compared
 * with those of a newly made manager, people's quest signs with themselves after an update, and
 * sides with what each commander's own state says. Each mismatch becomes a line of text, and
 * nothing is asked while there is no own player.
 */
namespace Game.Tests.Wandering;

/// <summary>Do notices, signs over people's heads and sides say what they would say if the game looked at everything anew?</summary>
internal static class Signs
{
    /// <summary>These are told once, whatever has become of it since.</summary>
    private static readonly eGuideNotifyType[] s_toldOnce =
        [eGuideNotifyType.ContentsPopup, eGuideNotifyType.FriendAcceptReject, eGuideNotifyType.GuildJoinApproval, eGuideNotifyType.GuildInviteApproval];

    public static List<string> Ask() => OwnPlayer.Current is null ? [] : [.. AskNotices(), .. AskPeople(), .. AskSides()];

    /// <summary>
    /// Compares both ways: if A and B are shown and B and C are due, A stays and C is missing.
    /// </summary>
    private static IEnumerable<string> AskNotices()
    {
        var anew = new GuideNotificationManager();
        anew.Initialize();
        var (shown, due) = (KindsOf(Global.GuideNotificationManager), KindsOf(anew));
        return shown.Except(due).Select(static kind => $"A notice stays: {kind}").Concat(due.Except(shown).Select(static kind => $"A notice is missing: {kind}"));
    }

    /// <summary>
    /// Except also drops duplicates, so several notices of one kind count as one.
    /// </summary>
    private static eGuideNotifyType[] KindsOf(GuideNotificationManager notices) =>
        [.. notices.notificationDict.Keys.Select(static notice => notice.Kind).Except(s_toldOnce)];

    private static IEnumerable<string> AskPeople()
    {
        if (Global.UIManager.FindChildHUD<IngameHudManagerWidget>(eHUDName.ObjectHUD).Live() is not { } plates) yield break;
        foreach (var person in Scenes.FindComponents<NonPlayer>())
        {
            // The shown sign has to be read before the update below, which works on the same
            // person; read afterwards, both would be the same.
            var shown = SignOf(plates, person);
            // The guild's elites show in each frame whether they can be greeted.
            if (shown == "Icon_EliteBuff") continue;
            person.UpdateAcceptedQuestList();
            if (SignOf(plates, person) is var due && due != shown) yield return $"Somebody has another sign than his quests say\n  {person.DisplayName}: {due}, not {shown}";
        }
    }

    /// <summary>
    /// No plate, a hidden image and an image without a sprite all give null, and so count alike as
    /// no sign.
    /// </summary>
    private static string? SignOf(IngameHudManagerWidget plates, NonPlayer person) =>
        plates.GetWidget(person)?.QuestImage is { Owner.ActiveSelf: true } sign ? sign.Sprite?.Name : null;

    private static IEnumerable<string> AskSides()
    {
        var known = Level.Instance.CommanderMgr!.GetCommanders();
        if (known.Exists(static one => !one)) yield return "Somebody who is gone still stands on a side";
        // Only loaded commanders are judged. UpdateKind runs first, so the text names the kind
        // that holds after it.
        foreach (var one in Scenes.FindComponents<Commander>())
            if (one.Loaded && (one.Stat.UpdateKind() || !known.Contains(one))) yield return $"Somebody stands on the wrong side\n  {one.Name}, now {one.Stat.Kind}";
    }
}
