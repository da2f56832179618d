/// <summary>How long a title is owned.</summary>
public enum eTitleMaintainType : byte
{
    None = 0,
    Period = 1,
    Time = 2,
}
