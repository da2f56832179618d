/*
 * Passes the client's guild shop calls on to the character's own data: each runs one method of
 * deed.Mine as a deed on the player, whose result code goes to return_action__. No rule is checked
 * here, so conditions for slots, goods and refreshes belong in those methods.
 */
namespace Service;

internal sealed partial class FieldSession
{
    public override void ItemGuildShopOpenSlot(int innerIndex, Delegate_ItemGuildShopOpenSlot__out__ return_action__, Current current__) =>
        _player.Do(deed => deed.Mine.OpenGuildGoods(innerIndex), return_action__.Invoke);

    public override void ItemGuildShopBuyItem(int shopProductID, Delegate_ItemGuildShopBuyItem__out__ return_action__, Current current__) =>
        _player.Do(deed => deed.Mine.BuyGuildGoods(shopProductID), return_action__.Invoke);

    /// <summary>
    /// This refresh goes to ChangeGuildShop and the free one to RenewGuildShop, so the two calls
    /// aren't interchangeable.
    /// </summary>
    public override void ItemGuildShopRefresh(Delegate_ItemGuildShopRefresh__out__ return_action__, Current current__) =>
        _player.Do(static deed => deed.Mine.ChangeGuildShop(), return_action__.Invoke);

    /// <summary>A client may ask on a day that the service has begun already.</summary>
    public override void ItemGuildShopFreeRefresh(Delegate_ItemGuildShopFreeRefresh__out__ return_action__, Current current__) =>
        _player.Do(static deed => deed.Mine.RenewGuildShop(), return_action__.Invoke);
}
