/// <summary>The nature of an attack.</summary>
public enum eActionAttrType : short
{
    None = 0,
    Physics = 1,
    Magic = 2,
    Poision = 3,
}
