/// <summary>Whether an attack is made from afar.</summary>
public enum eRangeType
{
    Melee = 0,
    Range = 1,
}
