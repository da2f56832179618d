/// <summary>Kinds of monthly package.</summary>
public enum eMonthlyAmountShopSubType : byte
{
    None = 0,
}
