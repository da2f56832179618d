/*
 * Checks the places that hold tonics, drunk by a press or by themselves, through the static
 * QuickBuffPotionManager. The constructor starts it with Begin and puts lamp fuel into place 0. A
 * typical test turns on auto mode or calls UseBuffPotion, lets Frames bring the answer, calls Work
 * to put the effect on the player and then Pass to move the clock on. Channel.Asked tells which
 * stacks were drunk from, and CoolTimeBuffItemList which tonics still work or rest.
 */
using DB;
using Engine.UI;
using MultiGame;
using Protocol.Tests.Tables;
using Shared;
using TBL.ItemBuff;

namespace Game.Tests.Features.Potions;

public sealed class TonicTests : PotionHost
{
    public TonicTests()
    {
        Begin();
        QuickBuffPotionManager.UseBuffItemIndex(0, LampFuel);
    }

    /// <summary>
    /// An empty place reads as 0, so all places can be compared with one list.
    /// </summary>
    private static IEnumerable<int> Places => QuickBuffPotionManager.UseBuffItemDataArray.Select(static place => place?.BuffItem.itemData.ID ?? 0);

    [Fact]
    public void A_kind_of_tonic_has_one_place_which_is_kept()
    {
        // Both tonics get ItemBuffGroup 1 while their BuffGroupID differs; sharing the first is
        // enough for place 1 to be refused while lamp fuel stands in place 0.
        Rows.Set<ItemBuff>($"ItemID={LampFuel} ItemBuffGroup=1 BuffGroupID=7 Duration=600", $"ItemID={SailorsBroth} ItemBuffGroup=1 BuffGroupID=8 Duration=600");
        QuickBuffPotionManager.RefreshBuffItem(isInit: false);
        Assert.False(QuickBuffPotionManager.UseBuffItemIndex(1, SailorsBroth));
        Assert.True(Tells("already has a place"));
        Assert.False(QuickBuffPotionManager.UseBuffItemIndex(0, LampFuel));
        Channel.Answer = eSERVER_ERROR.FAILURE;
        QuickBuffPotionManager.OnAutoMode(0, true);
        Frames(3);
        // Within its own place a tonic may give way to another of its kind, and auto mode is off
        // afterwards.
        Assert.True(QuickBuffPotionManager.UseBuffItemIndex(0, SailorsBroth));
        Assert.False(QuickBuffPotionManager.IsAutoMode());
        // Begin runs Init again, which must keep the places; what empties them is a refresh with
        // nothing left in the bag.
        Begin();
        Assert.Equal([SailorsBroth, 0, 0], Places);
        Bag.Clear();
        QuickBuffPotionManager.RefreshBuffItem(isInit: false);
        Assert.Equal([0, 0, 0], Places);
        Assert.True(Tells("run out"));
    }

    [Fact]
    public void A_tonic_is_drunk_once_from_the_smallest_stack_and_again_by_itself_when_it_has_worked_and_rested()
    {
        QuickBuffPotionManager.OnAutoMode(0, true);
        QuickBuffPotionManager.UseBuffPotion(LampFuel, 0);
        Frames(3);
        // Lamp fuel lies in stack 4 with five and in stack 5 with three, so stack 5 is taken. Auto
        // mode and the press together send one request.
        Assert.Equal([5], Channel.Asked);
        Work(seconds: 3);
        Begin();
        Assert.Equal(CoolBuffItemData.State._START, QuickBuffPotionManager.CoolTimeBuffItemList.Single().coolTimeState);
        QuickBuffPotionManager.UseBuffPotion(SailorsBroth, 1);
        Frames(3);
        Assert.Equal([5, 6], Channel.Asked);
        // Three seconds of the effect and six of the rest.
        Pass(seconds: 4);
        // Four seconds are past the three of the effect but short of the nine that include the
        // rest. The next seven make eleven, and the tonic is drunk again.
        Assert.Equal(CoolBuffItemData.State._BUFF_TIME_OFF, QuickBuffPotionManager.CoolTimeBuffItemList[0].coolTimeState);
        Assert.Equal([5, 6], Channel.Asked);
        Pass(seconds: 7);
        Assert.Equal([5, 6, 5], Channel.Asked);
    }

    /// <summary>They come one by one, and the last one works for ten minutes.</summary>
    [Theory]
    [InlineData(true, false)]
    [InlineData(true, true)]
    [InlineData(false, false)]
    [InlineData(false, true)]
    public void Who_finds_another_tonic_while_his_last_one_works_or_rests_has_not_run_out(bool findsOne, bool passesGate)
    {
        // Stack 4 has to go first, so that Find meets stack 5, which is cut to one: the first
        // drink then uses up the lamp fuel.
        Bag.RemoveAll(static stack => stack.item_uid == 4);
        Bag.Find(static stack => stack.item_id == LampFuel)!.count = 1;
        QuickBuffPotionManager.OnAutoMode(0, true);
        Frames(3);
        Work(seconds: 3);
        if (passesGate) Begin();
        if (findsOne) Bag.Add(Stack(7, LampFuel, 2));
        Pass(seconds: 4);
        // Though the last one is used up, the place waits through effect and rest before it gives
        // up. By eleven seconds either stack 7 is drunk, or the player is told and auto mode is
        // off.
        Assert.False(Tells("run out"));
        Pass(seconds: 7);
        Assert.Equal(findsOne ? [5, 7] : [5], Channel.Asked);
        Assert.Equal((findsOne, !findsOne), (QuickBuffPotionManager.IsAutoMode(), Tells("run out")));
    }

    [Fact]
    public void A_place_is_ready_again_also_for_whose_clock_is_behind()
    {
        QuickBuffPotionManager.UseBuffPotion(LampFuel, 0);
        Frames(3);
        Work(seconds: 3);
        // The effect is taken off after one second although its endTime lies two further ahead, as
        // when the clocks differ. The entry stays for the rest, and at ten seconds in all
        // RefreshUseCoolTime alone must clear it.
        Pass(seconds: 1);
        Assert.Single(QuickBuffPotionManager.CoolTimeBuffItemList);
        NetworkDevice.SetNow(NetworkDevice.Now.AddSeconds(9));
        QuickBuffPotionManager.RefreshUseCoolTime(static () => { });
        Assert.Empty(QuickBuffPotionManager.CoolTimeBuffItemList);
    }

    [Fact]
    public void A_tonic_whose_kind_still_rests_after_one_from_the_bag_is_drunk_by_itself_later()
    {
        // The refusal takes nothing from the stack but still starts a wait: nothing more is asked
        // at four seconds, and by eleven stack 5 is tried again.
        Channel.Answer = eSERVER_ERROR.ITEM_BUFF_FAILURE_1_1;
        QuickBuffPotionManager.OnAutoMode(0, true);
        Frames(3);
        Channel.Answer = eSERVER_ERROR.SUCCESS;
        Pass(seconds: 4);
        Assert.Equal([5], Channel.Asked);
        Pass(seconds: 7);
        Assert.Equal([5, 5], Channel.Asked);
    }

    [Fact]
    public void A_tonic_that_was_drunk_from_its_place_cannot_be_drunk_from_the_bag_meanwhile()
    {
        QuickBuffPotionManager.UseBuffPotion(LampFuel, 0);
        Frames(3);
        DrinkFromBag();
        Assert.True(Tells("cannot be used again yet"));
        Assert.Equal([5], Channel.Asked);
        // Later, in a town, nobody shows the places.
        QuickBuffPotionManager.UnInit();
        NetworkDevice.SetNow(NetworkDevice.Now.AddSeconds(700));
        DrinkFromBag();
        // The bag drinks from the stack whose details are open, here the first one, 4, and not
        // from the smallest.
        Assert.Equal([5, 4], Channel.Asked);

        void DrinkFromBag()
        {
            var details = Global.UIManager.OpenUI<UIItemDetailWidget>(false)!;
            details.OpenDetailInfo(Bag.Find(static stack => stack.item_id == LampFuel)!, true, null, null, UIItemDetailWidget.ItemAnchor.Right);
            details.DoMainDeed(UIItemDetailWidget.ItemAnchor.Right);
            Frames(3);
        }
    }

    [Theory]
    [InlineData(eSERVER_ERROR.FAILURE, false)]
    [InlineData(eSERVER_ERROR.ITEM_BUFF_FAILURE_1_5, true)]
    [InlineData(null, false)]
    public void What_was_not_drunk_can_be_tried_again(eSERVER_ERROR? answer, bool isTold)
    {
        Channel.Answer = answer;
        QuickBuffPotionManager.UseBuffPotion(LampFuel, 0);
        Frames(3);
        Assert.Equal(isTold, Tells("more kinds of potion"));
        // A failed request must leave no entry behind, nor may Begin bring one back, or the second
        // try would be held up.
        Assert.Empty(QuickBuffPotionManager.CoolTimeBuffItemList);
        Begin();
        Assert.Empty(QuickBuffPotionManager.CoolTimeBuffItemList);
        Channel.Answer = eSERVER_ERROR.SUCCESS;
        QuickBuffPotionManager.UseBuffPotion(LampFuel, 0);
        // No frames are needed here, as ItemUse notes the stack before its first await.
        Assert.Equal([5, 5], Channel.Asked);
    }

    [Fact]
    public void The_player_chooses_what_stands_where()
    {
        var editor = Global.UIManager.OpenUI<UIBuffPotionSettingPopup>(false)!;
        QuickBuffPotionManager.SelectQuickIndex(2, true);
        editor.Owner.GetComponentsInChildren<UIBuffPotionSlot>()[1].GetComponent<Button>()!.OnClick.Invoke();
        Assert.Equal([LampFuel, 0, SailorsBroth], Places);
        // Its key drinks, whatever stands open beside it.
        var row = Put<UIBuffPotionQuickSlotGroup>("Potions/BuffPotions");
        row.Drink(0);
        Frames(3);
        Assert.Equal([5], Channel.Asked);
        Assert.Equal([LampFuel, 0, SailorsBroth], Places);
        QuickBuffPotionManager.SelectQuickIndex(0, true);
        // Choosing a filled place while the editor is open empties it.
        Assert.Equal([0, 0, SailorsBroth], Places);
        editor.SetEventBackButton();
        Frames(1);
        Assert.False(QuickBuffPotionManager.IsEditMode);
    }

    /// <summary>Behind it nobody would see that a press on a place chooses it and drinks nothing.</summary>
    [Theory]
    [InlineData(nameof(UIInventoryCharPage))]
    [InlineData(nameof(UIChattingWidget))]
    public void Nobody_goes_on_choosing_once_something_else_is_shown_instead(string panel)
    {
        Global.UIManager.OpenUI<UIBuffPotionSettingPopup>(false);
        Global.UIManager.OpenUI(panel, false);
        Frames(2);
        Assert.False(QuickBuffPotionManager.IsEditMode);
    }

    [Fact]
    public void A_place_pressed_just_as_the_window_closes_opens_it_anew()
    {
        var row = Put<UIBuffPotionQuickSlotGroup>("Potions/BuffPotions");
        // Place 1 is empty, so drinking from it opens the window instead.
        row.Drink(1);
        Global.UIManager.GetUI<UIBuffPotionSettingPopup>()!.OnClose(true);
        QuickBuffPotionManager.SelectQuickIndex(1, false);
        row.Drink(1);
        Frames(2);
        Assert.True(Global.UIManager.GetOpenedWidget<UIBuffPotionSettingPopup>());
        Assert.Equal((true, 1), (QuickBuffPotionManager.IsEditMode, QuickBuffPotionManager.ChosenPlace));
    }

    [Fact]
    public void A_place_counts_the_tonics_that_are_found_meanwhile()
    {
        var row = Put<UIBuffPotionQuickSlotGroup>("Potions/BuffPotions");
        row.Show(true);
        Frames(1);
        // Find gives stack 4, which grows from 5 to 39; with the 3 in stack 5 that makes 42.
        Bag.Find(static stack => stack.item_id == LampFuel)!.count += 34;
        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.UpdateInventory);
        Assert.True(Tells("42"));
    }

    [Fact]
    public void The_button_of_the_tonics_shines_while_one_of_them_is_drunk_by_itself()
    {
        var row = Put<UIBuffPotionSettingWidget>("Potions/BuffPotions");
        row.InitializeHUD();
        foreach (var isOn in (bool[])[true, false])
        {
            QuickBuffPotionManager.OnAutoMode(0, isOn);
            Frames(3);
            Assert.Equal(isOn, row.Transform.Find("Button/Auto")!.Owner.ActiveSelf);
        }
    }

    /// <summary>As a page over a world does.</summary>
    private static void Begin()
    {
        QuickBuffPotionManager.Init();
        QuickBuffPotionManager.RefreshUseCoolTime(static () => { });
    }

    /// <summary>
    /// Puts effect 7 on the player, to end after the given time. Pass removes the same id, so the
    /// two must agree.
    /// </summary>
    private static void Work(double seconds)
    {
        var effect = new StatBuff { buffId = 7, stackCount = 1, endTime = NetworkDevice.Now.AddSeconds(seconds), statInfo_01 = new StatInfo { type = eStatType.AttackPower_Ratio, value = 0.1f }, statInfo_02 = new StatInfo() };
        Own.Battle.AddBuff(BuffInfoHelper.Create(Own, effect), isNew: true);
        QuickBuffPotionManager.OnUpdateAutoBuffItem(Own);
    }

    /// <summary>
    /// Moves the clock first, so that both updates see the new time. The effect is removed however
    /// few seconds pass, and the frames at the end let a drink that this sets off get its answer.
    /// </summary>
    private void Pass(double seconds)
    {
        NetworkDevice.SetNow(NetworkDevice.Now.AddSeconds(seconds));
        Own.Battle.RemoveBuff(7);
        QuickBuffPotionManager.OnUpdateAutoBuffItem(Own);
        QuickBuffPotionManager.RefreshUseCoolTime(static () => { });
        Frames(3);
    }
}
