namespace Game;

/// <summary>What players sell each other.</summary>
public static partial class ItemTradeManager
{
    public static void ResetAll() => Unbuilt.Tell();
}
