/// <summary>Kinds of guardian gacha; the value is the number of draws.</summary>
public enum eShopGuardianGachaType : byte
{
    None = 0,
    One = 1,
    OnePlusOne = 2,
    Ten = 10,
    TenPlusOne = 11,
}
