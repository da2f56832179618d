/*
 * Runs the guardian page and its growth, enchant and change tabs against table rows and a player
 * record made up here. The constructor fills the tables, the game mode and the player's gold; a
 * test then puts guardians into the shared player record, opens a tab through Open, lets frames
 * pass and reads the widgets. Tests that need an answer from the server connect Changer or Basket
 * before opening the page, and these alter the same player record before they reply. Table rows
 * have to be set before anything looks them up.
 */
using DB;
using DB.game;
using Engine.UI;
using Game.Tests.Ui;
using OutGame;
using Protocol.Tests.Tables;
using Shared;
using TBL.GameModeTable;
using TBL.Guardian;
using GuardianRow = TBL.Guardian.Guardian;

namespace Game.Tests.Features.Guardian;

public sealed class GuardianPageTests : UiHost
{
    /// <summary>
    /// Wick and Moth share the grade Common, the Whale is UnCommon, and WithoutSkills has 0 for
    /// both of its passive groups. Tests choose guardians by these differences, so changing a grade
    /// or a group in the rows below changes what they prove.
    /// </summary>
    private const int Wick = 1, Moth = 11, Whale = 22, WithoutSkills = 31;

    private static PCTables Player => RecordHost.Player;

    public GuardianPageTests()
    {
        Rows.Set<GameMode>("ID=1 ChangeGuardian=true");
        Rows.Set<Grade>("GuardianGrade=Common", "GuardianGrade=UnCommon");
        Rows.Set<GuardianRow>(
            $"ID={Wick} GroupID=0 GuardianGrade=Common Quality=10 MaxLevel=3 GrowthTypeID=100 PassiveGroupID=10|20 GrowrhAutoSelection=true",
            $"ID={Moth} GroupID=10 GuardianGrade=Common Quality=20 MaxLevel=3 GrowthTypeID=100 PassiveGroupID=10|0 GrowrhAutoSelection=true",
            $"ID={Whale} GroupID=20 GuardianGrade=UnCommon Quality=30 MaxLevel=3 GrowthTypeID=100 PassiveGroupID=10|20",
            $"ID={WithoutSkills} GroupID=30 GuardianGrade=Common MaxLevel=3 GrowthTypeID=100 PassiveGroupID=0|0");
        // MaxExp of one level is MinExp of the next, so the levels meet without a gap. GiveExp
        // grows with the level (60, 90, 120), and the automatic choice of materials is reckoned
        // from these numbers.
        Rows.Set<BaseGrowth>(
            "ID=101 GrowthTypeID=100 Level=1 MinExp=0 MaxExp=100 NeedExp=100 RequireGold=100 GiveExp=60 EnchantRequireGold=500",
            "ID=102 GrowthTypeID=100 Level=2 MinExp=100 MaxExp=300 NeedExp=200 RequireGold=200 GiveExp=90 EnchantRequireGold=500",
            "ID=103 GrowthTypeID=100 Level=3 MinExp=300 MaxExp=600 NeedExp=300 RequireGold=300 GiveExp=120 EnchantRequireGold=500");
        // Gives IDs 11 to 15 for group 10 and 21 to 25 for group 20, five levels each. A guardian
        // with both groups can therefore learn ten levels in all.
        Rows.Set<Passive>([.. from skill in (int[])[10, 20] from level in Enumerable.Range(1, 5) select $"ID={skill + level} PassiveGroupID={skill} Level={level}"]);
        Rows.Set<GuardianInventory>("AddCount=0 InventoryCount=20", "AddCount=1 InventoryCount=25 UseCostType=Gold UseCostValue=10", "AddCount=2 InventoryCount=30 UseCostType=Gold UseCostValue=15");
        // Has to follow the GameMode rows, since it looks one of them up. A test that sets these
        // rows again must repeat this line, or the game keeps the row fetched here.
        Global.GameManager.IngameSetting.TblGameMode = GameMode.Map_[1];
        // Gold is the first and only cost, so tests reach it as cost[0].
        Player.cost = [new t_cost { type = eCostType.Gold, value = 1000 }];
        Player.guardianInfo = new t_guardian_info();
    }

    /// <summary>
    /// The lower bound belongs to a level and the upper one does not: 99 is still level 1, 100 is
    /// already level 2. The search begins at the given row and does not go back, so 0 experience
    /// from the second row finds nothing, and neither does 600, the end of the last level. Nothing
    /// found counts as 0 here.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 1)]
    [InlineData(0, 99, 1)]
    [InlineData(0, 100, 2)]
    [InlineData(1, 0, 0)]
    [InlineData(0, 600, 0)]
    public void Experience_lies_in_one_level(int start, int experience, int level) =>
        Assert.Equal(level, GuardianUtil.FindTblBaseGrowthByExp(BaseGrowth.Array_[start], experience)?.Level ?? 0);

    /// <summary>
    /// The last argument counts others who teach already. With 4 and 4 of 5 known, two levels are
    /// left: one other leaves room (4 + 4 + 1 = 9 of 10), two others fill it. With 5 and 5 nothing
    /// is left even for the first.
    /// </summary>
    [Theory]
    [InlineData(4, 4, 1, true)]
    [InlineData(4, 4, 2, false)]
    [InlineData(5, 5, 0, false)]
    public void A_guardian_learns_until_it_knows_everything(byte first, byte second, int others, bool learns) =>
        Assert.Equal(learns, GuardianUtil.CheckGuardianEnchant(Make(1, Wick, 1, first, second), others));

    [Fact]
    public void Who_knows_nothing_to_learn_learns_nothing() => Assert.False(GuardianUtil.CheckGuardianEnchant(Make(1, WithoutSkills), 0));

    [Fact]
    public void What_one_may_regret_adds_up()
    {
        // The same flags go through all three calls, so the end value shows that a later guardian
        // adds to the earlier ones and does not overwrite them. The first has level 1 and no skill
        // and sets nothing, the second brings Level, the third Enchant.
        DirtyFlag flags = default;
        Assert.False(GuardianUtil.CheckGuardianWarningFlag(Make(1, Wick), ref flags));
        Assert.True(GuardianUtil.CheckGuardianWarningFlag(Make(2, Wick, 2), ref flags));
        GuardianUtil.CheckGuardianWarningFlag(Make(3, Wick, 1, 1), ref flags);
        Assert.Equal((ulong)(GuardianWarningFlag.Level | GuardianWarningFlag.Enchant), flags.dirtyFlag);
    }

    [Fact]
    public void Others_join_until_it_is_enough()
    {
        // The uid is one more than the index in the list, so guardianList[5] is uid 6, the
        // companion equipped in the next line. The Whale begins at level 1 and is the one that
        // grows.
        Own(Make(1, Whale), Make(2, Wick), Make(3, Wick), Make(4, Wick, 3), Make(5, Wick, 3), Make(6, Wick));
        Player.guardianInfo.equip_guardian_uid = 6;
        var (page, growth) = Open<UIGuardianGrowthWidget>(1);
        growth.SelectGuardian(1, false);
        Frames(2);
        // A companion is refused as material, which is also why uid 6 is missing from the
        // automatic choice below.
        Assert.False(growth.Check_AddMaterial(Player.guardianList[5], false));
        Assert.True(page.btnAutoSelect.Interactable);
        page.btnAutoSelect.OnClick.Invoke();
        // The plainest first: 60 + 60 + 120 + 120 is more than the 300 of the highest level.
        Assert.Equal([2, 3, 4, 5], page.guardianMaterialList.ToGuardianUidList()!.Select(static uid => (int)uid.Value).Order());
        // Uid 7 is as plain as those chosen and neither equipped nor out. It is refused because
        // the experience collected already reaches the highest level.
        Assert.False(growth.Check_AddMaterial(Make(7, Wick), false));
        // A second press sends somebody away again.
        page.guardianMaterialList.AddMaterialItem(Player.guardianList[1]);
        Assert.Equal(3, page.guardianMaterialList.Count);
        growth.SelectGuardian(6, false);
        Assert.True(growth.OnCheck_GuardianDimmed(Player.guardianList[5]));
    }

    [Fact]
    public void Who_looks_at_a_form_reads_nothing_of_the_guardian()
    {
        Own(Make(1, Whale));
        var info = Open<UIGuardianInfoWidget>(0).Item2;
        info.ShowGuardianTransform(true);
        // ActiveSelf reads the switch of Desk itself, so one look covers all that hangs beneath
        // it.
        Assert.False(info.Transform.Find("Desk")!.Owner.ActiveSelf);
    }

    /// <summary>The light shines in the middle, and the camera would look beside it.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_is_chosen_as_companion_stands_in_the_middle(bool isForm)
    {
        // Guardian 2 is first looked at while 1 is still the companion, once as a form and once
        // not, and becomes the companion only afterwards. The preview has to leave the place it
        // took for a mere onlooker.
        Own(Make(1, Whale), Make(2, Moth));
        Player.guardianInfo.equip_guardian_uid = 1;
        var (page, info) = Open<UIGuardianInfoWidget>(0);
        Frames(2);
        info.ShowGuardianTransform(isForm);
        info.SelectGuardian(2, force: false);
        Frames(2);
        Player.guardianInfo.equip_guardian_uid = 2;
        info.ShowGuardianTransform(false);
        // Guardian 2 is selected already and only the companion has changed, so the selection is
        // forced to make the page place it anew.
        info.SelectGuardian(2, force: true);
        Frames(2);
        Assert.NotEqual(GuardianPreviewState.FocusSub, page.guardianPreviewScene!.previewState);
    }

    /// <summary>A plain basket holds somebody who waits to join, whoever else could.</summary>
    [Theory]
    [InlineData(1, 3, true, true)]
    [InlineData(2, 3, false, false)]
    [InlineData(2, 1, false, true)]
    [InlineData(2, 1, true, false)]
    public void Who_has_nobody_to_join_is_reminded_of_his_basket(int guardians, int grade, bool isChosen, bool isReminded)
    {
        // A basket of grade 1 is plain. With two guardians and nobody chosen, grade 1 reminds and
        // grade 3 does not. A single chosen guardian has nobody to join it, so even grade 3
        // reminds; once somebody is chosen and another could join, grade 1 no longer does.
        Rows.Set<TBL.ItemTable.Item>($"ID=9 ItemUseType=RandomGuardianBox Grade={grade}");
        Player.consume_inventory = [new t_consume_item { item_id = 9, item_uid = 1, count = 1 }];
        Own([.. Enumerable.Range(1, guardians).Select(static uid => Make((ulong)uid, Wick))]);
        var growth = Open<UIGuardianGrowthWidget>(1).Item2;
        if (isChosen) growth.SelectGuardian(1, false);
        // Basket and Known exclude each other. In the second case, with nobody chosen and no
        // reminder, both are hidden.
        Assert.Equal((isReminded, isChosen && !isReminded), (IsShown("Basket"), IsShown("Known")));

        bool IsShown(string part) => growth.Transform.Find($"Desk/{part}")!.Owner.ActiveSelf;
    }

    /// <summary>Nobody can join a guardian that is out or has grown up, however often he tries.</summary>
    [Theory]
    [InlineData(0, 1, true)]
    [InlineData(1, 1, false)]
    [InlineData(0, 3, false)]
    public void Who_comes_out_of_a_basket_joins_only_who_can_grow(int exploration, byte level, bool joins)
    {
        Rows.Set<TBL.ItemTable.Item>("ID=9 ItemUseType=RandomGuardianBox Grade=1");
        Player.consume_inventory = [new t_consume_item { item_id = 9, item_uid = 1, count = 1 }];
        // The three cases are a guardian that is at home and can grow, one with an exploration_id
        // other than 0, and one at level 3, which is its MaxLevel.
        Own(Make(1, Wick, level));
        Player.guardianList[0].exploration_id = exploration;
        Finish(Connect(new Basket()));
        var (page, growth) = Open<UIGuardianGrowthWidget>(1);
        Click(growth, "Desk/Basket/Button");
        // The fake basket adds its moth to the player's list, so a second guardian there means
        // that the answer has come. The five frames after it give the page time to take the
        // newcomer in or to leave it out.
        FramesUntil(static () => Player.guardianList.Count == 2);
        Frames(5);
        Assert.Equal((joins, joins ? 1 : 0), (growth.Transform.Find("Desk/Known")!.Owner.ActiveSelf, page.guardianMaterialList.Count));
    }

    [Theory]
    [InlineData(Wick, Moth, true)]
    [InlineData(Whale, Moth, false)]
    [InlineData(Whale, Whale, true)]
    public void Whoever_gives_away_one_as_good_is_asked_first(int growing, int joining, bool isAsked)
    {
        // What counts is the grade, not the kind: a Moth given to a Wick is asked about because
        // both are Common, a Moth given to a Whale is not, since Common is below UnCommon.
        Own(Make(1, growing), Make(2, joining));
        var (page, growth) = Open<UIGuardianGrowthWidget>(1);
        growth.SelectGuardian(1, false);
        page.guardianMaterialList.AddMaterialItem(Player.guardianList[1]);
        Assert.Equal(isAsked, page.guardianMaterialList.CheckGuardianEnchant(Player.guardianList[0].grade).IsValid());
    }

    [Fact]
    public void Only_those_of_the_same_grade_teach()
    {
        // Wick knows 4 and 4 of 5, so exactly two teachers fit, and the two Moths are both taken.
        // The Whale still has everything to learn, but nobody else here is UnCommon, and it cannot
        // even be selected.
        Own(Make(1, Wick, 1, 4, 4), Make(2, Moth), Make(3, Whale), Make(4, Moth));
        var (page, teaching) = Open<UIGuardianEnchantWidget>(2);
        Assert.False(teaching.Check_GuardianSelect(Player.guardianList[2]));
        teaching.SelectGuardian(1, false);
        page.guardianMaterialList.AddMaterialItem(Player.guardianList[2]);
        Assert.Equal(0, page.guardianMaterialList.Count);
        page.guardianMaterialList.AddMaterialItem(Player.guardianList[1]);
        page.guardianMaterialList.AddMaterialItem(Player.guardianList[3]);
        Assert.Equal(2, page.guardianMaterialList.Count);
    }

    [Fact]
    public void Who_loses_the_connection_can_leave()
    {
        // No service is connected in this test, so the payment below gets no good answer. The page
        // must then give up its lock, and the back button must close the only scene there is.
        Own(Make(1, Whale), Make(2, Wick));
        var (page, growth) = Open<UIGuardianGrowthWidget>(1);
        growth.SelectGuardian(1, false);
        page.guardianMaterialList.AddMaterialItem(Player.guardianList[1]);
        Frames(2);
        Click(growth, "Desk/Known/BtnPay");
        Frames(5);
        Assert.False(page.isBackLocked);
        Manager.CloseAllMsgPopups(true);
        page.OnEvent_BackButton();
        Frames(30);
        Assert.Null(Manager.GetCurScene());
    }

    [Fact]
    public void Who_has_bought_gold_sees_that_he_can_pay()
    {
        Own(Make(1, Whale), Make(2, Wick));
        // The gold is taken away before the page opens, so that the price is first drawn in the
        // colour of somebody who cannot pay.
        Player.cost[0].value = 0;
        var (page, growth) = Open<UIGuardianGrowthWidget>(1);
        growth.SelectGuardian(1, false);
        page.guardianMaterialList.AddMaterialItem(Player.guardianList[1]);
        var price = growth.Transform.Find("Desk/Known/BtnPay/Label")!.Owner.GetComponent<TextGraphic>()!;
        var tooMuch = price.Color;
        Player.cost[0].value = 1000;
        // Changing the record tells the page nothing; this event does. No frame passes before the
        // comparison, so the label has to change its colour while the event is handled.
        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.UpdateCosts);
        Assert.NotEqual(tooMuch, price.Color);
    }

    /// <summary>The result opens, and with it the way back, only at the end of the page's scene.</summary>
    [Fact]
    public void Who_goes_to_the_shop_amid_a_result_sees_it_afterwards()
    {
        Own(Make(1, Wick, 2));
        var page = Open<UIGuardianGrowthWidget>(1).Item1;
        // The first guardian is the state before (level 1), the second the one after (level 2).
        // The result is filled and the page locked by hand, as no request is made here.
        page.ResultOf(GuardianResultType.Growth).SetData(Make(1, Wick), Player.guardianList[0], null);
        page.isBackLocked = true;
        page.PlayAnim(UIGuardianScene.Anim_GrowthResult);
        Frames(10);
        page.Header!.OnClick_Goods(eCostType.Gold);
        Frames(10);
        Assert.IsType<UIShopScene>(Manager.GetCurScene());
        Manager.CloseScene(false, false);
        // This wait stands in place of a final assertion: the result has to appear without anybody
        // pressing anything.
        FramesUntil(static () => Manager.GetUI<UIGuardianGrowthResultWidget>());
    }

    /// <summary>Nobody would know otherwise whom he has got for his gold.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_goes_to_the_shop_before_he_is_told_who_has_come_is_told_afterwards(bool isAnswerLate)
    {
        // The Moth's group 10 is the only one in the random group, so the outcome does not depend
        // on chance.
        Rows.Set<GuardianRandomList>($"ID=1 GuardianRandomGroup=1 GuardianGroupID=10 Prob=1");
        Rows.Set<Change>("ID=1 BaseGrade=Common GuardianRandomGroupID=1");
        Rows.Set<GuardianRow>($"ID={Wick} GuardianGrade=Common MaxLevel=3 UseChange=true", $"ID={Moth} GroupID=10 GuardianGrade=Common MaxLevel=3");
        Own(Make(1, Wick));
        // The fake server waits for this before it answers. Completed now, the answer comes before
        // the visit to the shop; otherwise it comes while the shop is open.
        var answer = new TaskCompletionSource();
        if (!isAnswerLate) answer.SetResult();
        Finish(Connect(new Changer(answer.Task)));
        var (page, change) = Open<UIGuardianChangeWidget>(4);
        page.guardianInvenList.onClickCallback!(Slot(Player.guardianList[0]));
        Assert.NotNull(change.selectedGuardian);
        change.GetComponentInChildren<UIGuardianGachaListPopup>(includeInactive: true)!.OnConfirm!();
        Frames(10);
        page.Header!.OnClick_Goods(eCostType.Gold);
        // TrySetResult and not SetResult, which would throw in the case where the answer was
        // released at the start.
        answer.TrySetResult();
        Frames(10);
        // Uid 2 shows that the change is done while the page is still behind the shop, so the gold
        // is spent and the news has yet to be told.
        Assert.Equal(2ul, Player.guardianList[0].guardian_uid.Value);
        Manager.CloseScene(false, false);
        FramesUntil(static () => Manager.GetUI<UICommonGuardianRewardPopup>());
        // The lock outlasts the popup: it is still held while the reward is shown and goes only
        // after the popup has closed.
        Assert.True(page.isBackLocked);
        Manager.CloseUI<UICommonGuardianRewardPopup>(true);
        FramesUntil(() => !page.isBackLocked);

        UIGuardianSlot Slot(t_guardian guardian)
        {
            // The click callback wants a slot and not a guardian, so the first slot found on the
            // page, hidden or not, is filled and handed over.
            var slot = page.GetComponentInChildren<UIGuardianSlot>(includeInactive: true)!;
            slot.SetData(guardian);
            return slot;
        }
    }

    [Fact]
    public void A_basket_that_was_bought_still_opens_by_itself_after_a_look_into_the_shop()
    {
        var page = Manager.OpenUIScene<UIGuardianGachaResultScene>()!;
        var isOpen = false;
        // The callback is the only thing that sets isOpen. Nobody presses the basket, so frames
        // alone have to bring it there, although the shop comes between.
        page.GetComponentInChildren<GuardianBasket>(includeInactive: true)!.Play(isPrecious: false, () => isOpen = true);
        Frames(5);
        Manager.OpenUIScene<UIShopScene>();
        Frames(5);
        Manager.CloseScene(false, false);
        Frames(90);
        Assert.True(isOpen);
    }

    /// <summary>A basket may hold the same guardian in several grades.</summary>
    [Fact]
    public void Who_may_come_out_of_a_basket_is_explained_as_the_grade_that_one_pressed()
    {
        // Both rows share group 300 but differ in level and skills. 30 and 2 can only come from
        // row 305; looking up the group and taking its first row would show 10.
        Rows.Set<GuardianRow>("ID=301 GroupID=300 MaxLevel=10", "ID=305 GroupID=300 MaxLevel=30 PassiveGroupID=10|20");
        Manager.OpenGuardianPreview(System.Numerics.Vector3.Zero, 305);
        var details = Manager.GetUI<UIGuardianDetailInfoWidget>()!;
        Assert.Equal((30, 2), (details.GetComponentInChildren<Slider>()!.Max, details.Owner.GetComponentsInChildren<UIGuardianSkillInfoSlot>().Count));
    }

    [Fact]
    public void Where_guardians_stay_as_they_are_one_may_only_look()
    {
        // Without ChangeGuardian the request for tab 1 is turned down and the page stays at tab 0.
        Rows.Set<GameMode>("ID=1");
        Global.GameManager.IngameSetting.TblGameMode = GameMode.Map_[1];
        var page = Manager.OpenUIScene<UIGuardianScene>()!;
        page.SetTab(1);
        Assert.Equal(0, page.SelectContentsIndex);
    }

    [Fact]
    public void Every_tab_has_its_contents()
    {
        Own(Make(1, Whale));
        var page = Manager.OpenUIScene<UIGuardianScene>()!;
        Type[] tabs = [typeof(UIGuardianInfoWidget), typeof(UIGuardianGrowthWidget), typeof(UIGuardianEnchantWidget), typeof(UIGuardianComposeWidget), typeof(UIGuardianChangeWidget), typeof(UIGuardianAwakenWidget), typeof(UIGuardianExplorationWidget), typeof(UIGuardianCatalogWidget)];
        // Select runs while Assert.Equal compares, so each tab is opened just before its contents
        // are read. The place of a type in the list is the tab number that Open expects.
        Assert.Equal(tabs, tabs.Select((_, tab) =>
        {
            page.SetTab(tab);
            return page.Contents?.GetType();
        }));
    }

    [Fact]
    public void A_grade_without_guardians_has_its_heading()
    {
        // No guardian row here has the grade Myth, so the second heading can only come from the
        // grade table.
        Rows.Set<Grade>("GuardianGrade=Common", "GuardianGrade=Myth");
        var page = Open<UIGuardianCatalogWidget>(7).Item1;
        Frames(2);
        Assert.Equal(2, page.guardianCatalogList.Owner.GetComponentsInChildren<UIGuardianCatalogGroup>().Count);
    }

    /// <summary>
    /// The tab number must fit T, or the cast throws. No frame has passed on return, so tests that
    /// depend on the filled list call Frames themselves.
    /// </summary>
    private static (UIGuardianScene, T) Open<T>(int tab) where T : UIGuardianContentsWidget
    {
        var page = Manager.OpenUIScene<UIGuardianScene>()!;
        page.SetTab(tab);
        return (page, (T)page.Contents!);
    }

    /// <summary>
    /// An iterator does nothing until it is run, so a call has to be wrapped in Finish.
    /// </summary>
    private static System.Collections.IEnumerator Connect(LocalMultiGameServerPrx service)
    {
        yield return Global.NetworkDevice.SetGameChannelRoomPrx(service, localServer: true);
    }

    private static void Own(params List<t_guardian> guardians) => Player.guardianList = guardians;

    /// <summary>
    /// passive_level has one place for each of the two passive groups of a row, in the same order;
    /// 0 means that nothing of it is known.
    /// </summary>
    private static t_guardian Make(ulong uid, int id, byte level = 1, byte first = 0, byte second = 0) => new() { guardian_uid = uid, id = id, level = level, passive_level = [first, second] };

    /// <summary>Makes a moth of everybody.</summary>
    private sealed class Changer(Task pause) : LocalMultiGameServerPrx(null, Player, new(), new())
    {
        public override async ValueTask<TwowayResponseObject_GuardianRandomChange__> GuardianRandomChange(GuardianUid guardianUID)
        {
            await pause;
            // The record changes before the reply goes out, so whoever looks up the returned uid 2
            // finds the Moth.
            Own(Make(2, Moth));
            return new TwowayResponseObject_GuardianRandomChange__ { ret__ = eSERVER_ERROR.SUCCESS, outResultGuardianUID = 2 };
        }
    }

    /// <summary>A moth comes out of it.</summary>
    private sealed class Basket() : LocalMultiGameServerPrx(null, Player, new(), new())
    {
        public override ValueTask<TwowayResponseObject_ItemUse__> ItemUse(ItemUIDInfo item)
        {
            // The used basket goes and the Moth comes before the finished reply is returned. The
            // guardians owned before stay in the list, unlike with Changer.
            Player.consume_inventory.Clear();
            Player.guardianList.Add(Make(2, Moth));
            return new(new TwowayResponseObject_ItemUse__ { ret__ = eSERVER_ERROR.SUCCESS });
        }
    }
}
