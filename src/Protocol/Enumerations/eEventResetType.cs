/// <summary>When an event counts anew.</summary>
public enum eEventResetType : byte
{
    None = 0,
    Day = 10,
    Week = 20,
    Month = 30,
    Total = 40,
}
