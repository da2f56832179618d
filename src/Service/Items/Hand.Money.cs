using DB.game;

namespace Service;

// Money. Whoever has too little ends the deed.
internal sealed partial class Hand
{
    public void Pay(eCostType type, long price)
    {
        Need(price >= 0 && Tables.GetCostType(type) >= price, ShortageOf(type));
        if (price > 0) Give(type, -(int)price);
        if (type == eCostType.Cash) Events.Spend((int)price);
    }

    /// <summary>What is more than a purse holds is lost.</summary>
    public void Give(eCostType type, int value)
    {
        var balance = Tables.cost.Find(cost => cost.type == type);
        if (balance == null) Tables.cost.Add(balance = new t_cost { type = type });
        balance.value = (int)Math.Clamp((long)balance.value + value, 0, MostOf(type));
        balance.update_date = deed.Now;
    }

    /// <summary>Pays for something that the character gives away; nobody gives it away for less.</summary>
    public void Earn(eCostType type, long value, eSERVER_ERROR otherwise)
    {
        Need(Tables.GetCostType(type) + value <= MostOf(type), otherwise);
        if (value <= 0) return;
        Give(type, (int)value);
        Tally(eAchievementType.Get_Cost_Quantity, value, (int)type);
    }

    private static eSERVER_ERROR ShortageOf(eCostType type) => type switch
    {
        eCostType.Gold => eSERVER_ERROR.COST_SHORTAGE_GOLD,
        eCostType.BonusCash => eSERVER_ERROR.COST_SHORTAGE_BONUS_CASH,
        eCostType.Cash => eSERVER_ERROR.COST_SHORTAGE_CASH,
        _ => eSERVER_ERROR.NOT_ENOUGH_RESOURCE,
    };

    private static int MostOf(eCostType type) => TBL.CostTable.Cost.Map_.GetValueOrDefault(type)?.MaxCount is > 0 and var limit ? limit : int.MaxValue;
}
