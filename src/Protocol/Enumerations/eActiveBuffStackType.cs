/// <summary>How active buffs of a kind add up.</summary>
public enum eActiveBuffStackType : byte
{
    None = 0,
    SUM = 1,
}
