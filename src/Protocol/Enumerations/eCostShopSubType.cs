/// <summary>Currencies that the shop sells.</summary>
public enum eCostShopSubType : byte
{
    None = 0,
    Cash = 10,
    BonusCash = 20,
    Gold = 30,
}
