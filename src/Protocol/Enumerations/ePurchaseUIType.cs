/// <summary>What an instant purchase opens.</summary>
public enum ePurchaseUIType : byte
{
    None = 0,
    Popup = 1,
    Contents = 2,
}
