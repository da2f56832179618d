/// <summary>What equipment is made from.</summary>
public enum eMaterialType
{
    None = -1,
    eMaterialItem = 9,
}
