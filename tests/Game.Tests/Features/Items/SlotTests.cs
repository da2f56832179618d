/*
 * Checks item slots, reward slots and currency balances against a few table rows written in the
 * constructor. The tests copy a shipped block, fill it, and compare the names of its active
 * children, which Shown sorts and joins, or the text of its number fields. Comparisons with worn
 * equipment and balances read the shared RecordHost.Player, so a test sets that record before it
 * fills the slot or raises the event.
 */
using DB;
using DB.game;
using Engine.UI;
using Game.Tests.Ui;
using Protocol.Tests.Tables;
using TBL.CostTable;
using TBL.ItemTable;

namespace Game.Tests.Features.Items;

public class SlotTests : UiHost
{
    private const int Potion = 5, Sword = 6, BetterSword = 7;

    private static PCTables Player => RecordHost.Player;

    public SlotTests()
    {
        // Sword is the one row without Tradeable, which is what brings up its NotTradeable mark.
        Rows.Set<Item>(
            $"ID={Potion} Stack=99 Tradeable=true ItemGroupType=Consume", $"ID={Sword} Stack=1 ItemGroupType=Equipment", $"ID={BetterSword} Stack=1 Tradeable=true ItemGroupType=Equipment");
        // BetterSword has 490 more attack power than Sword but asks for level 20, so strength and
        // the right to wear it can be tested apart.
        Rows.Set<EquipItem>(
            $"ID={Sword} EquipSlot=Weapon EquipClassType=Nimsa AttackPower=10", $"ID={BetterSword} EquipSlot=Weapon EquipClassType=Nimsa AttackPower=500 RequireLv=20");
        Rows.Set<Cost>("CostType=Gold", "CostType=HonorPoint IsMaxCountDisplay=true MaxCount=5000");
        // The coefficient makes attack power count towards battle power; the Better mark depends
        // on it.
        Rows.Set<TBL.EnumStat.Info>("Type=AttackPower BattlePowerCoefficientRatio=1");
        (Player.character.class_type, Player.character.level) = (eCharacterClassType.Nimsa, 20);
    }

    [Fact]
    public void A_slot_shows_what_the_new_thing_is_and_nothing_of_the_last()
    {
        // One slot is filled four times. Each expected string names the marks in full, so one left
        // over from an earlier filling would fail the test.
        var slot = Make<ItemSlot>("ItemSlot");
        var worn = Piece(Sword);
        Player.equipment = [worn];
        var better = Piece(BetterSword);
        better.enchant_level = 3;
        slot.SetItemSloatData(better, false, null, bCompareValue: true, eSlotState.eSellItem);
        Assert.Equal("Better Enchant ForSale", Shown(slot));
        Assert.True(slot.Transform.Find("Icon")!.Owner.Active);

        // Without comparison and sell state, Better and ForSale must go. The sword belongs to
        // Nimsa, so asking for Kesso brings OtherClass, and the dimming adds Shade.
        slot.SetItemSloatData(better, false, null, classType: eCharacterClassType.Kesso);
        slot.SetDimmed(true);
        Assert.Equal("Enchant OtherClass Shade", Shown(slot));

        // The new filling also lifts the shade. The worn piece is compared with itself and so is
        // not better.
        slot.SetItemSloatData(worn, true, null, bCompareValue: true);
        Assert.Equal("NotTradeable", Shown(slot));

        slot.SetItemSloatData(new t_consume_item { item_id = Potion, count = 1234 }, false, null);
        Assert.Equal(("Count", "1,234"), (Shown(slot), TextOf(slot, "Count")));
        // After a consumable the slot must no longer hand out the equipment it held before, so
        // Item is null.
        Assert.Equal((Potion, eItemGroupType.Consume, (t_equip_item?)null), (slot.GetItemID(), slot.GetItemType(), slot.Item));
    }

    [Fact]
    public void Better_is_what_has_more_power_than_the_piece_in_its_place()
    {
        (Player.character.level, Player.equipment) = (1, [Piece(Sword)]);
        // The player is at level 1 and the piece needs 20, yet it is marked Better: the comparison
        // does not ask whether it can be worn already.
        var slot = Make<ItemSlot>("ItemSlot");
        slot.SetItemSloatData(Piece(BetterSword), false, null, bCompareValue: true);
        Assert.Equal("Better", Shown(slot));
        // With nothing worn in its place there is nothing to beat, and the mark stays away.
        Player.equipment = [];
        slot.SetItemSloatData(Piece(BetterSword), false, null, bCompareValue: true);
        Assert.Equal("", Shown(slot));
    }

    [Fact]
    public void A_lock_is_seen_wherever_the_piece_is_shown()
    {
        var (one, other) = (Make<ItemSlot>("ItemSlot"), Make<ItemSlot>("ItemSlotSmall"));
        one.SetItemSloatData(Piece(Sword), false, null);
        other.SetItemSloatData(Piece(BetterSword), false, null);
        // The lock is announced by uid. Piece uses the item id as uid, so Sword means the piece in
        // the first slot and the second must stay unmarked.
        ItemMananger.onChangeEquipItemLockCallback!(Sword, true);
        Assert.Equal(("Locked", ""), (Shown(one), Shown(other)));
    }

    [Fact]
    public void A_reward_tells_more_of_what_it_shows_now()
    {
        var slot = Make<RewardItemSlot>("RewardSlot");
        slot.IsBigSizeItemCount = true;
        slot.SetRewardItemSlot(new t_local_item(Potion), 3);
        Assert.Equal((false, "3"), (IsShown("Slot/Count"), TextOf(slot, "BigCount")));
        // Equipment shows no number in either field, although a count of 3 is passed.
        slot.SetRewardItemSlot(new t_local_item(Sword), 3);
        Assert.Equal((false, false), (IsShown("Slot/Count"), IsShown("BigCount")));
        // A currency is written into the slot's own count with an x before it, even while
        // IsBigSizeItemCount is still set.
        slot.SetRewardItemSlot(eCostType.Gold, 12345);
        Assert.Equal(("x 12,345", false), (TextOf(slot, "Slot/Count"), IsShown("BigCount")));

        Click(slot, "Slot");
        Assert.NotNull(Manager.GetUI<UIItemToolTipWidget>());
        Manager.CloseItemToolTip();
        // A callback takes the place of the tooltip. Its localItem is null because the slot now
        // shows gold and must have forgotten the sword.
        slot.onClickSlotCallback = pressed => Assert.Null(pressed.localItem);
        Click(slot, "Slot");
        Assert.Null(Manager.GetUI<UIItemToolTipWidget>());

        // No item row has the id 99, so no tooltip may open.
        Manager.OpenItemTooltip(default, itemIndex: 99);
        Assert.Null(Manager.GetUI<UIItemToolTipWidget>());

        bool IsShown(string path) => slot.Transform.Find(path)!.Owner.Active;
    }

    [Theory]
    [InlineData(eCostType.Gold, "1,234,567")]
    [InlineData(eCostType.HonorPoint, "3/5000")]
    public void A_balance_is_kept_current(eCostType type, string expected)
    {
        var balance = Make<UIGoods>("Currency");
        // The balance is set up before the player has any cost rows, so the right text can come
        // only from the event. HonorPoint is shown against its MaxCount, as 3/5000, because its
        // row sets IsMaxCountDisplay.
        balance.Init(type);
        Player.cost = [new t_cost { type = eCostType.Gold, value = 1234567 }, new t_cost { type = eCostType.HonorPoint, value = 3 }];
        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.UpdateGoods);
        Assert.Equal(expected, TextOf(balance, "Value"));
    }

    private static t_equip_item Piece(int id) => new()
    {
        item_id = id,
        item_uid = (ulong)id,
        gem_socket_type = new eItemGemColorType[2],
        gem_socket_item_id = new int[2],
        option_open_value_id = new int[3],
    };

    private static T Make<T>(string block) where T : Component => Assets.Load<SceneObject>("UI_New/Blocks/" + block)!.Copy().GetComponent<T>()!;

    /// <summary>The marks and numbers, without the picture.</summary>
    private static string Shown(ItemSlot slot) =>
        string.Join(" ", slot.Transform.Children.Where(child => child.Owner.ActiveSelf).Select(child => child.Name).Where(name => name is not ("Grade" or "Icon" or "Level")).Order());
}
