using TBL.PotionTable;

namespace Game;

public sealed partial class DataManager
{
    /// <summary>Has the character drink its first potion by itself. What comes while it holds some leaves the choice as it is.</summary>
    /// <param name="prevIDList">The consumables that it had before.</param>
    public void _SetPotion(List<int> prevIDList)
    {
        if (Array.Exists(QuickPotion.Array_, potion => prevIDList.Contains(potion.ItemID))) return;
        var first = Array.FindIndex(QuickPotion.Array_, potion => _gameDataTable.consume_inventory.Exists(item => item.item_id == potion.ItemID));
        if (first < 0) return;

        (PotionSetting.Potion, PotionSetting.Condition) = (first, 1);
        Preferences.Flush();
        Tell(QXEventTriggerType.ChangeEnvironmentOption);
    }
}
