/*
 * Maps the value kinds of a cost display to currencies, for callers that must know whether a price
 * is shown and in what.
 */
namespace Game;

public static class ValueTypeEx
{
    /// <summary>The currency that a cost display shows; false when it shows none.</summary>
    public static bool IsCostType(this UINumberPlayerCost.NumberValueType valueType, out eCostType costType)
    {
        costType = valueType switch
        {
            UINumberPlayerCost.NumberValueType.Gold => eCostType.Gold,
            UINumberPlayerCost.NumberValueType.BonusCash => eCostType.BonusCash,
            UINumberPlayerCost.NumberValueType.HonorPoint => eCostType.HonorPoint,
            UINumberPlayerCost.NumberValueType.ShopMileage => eCostType.ShopMileage,
            UINumberPlayerCost.NumberValueType.Cash => eCostType.Cash,
            _ => eCostType.None,
        };
        // None doubles as the mark for "no currency", so a new kind stays false until the switch
        // names it.
        return costType != eCostType.None;
    }
}
