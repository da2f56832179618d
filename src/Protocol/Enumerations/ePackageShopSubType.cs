/// <summary>Kinds of package.</summary>
public enum ePackageShopSubType : byte
{
    None = 0,
    Growth = 10,
    Enchant = 20,
    Consume = 30,
}
