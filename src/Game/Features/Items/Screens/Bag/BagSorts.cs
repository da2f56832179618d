namespace Game;

/// <summary>How the player wants each tab of the bag sorted. It is kept for all characters of this machine.</summary>
internal sealed class BagSorts
{
    private static readonly (eInvenTabType Tab, string Name, int Key, bool IsDescending)[] s_absent =
    [
        (eInvenTabType.EquipAll, "InvenEquip", 0, false),
        (eInvenTabType.CostumeAll, "InvenCostume", 0, false),
        (eInvenTabType.Gem, "InvenGem", 0, false),
        (eInvenTabType.ConsumeAll, "InvenConsume", (int)InventorySortData.ConsumeType._TYPE, true),
    ];

    private readonly Dictionary<eInvenTabType, (int Key, bool IsDescending)> _chosen = [];

    public (int Key, bool IsDescending) this[eInvenTabType tab]
    {
        get => _chosen.GetValueOrDefault(tab);
        set => _chosen[tab] = value;
    }

    public void Load()
    {
        foreach (var (tab, name, key, isDescending) in s_absent)
            _chosen[tab] = (Preferences.GetInt(name + "Order", key), Preferences.GetInt(name + "Descending", isDescending ? 1 : 0) > 0);
    }

    /// <summary>A page that was never opened, such as the one that is only painted beforehand, has nothing to keep.</summary>
    public void Save()
    {
        if (_chosen.Count == 0) return;
        foreach (var (tab, name, _, _) in s_absent)
        {
            Preferences.SetInt(name + "Order", this[tab].Key);
            Preferences.SetInt(name + "Descending", this[tab].IsDescending ? 1 : 0);
        }
        Preferences.Flush();
    }
}
