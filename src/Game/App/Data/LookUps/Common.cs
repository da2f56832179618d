using DB;
using Game;

namespace UIExtension.Table;

/// <summary>Prices against what the character in play has.</summary>
public static class Common
{
    public static bool CheckPrice(eCostType costType, long price) => RecordHost.Player.GetCostType(costType) >= price;

    /// <summary>What to tell a player who has too little of a currency.</summary>
    public static Shared.eSERVER_ERROR ToErrorCode(eCostType costType) => costType switch
    {
        eCostType.BonusCash => Shared.eSERVER_ERROR.COST_SHORTAGE_BONUS_CASH,
        eCostType.Cash => Shared.eSERVER_ERROR.COST_SHORTAGE_CASH,
        _ => Shared.eSERVER_ERROR.COST_SHORTAGE_GOLD,
    };
}
