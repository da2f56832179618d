using TBL.PotionTable;

namespace Game;

public sealed partial class DataManager
{
    /// <summary>Has the character drink by itself from its first potion on: one of those that its button can hold.</summary>
    /// <param name="prevIDList">The consumables that it had before.</param>
    public void _SetPotion(List<int> prevIDList)
    {
        if (Array.Exists(QuickPotion.Array_, potion => prevIDList.Contains(potion.ItemID))) return;
        var first = Array.FindIndex(QuickPotion.Array_, potion => _gameDataTable.consume_inventory.Exists(item => item.item_id == potion.ItemID));
        if (first < 0) return;

        Preferences.SetInt($"GamePlay_AutoPotionCondition_{_gameDataTable.character_uid}", 1);
        Preferences.SetInt($"GamePlay_AutoPortion_{_gameDataTable.character_uid}", first);
        Preferences.Flush();
        Tell(QXEventTriggerType.ChangeEnvironmentOption);
    }
}
