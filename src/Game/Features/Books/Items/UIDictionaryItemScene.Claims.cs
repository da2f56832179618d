/*
 * Sends the player's claims for a single thing, a whole collection or everything at once to the
 * server, and brings the page up to date afterwards. The scene may be destroyed during a request,
 * so code that touches it after an await checks it first.
 */
using static Game.QXEventTriggerType;

namespace Game;

// Taking rewards. What was given shows by itself, and the changed records have the page redrawn.
public sealed partial class UIDictionaryItemScene
{
    /// <summary>A new thing pays; any other is looked at.</summary>
    public void OnClick_CollectItem(DictionaryItemData data, int itemId)
    {
        // Selected first, because ShowItem reads the selection for the detail popup.
        SetSelectedItem(data.tblId, itemId);
        if (data.IsCleard(itemId) && !data.IsRecivedReward(itemId)) TryGetNewItemReward(data, itemId).LeaveRunning();
        else ShowItem(data, itemId);
    }

    public void OnClick_CompleteReward(DictionaryItemData data) => TryCollectionCompleteReward(data).LeaveRunning();

    /// <summary>
    /// The server is told the thing's place in the collection, not its item id.
    /// </summary>
    public Task TryGetNewItemReward(DictionaryItemData data, int itemId) =>
        Requests.Ask(server => server.ItemDictionaryReward(data.tblId, data.FindItemIndex(itemId)), _ => Global.EventTriggerManager.TriggerEvent(StyleUpgradeUdate));

    public async Task TryCollectionCompleteReward(DictionaryItemData data)
    {
        if (!data.IsAllCleard() || data.IsRecivedCompleteReward()) return;
        if (!await Requests.Ask(server => server.ItemDictionaryGroupReward(data.tblId)) || !this) return;
        data.needPlayCompleteEffect = true;
        RefreshList(isFromTop: false);
    }

    public async Task TryItemDictionaryRewardAll()
    {
        _btnItemDictionaryRewardAll.Interactable = false;
        await Requests.Ask(static server => server.ItemDictionaryRewardAll(), static _ => Global.EventTriggerManager.TriggerEvent(StyleUpgradeUdate));
        // OnUpdateGoods works out anew whether the button can be pressed, whatever the request
        // brought.
        if (this) OnUpdateGoods([]);
    }
}
