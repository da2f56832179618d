/*
 * Checks which items each market tab lists and how the chosen ranges turn into limits for the
 * server and into a text. A test first chooses a category and a part, and then asks the search
 * what it lists or writes. Class, choice and ranges stay in the search between the calls, so their
 * order within a test matters.
 */
using TBL.ItemTable;
using TBL.Trade;

namespace Game.Tests.Features.Trade;

public sealed class SearchTests : MarketHost
{
    private const int FlawlessEmber = 360003, ChippedEmber = 360001;

    private static TradeSearch Search => InPlay.Of<TradeSearch>();

    [Theory]
    [InlineData(1, 1, Sword, true)]
    [InlineData(1, 2, Sword, false)]
    [InlineData(2, 6, TideGlass, true)]
    [InlineData(2, 5, Broth, false)]
    [InlineData(3, 11, FlawlessEmber, true)]
    [InlineData(3, 11, ChippedEmber, false)]
    [InlineData(3, 8, ChippedEmber, true)]
    public void A_tab_lists_what_can_be_traded_of_its_kinds(short category, short part, int item, bool isListed)
    {
        // Without a class the result depends on the tab and on the item alone.
        Search.Class = eCharacterClassType.None;
        Search.Choose(MainCategory.Map_[category], SubCategory.Map_[part]);
        Assert.Equal(isListed, Search.Lists(Item.Map_[item]));
    }

    [Fact]
    public void Ranges_count_where_the_category_has_them_and_the_top_means_all_above_it()
    {
        Search.Choose(MainCategory.Map_[1], SubCategory.Map_[1]);
        Assert.Equal("", Search.Write());
        // Keeps the limits as they are with no range set, to compare with later.
        var whole = Search.Bounds;
        // 20 is the top of the scale and means 20 or more. The upper limit therefore stays at the
        // scale's own maximum, and the text says 5~20+.
        Search.SetRange(TradeScale.Enchant, 5, 20);
        Search.SetRange(TradeScale.Sockets, 1, 1);
        // Grade has no part in Bounds. It narrows what Lists accepts, which is why the sword drops
        // out below.
        Search.SetRange(TradeScale.Grade, 3, 3);
        Assert.Equal(whole with { MinEnchant = 5, MinSockets = 1, MaxSockets = 1 }, Search.Bounds);
        Assert.Equal(TradeScale.Enchant.Limit, Search.Bounds.MaxEnchant);
        Assert.EndsWith("Rare</color>, Enchant 5~20+, Sockets 1", Search.Write());
        Assert.False(Search.Lists(Item.Map_[Sword]));

        // This category has neither enchants nor sockets, so those ranges no longer count, while
        // the grade stays.
        Search.Choose(MainCategory.Map_[2], SubCategory.Map_[5]);
        Assert.Equal(whole, Search.Bounds);
        Assert.EndsWith("Rare</color>", Search.Write());
    }

    [Fact]
    public void Everything_that_can_be_traded_stands_under_a_tab()
    {
        Search.Class = eCharacterClassType.None;
        // Starts with every tradeable row and strikes out whatever some tab lists. What is left
        // over at the end could not be found by any player.
        var missing = Item.Array_.Where(static row => row.Tradeable).ToHashSet();
        var guardians = TBL.Guardian.Guardian.Array_.Where(static row => row.Tradeable).ToHashSet();
        foreach (var category in MainCategory.Array_)
            foreach (var part in SubCategory.Array_.Where(part => part.SubCategoryGroupID == category.SubCategoryGroupID))
            {
                Search.Choose(category, part);
                missing.RemoveWhere(Search.Lists);
                guardians.RemoveWhere(Search.Lists);
            }
        // Compares the numbers, so that a failure names the rows that stand under no tab.
        Assert.Empty(missing.Select(static row => row.ID));
        Assert.Empty(guardians.Select(static row => row.ID));
    }
}
