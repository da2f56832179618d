/// <summary>Tabs of the dictionary.</summary>
public enum eItemDictionaryMainType : short
{
    None = 0,
    Equipment = 1,
    Costume = 3,
    CostumeStyle = 4,
    Max = 5,
}
