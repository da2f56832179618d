/// <summary>What a gacha draws.</summary>
public enum eGachaShopSubType : byte
{
    None = 0,
    Guardian = 10,
    MakeMaterial = 20,
}
