/// <summary>Kinds of guild zone.</summary>
public enum eGuildZoneType : short
{
    NONE = 0,
    Agit = 1,
    PvP = 2,
    Mine = 3,
}
