/// <summary>The kinds of missions, by the time they last.</summary>
public enum eMissionType : byte
{
    Daily = 1,
    Weekly = 2,
    Monthly = 3,
    Repeat = 4,
}
