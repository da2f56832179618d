namespace Game;

/// <summary>What the character in play has got and not looked at yet. What was there when play began is not new.</summary>
internal sealed class NewThings
{
    /// <summary>The same title may be new twice.</summary>
    public List<int> Titles { get; } = [];

    /// <summary>The items of each tab of the bag.</summary>
    public List<ItemUid>[] Items { get; } = [[], [], [], []];

    /// <summary>Kinds of guardians.</summary>
    public HashSet<int> Guardians { get; } = [];

    public List<(eCashShopCategoryType Category, int SubGroup, int Product)> Products { get; } = [];

    /// <summary>The missions of today were not looked at yet.</summary>
    public bool HasMissions { get; set; }

    /// <summary>When the player last looked at the events, by the servers' clock.</summary>
    public DateTime EventsSeen { get; set; } = DateTime.MinValue;

    public void Clear()
    {
        Titles.Clear();
        foreach (var tab in Items) tab.Clear();
        Guardians.Clear();
        Products.Clear();
    }
}
