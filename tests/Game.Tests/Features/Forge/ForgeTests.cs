/*
 * Works the forge's benches through their real screens and checks the rules beneath them: which
 * stacks are used first, what a recipe needs, which pieces are chosen automatically and when the
 * player is asked or warned. The constructor sets a small world of two swords, stones, salt and a
 * blueprint, and gives the player a stock of them; tests then change rows or inventory before they
 * open a bench. UIForgePage.OpenContent opens a bench within the forge page, and Frames lets the
 * screen catch up before it is read.
 */
using DB;
using DB.game;
using Engine.UI;
using Game.Tests.Ui;
using OutGame;
using Protocol.Tests.Tables;
using TBL.ItemEnchant;
using TBL.ItemMake;
using TBL.ItemTable;

namespace Game.Tests.Features.Forge;

public sealed class ForgeTests : UiHost
{
    private const int Sword = 1, FineSword = 2, Broth = 3, Stone = 10, BoundStone = 11, Salt = 12, Paper = 13;
    /// <summary>
    /// Holds for benches inside the forge page. The barter scene is opened by itself, and its paths
    /// have Body/Content/ in front.
    /// </summary>
    private const string Chosen = "Parts/Bench/Chosen/";

    private static PCTables Player => RecordHost.Player;

    public ForgeTests()
    {
        // The swords differ in grade, 2 and 3, on which the tests of automatic choice and warnings
        // rest.
        Rows.Set<Item>(
            $"ID={Sword} Grade=2 ItemLevel=20 InventoryType=Weapon ItemGroupType=Equipment", $"ID={FineSword} Grade=3 ItemLevel=30 InventoryType=Weapon ItemGroupType=Equipment",
            $"ID={Broth} InventoryType=Potion ItemGroupType=Consume Stack=99", $"ID={Stone} ItemGroupType=Consume Stack=99 Tradeable=true", $"ID={BoundStone} ItemGroupType=Consume Stack=99",
            $"ID={Salt} ItemGroupType=Consume Stack=99", $"ID={Paper} ItemGroupType=Consume Stack=99");
        Rows.Set<EquipItem>($"ID={Sword} EquipSlot=Weapon AttackPower=50 ItemEnchantGroupID=1", $"ID={FineSword} EquipSlot=Weapon AttackPower=70 ItemEnchantGroupID=1");
        // Link 1 joins the tradeable and the bound stone, so a cost given through it can be paid
        // with both together. Link 2 knows only salt.
        Rows.Set<ContentsUseLink>($"ID=1 TradeableItemID={Stone} NonTradeableItemID={BoundStone}", $"ID=2 NonTradeableItemID={Salt}");
        Rows.Set<ItemEnchantGroup>("ID=1 ItemEnchantInfoID=1 EnchantCostGroupID=1");
        Rows.Set<ItemEnchantInfo>("ID=1 MaxEnchantTryCount=20 MaxEnchantLv=10");
        // The first enchantment costs 60 gold and 10 stones of link 1, which the stock below
        // covers.
        Rows.Set<ItemEnchantCost>("ID=1 EnchantCostGroupID=1 EnchantLv=1 RequireGold=60 RequireContentsUseLinkID=1 RequireItemQuantity=10 SuccessProb=0.5");
        Rows.Set<MakePaper>($"ID={Paper} MaterialReduceRatio=0.3");
        Rows.Set<MakeCategoryInfo>("MakeItemType=Etc SubCategoryType=Potion");
        // One broth takes 5 salt and 5 gold. With 9 salt and 1000 gold, salt is what limits the
        // number.
        Rows.Set<MakeInfo>($"ID=1 MakeItemType=Etc SubCategoryType=Potion isShow=true isPaperUse=true CostType=Gold CostValue=5 MaterialContentsUseLinkID=2 Count=5 isPaperApply=true CompleteItemID={Broth} CompleteItemCount=1");
        Player.cost = [new t_cost { type = eCostType.Gold, value = 1000 }];
        Player.inventory = [Piece(Sword), Piece(FineSword)];
        // The last number is the stack's uid. The stones are 5 + 4 + 3 = 12, two more than a blow
        // needs, and taking away the first stack leaves too few.
        Player.consume_inventory = [Stack(Stone, 5, 1), Stack(Stone, 4, 2), Stack(BoundStone, 3, 3), Stack(Salt, 9, 4), Stack(Paper, 1, 5)];
    }

    [Fact]
    public void Stones_that_nobody_buys_go_first()
    {
        var taken = StackPicker.Take(StackPicker.InOrder(ContentsUseLink.Map_[1]), 10);
        // The bound stack goes first although it comes last in the inventory: 3 + 5 + 2 = 10, so
        // the third stack is only partly used.
        Assert.Equal([(3ul, 3), (1ul, 5), (2ul, 2)], taken.Select(static stack => (stack.item_uid.Value, (int)stack.item_count)));
    }

    /// <summary>Its mark came only with the next look into the shop.</summary>
    [Fact]
    public void The_piece_for_which_one_has_come_is_marked_among_the_others()
    {
        UIForgePage.OpenContent<UIItemEnchantScene>()!.SetMainItemSlot(Player.inventory[1]);
        Frames(10);
        // Counts marks on all slots in view, so a mark on a second piece would fail the test as
        // well.
        var marked = Scenes.FindComponents<ItemSlot>().Where(static slot => slot.Item is not null && slot.Transform.Find("ForMain") is { Owner.Active: true });
        Assert.Equal([Player.inventory[1].item_uid], marked.Select(static slot => slot.GetItemUid()));
    }

    [Fact]
    public void Who_loses_the_connection_at_the_anvil_can_leave()
    {
        var anvil = UIForgePage.OpenContent<UIItemEnchantScene>()!;
        anvil.SetMainItemSlot(Player.inventory[0]);
        Frames(2);
        // The button must be live before the click, or the click would ask for nothing and the
        // rest would prove nothing.
        Assert.True(anvil.Transform.Find(Chosen + "Foot/BtnEnchant")!.Owner.GetComponent<Button>()!.Interactable);
        Click(anvil, Chosen + "Foot/BtnEnchant");
        Frames(5);
        Assert.False(anvil.isForgeLocked);
        // Message popups are cleared before the back button is tried, so that it acts on the page
        // and not on a message.
        Manager.CloseAllMsgPopups(true);
        ((UIForgePage)Manager.GetCurScene()!).OnEvent_BackButton();
        Frames(30);
        // The cast accepts whatever scene comes next, or none, as long as it is not the forge.
        Assert.Null(Manager.GetCurScene() as UIForgePage);
    }

    /// <summary>Whoever pressed twice paid for another blow, and never saw the first one's result.</summary>
    [Fact]
    public void A_double_click_asks_for_one_more_blow_and_a_hand_that_clicks_on_and_on_for_more()
    {
        // Without gold, a press that is heeded ends in a question, which makes it visible whether
        // the press counted.
        Player.cost[0].value = 0;
        UIForgePage.OpenContent<UIItemEnchantScene>();
        var result = Manager.OpenUI<UIItemEnchantResultWidget>(false)!;
        result.Init(Player.inventory[0].item_uid, eItemEnchantResultType.SuccessUp, 1);
        // The presses come nine frames apart. The second is passed over as part of a double click.
        // The third, 18 frames after the first, counts again, and so does the fourth, though it
        // follows a heeded press just as closely as the second did.
        Assert.Equal([true, false, true, true], Enumerable.Range(0, 4).Select(_ => Asks()));

        bool Asks()
        {
            // Closes the question of the press before, so that IsAsking speaks of this press
            // alone.
            Manager.CloseAllMsgPopups(true);
            Frames(9);
            Click(result, "Box/Foot/BtnAgain");
            return Manager.IsAsking;
        }
    }

    /// <summary>For a moment a result cannot be left. The key went past it, and closed the whole page.</summary>
    [Fact]
    public void Who_is_quick_with_the_back_key_still_sees_what_the_blow_has_brought()
    {
        var anvil = UIForgePage.OpenContent<UIItemEnchantScene>()!;
        anvil.SetMainItemSlot(Player.inventory[0]);
        Manager.OpenUI<UIItemEnchantResultWidget>(false)!.Init(Player.inventory[0].item_uid, eItemEnchantResultType.SuccessUp, 1);
        Frames(10);
        // Ten frames after it opened, the result must withstand the key, and the key must not
        // reach the page beneath.
        anvil.forgeScene!.OnEvent_BackButton();
        Frames(30);
        Assert.True(Manager.GetOpenedWidget<UIItemEnchantResultWidget>());
        Manager.CloseUI<UIItemEnchantResultWidget>(true);
        // With the result gone the same call closes the page, which shows that the key was working
        // all along.
        anvil.forgeScene!.OnEvent_BackButton();
        Frames(30);
        Assert.Null(Manager.GetCurScene() as UIForgePage);
    }

    [Theory]
    [InlineData("in the shop")]
    [InlineData("by a character who fights on")]
    public void Too_few_stones_leave_the_hammer_at_rest_until_there_are_more(string found)
    {
        // Without the first stack 4 + 3 = 7 stones are left, and a blow needs 10.
        Player.consume_inventory.RemoveAt(0);
        var anvil = UIForgePage.OpenContent<UIItemEnchantScene>()!;
        anvil.SetMainItemSlot(Player.inventory[0]);
        Frames(2);
        var hammer = anvil.Transform.Find(Chosen + "Foot/BtnEnchant")!.Owner.GetComponent<Button>()!;
        Assert.False(hammer.Interactable);
        var isShop = found == "in the shop";
        // The two ways are kept apart: the shop case relies on the page being restored and sends
        // no event, the other sends UpdateGoods while the page stays open. Each must wake the
        // button by itself.
        if (isShop) anvil.forgeScene!.ForceHide();
        Player.consume_inventory.Add(Stack(Stone, 5, 1));
        if (isShop) anvil.forgeScene!.RestoreFromForceHidden();
        else Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.UpdateGoods);
        Assert.True(hammer.Interactable);
    }

    [Fact]
    public void What_one_reads_of_a_recipe_stays_in_sight_while_the_character_finds_things()
    {
        // The many values make the description long. A text that fits into its view could not be
        // scrolled, and its position would tell nothing.
        Rows.Set<EquipItem>($"ID={Sword} EquipSlot=Weapon AttackPower=50 DefensePower=5 Critical=1 HP=9 NormalMonsterAddDamageRatio=1 EliteMonsterAddDamageRatio=1 BossMonsterAddDamageRatio=1 FixedDamage=3 FixedDamageAbsorption=3");
        Rows.Set<TBL.EnumStat.Info>([.. Const.ItemEnchant.StatTypes.Select(static type => $"Type={type} UiType=1")]);
        // The recipe now makes the sword instead of the broth, so that the bench describes a piece
        // of equipment with its values.
        Rows.Set<MakeInfo>($"ID=1 MakeItemType=Etc SubCategoryType=Potion isShow=true MaterialContentsUseLinkID=2 Count=5 CompleteItemID={Sword} CompleteItemCount=1");
        var bench = UIForgePage.OpenContent<UIItemMakingScene>()!;
        Frames(3);
        PressFirst(bench, "PrefabItemSlot");
        Frames(3);
        var about = bench.Transform.Find(Chosen + "About")!.Owner.GetComponent<ScrollView>()!;
        // The view is moved by hand before the goods change. A refresh that put it back to another
        // position would show in the check below.
        about.VerticalPosition = 0;
        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.UpdateGoods);
        Frames(3);
        Assert.Equal(0, about.VerticalPosition, 0.01f);
    }

    [Theory]
    [InlineData(0, 0, false)]
    [InlineData(1, 0, true)]
    [InlineData(0, 1, true)]
    public void What_was_done_for_a_piece_is_bartered_away_only_after_a_question(int option, short enchantment, bool asks)
    {
        Rows.Set<TBL.PlayerTable.InventoryExpand>("InventoryCount=60");
        // Link 1 now leads to the sword, which makes the piece in the inventory the material of
        // the barter.
        Rows.Set<ContentsUseLink>($"ID=1 TradeableItemID={Sword}");
        Rows.Set<TBL.ItemOptionOpen.OpenExpInfo>("Grade=2 OpenNeedEXP=20");
        Rows.Set<TBL.ItemConvert.CategoryInfo>("CategoryID=1 CategoryType=General");
        Rows.Set<TBL.ItemConvert.ConvertInfo>($"ID=1 Category=General ConvertTime=9 DefaultProb=1 SuccessProb=1 MaterialContentsUseLinkID=1 ItemCount=1 ConvertItemID={Broth} ConvertItemCount=1");
        // Each case sets at most one of the two, so an opened option and an enchantment must each
        // be reason enough for the question.
        Player.inventory[0].option_open_value_id[0] = option;
        Player.inventory[0].enchant_level = enchantment;
        var barter = Manager.OpenUIScene<UIItemConvertScene>()!;
        barter.SetDivisionDataSheet("ConvertInfo");
        Frames(3);
        PressFirst(barter, "itemConvertListSlot");
        Click(barter, "Body/Content/Parts/Bench/Chosen/Foot/BtnBarter");
        Assert.Equal(asks, Manager.IsAsking);
        // Without a question the barter starts at once and the stop button appears; with one it
        // must not have started yet.
        Assert.NotEqual(asks, barter.Transform.Find("Body/Content/Parts/Bench/Chosen/Foot/BtnStop")!.Owner.Active);
    }

    [Fact]
    public void Who_has_bought_gold_sees_that_he_can_pay()
    {
        Player.cost[0].value = 0;
        var anvil = UIForgePage.OpenContent<UIItemEnchantScene>()!;
        anvil.SetMainItemSlot(Player.inventory[0]);
        Frames(2);
        var price = anvil.Transform.Find(Chosen + "Foot/BtnEnchant/Label")!.Owner.GetComponent<TextGraphic>()!;
        // The colour is kept from the time without gold, so the test needs no knowledge of which
        // colours the screen uses.
        var tooMuch = price.Color;
        // The test sends no event here; the label has to notice the new amount within two frames.
        Player.cost[0].value = 1000;
        Frames(2);
        Assert.NotEqual(tooMuch, price.Color);
    }

    [Theory]
    [InlineData(0, 1, "50 > 52 (+2)", 1)]
    [InlineData(2, 1, "55 > 52 (-3)", -1)]
    [InlineData(1, 1, "52 > 52 (+0)", 0)]
    [InlineData(2, 3, "55 > 55 (+0)", 0)]
    public void What_a_blow_takes_does_not_look_like_a_gain(int before, int after, string shown, int sign)
    {
        Rows.Set<TBL.EnumStat.Info>("Type=AttackPower UiType=1");
        Rows.Set<ItemEnchantGroup>("ID=1 ItemEnchantInfoID=1 EnchantCostGroupID=1 EnchantStatGroupID=1 EnchantStatApplyType=Add");
        // The sums are cut to whole numbers before they are compared. 50 + 2.9 shows 52, 50 + 5.2
        // and 50 + 5.7 both show 55. Going from level 2 to 3 therefore counts as no change, and
        // from 2 to 1 as -3.
        Rows.Set<ItemEnchantStat>("ID=1 EnchantStatGroupID=1 EnchantLv=1 AttackPower=2.9", "ID=2 EnchantStatGroupID=1 EnchantLv=2 AttackPower=5.2", "ID=3 EnchantStatGroupID=1 EnchantLv=3 AttackPower=5.7");
        var attack = EnchantStat.Between(Player.inventory[0], before, after).Last();
        Assert.Equal((shown, sign), ($"{attack.Before} > {attack.After} {attack.Gain}", MathF.Sign(attack.Change)));
    }

    [Fact]
    public void A_blueprint_saves_material_only_for_the_recipe_that_it_lies_on()
    {
        var held = new ItemTotalCounts(countsWorn: true);
        // The counts have to be taken before the recipe is built, which works out from them how
        // many can be made.
        held.Update();
        var recipe = new ItemMakeData(MakeInfo.Map_[1], Item.Map_[Broth], held);
        // Nine salt at 5 each are enough for one.
        Assert.Equal((5, 1), (recipe.needConsumeMaterialList[0].needCount, recipe.canMakeCount));
        // The blueprint saves 0.3, so the factor is 0.7: 5 * 0.7 = 3.5 becomes 4, and nine salt
        // are enough for two.
        recipe.Reduce(1 - MakePaper.Map_[Paper].MaterialReduceRatio);
        Assert.Equal((4, 2), (recipe.needConsumeMaterialList[0].needCount, recipe.canMakeCount));
        // The factor applies to the full 5, not to the 4 from before: 4.5 becomes 5, so nothing is
        // saved and the material does not count as reduced.
        recipe.Reduce(0.9f);
        Assert.False(recipe.needConsumeMaterialList[0].IsReduced);
        // A factor of 1 brings back the full need and with it the single piece.
        recipe.Reduce(1);
        Assert.Equal(1, recipe.canMakeCount);
    }

    [Theory]
    [InlineData(5, 0, 6)]
    [InlineData(7, 1, 8)]
    [InlineData(6, -1, 0)]
    public void A_piece_of_material_has_to_be_enchanted_just_so(short level, int condition, int made)
    {
        Rows.Set<MakeEnchantCondition>("MakeEnchantConditionID=1 CostValue=1|2|3 InputEnchantValue=5|7|9 OutputEnchantValue=6|8|10");
        var row = MakeEnchantCondition.Map_[1];
        // The level must be equal to one of the listed values. Level 7 is found at index 1, and
        // the output at that index is 8; level 6 lies between two entries and gives -1, which must
        // not be used as an index.
        var found = row.FindIndex(new t_equip_item { item_id = Sword, enchant_level = level });
        Assert.Equal((condition, made), (found, found < 0 ? 0 : row.OutputEnchantValue[found]));
    }

    [Fact]
    public void What_one_may_regret_is_named_by_its_lowest_grade()
    {
        // The limit shuts out its own grade: grade 2 may be chosen automatically, grade 3 may not.
        Rows.Set<TBL.ConstTable.Const>("ID=Weapon_itemAutoSelection_Exclusive Value=3");
        Assert.Equal((true, false), (ForgeUtility.IsValidGarde_AutoSelect(Player.inventory[0]), ForgeUtility.IsValidGarde_AutoSelect(Player.inventory[1])));
        Assert.Equal("", ForgeUtility.GetWarningMsg([Player.inventory[0]]));
        // One more than the number of line breaks is the number of lines. The piece of grade 3
        // turns the empty text into four lines.
        Assert.Equal(4, ForgeUtility.GetWarningMsg(Player.inventory).Count(static sign => sign == '\n') + 1);
    }

    [Fact]
    public void A_workshop_takes_nothing_rare_or_locked_by_itself()
    {
        Rows.Set<TBL.ConstTable.Const>("ID=Weapon_itemAutoSelection_Exclusive Value=3");
        Player.inventory.Add(Piece(Sword));
        Player.inventory[0].is_lock = true;
        // Pieces of the same item get the same uid from Piece, so the new sword needs one of its
        // own. It is the only one left: the first is locked and the second is of grade 3.
        Player.inventory[2].item_uid = 5;
        Assert.Equal([5ul], ForgeUtility.FindSpare(Player.inventory).Select(static piece => piece.item_uid.Value));
    }

    /// <summary>Nothing else shows that a piece has options, which are lost with it.</summary>
    [Fact]
    public void What_a_workshop_has_chosen_is_marked_if_its_owner_has_put_something_into_it()
    {
        Rows.Set<TBL.ConstTable.Const>("ID=Weapon_itemAutoSelection_Exclusive Value=3");
        Player.inventory = [Piece(Sword), Piece(Sword)];
        (Player.inventory[0].item_uid, Player.inventory[0].option_open_value_id[0]) = (5, 1);
        var bench = UIForgePage.OpenContent<UIItemExtract>()!;
        Frames(2);
        bench.Owner.GetComponentsInChildren<Button>().Single(static button => button.Name == "BtnAuto").OnClick.Invoke();
        var chosen = bench.Transform.Find("Parts/Bench")!.Owner.GetComponentsInChildren<ItemSlot>().Where(static slot => slot.Item is not null).ToList();
        // Both swords are chosen, but only the one with an option is marked. Sorting by uid keeps
        // the check independent of the order in the slots.
        Assert.Equal([(5, true), (101, false)], chosen.Select(static slot => ((int)slot.GetItemUid().Value, slot.Transform.Find("Important")!.Owner.Active)).Order());
    }

    [Fact]
    public void Whoever_comes_for_one_piece_and_settles_the_new_options_of_another_has_that_one_before_him()
    {
        // The question whose button is pressed below needs this row for its kind and its buttons.
        Rows.Set<TBL.MessagePopupTable.MessagePopup>("PopUpID=7001000 PopUpType=Type_4 ButtonGroupType=NoOrYes");
        Rows.Set<EquipItem>($"ID={Sword} EquipSlot=Weapon LineOptionGroup=1 UseOptionChange=true", $"ID={FineSword} EquipSlot=Weapon LineOptionGroup=1 UseOptionChange=true");
        var (offered, wanted) = (Player.inventory[0], Player.inventory[1]);
        offered.option_open_value_id = [1];
        // Option 2 is waiting to replace option 1 on the first piece. The record must exist before
        // the bench opens, because the bench is opened for the other piece.
        Player.equipmentOptionChangeInfoList = [new t_equip_item_option_open_change_info { item_uid = offered.item_uid, option_open_value_id = [2] }];
        var bench = UIForgePage.OpenContent<UIItemOptionOpenScene>()!;
        bench.SetMainItemSlot(wanted);
        Frames(2);
        Scenes.FindComponents<Button>().Find(static button => button.Name == "BtnLeft")!.OnClick.Invoke();
        Assert.True(Manager.GetOpenedWidget<UIItemChoiceOptionPopup>());
        // The bench must hold the piece whose options are being settled, although the other one
        // was asked for.
        Assert.Equal(offered.item_uid, bench.Transform.Find("Parts/Bench/Head/Place/Slot")!.Owner.GetComponent<ItemSlot>()!.Item!.item_uid);
    }

    /// <summary>They lay over the next piece that was chosen.</summary>
    [Fact]
    public void Details_close_when_one_no_longer_only_looks()
    {
        var anvil = UIForgePage.OpenContent<UIItemEnchantScene>()!;
        Frames(3);
        // The toggle is picked by its parent's name; Single fails if a second one should match.
        var look = anvil.Owner.GetComponentsInChildren<Toggle>().Single(static toggle => toggle.Transform.Parent!.Name == "Look");
        look.IsOn = true;
        anvil.ShowItemDetailPopup(Player.inventory[0]);
        var details = anvil.forgeScene!.Transform.Find("Details")!.Owner;
        Assert.True(details.Active);
        // Turning the toggle off must be enough to hide the details; nothing else closes them
        // here.
        look.IsOn = false;
        Assert.False(details.Active);
    }

    [Fact]
    public void A_piece_without_sockets_asks_for_no_socket_to_be_chosen()
    {
        // The label is expected to show this number itself as its text.
        const string HasNone = "7200100";
        var bench = UIForgePage.OpenContent<UIItemGemEquipment>()!;
        bench.SelectEquipmentItem(Player.inventory[0]);
        Click(bench, Chosen + "Foot/BtnPay");
        Assert.Contains(Scenes.FindComponents<TextGraphic>(), static text => text.Text == HasNone);
    }

    /// <summary>
    /// Calls the button's handlers directly instead of going through Click, and throws if no button
    /// has that name.
    /// </summary>
    private static void PressFirst(Component screen, string row) => screen.Owner.GetComponentsInChildren<Button>().First(button => button.Name == row).OnClick.Invoke();

    /// <summary>
    /// The uid is 100 plus the item id, so two pieces of one item share it until a test changes
    /// one. The arrays are filled with default values because tests write into them by index; a
    /// piece made here has no sockets and no opened options.
    /// </summary>
    private static t_equip_item Piece(int id) => new() { item_id = id, item_uid = (ulong)(100 + id), gem_socket_type = new eItemGemColorType[2], gem_socket_item_id = new int[2], option_open_value_id = new int[3] };

    private static t_consume_item Stack(int id, int count, ulong uid) => new() { item_id = id, item_uid = uid, count = count };
}
