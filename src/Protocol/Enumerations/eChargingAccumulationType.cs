/// <summary>Which cash an event counts.</summary>
public enum eChargingAccumulationType : byte
{
    ChargingCash = 10,
    UsingCash = 20,
}
