/*
 * Checks how the bag counts free places and what a drop offers a character. The constructor fills
 * small item and bag-size tables, and each test then sets the shared player record and asks its
 * methods directly, with no screen open. Four places are the limit throughout, because the single
 * expansion row gives that number. Tables have to be set before the calls that read them.
 */
using DB;
using DB.game;
using Protocol.Tests.Tables;
using TBL.CostTable;
using TBL.Drop;
using TBL.ExpTable;
using TBL.ItemTable;

namespace Game.Tests.Features.Items;

public class BagRoomTests : GameHost
{
    private const int Potion = 5, Sword = 6, Plate = 7, OtherPlate = 8, Unknown = 99;

    private static PCTables Player => RecordHost.Player;

    public BagRoomTests()
    {
        Rows.Set<Item>($"ID={Potion} Stack=99", $"ID={Sword} Stack=1 Grade=2 ItemGroupType=Equipment", $"ID={Plate} Stack=1 Grade=4 ItemGroupType=Equipment", $"ID={OtherPlate} Stack=1");
        Rows.Set<TBL.PlayerTable.InventoryExpand>("AddCount=0 InventoryCount=4");
    }

    /// <summary>
    /// A stack holds 99. With 95 held, 4 more fit, so adding 10 leaves 6 over for one new place,
    /// and 203 leaves 199 for three. Stacks of 90 and 50 take 9 + 49 = 58 together.
    /// </summary>
    [Theory]
    [InlineData(10, 1, 95)]
    [InlineData(4, 0, 95)]
    [InlineData(203, 3, 95)]
    [InlineData(60, 1, 90, 50)]
    [InlineData(58, 0, 90, 50)]
    [InlineData(99, 1, 99)]
    public void Stacks_are_filled_before_new_places_are_taken(int added, int places, params int[] held)
    {
        Hold(held);
        Assert.Equal(places, Player.CalculateAddItemSlotCount(new() { [Potion] = added }));
        // The fullest row reaches 1 + 3 = 4 places, which still fits, so a full bag is expected in
        // none of them.
        Assert.Equal(held.Length + places > 4, Player.CheckStorageIsFull(Potion, added));
        Assert.Equal(held.Sum(), Player.GetItemCountByStorage(Potion));
    }

    [Fact]
    public void A_bag_is_full_when_nothing_more_fits()
    {
        Hold(99, 99, 99);
        Assert.False(Player.CheckInventoryIsFull());
        // Counts of one item are added up first: 50 + 49 fills exactly the fourth place, while 50
        // + 50 needs two. Unknown has no item row and no count here, and takes no place.
        Assert.False(Player.CheckInventoryIsFull([Potion, Potion, Unknown], [50, 49], 0));
        Assert.True(Player.CheckInventoryIsFull([Potion, Potion], [50, 50], 0));
        Assert.True(Player.CheckStorageIsFull(Unknown, 1));

        // The sword takes the fourth place beside the three stacks, so zero more still fits but
        // one does not.
        Player.inventory = [new t_equip_item { item_id = Sword }];
        Assert.Equal((true, false, true), (Player.CheckInventoryIsFull(), Player.CheckInventoryIsFull(0), Player.CheckInventoryIsFull(1)));

        // No expansion row has AddCount 9. The inventory checks then answer not full, while the
        // storage check answers full.
        Player.character.inventory_expansion_count = 9;
        Assert.Equal((false, false, true), (Player.CheckInventoryIsFull(), Player.CheckInventoryIsFull(1), Player.CheckStorageIsFull(Potion, 1)));
    }

    [Fact]
    public void A_drop_tells_what_it_may_give_to_this_character()
    {
        Player.character.class_type = eCharacterClassType.Nimsa;
        Rows.Set<Costume>();
        Rows.Set<EquipItem>($"ID={OtherPlate} ClassItemGroupID=30 EquipClassType=Kesso", $"ID={Plate} ClassItemGroupID=30 EquipClassType=Nimsa");
        Rows.Set<Cost>("CostType=Gold");
        Rows.Set<Exp>("ID=Exp");
        // Potion comes up in both normal drops but is listed once, and Unknown, without an item
        // row, is left out. Of class group 30 only Plate fits a Nimsa.
        Rows.Set<NormalDrop>($"ID=10 ItemID={Sword}|{Potion}|{Unknown}", $"ID=11 ItemID={Potion}");
        Rows.Set<ClassDrop>("ID=20 ClassItemGroupID=30|31");
        Rows.Set<Drop>("ID=1 EXPMin=5 EXPMax=9 CostType=Gold NormalDropID=10|11 ClassDropID=20", "ID=2 EXPMin=5 EXPMax=9 CostType=Gold NormalDropID=11");

        var (items, costs, experience) = (new List<Item>(), new List<Cost>(), new List<Exp>());
        GameDataExtentions.AddItemReward(1, items, costs, experience);
        GameDataExtentions.AddItemReward(2, items, costs, experience);
        Assert.Equal([Sword, Potion, Plate], items.Select(item => item.ID));
        // Both drops give gold and experience: the cost is entered once, the experience once for
        // each drop.
        Assert.Equal((1, 2), (costs.Count, experience.Count));

        Rows.Set<TBL.MonsterTable.Monster>("Monster_ID=100 Drop_ID=1");
        Rows.Set<TBL.ReferenceMonsterTable.ReferenceTable>("ID=1 WorldType=Raid ZoneID=3 MonsterID=100", "ID=2 WorldType=Dungeon ZoneID=3 MonsterID=100|101");
        // Sword is already in the class list before the call and must not appear there twice.
        // Plate precedes it, with grade 4 against 2.
        var ofClass = new List<Item> { items[0] };
        GameDataExtentions.GetDungeonDropReward(true, 3, 0, items, ofClass);
        Assert.Equal([Potion], items.Select(item => item.ID));
        Assert.Equal([Plate, Sword], ofClass.Select(item => item.ID));
    }

    private void Hold(params int[] stacks) => Player.consume_inventory = [.. stacks.Select(count => new t_consume_item { item_id = Potion, count = count })];
}
