/*
 * Checks how guardians are composed, awakened and sent exploring, and the cards and wheels that
 * show a result. The constructor fills the tables and the game mode; each test then writes its own
 * guardians into the shared player record and drives either the page or a manager directly. No
 * test here connects a server, and two of them rely on it: a request that goes out fails and
 * unlocks the page. Frames have to pass where animations, sounds or requests are to move on.
 */
using DB;
using DB.game;
using Engine.UI;
using Game.Tests.Ui;
using Protocol.Tests.Tables;
using TBL.ClientOnlyTable;
using TBL.GameModeTable;
using TBL.Guardian;
using TBL.GuardianExploration;
using GuardianRow = TBL.Guardian.Guardian;

namespace Game.Tests.Features.Guardian;

/// <summary>Guardians that are to become others, and those that are out.</summary>
public sealed class JoiningTests : UiHost
{
    /// <summary>
    /// Common and Other share the lowest grade. Rare has no ComposeAutoSelection in its row, so
    /// tests use it for guardians that are picked by hand and not by the button.
    /// </summary>
    private const int Common = 1, Other = 11, Uncommon = 2, Rare = 3;

    private static PCTables Player => RecordHost.Player;

    public JoiningTests()
    {
        Rows.Set<GameMode>("ID=1 ChangeGuardian=true");
        Rows.Set<Grade>("GuardianGrade=Common UIUseGradeUp=true", "GuardianGrade=UnCommon UIUseGradeUp=true", "GuardianGrade=Rare");
        Rows.Set<GuardianRow>(
            $"ID={Common} GroupID=0 GuardianGrade=Common Quality=10 MaxLevel=3 ComposeAutoSelection=true UseChange=true",
            $"ID={Uncommon} GroupID=0 GuardianGrade=UnCommon Quality=110 MaxLevel=3 ComposeAutoSelection=true",
            $"ID={Rare} GroupID=0 GuardianGrade=Rare Quality=210 MaxLevel=3",
            $"ID={Other} GroupID=10 GuardianGrade=Common Quality=20 MaxLevel=3 ComposeAutoSelection=true");
        Rows.Set<GuardianRandomList>($"ID=1 GuardianRandomGroup=1 GuardianGroupID={Uncommon}|{Rare} Prob=1|1", $"ID=2 GuardianRandomGroup=2 GuardianGroupID={Common}|{Other}|{Uncommon}|{Rare} Prob=1|1|1|1");
        Rows.Set<GuardianCompose>("ID=1 TotalQualityMax=400 GuardianRandomGroupID=1");
        // Rare has a row here, but no UIUseGradeUp among the grades. That lets the awakening test
        // tell a guardian that knows too little from one whose grade is not allowed.
        Rows.Set<GradeUp>("ID=1 BaseGrade=Common EnchantLevel=5 GuardianRandomGroupID=1", "ID=2 BaseGrade=Rare EnchantLevel=2 GuardianRandomGroupID=1");
        Rows.Set<ExplorationInfo>("ID=1 CompleteTime=60", "ID=2 CompleteTime=60");
        // The most groups at one time. With four guardians to a group, at most 20 can be chosen.
        Rows.Set<TBL.ConstTable.Const>("ID=GuardianCompose_Max Value=5");
        Global.GameManager.IngameSetting.TblGameMode = GameMode.Map_[1];
        Player.guardianInfo = new t_guardian_info();
    }

    /// <summary>Never so many that a group is only begun.</summary>
    [Theory]
    [InlineData(false, 0, 7, 4)]
    [InlineData(false, 0, 3, 0)]
    [InlineData(false, 2, 5, 2)]
    [InlineData(false, 0, 23, 20)]
    [InlineData(true, 0, 10, 4)]
    [InlineData(true, 2, 1, 0)]
    public void Whoever_lets_the_page_choose_gets_whole_groups(bool single, int chosen, int candidates, int added)
    {
        // Those chosen by hand have uids from 1, the candidates from 100. Uid 999 is Common too
        // but has level 2, and the button has to pass it over. Of 7 candidates 4 are taken; 2
        // chosen and 5 candidates add 2, since the 3 left over make no group; 23 stop at the limit
        // of 20. In single mode one group is the end.
        Player.guardianList = [.. Enumerable.Range(1, chosen).Select(i => Make((ulong)i, Rare)), .. Enumerable.Range(100, candidates).Select(i => Make((ulong)i, Common)), Make(999, Common, 0, 1)];
        var page = Manager.OpenUIScene<UIGuardianScene>()!;
        page.SetTab(3);
        var tab = (UIGuardianComposeWidget)page.Contents!;
        // The mode comes first, because it decides how many groups the guardians added below may
        // fill.
        tab.SetSingleMode(single, force: true);
        Frames(2);
        foreach (var guardian in Player.guardianList.Take(chosen)) tab.AddGuardian(guardian);
        page.btnAutoSelect.OnClick.Invoke();
        Frames(2);
        Assert.Equal(chosen + added, Player.guardianList.Count(guardian => page.guardianInvenList.GetSlotState(guardian.guardian_uid) == eSlotState.eSubItem));
        Assert.Equal(eSlotState.eNone, page.guardianInvenList.GetSlotState(999));
        // Composing needs at least one group and no unfinished one. With 0 guardians the remainder
        // is 0 as well, hence the second condition.
        Assert.Equal((chosen + added) % 4 == 0 && chosen + added > 0, tab.IsActiveCompose());
    }

    [Fact]
    public void Whoever_joins_a_group_is_heard()
    {
        Player.guardianList = [Make(1, Common)];
        var page = Manager.OpenUIScene<UIGuardianScene>()!;
        page.SetTab(3);
        // Opening the page may make sounds of its own. They have to fade first, or the check after
        // AddGuardian would prove nothing.
        FramesUntil(static () => Scenes.FindComponents<UISoundObject>().Count == 0);
        ((UIGuardianComposeWidget)page.Contents!).AddGuardian(Player.guardianList[0]);
        Assert.NotEmpty(Scenes.FindComponents<UISoundObject>());
        // His light stays, and is no news when the page comes back from behind the shop.
        FramesUntil(static () => Scenes.FindComponents<UISoundObject>().Count == 0);
        page.ForceHide();
        page.RestoreFromForceHidden();
        Assert.Empty(Scenes.FindComponents<UISoundObject>());
        // The light must still be there, otherwise the silence could just mean that the group was
        // emptied.
        Assert.Contains(page.Owner.GetComponentsInChildren<Image>(), static image => image.Name == "L1");
    }

    [Fact]
    public void A_lost_connection_leaves_the_groups_and_the_way_back()
    {
        // Four of the five make a group. After the failed request both locks have to be off and
        // the group still ready, so that the player can try again or leave.
        Player.guardianList = [.. Enumerable.Range(1, 5).Select(static i => Make((ulong)i, Common))];
        var page = Manager.OpenUIScene<UIGuardianScene>()!;
        page.SetTab(3);
        Frames(2);
        page.btnAutoSelect.OnClick.Invoke();
        var tab = (UIGuardianComposeWidget)page.Contents!;
        tab.TryGuardianCompose(checkWarning: true);
        Frames(5);
        Assert.Equal((false, false, true), (page.isBackLocked, page.skipUpdateInfo, tab.IsActiveCompose()));
    }

    /// <summary>They are still seen in their group while they become somebody else.</summary>
    [Fact]
    public void A_second_press_asks_for_nobody_who_has_joined_already()
    {
        Player.guardianList = [.. Enumerable.Range(1, 4).Select(static i => Make((ulong)i, Common))];
        var page = Manager.OpenUIScene<UIGuardianScene>()!;
        page.SetTab(3);
        Frames(2);
        page.btnAutoSelect.OnClick.Invoke();
        // Stands for a composition that is under way. If the second press sent a request, it would
        // fail for want of a server and take the lock away, so a lock that is still held shows
        // that nothing was sent.
        page.isBackLocked = true;
        ((UIGuardianComposeWidget)page.Contents!).TryGuardianCompose(checkWarning: true);
        Frames(5);
        Assert.True(page.isBackLocked);
    }

    /// <summary>Also when the server names guardians that nobody has.</summary>
    [Theory]
    [InlineData(2, 2)]
    [InlineData(0, 0)]
    public void Results_can_be_left_once_all_cards_are_turned(int found, int cards)
    {
        Rows.Set<GuardianGachaDirection>("ID=1 GuardianDirection=Compose GuardianRandomGroup=1 ResultStepMax=100|9999 RouletteRate=10000|10000 ResultStepRouletteRandomGroup=1|1");
        Rows.Set<GuardianGachaRoulette>("ID=1 RouletteRandomGroup=1 GuardianQualitySetMax=999 SetCount=3");
        // Init below names the uids 1 and 2 in both cases. With none owned, neither is found,
        // there are no cards, and the table must count as finished at once, or nobody could leave.
        Player.guardianList = [.. Enumerable.Range(1, found).Select(static i => Make((ulong)i, Uncommon))];
        var isClosed = false;
        var result = Manager.OpenUI<UIGuardianComposeResultWidget>(false)!;
        result.Init([1, 2], [1, 1], () => isClosed = true);
        var table = result.GetComponentInChildren<GuardianCardTable>(includeInactive: true)!;
        Assert.Equal(cards, table.Cards.Count());
        if (cards > 0)
        {
            // Before the cards are turned, going back must do nothing. One card is then opened by
            // hand and Skip turns the rest.
            result.OnEvent_BackButton();
            Frames(30);
            Assert.False(isClosed);
            table.Cards.First().OpenCard();
            table.Skip();
            Frames(60);
        }
        Assert.True(table.IsFinished);
        result.OnEvent_BackButton();
        Frames(60);
        Assert.True(isClosed);
    }

    /// <summary>Two guardians turn past, one above the other.</summary>
    [Fact]
    public void A_wheel_ends_at_who_has_come_and_begins_at_somebody_else()
    {
        // The height of one guardian on the strip. The wheel begins one height down, at the second
        // guardian, and repeats after two.
        const float height = 100;
        Rows.Set<GuardianGachaDirection>("ID=1 GuardianDirection=Compose GuardianRandomGroup=1 ResultStepMax=100|9999 RouletteRate=10000|10000 ResultStepRouletteRandomGroup=1|1");
        Rows.Set<GuardianGachaRoulette>("ID=1 RouletteRandomGroup=1 GuardianQualitySetMax=999 SetCount=3");
        Player.guardianList = [Make(1, Uncommon)];
        var result = Manager.OpenUI<UIGuardianComposeResultWidget>(false)!;
        result.Init([1], [1], null);
        var card = result.GetComponentInChildren<GuardianCardTable>(includeInactive: true)!.Cards.Single();
        var strip = card.GetComponentInChildren<GuardianRoulette>(includeInactive: true)!.GetComponent<ScrollView>()!.Content;
        Assert.Equal(height, -strip.AnchoredPosition.Y, 1f);
        card.OpenCard();
        FramesUntil(() => card.cardState == GuardianCard.CardState.Confirm);
        // Any whole number of turns counts as the first guardian, so only the remainder of 200
        // matters. IEEERemainder goes to the nearest multiple: stopping at 199 gives -1 and is
        // within the tolerance, where the % operator would give 199. A stop at 100, the other
        // guardian, fails.
        Assert.Equal(0, MathF.IEEERemainder(strip.AnchoredPosition.Y, 2 * height), 1f);
    }

    [Fact]
    public void A_roulette_begins_with_its_end_and_shows_nobody_twice()
    {
        // The first band holds Common (10) and Other (20), the second Uncommon (110) and Rare
        // (210). Both ask for 5, more than there are, so a strip that does not fill up must end at
        // four and repeat nobody.
        Rows.Set<GuardianGachaRoulette>("ID=1 RouletteRandomGroup=1 GuardianQualitySetMin=0|101 GuardianQualitySetMax=100|999 SetCount=5|5");
        Rows.Set<GuardianComposeSpareList>($"GuardianGroupID={Other}");
        var (main, roulette) = (GuardianRow.Map_[Uncommon], GuardianGachaRoulette.Map_[1]);
        var strip = RouletteStrip.Of(main, roulette, [2], fillsUp: false);
        Assert.Same(main, strip[0]);
        // The next higher grade follows, then the circle goes on from the lowest.
        Assert.Equal([Uncommon, Rare], strip.Take(2).Select(static guardian => guardian.ID));
        // Sorting drops the sequence, so this checks only that all four are there, and once each.
        Assert.Equal([Common, Uncommon, Rare, Other], strip.Select(static guardian => guardian.ID).Order());
        // There is no random group 77. The strip then holds the main guardian alone, even when it
        // is told to fill up.
        Assert.Equal([main], RouletteStrip.Of(main, roulette, [77], fillsUp: true));
    }

    [Fact]
    public void Whoever_can_awaken_is_new_until_the_player_has_seen_it()
    {
        Player.character.character_uid = 4711;
        // A rare one knows enough, but its grade does not awaken.
        Player.guardianList = [Make(1, Common, 5), Make(2, Common, 4), Make(3, Rare, 2)];
        Assert.True(GuardianAwakenManager.IsAwaken());
        // Answers true because there was something new, and marks it as seen, so the same question
        // right afterwards gets false.
        Assert.True(GuardianAwakenManager.UpdateAwaken());
        Assert.False(GuardianAwakenManager.IsAwaken());
        // The next start remembers it.
        InPlay.ForgetAll();
        Assert.False(GuardianAwakenManager.IsAwaken());
        // Awakening becomes news again although guardian 1 was seen, so what is remembered belongs
        // to single guardians and not to the player as a whole.
        Player.guardianList.Add(Make(4, Common, 5));
        Assert.True(GuardianAwakenManager.IsAwaken());
    }

    /// <summary>The list beside the question can still be pressed.</summary>
    [Theory]
    [InlineData(4)]
    [InlineData(5)]
    public void Nobody_awakens_or_changes_after_a_question_about_somebody_else(int tab)
    {
        // Tab 4 changes and tab 5 awakens. Both guardians know 5, which satisfies this row and the
        // one for GradeUp, so either tab has somebody to ask about.
        Rows.Set<Change>("ID=1 BaseGrade=Common EnchantLevel=5 GuardianRandomGroupID=1");
        Player.guardianList = [Make(1, Common, 5), Make(2, Common, 5)];
        var page = Manager.OpenUIScene<UIGuardianScene>()!;
        page.SetTab(tab);
        Frames(2);
        var question = page.Contents!.GetComponentInChildren<UIGuardianGachaListPopup>(includeInactive: true)!;
        question.Open(10101467, 1, 0, 0);
        Assert.True(question.IsOpen);
        // Presses a guardian in the list while the question is open. The question has to close,
        // since a later yes would otherwise meet another guardian than the one it was asked about.
        page.guardianInvenList.onClickCallback!(page.GetGuardianSlotRectTrans()!.GetComponent<UIGuardianSlot>()!);
        Assert.False(question.IsOpen);
    }

    [Fact]
    public void Equipment_is_used_up_for_an_awakening_unless_somebody_cares_for_it()
    {
        Rows.Set<TBL.ItemTable.ContentsUseLink>("ID=7 TradeableItemID=70");
        // Only the first piece may go. The second is locked, the third enchanted, the fourth has a
        // gem in its socket, and the fifth is another item than the 70 that the link names. A
        // socket with 0 counts as empty.
        Player.inventory =
        [
            new t_equip_item { item_uid = 1, item_id = 70, gem_socket_item_id = [0] }, new t_equip_item { item_uid = 2, item_id = 70, is_lock = true }, new t_equip_item { item_uid = 3, item_id = 70, enchant_level = 1 },
            new t_equip_item { item_uid = 4, item_id = 70, gem_socket_item_id = [9] }, new t_equip_item { item_uid = 5, item_id = 71 },
        ];
        Assert.Equal(1ul, Assert.Single(Player.SparePieces(TBL.ItemTable.ContentsUseLink.Map_[7])).item_uid.Value);
    }

    [Theory]
    [InlineData("")]
    [InlineData("no number")]
    [InlineData("12345")]
    public void News_of_an_unknown_guardian_say_nothing(string text)
    {
        // Text that is empty, no number, or the number of no guardian must neither throw nor open
        // a popup; the message comes back empty.
        GuardianAwakenManager.OpenPopupAwaken(1, "Maud", text, out var message);
        Assert.Equal(("", false), (message, Manager.HasMsgPopup));
    }

    [Fact]
    public void Explorers_are_back_when_their_time_is_over()
    {
        // The ends are reckoned from the game's own clock, so the first explorer is due already
        // and the second is far from it.
        var now = NetworkDevice.Now;
        Player.guardianList = [Out(1, 1, now.AddSeconds(-1)), Out(2, 2, now.AddHours(1)), Make(3, Common)];
        var explorers = Global.GuardianExplorationInfoManager;
        explorers.Initialize();
        // Right after Initialize nothing is reported, although the first explorer's time is over.
        // That takes some frames, hence the loop below, which gives up after 10 seconds instead of
        // hanging.
        Assert.Equal((2, false), (explorers.GetExploringGuardianCount(), explorers.HasExplorationReward()));
        var deadline = Clock.RealTime + 10;
        while (!explorers.HasExplorationReward() && Clock.RealTime < deadline) Frames(1);
        Assert.Equal((true, false, 2), (explorers.HasExplorationReward(1), explorers.HasExplorationReward(2), explorers.GetExploringGuardianCount()));
        // A finished explorer still counts as out until this flag is set and the ended ones are
        // removed. Chapter 1 is then free, while chapter 2 stays taken.
        Player.guardianList[0].exploration_reward = true;
        explorers.RemoveExplorationEndGuardian();
        Assert.Equal((false, true), (explorers.IsExploringChapter(1), explorers.IsExploringChapter(2)));
    }

    /// <summary>
    /// Here level is added to 1, so the default 0 gives level 1 and a 1 gives level 2. It also
    /// comes after the skill, and the second skill stays 0.
    /// </summary>
    private static t_guardian Make(ulong uid, int id, byte first = 0, byte level = 0) => new() { guardian_uid = uid, id = id, level = (byte)(level + 1), passive_level = [first, 0] };

    private static t_guardian Out(ulong uid, int exploration, DateTime end)
    {
        var guardian = Make(uid, Common);
        (guardian.exploration_id, guardian.exploration_end_time) = (exploration, end);
        return guardian;
    }
}
