/*
 * Opens the barter, enchanting and gem pages on small tables and a local server that answers at
 * once, then puts the shop page over them and checks what is left when it closes: the way out, the
 * success sounds and the chosen tab. The constructor fills the tables and the player's inventory
 * before a page opens. Tests that do work first join the server through Connect, then start it
 * with Barter, Strike or SetGem, and advance the frames themselves. Listen gathers the names of
 * the sounds that begin meanwhile.
 */
using DB;
using DB.game;
using Engine.UI;
using Game.Tests.Ui;
using MultiGame;
using OutGame;
using Protocol.Tests.Tables;
using Shared;
using TBL.ItemGemSocket;
using TBL.ItemTable;

namespace Game.Tests.Features.Forge;

/// <summary>Another screen may open while the player is shown what his work has brought.</summary>
public sealed class WorkInterruptedTests : UiHost
{
    private const int Sword = 1, Broth = 3, Stone = 10, Ruby = 11;

    private readonly Workshop _workshop;

    private static PCTables Player => RecordHost.Player;

    public WorkInterruptedTests()
    {
        Rows.Set<Item>(
            $"ID={Sword} Grade=2 InventoryType=Weapon ItemGroupType=Equipment", $"ID={Broth} InventoryType=Potion ItemGroupType=Consume Stack=99",
            $"ID={Stone} ItemGroupType=Consume Stack=99", $"ID={Ruby} InventoryType=Gem ItemGroupType=Consume Stack=99");
        Rows.Set<EquipItem>($"ID={Sword} EquipSlot=Weapon AttackPower=50 ItemEnchantGroupID=1");
        // The enchant cost and the barter recipe both name their material through this link: ID 1
        // leads to the Stone, of which the player holds 9.
        Rows.Set<ContentsUseLink>($"ID=1 TradeableItemID={Stone}");
        Rows.Set<TBL.PlayerTable.InventoryExpand>("InventoryCount=60");
        Rows.Set<TBL.ItemEnchant.ItemEnchantGroup>("ID=1 ItemEnchantInfoID=1 EnchantCostGroupID=1");
        Rows.Set<TBL.ItemEnchant.ItemEnchantInfo>("ID=1 MaxEnchantTryCount=20 MaxEnchantLv=10");
        Rows.Set<TBL.ItemEnchant.ItemEnchantCost>("ID=1 EnchantCostGroupID=1 EnchantLv=1 RequireContentsUseLinkID=1 RequireItemQuantity=1 SuccessProb=0.5");
        Rows.Set<TBL.ItemConvert.CategoryInfo>("CategoryID=1 CategoryType=General");
        // One Stone becomes one Broth. The short ConvertTime lets a barter end within the frames a
        // test waits.
        Rows.Set<TBL.ItemConvert.ConvertInfo>($"ID=1 Category=General ConvertTime=0.01 DefaultProb=1 SuccessProb=1 MaterialContentsUseLinkID=1 ItemCount=1 ConvertItemID={Broth} ConvertItemCount=1");
        Rows.Set<GemInfo>($"ID={Ruby} ColorType=Red");
        Rows.Set<ColorTypeInfo>("ColorType=Red");
        // The sword has a single Red socket holding item 0, and the Ruby has the same colour, so
        // SetGem has a gem to offer for it.
        Player.inventory = [new t_equip_item { item_id = Sword, item_uid = 1, gem_socket_type = [eItemGemColorType.Red], gem_socket_item_id = [0], option_open_value_id = new int[3] }];
        Player.consume_inventory = [new t_consume_item { item_id = Stone, item_uid = 2, count = 9 }, new t_consume_item { item_id = Ruby, item_uid = 3, count = 9 }];
        _workshop = new Workshop();
    }

    /// <summary>The page waited for ever for the end of what it had shown, and he had to end the program.</summary>
    [Theory]
    [InlineData("barter")]
    [InlineData("anvil")]
    [InlineData("gems")]
    public void Who_comes_back_from_the_shop_can_leave(string work)
    {
        Finish(Connect());
        if (work == "barter") Barter();
        else if (work == "anvil") Strike();
        else SetGem();
        // Kept because the same page must still be current after the early attempt to leave, and
        // because Leave always taps the header of this page.
        var page = Manager.GetCurScene()!;
        Frames(8);
        // Only 8 frames after the work began its outcome is still being shown, so this tap must
        // not close the page.
        Leave();
        Assert.Equal(page, Manager.GetCurScene());
        Assert.NotNull(Manager.OpenUIScene<UIShopScene>());
        Frames(5);
        Manager.CloseScene(false, false);
        Frames(30);
        // Of the three kinds of work only the anvil has its result widget open after the return;
        // for "barter" and "gems" the expected value is false.
        Assert.Equal(work == "anvil", Manager.GetOpenedWidget<UIItemEnchantResultWidget>());
        // The result widget has to go before the page can be left; for the other two kinds of work
        // there is none to close.
        Manager.CloseUI<UIItemEnchantResultWidget>(true);
        Leave();
        // The first step leads from the gems back to the equipment.
        if (work == "gems") Leave();
        Assert.Null(Manager.GetCurScene());

        void Leave()
        {
            page.Header!.OnTapExit();
            Frames(25);
        }
    }

    /// <summary>Neither a look into the shop nor one at another piece is a success.</summary>
    [Theory]
    [InlineData("anvil", "Won's levelup")]
    [InlineData("gems", "Spark's chest")]
    public void A_success_is_heard_once(string work, string sound)
    {
        Finish(Connect());
        // The sound must be heard here first, otherwise its absence further down would prove
        // nothing.
        Assert.Contains(sound, Listen(150, work == "anvil" ? Strike : SetGem));
        Manager.OpenUIScene<UIShopScene>();
        Frames(5);
        Assert.DoesNotContain(sound, Listen(60, static () => Manager.CloseScene(false, false)));
        if (work != "gems") return;
        var bench = Scenes.FindComponent<UIItemGemEquipment>()!;
        // Taking the piece off the bench and laying the same one on again shows its filled socket
        // anew, which must not count as a fresh success.
        bench.SelectEquipmentItem(null);
        Frames(2);
        Assert.DoesNotContain(sound, Listen(5, () => bench.SelectEquipmentItem(Player.inventory[0])));
    }

    [Fact]
    public void A_barter_that_fails_does_not_sound_like_the_last_one_that_succeeded()
    {
        Finish(Connect());
        Assert.Contains("Won's reward", Listen(150, Barter));
        // The server still answers SUCCESS but with an empty reward list, so the page has to tell
        // failure from the missing items and not from the return code.
        _workshop.Fails = true;
        var heard = Listen(150, static () => Press(Manager.GetCurScene()!, "BtnBarter"));
        Assert.Contains("Lost's error", heard);
        Assert.DoesNotContain("Won's reward", heard);
    }

    [Fact]
    public void Who_looks_at_other_pieces_while_one_lies_on_the_anvil_still_does_after_a_look_into_the_shop()
    {
        var anvil = UIForgePage.OpenContent<UIItemEnchantScene>()!;
        Frames(2);
        anvil.SetMainItemSlot(Player.inventory[0]);
        var armour = anvil.GetComponentInChildren<UIEquipmentItemList>()!.FindCategoryToggle(UIEquipmentItemList.Category.Armor)!;
        // The sword on the anvil is a weapon, so the Armor tab differs from the one its own
        // category would suggest. If the page chose the tab by the piece when it is shown again,
        // this choice would be lost.
        armour.IsOn = true;
        Frames(2);
        Manager.OpenUIScene<UIShopScene>();
        Frames(5);
        Manager.CloseScene(false, false);
        Frames(5);
        Assert.True(armour.IsOn);
    }

    /// <summary>What begins to sound with something and in the frames after it.</summary>
    private HashSet<string> Listen(int frames, Action action)
    {
        // Sound objects present before the action are left out, so one still playing from an
        // earlier step is not taken for a new one.
        var before = Scenes.FindComponents<UISoundObject>();
        HashSet<string> heard = [];
        action();
        for (var i = 0; i < frames; i++)
        {
            Frames(1);
            // Looked at in each frame, because a short sound may begin and end before the last
            // one.
            heard.UnionWith(Scenes.FindComponents<UISoundObject>().Except(before).Select(static sound => sound.Name));
        }
        return heard;
    }

    private void Barter()
    {
        var barter = Manager.OpenUIScene<UIItemConvertScene>()!;
        // The list is filled from the sheet named here, so this comes before the frames and the
        // press on a list slot.
        barter.SetDivisionDataSheet("ConvertInfo");
        Frames(3);
        // Chooses the first recipe in the list; the tables hold only one.
        Press(barter, "itemConvertListSlot");
        Press(barter, "BtnBarter");
    }

    private void Strike()
    {
        var anvil = UIForgePage.OpenContent<UIItemEnchantScene>()!;
        anvil.SetMainItemSlot(Player.inventory[0]);
        Frames(2);
        Press(anvil, "BtnEnchant");
    }

    private void SetGem()
    {
        var bench = UIForgePage.OpenContent<UIItemGemEquipment>()!;
        bench.SelectEquipmentItem(Player.inventory[0]);
        Frames(2);
        // Pressing the socket card brings up the gems that can go into it, and these need the next
        // frames to appear.
        bench.Owner.GetComponentInChildren<GemSocketCard>()!.Owner.GetComponent<Button>()!.OnClick.Invoke();
        Frames(2);
        // Equipment slots are in the scene too; only a slot with a consumeItem can be the Ruby.
        var gem = Scenes.FindComponents<ItemSlot>().First(static slot => slot.consumeItem is not null);
        gem.OnClickCallback!(gem, true);
        Press(bench, "BtnPay");
    }

    /// <summary>
    /// Takes the first button of that name below the screen and throws if there is none, so a
    /// renamed button fails the test at the press.
    /// </summary>
    private static void Press(Component screen, string button) => screen.Owner.GetComponentsInChildren<Button>().First(other => other.Name == button).OnClick.Invoke();

    private System.Collections.IEnumerator Connect()
    {
        // Workshop takes the place of the game server for every later request of the pages.
        yield return Global.NetworkDevice.SetGameChannelRoomPrx(_workshop, localServer: true);
    }

    /// <summary>Whatever is tried succeeds, unless a barter is to fail.</summary>
    private sealed class Workshop() : LocalMultiGameServerPrx(null, Player, new(), new())
    {
        public bool Fails { get; set; }

        /// <summary>
        /// Returns a finished task, so the answer is there as soon as it is asked for. The Broth
        /// carries item_uid 4, which none of the pieces in the inventory uses.
        /// </summary>
        public override ValueTask<TwowayResponseObject_ItemConvertProcess__> ItemConvertProcess(int id, List<ItemUid>? pieces) => new(new TwowayResponseObject_ItemConvertProcess__
        {
            ret__ = eSERVER_ERROR.SUCCESS,
            out_reward_info = new RewardInfo { consumeItems = Fails ? [] : [new t_consume_item { item_id = Broth, item_uid = 4, count = 1 }] },
        });

        public override ValueTask<TwowayResponseObject_ItemEnchant__> ItemEnchant(ItemUid piece, List<ItemUIDInfo> stones, ItemUid scroll, ItemUid guard) =>
            new(new TwowayResponseObject_ItemEnchant__ { ret__ = eSERVER_ERROR.SUCCESS, out_result_type = eItemEnchantResultType.SuccessUp, out_result_value = 1 });

        public override ValueTask<TwowayResponseObject_ItemGemSocketEquipment__> ItemGemSocketEquipment(ItemUid piece, int socket, ItemUid gem) =>
            new(new TwowayResponseObject_ItemGemSocketEquipment__ { ret__ = eSERVER_ERROR.SUCCESS });
    }
}
