/*
 * Drives the bag page and the widgets around it: the sell tray, the sale and expansion popups, the
 * item details and the equipment list of a forge. The constructor fills the tables and the shared
 * player record, and a test changes these before it opens a page. Actions go through buttons,
 * toggles, pointer events, keys or game events, and frames are run afterwards so that the page can
 * catch up before it is read. The helpers at the end find cells by what the list shows at that
 * moment, so a cell should be looked up again after the list changes.
 */
using DB;
using DB.game;
using Engine.UI;
using Game.Tests.Ui;
using Protocol.Tests.Tables;
using TBL.ClientOnlyTable;
using TBL.ItemGemSocket;
using TBL.ItemTable;
using ZozivuVIR;

namespace Game.Tests.Features.Items;

public sealed class BagTests : UiHost
{
    /// <summary>
    /// These ids also serve as unique ids, unless a test gives a piece another one.
    /// </summary>
    private const int Sword = 1, OldSword = 2, Ring = 3, Ruby = 4, Opal = 5, Potion = 6, Salt = 7, Cloak = 8, Heirloom = 9;
    private const string Content = "Panel/Content/", Tabs = Content + "Tabs/", Kinds = Content + "Kinds/";

    private static PCTables Player => RecordHost.Player;

    public BagTests()
    {
        // Sword has the higher level and OldSword the higher attack, so ordering by level and by
        // attack give opposite results. Heirloom, Opal and Cloak lack IsSell and cannot be offered
        // for sale.
        Rows.Set<Item>(
            $"ID={Sword} Grade=2 ItemLevel=20 InventoryType=Weapon ItemGroupType=Equipment IsSell=true SellCostGold=40",
            $"ID={OldSword} Grade=1 ItemLevel=10 InventoryType=Weapon ItemGroupType=Equipment IsSell=true SellCostGold=20",
            $"ID={Ring} Grade=3 ItemLevel=5 InventoryType=Ring ItemGroupType=Equipment IsSell=true SellCostGold=90",
            $"ID={Heirloom} Grade=1 ItemLevel=1 InventoryType=Ring ItemGroupType=Equipment",
            $"ID={Ruby} InventoryType=Gem ItemGroupType=Consume IsSell=true Stack=99 SellCostGold=5", $"ID={Opal} InventoryType=Gem ItemGroupType=Consume Stack=99",
            $"ID={Potion} InventoryType=Potion ItemGroupType=Consume IsSell=true Stack=99 SellCostGold=3", $"ID={Salt} InventoryType=MakeMaterial ItemGroupType=Consume IsSell=true Stack=99",
            $"ID={Cloak} InventoryType=CostumeBack ItemGroupType=Costume");
        Rows.Set<EquipItem>($"ID={Sword} EquipSlot=Weapon AttackPower=50", $"ID={OldSword} EquipSlot=Weapon AttackPower=70", $"ID={Ring} EquipSlot=Ring", $"ID={Heirloom} EquipSlot=Ring");
        Rows.Set<GemInfo>($"ID={Ruby} ColorType=Red GemGrade=2");
        Rows.Set<InventorySortType>("ItemInvenType=Weapon SubCategory=Weapon", "ItemInvenType=Ring SubCategory=Accessory", "ItemInvenType=Gem SubCategory=Gem",
            "ItemInvenType=Potion SubCategory=Consumable", "ItemInvenType=MakeMaterial SubCategory=MakeMaterial", "ItemInvenType=CostumeBack SubCategory=CostumeBack");
        // Each row holds the whole size reached at that step, not the places added, and the price
        // of that step alone.
        Rows.Set<TBL.PlayerTable.InventoryExpand>("AddCount=0 InventoryCount=60", "AddCount=1 InventoryCount=70 UseCostType=Gold UseCostValue=30",
            "AddCount=2 InventoryCount=80 UseCostType=Gold UseCostValue=40", "AddCount=3 InventoryCount=1200 UseCostType=Gold UseCostValue=50");
        // The tray takes three entries at most, few enough for a test to fill it.
        Rows.Set<TBL.ConstTable.Const>("ID=ITEM_SELL_MAX_COUNT Value=3");
        Player.inventory = [Piece(OldSword), Piece(Sword), Piece(Ring), Piece(Heirloom)];
        Player.consume_inventory = [Stack(Potion, 20), Stack(Ruby, 1), Stack(Salt, 2), Stack(Opal, 3)];
        Player.costume_inventory = [new t_costume_equip_item { item_id = Cloak, item_uid = Cloak }];
    }

    [Fact]
    public void Each_tab_lists_its_own_kinds_and_keeps_its_order()
    {
        var bag = Open();
        // The highest level first, until the player wants another order.
        Assert.Equal([Sword, OldSword, Ring, Heirloom], Listed(bag));
        // Four pieces and four stacks make 8; the costume is not counted. The size comes from the
        // row with AddCount 0.
        Assert.Equal(("8", "60"), (TextOf(bag, Content + "Sums/Room/Used"), TextOf(bag, Content + "Sums/Room/Most")));
        bag.SortTab((int)InventorySortData.EquipType._ATTACK, true);
        // OldSword leads with attack 70 against 50. The rings have no attack value, so their order
        // is not checked.
        Assert.Equal([OldSword, Sword], Listed(bag)[..2]);
        // A page that nobody opens leaves the choice alone.
        Frames(2);
        bag.Owner.SetActive(false);
        bag.Owner.SetActive(true);
        // The copy is made and switched off without being opened through the manager, and must not
        // write its own default over the saved order.
        Assets.Load<SceneObject>("UI_New/Widgets/UIInventoryEquipPage")!.Copy().SetActive(false);
        Assert.Equal((int)InventorySortData.EquipType._ATTACK, Preferences.GetInt("InvenEquipOrder"));
        Choose(bag, Kinds + "Equipment/Jewels");
        Assert.Equal([Ring, Heirloom], Listed(bag));

        Choose(bag, Tabs + "Supplies");
        // Sorting the ids downwards before comparing makes the check independent of the order in
        // the list: 7 and 6, whichever comes first.
        Assert.Equal([Salt, Potion], Listed(bag).Order().Reverse());
        Choose(bag, Kinds + "Supplies/Materials");
        Assert.Equal([Salt], Listed(bag));
        Choose(bag, Tabs + "Gems");
        Assert.Equal([Ruby, Opal], Listed(bag));
        Choose(bag, Tabs + "Costumes");
        // On this tab the sums change to the costumes alone, one of them, with no upper limit.
        Assert.Equal((Cloak, "1", "∞"), (Assert.Single(Listed(bag)), TextOf(bag, Content + "Sums/Room/Used"), TextOf(bag, Content + "Sums/Room/Most")));

        // The chosen order has to outlive the page, so the bag is closed and a new one opened.
        Manager.CloseUI(bag, true);
        Frames(1);
        Assert.Equal([OldSword, Sword], Listed(Open())[..2]);
    }

    [Fact]
    public void What_is_picked_up_appears_at_once()
    {
        var bag = Open();
        // The second Sword shares its item id with the first and differs only in its unique id, so
        // both must be listed. Adding to the record alone does not tell the page; the event does.
        Player.inventory.Add(Piece(Sword, uid: 77));
        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.UpdateInventory);
        Frames(2);
        Assert.Equal([Sword, Sword, OldSword, Ring, Heirloom], Listed(bag));
    }

    /// <summary>One plays on beside the bag.</summary>
    [Fact]
    public void A_new_level_offers_what_could_not_be_worn_before()
    {
        // With a coefficient of 1 the attack counts fully as battle power, so the unworn Sword is
        // an improvement as soon as level 5 allows it.
        Rows.Set<TBL.EnumStat.Info>("Type=AttackPower BattlePowerCoefficientRatio=1");
        Rows.Set<EquipItem>($"ID={Sword} EquipSlot=Weapon AttackPower=50 RequireLv=5");
        (Player.character.level, Player.inventory) = (4, [Piece(Sword)]);
        var bag = Open();
        var dot = bag.Transform.Find("Panel/Foot/BtnBest/Dot")!.Owner;
        Assert.False(dot.ActiveSelf);
        // The level has to be in the record before the event is sent, since the event carries only
        // the number 1 and not the new level.
        Player.character.level = 5;
        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.PlayerLevelup, 1);
        Frames(3);
        Assert.True(dot.ActiveSelf);
    }

    [Fact]
    public void The_tray_takes_what_may_be_sold_from_the_end_of_the_list()
    {
        // The first piece is OldSword. Its lock keeps it out of the sale list, as the missing
        // IsSell does for Heirloom.
        Player.inventory[0].is_lock = true;
        Player.inventory.AddRange([Piece(Ring, uid: 70), Piece(Ring, uid: 71)]);
        // An enchanted ring is still listed and still picked by the button.
        Player.inventory[^1].enchant_level = 1;
        var bag = Open();
        Click(bag, "Panel/Foot/BtnSell");
        var tray = Manager.GetUI<UIItemSellWidget>()!;
        Assert.Equal([Sword, Ring, Ring, Ring], Listed(bag));
        // While the tray is open this button fills it. Three rings from the end of the list reach
        // the limit and bring 3 × 90 = 270, and Sword at the front stays out.
        Click(bag, "Panel/Foot/BtnBest");
        Frames(2);
        Assert.Equal((3, 0, "270"), (tray.GetSellCount(), tray.GetRemainSellItemCount(), TextOf(tray, Content + "Sum/Value")));
        // Sword could be sold, but the tray has no entry left, so it is refused.
        Assert.False(tray.AddSellList(Player.inventory[1]));

        // Another kind would hide what lies there, so the player is asked.
        var supplies = bag.Transform.Find(Tabs + "Supplies")!.Owner.GetComponent<QXToggle>()!;
        // A pointer click passes through the toggle's own check, which setting IsOn as Choose does
        // might not. The tab and the tray stay as they are until the player answers.
        supplies.OnPointerClick(new PointerEvent());
        Assert.Equal((eInvenTabType.EquipAll, 3), (bag.MainTabType, tray.GetSellCount()));
        // Pressing a piece that lies in the tray takes it out again.
        Press(bag, Ring);
        Assert.Equal(2, tray.GetSellCount());

        Manager.CloseUI(tray, true);
        Frames(2);
        // With the tray gone the locked and unsaleable pieces return: the four from the
        // constructor and the two added rings.
        Assert.Equal(6, Listed(bag).Length);
    }

    [Fact]
    public void What_is_worn_meanwhile_leaves_the_tray()
    {
        var bag = Open();
        Click(bag, "Panel/Foot/BtnSell");
        // OldSword brings 20 and Ring 90, hence 110. Once Ring is worn only the 20 remain.
        foreach (var id in (int[])[OldSword, Ring]) Press(bag, id);
        var tray = Manager.GetUI<UIItemSellWidget>()!;
        Assert.Equal("110", TextOf(tray, Content + "Sum/Value"));
        Move(inBag: eDirtyFlag.DELETE, worn: eDirtyFlag.INSERT);
        Assert.Equal((1, "20"), (tray.GetSellCount(), TextOf(tray, Content + "Sum/Value")));

        // Back in the bag it is not for sale.
        Move(inBag: eDirtyFlag.INSERT, worn: eDirtyFlag.DELETE);
        Assert.Equal((true, false), (IsForSale(OldSword), IsForSale(Ring)));

        // Putting on or taking off arrives as two records with the same unique id, one for the bag
        // and one for the worn pieces, each flagged with what happens to it. Assigning the table
        // hands these changes to the game.
        void Move(eDirtyFlag inBag, eDirtyFlag worn)
        {
            var (changes, inventory, equipment) = (PCTables.Create(), Piece(Ring), Piece(Ring));
            (inventory.eflag, equipment.eflag) = (inBag, worn);
            changes.inventory.Add(inventory);
            changes.equipment.Add(equipment);
            Global.DataManager.GameDataTable = changes;
            Frames(2);
        }

        // A cell without such a mark counts as not for sale, just like one whose mark is inactive.
        bool IsForSale(int id) => CellOf(bag, id).Transform.Find("ForSale") is { Owner.Active: true };
    }

    /// <summary>
    /// A count of 0 stands for a piece, anything above for a stack. Twenty potions bring the first
    /// warning and a single one does not; Ring with grade 3 brings the second, Sword with grade 2
    /// none. The last row locks the piece, and the popup must refuse it.
    /// </summary>
    [Theory]
    [InlineData(true, Potion, 20, 20070900, 0)]
    [InlineData(true, Potion, 1, 0, 0)]
    [InlineData(true, Sword, 0, 0, 0)]
    [InlineData(true, Ring, 0, 0, 20070051)]
    [InlineData(false, OldSword, 0, 0, 0)]
    public void A_sale_warns_of_what_one_may_regret(bool isPossible, int id, int count, int first, int second)
    {
        // Each message has its own id as text, so that Warning can read back which one is shown.
        // The texts must be initialised after the rows are set.
        Rows.Set<TBL.Message_UI.Message>("ID=20070900 Text=20070900", "ID=20070051 Text=20070051");
        UIExtension.TextExtension.InitMessageTables();
        t_item item = count > 0 ? Stack(id, count) : Piece(id);
        if (item is t_equip_item piece) piece.is_lock = !isPossible;
        var popup = Manager.OpenUI<UIItemSellPopup>(false)!;
        // The sum is handed in and not worked out from the item, so the number serves only to
        // check the separators.
        Assert.Equal(isPossible, popup.SetData([item], 1234567));
        if (!isPossible) return;
        Assert.Equal(("1,234,567", first, second), (TextOf(popup, "Box/Content/Sum/Value"), Warning("1"), Warning("2")));

        // Returns 0 for a hidden warning, which matches the zeros in the test data.
        int Warning(string number) => popup.Transform.Find("Box/Content/Warning" + number)!.Owner.ActiveSelf ? int.Parse(TextOf(popup, "Box/Content/Warning" + number)) : 0;
    }

    [Fact]
    public void All_steps_up_to_the_chosen_one_are_paid()
    {
        // One step is already bought, so the bag has 70 places and the next step costs 40.
        // Choosing one step further adds up both prices, 40 + 50 = 90, one more than the 89 gold
        // held.
        Player.character.inventory_expansion_count = 1;
        Player.cost = [new t_cost { type = eCostType.Gold, value = 89 }];
        var popup = Manager.OpenUI<UIInventoryExtensionPopup>(false)!;
        Frames(2);
        Assert.Equal(("70", "80", "89 / 40", true), Offer());
        Click(popup, "Box/Content/Steps/BtnPlus");
        Frames(2);
        Assert.Equal(("70", "1,200", "89 / 90", false), Offer());

        (string, string, string, bool) Offer() => (TextOf(popup, "Box/Content/Sizes/Now"), TextOf(popup, "Box/Content/Sizes/Then"),
            TextOf(popup, "Box/Content/Price/Value"), popup.Transform.Find("Box/Foot/BtnBuy")!.Owner.GetComponent<Button>()!.Interactable);
    }

    [Fact]
    public void Resting_on_an_item_tells_of_it_and_a_press_lets_one_act()
    {
        // A worn weapon gives the Sword something to be compared with, which is why the Worn panel
        // is expected.
        Player.equipment = [Piece(OldSword, uid: 99)];
        var bag = Open();
        var sword = CellOf(bag, Sword);
        sword.OnPointerEnter(new PointerEvent());
        // Details open only after the pointer has rested for a while, so a few frames would not
        // do.
        Frames(40);
        Assert.Equal((true, false, true), Details());
        sword.OnPointerExit(new PointerEvent());
        Frames(2);
        Assert.Null(Manager.GetUI<UIItemDetailWidget>());

        // A press keeps the details open and adds the foot with its buttons. Resting on Ring
        // afterwards must not replace them, so the foot is still there.
        Press(bag, Sword);
        CellOf(bag, Ring).OnPointerEnter(new PointerEvent());
        Frames(40);
        Assert.Equal((true, true, true), Details());
        // Escape closes one thing at a time: first the details, then the bag.
        Hand.Press(Key.Escape);
        Assert.Null(Manager.GetUI<UIItemDetailWidget>());
        Assert.NotNull(Manager.GetUI<UIInventoryEquipPage>());
        Hand.Press(Key.Escape);
        Assert.Null(Manager.GetUI<UIInventoryEquipPage>());

        (bool, bool, bool) Details()
        {
            var details = Manager.GetUI<UIItemDetailWidget>()!;
            return (IsShown("Right"), IsShown("Right/Foot"), IsShown("Worn"));

            bool IsShown(string part) => details.Transform.Find(part)!.Owner.ActiveSelf;
        }
    }

    [Fact]
    public void What_one_reads_of_an_item_stays_while_others_are_found()
    {
        var bag = Open();
        CellOf(bag, Sword).OnPointerEnter(new PointerEvent());
        Frames(40);
        // The new piece makes the list rebuild under the resting pointer, and that must not count
        // as leaving the cell.
        Player.inventory.Add(Piece(OldSword, uid: 70));
        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.UpdateInventory);
        Frames(5);
        Assert.Equal(5, Listed(bag).Length);
        Assert.NotNull(Manager.GetUI<UIItemDetailWidget>());
    }

    /// <summary>His page may stand beside the bag.</summary>
    [Fact]
    public void The_players_own_pieces_count_for_a_set_also_after_a_look_at_somebody_elses()
    {
        Rows.Set<TBL.EnumStat.Info>("Type=AttackPower UiType=1");
        // One piece completes this set, so the single worn Sword is enough for its bonus.
        Rows.Set<SetItem>("SetID=1 SetCount=1 StatType=AttackPower StatValue=5");
        Rows.Set<EquipItem>($"ID={Sword} EquipSlot=Weapon SetID=1");
        Player.equipment = [Piece(Sword, uid: 99)];
        var bag = Open();
        var details = Manager.OpenUI<UIItemDetailWidget>(false)!;
        // Empty tables stand for the other player, who wears nothing. The press on the own Sword
        // must go back to the own record, or the bonus would not be coloured as reached.
        details.SetPCTables(PCTables.Create());
        details.OpenDetailInfo(Piece(Sword, uid: 98), true, eWearingEquipmentType.Weapon, false, null, UIItemDetailWidget.ItemAnchor.Left, false);
        Press(bag, Sword);
        Assert.Equal(Palette.Good, details.Transform.Find("Right/Area/Viewport/Content/Set/Bonuses/Bonus/Value")!.Owner.GetComponent<TextGraphic>()!.Color);
    }

    [Fact]
    public void A_forge_chooses_from_worn_and_carried_pieces_of_one_kind()
    {
        Player.equipment = [Piece(OldSword, uid: 99)];
        var main = Engine.Scenes.FindComponents<UIMainWidget>()[0].GetParentLayer(EUILayer.Popup)!;
        var list = Assets.Load<SceneObject>("UI_New/Blocks/EquipmentList")!.Copy(main.Transform).GetComponent<UIEquipmentItemList>()!;
        list.SetCategory(eInvenItemType.Weapon);
        Frames(3);
        // The unique ids tell the two OldSwords apart: 99 is the worn one and comes before the
        // carried pieces.
        Assert.Equal([99, OldSword, Sword], list._equipItemList.Select(piece => (int)(ulong)piece.item_uid));
        // The callback narrows what the category lets through. No potion is a piece of equipment,
        // so that list is empty, and of the two rings only Ring passes.
        list.CheckAppendItemCallback = piece => piece.item_id == Ring;
        list.SetCategory(eInvenItemType.Potion);
        Frames(2);
        Assert.Equal(0, list.showItemCount);
        list.SetCategory(eInvenItemType.Ring);
        Frames(2);
        Assert.Equal(1, list.showItemCount);
    }

    /// <summary>
    /// A uid of 0 means that the item id is used instead. Pieces with the same id need different
    /// uids. The socket and option arrays are filled in here so that code reading them finds
    /// entries.
    /// </summary>
    private static t_equip_item Piece(int id, ulong uid = 0) => new()
    {
        item_id = id,
        item_uid = uid > 0 ? uid : (ulong)id,
        gem_socket_type = new eItemGemColorType[2],
        gem_socket_item_id = new int[2],
        option_open_value_id = new int[3],
    };

    private static t_consume_item Stack(int id, int count) => new() { item_id = id, item_uid = (ulong)id, count = count };

    /// <summary>
    /// Gives item ids in the order shown, so equal items appear as repeated numbers.
    /// </summary>
    private static int[] Listed(UIInventoryEquipPage bag) => [.. Cells(bag).Select(cell => cell.GetItemID())];

    /// <summary>
    /// The list consists of rows with several cells each. Rows are flattened into cells, and
    /// inactive cells are dropped so that the unused rest of a row is not counted.
    /// </summary>
    private static IEnumerable<ItemSlot> Cells(UIInventoryEquipPage bag) =>
        bag.Transform.Find(Content + "Items")!.Owner.GetComponent<ListView>()!.Shown.SelectMany(row => row.GetComponent<ItemSlotListItem>()!.mItemList).Where(cell => cell.Owner.ActiveSelf);

    /// <summary>
    /// Takes the first match when several cells show the same item, and throws when none is shown.
    /// </summary>
    private static ItemSlot CellOf(UIInventoryEquipPage bag, int id) => Cells(bag).First(cell => cell.GetItemID() == id);

    /// <summary>
    /// Calls the button's handlers directly, without a pointer position.
    /// </summary>
    private static void Press(UIInventoryEquipPage bag, int id) => CellOf(bag, id).Owner.GetComponent<Button>()!.OnClick.Invoke();

    /// <summary>
    /// The two frames let the list fill before a test reads it.
    /// </summary>
    private UIInventoryEquipPage Open()
    {
        var bag = Manager.OpenUI<UIInventoryEquipPage>(false)!;
        Frames(2);
        return bag;
    }

    private void Choose(UIInventoryEquipPage bag, string toggle)
    {
        bag.Transform.Find(toggle)!.Owner.GetComponent<Toggle>()!.IsOn = true;
        Frames(2);
    }
}
