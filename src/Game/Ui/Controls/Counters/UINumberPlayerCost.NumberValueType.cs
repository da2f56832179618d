/*
 * Lists the choices that UINumberPlayerCost turns into a currency while its own _costType is None.
 */
namespace Game;

[Waiting("For screens; none needs it yet.")]
public partial class UINumberPlayerCost
{
    /// <summary>What the number counts.</summary>
    public enum NumberValueType
    {
        None = 0,
        Gold = 1,
        BonusCash = 2,
        HonorPoint = 3,
        ShopMileage = 4,
        Cash = 5,
    }
}
