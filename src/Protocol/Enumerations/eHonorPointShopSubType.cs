/// <summary>Kinds of honor-point product.</summary>
public enum eHonorPointShopSubType : byte
{
    None = 0,
}
