using DB.game;
using DB.game.guild;
using TBL.GuildShop;

namespace Service;

// The shop that each member of a guild has for himself. He pays with his own lampstone.
internal sealed partial class Hand
{
    /// <summary>Deals new goods on a new day.</summary>
    public void RenewGuildShop()
    {
        if (FindGuild() != null) BeginGuildShop();
    }

    /// <summary>A new member finds something at once. What he had from his last guild today he finds again: else he could buy it twice.</summary>
    public void BeginGuildShop()
    {
        if (GuildShopInfo.Array_ is not [var shop, ..]) return;
        var today = deed.Now.Date + shop.AutoRefreshTime;
        if (today > deed.Now) today = today.AddDays(-1);
        if (Tables.guild_shop_refresh.update_date >= today) return;
        (Tables.guild_shop_refresh.GuildShopRefreshCount, Tables.guild_shop_refresh.update_date) = (0, deed.Now);
        DealGuildGoods();
    }

    /// <summary>Deals new goods for lampstone.</summary>
    public void ChangeGuildShop()
    {
        var shop = Need(GuildShopInfo.Array_.FirstOrDefault());
        Need(Tables.guild_shop_refresh.GuildShopRefreshCount < shop.DailyRefreshCount, eSERVER_ERROR.GUILD_SHOP_DAILY_REFRESH_COUNT);
        PayLampstone(shop.RefreshUsePersonalMineralValue);
        Tables.guild_shop_refresh.GuildShopRefreshCount++;
        DealGuildGoods();
    }

    public void OpenGuildGoods(int place)
    {
        Need(FindGuild() != null, eSERVER_ERROR.GUILD_SHOP_FAILURE_NOT_A_MEMBER);
        Need(Tables.guild_shop_product_list.Find(row => row.InnerIndex == place)).is_open = true;
    }

    public void BuyGuildGoods(int product)
    {
        var offer = Need(Tables.guild_shop_product_list.Find(row => row.GuildShopProductID == product && row is { is_open: true, is_purchase: false }));
        var row = Need(GuildShopItem.Map_.GetValueOrDefault(product));
        PayLampstone(row.UsePersonalMineralValue);
        Need(Give(product, row.SellCount), eSERVER_ERROR.INVENTORY_FULL);
        offer.is_purchase = true;
    }

    private void PayLampstone(int price)
    {
        var guild = Need(FindGuild(), eSERVER_ERROR.GUILD_SHOP_FAILURE_NOT_A_MEMBER);
        var member = deed.Change(guild, eGuildUpdateType.MemberUseMineral, Uid).Thing.Member(Uid)!;
        Need(member.character_mineral >= price, eSERVER_ERROR.NOT_ENOUGH_RESOURCE);
        member.character_mineral -= price;
    }

    /// <summary>Each kind once: a purchase names its kind, not its place.</summary>
    private void DealGuildGoods()
    {
        var left = GuildShopItem.Array_.ToList();
        Tables.guild_shop_product_list.Clear();
        for (var place = 0; place < GuildShopInfo.Array_[0].SellItemValue && left.Count > 0; place++)
        {
            var grades = GuildShopItemGrade.Array_.Where(grade => left.Exists(item => item.Grade == grade.Grade)).ToArray();
            var grade = Draw(grades, static row => row.Prob)?.Grade;
            if (Draw(left.Where(item => grade == null || item.Grade == grade).ToArray(), static row => row.Prob) is not { } item) return;
            left.Remove(item);
            Tables.guild_shop_product_list.Add(new t_guild_shop_product { InnerIndex = place, GuildShopProductID = item.ID, update_date = deed.Now });
        }
    }

    private T? Draw<T>(T[] rows, Func<T, int> weight) where T : class
    {
        var drawn = deed.Random.Next(Math.Max(1, rows.Sum(weight)));
        return Array.Find(rows, row => (drawn -= weight(row)) < 0);
    }
}
