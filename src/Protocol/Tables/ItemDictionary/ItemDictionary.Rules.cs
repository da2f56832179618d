using TBL.ItemTable;

namespace TBL.ItemDictionary;

public partial class ItemDictionary
{
    public bool IsFor(eCharacterClassType collector) => collector == eCharacterClassType.None || !NonApplyClassType.Contains(collector);

    /// <summary>What a character of this class collects at a place; 0 when there is nothing for it.</summary>
    public int ItemAt(int place, eCharacterClassType collector) =>
        IsCollectClassGroupItem.ElementAtOrDefault(place) ? ClassItems.Find(CollectItemID[place], collector) : CollectItemID[place];
}
