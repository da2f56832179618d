namespace Game;

/// <summary>Buys more room in the bag.</summary>
public static class InventoryManager
{
    /// <param name="extensionAddCount">The step to reach, not how many.</param>
    public static Task RequestInventoryExtention(byte extensionAddCount, Action? onFinish) =>
        Requests.Ask(server => server.BuyExpansionInventory(extensionAddCount), _ => onFinish?.Invoke());
}
