/// <summary>When the mark on the ground shows.</summary>
public enum eIndicatorType
{
    None = 0,
    Normal = 1,
    ChargingReady = 2,
    ChargingAfter = 3,
}
