/*
 * Passes requests about gems on to the matching methods of deed.Mine: setting one, taking one out,
 * changing the colours of the sockets and composing finer gems. Each runs inside _player.Do, and
 * the callback gets no more than a code.
 */
using MultiGame;
using OutGame;

namespace Service;

internal sealed partial class FieldSession
{
    public override void ItemGemSocketEquipment(ItemUid item_uid, int gem_socket_index, ItemUid gem_item_uid, Delegate_ItemGemSocketEquipment__out__ return_action__, Current current__) =>
        _player.Do(deed => deed.Mine.SetGem(item_uid, gem_socket_index, gem_item_uid), return_action__.Invoke);

    public override void ItemGemSocketUnEquipment(ItemUid item_uid, int gem_socket_index, Delegate_ItemGemSocketUnEquipment__out__ return_action__, Current current__) =>
        _player.Do(deed => deed.Mine.TakeGem(item_uid, gem_socket_index), return_action__.Invoke);

    public override void ItemGemSocketTypeChange(ItemUid item_uid, Delegate_ItemGemSocketTypeChange__out__ return_action__, Current current__) =>
        _player.Do(deed =>
        {
            // The key pairs this method's name with the piece, so requests for two different
            // pieces never share one.
            deed.Once((nameof(ItemGemSocketTypeChange), item_uid));
            deed.Mine.ChangeSockets(item_uid);
        }, return_action__.Invoke);

    public override void ItemGemCompose(List<ItemUIDInfo> item_uid_info_list, Delegate_ItemGemCompose__out__ return_action__, Current current__) =>
        _player.Do(deed => deed.Mine.Compose(item_uid_info_list), return_action__.Invoke);
}
