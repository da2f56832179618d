/// <summary>Who sets the quantity of an instant purchase.</summary>
public enum ePurchaseQuantityType : byte
{
    None = 0,
    Adjust = 1,
    Fixed = 2,
}
