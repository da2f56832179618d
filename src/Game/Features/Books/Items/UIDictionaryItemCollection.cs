/*
 * Draws one collection as a row of UIDictionaryItemScene's list and passes presses on things and
 * on the final reward back to that scene. SetData runs again on every redraw and takes its state
 * from the DictionaryItemData and the scene's selection; ShowReward sets the final reward's button
 * and the one-time effect. The wish for the effect lies with the data and not with the row,
 * because a row may show another collection at the next redraw.
 */
using DB;
using Engine.UI;
using TBL.ItemTable;
using TBL.RewardTable;
using UIExtension;

namespace Game;

/// <summary>A collection: its things, how many of them the character has had, and what the whole pays.</summary>
public sealed partial class UIDictionaryItemCollection : UIComponent
{
    private const int Progress = 2001110;

    [Authored] private TextGraphic _txtName = null!;
    [Authored] private UIDictionaryItemSlot[] _itemSlotList = [];
    [Authored] private RewardItemSlot[] _rewardItemSlotList = [];
    [Authored] private Image _imgGaugeBar = null!;
    [Authored] private TextGraphic _txtCollectionProgress = null!;
    [Authored] private SceneObject _objCompleted = null!;
    [Authored] private LightBurst _objFxCompleted = null!;
    [Authored] private Button _btnCollectionReward = null!;

    private DictionaryItemData? _data;

    public void SetData(DictionaryItemData itemData, UIDictionaryItemScene book)
    {
        // Rows serve one collection after another, and must not celebrate for the next.
        if (_data != itemData) _objFxCompleted.Show(false);
        _data = itemData;
        _txtName.SetText(itemData.tblItemDictionary.ListTitle);
        for (var i = 0; i < _itemSlotList.Length; i++)
        {
            // Places past the end of the list give id 0, and a slot whose id the item table lacks
            // is hidden and left unfilled; later slots keep their places.
            var (slot, id) = (_itemSlotList[i], itemData.itemIdList.ElementAtOrDefault(i));
            slot.Show(Item.Map_.ContainsKey(id));
            if (slot.Owner.ActiveSelf) slot.SetData(itemData, id, itemData.tblId == book.selectedtblItemDictionaryId && id == book.selectedItemId, () => book.OnClick_CollectItem(itemData, id));
        }
        _rewardItemSlotList.Show(itemData.tblFixedReward?.Parts(
            RecordHost.Player.class_type, RewardKind.Experience, RewardKind.Cost, RewardKind.Item, RewardKind.Title, RewardKind.ClassItem) ?? []);
        // Two of five things give 0.4.
        _imgGaugeBar.FillAmount = itemData.progessValue;
        _txtCollectionProgress.SetText(Progress, itemData.cleardItemCount, itemData.collectItemTotalCount);
        ShowReward(itemData, book);
    }

    private void ShowReward(DictionaryItemData itemData, UIDictionaryItemScene book)
    {
        var isTaken = itemData.IsRecivedCompleteReward();
        var isOpen = itemData.IsAllCleard() && !isTaken;
        _objCompleted.Show(isTaken);
        _btnCollectionReward.Show(!isTaken);
        _btnCollectionReward.Interactable = isOpen;
        _btnCollectionReward.GetComponent<ButtonLook>()!.Kind = isOpen ? ButtonKind.Main : ButtonKind.Secondary;
        _btnCollectionReward.OnClick.Set(() => book.OnClick_CompleteReward(itemData));
        if (!itemData.needPlayCompleteEffect) return;
        // Cleared before playing, so that the next redraw of the same collection does not start
        // the effect again.
        itemData.needPlayCompleteEffect = false;
        _objFxCompleted.Show(true);
        _objFxCompleted.Play();
    }
}
