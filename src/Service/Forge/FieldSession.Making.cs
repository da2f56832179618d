/*
 * Turns requests to make, extract and barter into calls of Make, TakeApart and Barter on
 * deed.Mine, each inside _player.Do, which sends back a code and the reward. The two requests for
 * counts change nothing and skip _player.Do: they read the shared rows in Service.Bartered and
 * answer at once with SUCCESS.
 */
using MultiGame;
using OutGame;

namespace Service;

// New things of old ones.
internal sealed partial class FieldSession
{
    /// <param name="makeEnchantConditionIndex">The row's condition that the piece of material meets, counted from 1; 0 without one.</param>
    public override void ItemMake(
        int makeInfoID, ItemUid materialEquipItemID, int makeEnchantConditionIndex, ItemUid makePaperItemUID, Delegate_ItemMake__out__ return_action__, Current current__) =>
        _player.Do(deed => deed.Mine.Make(makeInfoID, materialEquipItemID, makeEnchantConditionIndex - 1, makePaperItemUID), return_action__.Invoke);

    public override void EquipItemExtract(ItemUid extract_item_uid, Delegate_EquipItemExtract__out__ return_action__, Current current__) =>
        _player.Do(deed => deed.Mine.TakeApart(extract_item_uid), return_action__.Invoke);

    /// <summary>
    /// A missing list counts as an empty one, which suits recipes that take no equipment.
    /// </summary>
    public override void ItemConvertProcess(int itemConvertID, List<ItemUid>? materialItemUIDList, Delegate_ItemConvertProcess__out__ return_action__, Current current__) =>
        _player.Do(deed => deed.Mine.Barter(itemConvertID, materialItemUIDList ?? []), return_action__.Invoke);

    /// <summary>
    /// CountBarter adds no row for a recipe without a limit, so 0 can also mean that it isn't
    /// counted.
    /// </summary>
    public override void ItemConvertCheckCount(int itemConvertID, Delegate_ItemConvertCheckCount__out__ return_action__, Current current__) =>
        return_action__(eSERVER_ERROR.SUCCESS, Service.Bartered.Find((ulong)itemConvertID)?.count ?? 0);

    public override void ItemConvertMadeCounts(Delegate_ItemConvertMadeCounts__out__ return_action__, Current current__) =>
        return_action__(eSERVER_ERROR.SUCCESS, [.. Service.Bartered.All.Select(static row => new MultiGame.ItemConvert.ItemConvertMadeEntity(row.recipe, row.count, row.update_date))]);
}
