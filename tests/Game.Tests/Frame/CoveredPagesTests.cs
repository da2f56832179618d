using DB;
using Engine.UI;
using TBL.ContentsTable;

namespace Game.Tests.Frame;

/// <summary>From nearly every page the "+" beside the money leads to the shop, which lies over the page until one comes back.</summary>
public sealed class CoveredPagesTests() : ProgramHost("--level", "60", "--quest", "124")
{
    private const string Hero = "Hero%20a";

    /// <summary>Tabs to which no row of the contents leads: sets of skills, the own offers, what was traded.</summary>
    private static readonly (string Screen, int Tab)[] s_moreTabs = [("UISkillPage", 1), ("UITradeScene", 1), ("UITradeScene", 2)];

    /// <summary>What is chosen on a page before one leaves it: the first of its things.</summary>
    private static readonly Dictionary<string, string[]> s_choices = new()
    {
        ["UIForgePage"] = ["Slot", "PrefabItemSlot"],
        ["UIGuardianScene"] = ["Slot"],
        ["UIItemConvertScene"] = ["itemConvertListSlot"],
    };

    /// <summary>Sold in the shop.</summary>
    private static readonly int[] s_goods = [340001, 304000030, 340004, 330001, 330005, 350009];

    private static readonly eCostType[] s_money = [eCostType.Gold, eCostType.BonusCash, eCostType.Cash];

    private static UIManager Screens => Global.UIManager;

    [Fact]
    public void Whoever_comes_back_from_the_shop_sees_every_page_as_it_would_open_now()
    {
        WaitForSignIn();
        SignIn();
        EnterTown();
        // Missions that ask for gold or materials are done before: their page opens where a reward waits.
        string[] earned = [$"money/{Hero}/{eCostType.Gold}/1000", $"give/{Hero}/{s_goods[3]}/10"];
        string[] belongings = [.. earned, .. Enumerable.Range(301, 5).Select(static guardian => $"guardian/{Hero}/{guardian}/2/10"), $"guild/{Hero}/3/1/500/200", $"letters/{Hero}/5"];
        foreach (var thing in belongings) Await(Service.Ask(thing));

        // The race's page opens only where runners are.
        var rows = Contents.Array_.Where(static row => Classes.Find(row.UIMainClassName) is { } screen && screen.IsSubclassOf(typeof(UIScene))
            && screen != typeof(UIShopScene) && screen != typeof(UIGuardianFestival));
        var pages = rows.Select(static row => (row.UIMainClassName, (int)row.SelectTabIndex)).Concat(s_moreTabs).Distinct().ToArray();
        Assert.InRange(pages.Length, 40, 100);
        var faults = pages.SelectMany(page => Compare(page.Item1, page.Item2)).ToArray();
        Assert.True(faults.Length == 0, string.Join('\n', faults));
        AssertNothingWentWrong();
    }

    private List<string> Compare(string screen, int tab)
    {
        BecomePoor();
        // What is new is marked the first time.
        Open(screen, tab);
        if (Open(screen, tab) is not { } page) return [$"{screen} {tab} does not open"];
        Settle(page);
        Assert.NotNull(Screens.OpenUIScene<UIShopScene>());
        BecomeRich();
        Screens.CloseScene(false, false);
        if (Screens.GetCurScene() != page) return [$"{screen} {tab} is gone"];
        var back = Settle(page);
        var anew = Settle(Open(screen, tab)!);
        return
        [
            .. back.OtherThan(anew).Take(5).Select(part => $"{screen} {tab} {part}"),
            .. CutText.Among(Screens.GetCurScene()!.Owner.GetComponentsInChildren<TextGraphic>()).Select(cut => $"{screen} {tab} has no room at {cut.Place} for \"{cut.Text}\""),
        ];
    }

    private UIScene? Open(string screen, int tab)
    {
        Screens.CloseAllMsgPopups(true);
        Screens.MoveTopUI();
        Frames(2);
        if (Screens.OpenUIScene(screen, true, null).Live() is not UIScene page) return null;
        page.SetTab(tab);
        page.SetDivisionDataSheet(Array.Find(Contents.Array_, row => row.UIMainClassName == screen)!.DivisionDataSheet);
        // Nobody leaves a page that waits for an answer.
        Frames(10);
        FramesUntil(static () => !Screens.IsNetworkCommunicationProgress());
        if (!s_choices.TryGetValue(screen, out var choices)) return page;
        page.Owner.GetComponentsInChildren<Button>().Find(button => choices.Contains(button.Name) && button.IsInteractable).Live()?.OnClick.Invoke();
        return page;
    }

    private void BecomePoor()
    {
        foreach (var money in s_money) Await(Service.Ask($"money/{Hero}/{money}/{-int.MaxValue}"));
        FramesUntil(static () => RecordHost.Player.GetCostType(eCostType.Cash) == 0);
        RecordHost.Player.vipInfo.level = 0;
    }

    private void BecomeRich()
    {
        // Whoever pays enough rises.
        RecordHost.Player.vipInfo.level = (byte)TBL.VIP.VIPInfo.Array_.Max(static row => row.VIPLevel);
        foreach (var item in s_goods) Await(Service.Ask($"give/{Hero}/{item}/3"));
        foreach (var money in s_money) Await(Service.Ask($"money/{Hero}/{money}/1000000"));
        FramesUntil(static () => RecordHost.Player.GetCostType(eCostType.Cash) > 0);
        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.VIPLevelChanged);
    }
}
