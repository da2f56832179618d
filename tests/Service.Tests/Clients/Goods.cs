/*
 * Describes hats, costumes, scrolls, snacks and crates by table rows, and adds up what a character
 * owns, so that a test can compare the sum before and after a trade. Worth takes the money, the
 * paid places in the bag and each item from Of, priced by WorthOf. Those prices repeat the numbers
 * in the rows, so a price has to change in both places.
 */
using DB.game;
using TBL.Drop;
using TBL.ItemTable;
using TBL.PlayerTable;
using TBL.Shop;
using TableRows = Protocol.Tests.Tables.Rows;

namespace Service.Tests;

/// <summary>
/// Things of the small world that are worth the same whatever is done with them: sold, bought, unpacked or taken apart. So nobody
/// ever gets richer or poorer by them.
/// </summary>
internal static class Goods
{
    public const int Hat = 5010, HeavyHat = 5011, Cloak = 5012, Lantern = 5013, Scroll = 5014, Snack = 5015, Crate = 5016, Offer = 7, Pack = 8;

    /// <summary>The class whose new characters carry all of this.</summary>
    public const eCharacterClassType Trader = eCharacterClassType.Quenlor;

    /// <summary>
    /// Nine of a thing with stacks of 4 need three places: 4, 4 and 1.
    /// </summary>
    public const int SizeOfStack = 4, SmallBag = 16, LargeBag = 20;

    /// <summary>What two more places in the bag cost.</summary>
    public const int Step = 10;

    public static string[] Items =>
    [
        $"ID={Hat} ItemGroupType=Equipment IsSell=1 SellCostGold=11", $"ID={HeavyHat} ItemGroupType=Equipment IsSell=1 SellCostGold=11",
        $"ID={Cloak} ItemGroupType=Costume", $"ID={Lantern} ItemGroupType=Costume",
        $"ID={Scroll} ItemGroupType=Consume InventoryType=TransportationScroll Stack={SizeOfStack}",
        $"ID={Snack} ItemGroupType=Consume IsSell=1 SellCostGold=2 Stack={SizeOfStack}",
        $"ID={Crate} ItemGroupType=Consume ItemUseType=PackageItem Stack={SizeOfStack}",
    ];

    /// <summary>
    /// The second hat asks for level 50, while the level rows of SmallWorld end at 3.
    /// </summary>
    public static string[] Equipment => [$"ID={Hat} EquipSlot=Armor", $"ID={HeavyHat} EquipSlot=Armor RequireLv=50"];

    public static string Package => $"ID={Crate} Item={Hat}|{Snack} Quantity=1|2";

    /// <summary>
    /// The lists run side by side, one count for each item. What lies in the bag comes to 11 + 11 +
    /// 13 + 13 + 9 + 18 + 135 = 210.
    /// </summary>
    public static string Start =>
        $"ClassType={Trader} Initialize_ItemID={Hat} Inventory_ItemID={Hat}|{HeavyHat}|{Cloak}|{Lantern}|{Scroll}|{Snack}|{Crate} Inventory_ItemCount=1|1|1|1|9|9|9 CostType=Gold|BonusCash CostValue=100|100";

    public static string[] Constants => ["ID=2802 Value=5", "ID=2803 Value=30", "ID=2807 Value=2"];

    public static void SetRows()
    {
        TableRows.Set<Costume>($"ID={Cloak} EquipSlot=Back DismantleDropID=13", $"ID={Lantern} EquipSlot=Back DismantleDropID=13", Rosa.Coat);
        TableRows.Set<InstantPurchase>($"ID={Offer} GoodsItemID={Snack} QuantityType=Adjust Quantity=9 CostType=Gold CostValue=2", $"ID={Pack} GoodsItemID={Snack} QuantityType=Fixed Quantity=5 CostType=Gold CostValue=2");
        // Both steps must cost Step, since Worth counts each expansion as that much.
        TableRows.Set<InventoryExpand>($"AddCount=0 InventoryCount={SmallBag}", $"AddCount=1 InventoryCount=18 UseCostType=BonusCash UseCostValue={Step}", $"AddCount=2 InventoryCount={LargeBag} UseCostType=BonusCash UseCostValue={Step}");
    }

    /// <summary>
    /// Least and most are equal, so taking a costume apart gives exactly the 13 that WorthOf counts
    /// for it.
    /// </summary>
    public static string Drop => "ID=13 CostType=Gold CostMin=13 CostMax=13";

    /// <summary>
    /// A list left out here would make its items vanish from Worth as soon as something moved
    /// there.
    /// </summary>
    public static IEnumerable<t_item> Of(PCTables tables) => [.. tables.equipment, .. tables.inventory, .. tables.consume_inventory, .. tables.costume_equipment, .. tables.costume_inventory];

    /// <summary>All that a character has, in gold.</summary>
    public static long Worth(PCTables tables) =>
        tables.GetCostType(eCostType.Gold) + tables.GetCostType(eCostType.BonusCash) + tables.character.inventory_expansion_count * Step
        + Of(tables).Sum(static item => WorthOf(item.item_id) * (item is t_consume_item stack ? stack.count : 1));

    /// <summary>
    /// A crate holds one hat and two snacks: 11 + 2 * 2 = 15. Whatever has no price of its own,
    /// such as a scroll, counts as 1.
    /// </summary>
    private static long WorthOf(int item) => item switch
    {
        Hat or HeavyHat => 11,
        Cloak or Lantern => 13,
        Snack => 2,
        Crate => 15,
        _ => 1,
    };
}
