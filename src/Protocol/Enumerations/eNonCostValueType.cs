/// <summary>Rewards that are no currency.</summary>
public enum eNonCostValueType : short
{
    None = 0,
    Exp = 1,
    StyleExp = 2,
}
