/// <summary>Kinds of mileage product.</summary>
public enum eMileageShopSubType : byte
{
    None = 0,
}
