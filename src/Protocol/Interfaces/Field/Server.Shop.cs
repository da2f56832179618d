/*
 * Purchases and claims made in a channel. Each call answers with an error code; rewards come back
 * in out parameters only where declared, and the other calls return the code alone.
 */
using OutGame;
using Shared;

namespace MultiGame;

/// <summary>What can be bought.</summary>
partial interface Server
{
    eSERVER_ERROR ItemShopBuyItem(eCashShopCategoryType category, int shopIndex, int wantBuyCount, out RewardInfo out_reward_info,
        out ShopGuardianGachaInfo shopGuardianGachaInfo);
    eSERVER_ERROR ShopInstantPurchase(int instantPurchaseID, short quantity);
    eSERVER_ERROR RequestMonthlyAmountItem(int shopIndex);
    eSERVER_ERROR BuyCostumeGacha(short iCount, short iGachaID, out RewardInfo out_reward_info, out RewardInfo fixed_reward_info);
    eSERVER_ERROR BuyCostumeGachaFree(short iGachaID, out RewardInfo out_reward_info);
    eSERVER_ERROR BuyExpansionInventory(byte buyAddCount);
}
