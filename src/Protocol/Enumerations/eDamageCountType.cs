/// <summary>How damage spreads over several hits.</summary>
public enum eDamageCountType
{
    Normal = 0,
    Multiply = 1,
    Division = 2,
}
