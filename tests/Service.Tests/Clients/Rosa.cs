/*
 * Sets up three costume baskets, a recipe for a coat and two style levels, and the class that
 * tries them. Items, Coat and Start are rows that SmallWorld and Goods put into tables shared with
 * others, while SetRows fills the tables that belong to costumes alone.
 */
using TBL.Costume;
using TableRows = Protocol.Tests.Tables.Rows;

namespace Service.Tests;

/// <summary>The baskets of the small world, one recipe, and a ladder of two steps.</summary>
internal static class Rosa
{
    /// <summary>The class whose new characters come with tickets and cloth, and a bag that is full of them.</summary>
    public const eCharacterClassType Visitor = eCharacterClassType.Nimsa;

    /// <summary>
    /// SilkOfCoat is both what a Visitor brings and what the recipe takes, so one coat uses up all
    /// the silk.
    /// </summary>
    public const int Ticket = 5040, Silk = 5041, Button = 5042, CoatId = 5043, Tickets = 40, SilkOfCoat = 3, CertainAfter = 12;

    public const short Basket = 1, Closed = 2, ForOthers = 3, Recipe = 1;

    /// <summary>
    /// The group that the coat belongs to, by which baskets and recipe name it. That Tickets is 40
    /// too means nothing.
    /// </summary>
    private const int Coats = 40;

    /// <summary>
    /// Tickets and silk take one place each, as both stay below their stack of 99, and 14 hats fill
    /// the other places of the 16.
    /// </summary>
    private static readonly int[] s_hats = [.. Enumerable.Repeat(Goods.Hat, Goods.SmallBag - 2)];

    public static string[] Items =>
    [
        $"ID={Ticket} ItemGroupType=Consume Stack=99", $"ID={Silk} ItemGroupType=Consume Stack=99", $"ID={Button} ItemGroupType=Consume Stack=99", $"ID={CoatId} ItemGroupType=Costume",
    ];

    public static string Coat => $"ID={CoatId} ClassItemGroupID={Coats} EquipSlot=Clothes EquipClassType={Visitor}";

    /// <summary>
    /// Both lists need the same length and order: 40 tickets, 3 silk, then 1 for each hat.
    /// </summary>
    public static string Start => $"ClassType={Visitor} Inventory_ItemID={string.Join('|', [Ticket, Silk, .. s_hats])} Inventory_ItemCount={string.Join('|', [Tickets, SilkOfCoat, .. s_hats.Select(static _ => 1)])}";

    public static void SetRows()
    {
        const string Always = "SellPeriodStartDate=2000-01-01T00:00:00Z SellPeriodEndDate=2100-01-01T00:00:00Z CostumeCategory=Clothes IsClassItemGroup=1";
        TableRows.Set<CostumeGatchaBasicInfo>("InstantPurchaseID=7 FreeGatchaRefreshTime=1.00:00:00");
        // The first basket is open, the second closed in 2001, and the third is open but excludes
        // the class Visitor.
        TableRows.Set<CostumeGatcha>(
            $"GatchaID={Basket} CountGroupID=1 ObjectiveCostumeID={Coats} CostumeGatchaRandomID=1 FixedCounts={CertainAfter} {Always}",
            $"GatchaID={Closed} CountGroupID=2 ObjectiveCostumeID={Coats} CostumeGatchaRandomID=1 SellPeriodEndDate=2001-01-01T00:00:00Z",
            $"GatchaID={ForOthers} CountGroupID=3 ObjectiveCostumeID={Coats} CostumeGatchaRandomID=1 NonApplyClassType={Visitor} {Always}");
        // The second prize exists for nobody here, so it never comes.
        TableRows.Set<CostumeGatchaRandom>($"CostumeGatchaRandomID=1 GatchaTicketItemID={Ticket} RandomItemID={Button}|999 IsClassItemGroup=0|1 Quantity=2|1 Prob=1|1000");
        TableRows.Set<CostumeMake>($"CostumeMakeID={Recipe} CostumeCategory=Clothes CostumeID={Coats} IsClassItemGroup=1 MaterialID={Silk} Quantity={SilkOfCoat}");
        TableRows.Set<StyleLevelInfo>("StyleLevel=0", "StyleLevel=1 StyleGroup=1 MinExp=0 RewardID=302", "StyleLevel=2 StyleGroup=1 MinExp=50 RewardID=302");
    }
}
