/*
 * Shows the later tabs of the guardian scene: joining, awakening, exploring and the catalogue,
 * with the result boxes that follow some of them. Each exhibit calls GuardianJoiningPages.Open
 * with a tab number, then works the page as a player would or opens a result over it. Open builds
 * on GuardianPages.Open and adds guardians, items and explorations to the shared player record
 * before it turns to the tab.
 */
using DB;
using DB.game;
using Game;

namespace Gallery.Widgets;

[Exhibit("guardian-joining", "Four guardians that are to become one")]
internal static class GuardianJoiningPage
{
    public static void Build(Stage stage) => GuardianJoiningPages.Open(stage, 3).btnAutoSelect.OnClick.Invoke();
}

[Exhibit("guardian-groups", "Five groups at once")]
internal static class GuardianGroupsPage
{
    public static void Build(Stage stage)
    {
        // The mode is changed between opening and pressing, so that the automatic choice already
        // runs in the new mode.
        var page = GuardianJoiningPages.Open(stage, 3);
        ((UIGuardianComposeWidget)page.Contents!).SetSingleMode(false, true);
        page.btnAutoSelect.OnClick.Invoke();
    }
}

[Exhibit("guardian-joined", "Who came of guardians that joined")]
internal static class GuardianJoined
{
    public static void Build(Stage stage)
    {
        GuardianJoiningPages.Open(stage, 3);
        var result = Global.UIManager.OpenUI<UIGuardianComposeResultWidget>(false)!;
        result.Init([1, 2, 3, 4, 5], [22, 21, 22, 21, 23], null);
        // Skips three cards at most, so any beyond the third are left as Init put them.
        foreach (var card in result.GetComponentInChildren<GuardianCardTable>()!.Cards.Take(3)) card.Skip();
    }
}

[Exhibit("guardian-awakening", "Who may awaken, and what it takes")]
internal static class GuardianAwakeningPage
{
    /// <summary>
    /// 50 is the uid of the guardian that Open adds last. The cast holds only while tab 5 has the
    /// awakening widget as its contents.
    /// </summary>
    public static void Build(Stage stage) => ((UIGuardianAwakenWidget)GuardianJoiningPages.Open(stage, 5).Contents!).SelectGuardian(50);
}

[Exhibit("guardian-asleep", "A guardian that sleeps on")]
internal static class GuardianAsleep
{
    public static void Build(Stage stage)
    {
        var page = GuardianJoiningPages.Open(stage, 5);
        ((UIGuardianAwakenWidget)page.Contents!).SelectGuardian(50);
        page.PlayAnim(UIGuardianScene.Anim_Awaken_Fail);
    }
}

[Exhibit("guardian-exploration", "Places to explore: somebody is out, somebody is back")]
internal static class GuardianExplorationPage
{
    public static void Build(Stage stage) => GuardianJoiningPages.Open(stage, 6);
}

[Exhibit("guardian-home", "What a guardian has brought home")]
internal static class GuardianHome
{
    public static void Build(Stage stage)
    {
        GuardianJoiningPages.Open(stage, 6);
        var found = new OutGame.RewardInfo { costList = [new OutGame.CostInfo { type = eCostType.Gold, value = 1240 }], consumeItems = [new t_consume_item { item_id = 330006, count = 3 }] };
        // The same reward object is passed twice, and the callback does nothing, so closing the
        // box has no further effect here.
        Global.UIManager.OpenUI<UIGuardianExplorationResultWidget>(false)!.Init(RecordHost.Player.guardianList[0], found, found, static () => { });
    }
}

[Exhibit("guardian-catalogue", "All guardians that there are")]
internal static class GuardianCataloguePage
{
    public static void Build(Stage stage) => GuardianJoiningPages.Open(stage, 7);
}

internal static class GuardianJoiningPages
{
    /// <summary>
    /// The page is first opened on tab 0 with 16 guardians, then the records grow, and only then is
    /// the wanted tab set. New guardians are appended, so indices 7 and 8 still mean uids 8 and 9:
    /// the first is out for 12 more minutes, the second is due back at this moment.
    /// </summary>
    public static UIGuardianScene Open(Stage stage, int tab)
    {
        var page = GuardianPages.Open(stage, 0);
        Client.Read<TBL.GuardianExploration.Loader>();
        Client.Read<TBL.WorldMap.Loader>();
        Client.Read<TBL.Drop.Loader>();
        Client.Read<TBL.GuardianTransform.Loader>();
        var player = RecordHost.Player;
        // Uids 30 to 38 stay clear of the 1 to 16 already in the list. Nine numbers in a row give
        // nine different remainders, so each id from 331 to 411 in steps of ten turns up once: 30
        // % 9 is 3 and gives 361, 36 % 9 is 0 and gives 331.
        player.guardianList.AddRange(Enumerable.Range(30, 9).Select(static number => GuardianPages.Make((ulong)number, 331 + number % 9 * 10, 1)));
        player.guardianList.Add(GuardianPages.Make(50, 381, 3, 6));
        (player.guardianList[7].exploration_id, player.guardianList[7].exploration_end_time) = (1, NetworkDevice.Now.AddMinutes(12));
        (player.guardianList[8].exploration_id, player.guardianList[8].exploration_end_time) = (2, NetworkDevice.Now);
        player.consume_inventory = [new t_consume_item { item_uid = 1, item_id = 330003, count = 24 }, new t_consume_item { item_uid = 2, item_id = 330005, count = 3 }];
        player.quest_clear.Add(new t_quest_clear { quest_id = [108] });
        // Runs after the exploration ids, end times and cleared quests are written, so that it
        // starts from their final state.
        Global.GuardianExplorationInfoManager.Initialize();
        page.SetTab(tab);
        // The list was built when the scene opened, before ten guardians were added, so it has to
        // be filled again.
        page.guardianInvenList.RefreshList(true);
        return page;
    }
}
