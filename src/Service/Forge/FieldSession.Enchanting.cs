/*
 * Answers a client's three requests around enchanting: a try, giving attempts back, and clearing
 * the count of resets. Each hands its arguments to one method of deed.Mine inside _player.Do, and
 * the code goes to the callback; the try also sends back its outcome and the change of levels.
 */
using MultiGame;
using OutGame;

namespace Service;

internal sealed partial class FieldSession
{
    /// <param name="failed_prevent_item_uid">Nothing protects from failure, so it is always 0.</param>
    public override void ItemEnchant(
        ItemUid enchant_item_uid, List<ItemUIDInfo> require_item_uid_info_list, ItemUid prob_up_item_uid, ItemUid failed_prevent_item_uid,
        Delegate_ItemEnchant__out__ return_action__, Current current__) =>
        _player.Do(deed =>
        {
            // A request that names a protecting item is refused before anything is used up or
            // paid.
            Need(failed_prevent_item_uid == 0);
            return deed.Mine.Enchant(enchant_item_uid, require_item_uid_info_list, prob_up_item_uid);
        }, (code, outcome) => return_action__(code, outcome.Result, outcome.Levels));

    public override void ItemEnchantCountReSet(ItemUid enchant_count_reset_item_uid, short enchant_reset_count, Delegate_ItemEnchantCountReSet__out__ return_action__, Current current__) =>
        _player.Do(deed => deed.Mine.ResetAttempts(enchant_count_reset_item_uid, enchant_reset_count), return_action__.Invoke);

    public override void ItemEnchantTryMaxCountLimitResore(ItemUid limit_resore_item_uid, ItemUid require_item_uid, Delegate_ItemEnchantTryMaxCountLimitResore__out__ return_action__, Current current__) =>
        _player.Do(deed => deed.Mine.RestoreResets(limit_resore_item_uid, require_item_uid), return_action__.Invoke);
}
