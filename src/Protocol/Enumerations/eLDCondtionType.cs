/// <summary>How often a condition of a level fires, and for whom.</summary>
public enum eLDCondtionType
{
    ConditionalOnlyMe = 0,
    Once = 1,
    OverAndOver = 2,
    ActiveOnlyMe = 3,
}
