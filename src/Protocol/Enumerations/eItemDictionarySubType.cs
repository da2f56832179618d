/// <summary>Sub-tabs of the dictionary.</summary>
public enum eItemDictionarySubType : short
{
    None = 0,
    Normal = 1,
    HuntingField = 5,
    Dungeon = 6,
    Raid = 7,
    Jewel = 10,
    Max = 11,
}
