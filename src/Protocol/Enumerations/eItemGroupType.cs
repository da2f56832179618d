/// <summary>Which records hold an item.</summary>
public enum eItemGroupType : short
{
    None = 0,
    Equipment = 1,
    Consume = 2,
    Costume = 3,
}
