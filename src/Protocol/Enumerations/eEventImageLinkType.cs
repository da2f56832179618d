/// <summary>Where an event page leads.</summary>
public enum eEventImageLinkType : byte
{
    None = 0,
    OfficialCafe = 10,
    Shop = 20,
    Achievement = 30,
}
