/// <summary>Tabs of the mailbox.</summary>
public enum eMailTabType : byte
{
    None = 0,
    Normal = 1,
    System = 2,
    SendMail = 3,
    ShopMail = 4,
}
