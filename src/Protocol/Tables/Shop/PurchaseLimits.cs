using DB.game;
using DB.game.pc.shared;
using Shared;

namespace TBL.Shop;

/// <summary>How often something may be bought, by whom, and when it counts anew. Weeks begin on Mondays.</summary>
public static class PurchaseLimits
{
    /// <summary>The day, week or month of a limit; none when it never counts anew.</summary>
    public static (DateTime Begin, DateTime End)? PeriodAt(this eShopPurchaseLimitType limit, DateTime now)
    {
        var today = now.Date;
        var monday = today.AddDays(-(((int)today.DayOfWeek + 6) % 7));
        var month = today.AddDays(1 - today.Day);
        return limit switch
        {
            eShopPurchaseLimitType.ServerDay or eShopPurchaseLimitType.CharacterDay => (today, today.AddDays(1)),
            eShopPurchaseLimitType.ServerWeek or eShopPurchaseLimitType.CharacterWeek => (monday, monday.AddDays(7)),
            eShopPurchaseLimitType.ServerMonth or eShopPurchaseLimitType.CharacterMonth => (month, month.AddMonths(1)),
            _ => null,
        };
    }

    /// <summary>Tells that no more can be bought. The code is also the number of the message.</summary>
    public static eSERVER_ERROR RefusalOf(this eShopPurchaseLimitType limit) => (eSERVER_ERROR)(limit switch
    {
        eShopPurchaseLimitType.Server => 5110120,
        eShopPurchaseLimitType.ServerDay => 5110130,
        eShopPurchaseLimitType.ServerWeek => 5110140,
        eShopPurchaseLimitType.ServerMonth => 5110150,
        eShopPurchaseLimitType.Character => 5110080,
        eShopPurchaseLimitType.CharacterDay => 5110090,
        eShopPurchaseLimitType.CharacterWeek => 5110100,
        eShopPurchaseLimitType.CharacterMonth => 5110110,
        _ => 5100080,
    });

    /// <summary>All characters of the account count together.</summary>
    public static bool IsOfAccount(this eShopPurchaseLimitType limit) => limit is >= eShopPurchaseLimitType.Server and < eShopPurchaseLimitType.Character;

    /// <summary>How often a product was bought in the present period; 0 for what has no limit.</summary>
    public static int Count(PCTables character, PCSharedTables account, eShopPurchaseLimitType limit, eCashShopCategoryType category, int id, DateTime now)
    {
        if (limit == eShopPurchaseLimitType.None) return 0;
        if (limit.PeriodAt(now) is var (begin, end))
            return limit.IsOfAccount() ? account.GetValidPurchaseLimitCount(category, id, begin, end) : character.GetValidPurchaseLimitCount(category, id, begin, end);
        return limit.IsOfAccount() ? account.GetPurchaseLimitCount(category, id) : character.GetPurchaseLimitCount(category, id);
    }
}
