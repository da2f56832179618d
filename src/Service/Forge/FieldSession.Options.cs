/*
 * Lets a client feed equipment to a piece, open its next option line, roll new options and then
 * keep or discard the roll. Each request runs one method of deed.Mine inside _player.Do and
 * answers with a code alone.
 */
using MultiGame;

namespace Service;

internal sealed partial class FieldSession
{
    public override void ItemOptionOpenExp(ItemUid expItemUID, List<ItemUid> itemUIDList, Delegate_ItemOptionOpenExp__out__ return_action__, Current current__) =>
        _player.Do(deed => deed.Mine.FeedOptions(expItemUID, itemUIDList), return_action__.Invoke);

    public override void ItemOptionLineOpen(ItemUid optionLineOpenItemUID, Delegate_ItemOptionLineOpen__out__ return_action__, Current current__) =>
        _player.Do(deed => deed.Mine.OpenOption(optionLineOpenItemUID), return_action__.Invoke);

    /// <summary>
    /// needItemSelectedIndex picks the stone by its position among those for the piece's grade,
    /// counted from 0.
    /// </summary>
    public override void ItemOptionLineChange(
        ItemUid changeItemUID, List<int> lockOptionLineIndexList, int needItemSelectedIndex, Delegate_ItemOptionLineChange__out__ return_action__, Current current__) =>
        _player.Do(deed => deed.Mine.RollOptions(changeItemUID, lockOptionLineIndexList, needItemSelectedIndex), return_action__.Invoke);

    /// <summary>
    /// Yes and No both end in SettleOptions; either way the waiting offer is removed.
    /// </summary>
    public override void ItemOptionLineChangeYes(ItemUid itemUID, Delegate_ItemOptionLineChangeYes__out__ return_action__, Current current__) =>
        _player.Do(deed => deed.Mine.SettleOptions(itemUID, takesNew: true), return_action__.Invoke);

    public override void ItemOptionLineChangeNo(ItemUid itemUID, Delegate_ItemOptionLineChangeNo__out__ return_action__, Current current__) =>
        _player.Do(deed => deed.Mine.SettleOptions(itemUID, takesNew: false), return_action__.Invoke);
}
