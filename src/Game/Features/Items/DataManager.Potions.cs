using TBL.PotionTable;

namespace Game;

public sealed partial class DataManager
{
    /// <summary>
    /// Has the character drink by itself from its first potion on: the strongest that it has of those that its button can hold, for as long
    /// as the player has not chosen another.
    /// </summary>
    /// <param name="prevIDList">The consumables that it had before.</param>
    public void _SetPotion(List<int> prevIDList)
    {
        var strongest = Array.FindLastIndex(QuickPotion.Array_, potion => _gameDataTable.consume_inventory.Exists(item => item.item_id == potion.ItemID));
        if (strongest < 0) return;
        if (!Array.Exists(QuickPotion.Array_, potion => prevIDList.Contains(potion.ItemID))) PotionSetting.Condition = 1;
        else if (PotionSetting.IsPotionChosen || PotionSetting.Potion == strongest) return;

        PotionSetting.LeavePotionTo(strongest);
        Preferences.Flush();
        Tell(QXEventTriggerType.ChangeEnvironmentOption);
    }
}
