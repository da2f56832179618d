/// <summary>Modes of battles between players.</summary>
public enum ePVPType : short
{
    NONE = 0,
    Honor = 1,
    CrimsonBattle = 3,
}
