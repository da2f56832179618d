/// <summary>Over which scope purchases are counted.</summary>
public enum eShopPurchaseLimitType : byte
{
    None = 0,
    Server = 10,
    ServerDay = 20,
    ServerWeek = 30,
    ServerMonth = 40,
    Character = 50,
    CharacterDay = 60,
    CharacterWeek = 70,
    CharacterMonth = 80,
}
