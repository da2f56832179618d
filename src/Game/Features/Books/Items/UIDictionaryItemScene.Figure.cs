/*
 * Lets the player try things on a figure that stands beside the list. equipItems and costumes hold
 * what the figure wears: WearOwnThings fills them from the player, the two fitting methods swap
 * entries, and Dress shows the result and decides whether the restore button is needed.
 * ImplChangeCharacter has to run when the scene opens, before anything is tried, and a change of
 * the main tab puts the player's own things back on.
 */
using DB;
using DB.game;
using Engine.UI;
using TBL.ItemTable;
using TBL.RewardTable;
using UIExtension;

namespace Game;

// The character beside the collections. It wears copies of what it has on, so nothing that it tries changes anything.
public sealed partial class UIDictionaryItemScene
{
    private const int TryOn = 2001080, StylePoints = 2010110;

    [Authored] private FigureStage _figure = null!;
    [Authored] private ItemDetailPopup _itemDetailPopup = null!;
    [Authored] private TextGraphic _stylePointText = null!;
    [Authored] private Button _btnRestoreActorParts = null!;
    [Authored] private Button _btnItemDetailInfo = null!;

    /// <summary>
    /// Entries may be added and removed here without touching the player's lists, but those taken
    /// over from the player are not made anew, so none should be written to.
    /// </summary>
    private readonly List<t_equip_item> equipItems = [];
    private readonly List<t_costume_equip_item> costumes = [];

    /// <summary>Whether the character wears something here that it does not wear.</summary>
    public bool IsChangedActorParts() => !IsSame(equipItems, RecordHost.Player.equipment) || !IsSame(costumes, RecordHost.Player.costume_equipment);

    /// <summary>Puts its own things back on.</summary>
    public void OnClick_RestoreActorParts()
    {
        // Hidden before the check below, so that both go away even if nothing was tried.
        _stylePointText.Show(false);
        _btnItemDetailInfo.Show(false);
        if (!IsChangedActorParts()) return;
        WearOwnThings();
        Dress();
        SetSelectedItem(selectedtblItemDictionaryId, 0);
    }

    public void OnClick_SelectedItemDetailInfo()
    {
        if (selectedItemId < 1) return;
        _itemDetailPopup.Show(true);
        _itemDetailPopup.SetDetailPopup(selectedItemId, 0, null);
        // Costumes get no try-on button, as ShowItem has already put them on.
        if (_selectMainType != eItemDictionaryMainType.Costume && EquipItem.Map_.TryGetValue(selectedItemId, out var piece) && piece.Part.Length > 0)
            _itemDetailPopup.ShowCustomFunctionButton(TryOn, OnClick_EquipItemFitting);
    }

    public void OnClick_EquipItemFitting(ItemUid itemUId, int itemId)
    {
        if (!EquipItem.Map_.TryGetValue(itemId, out var row))
        {
            OnClick_CostumeItemFitting(itemId);
            return;
        }
        if (row.Part.Length == 0) return;
        // A slot holds one piece, so whatever is in it goes before the new one comes in.
        equipItems.RemoveAll(worn => worn.GetEquipSlot() == row.EquipSlot);
        equipItems.Add(new t_equip_item { item_id = itemId });
        // Nothing may hide what is tried.
        costumes.RemoveAll(worn => Costume.Map_.GetValueOrDefault(worn.item_id)?.PartName == row.PartName);
        Dress();
    }

    public void OnClick_CostumeItemFitting(int itemId)
    {
        if (!Costume.Map_.TryGetValue(itemId, out var row) || row.Part.Length == 0) return;
        costumes.RemoveAll(worn => worn.GetEquipSlot() == row.EquipSlot);
        costumes.Add(new t_costume_equip_item { item_id = itemId });
        Dress();
    }

    /// <summary>
    /// Compares by item_id and without regard to order: worn 3 and 7 equals tried 7 and 3. Two
    /// empty lists are the same.
    /// </summary>
    private static bool IsSame<T>(List<T> tried, List<T> worn) where T : t_item =>
        tried.Count == worn.Count && worn.TrueForAll(item => tried.Exists(other => other.item_id == item.item_id));

    private void ImplChangeCharacter()
    {
        _btnRestoreActorParts.OnClick.Set(OnClick_RestoreActorParts);
        _btnItemDetailInfo.OnClick.Set(OnClick_SelectedItemDetailInfo);
        WearOwnThings();
        Dress();
    }

    private void OnChangeMainCategory()
    {
        _itemDetailPopup.Show(false);
        // Cleared here because OnClick_RestoreActorParts returns before its own reset where
        // nothing was tried.
        selectedItemId = 0;
        OnClick_RestoreActorParts();
    }

    /// <summary>Costumes are tried at once, everything else is told of first.</summary>
    private void ShowItem(DictionaryItemData data, int itemId)
    {
        if (_selectMainType != eItemDictionaryMainType.Costume)
        {
            OnClick_SelectedItemDetailInfo();
            return;
        }
        OnClick_EquipItemFitting(0, itemId);
        _SetStylePointText(data, itemId);
        _btnItemDetailInfo.Show(true);
    }

    private void _SetStylePointText(DictionaryItemData data, int itemID)
    {
        // The thing's place picks its reward id from ObtainReward, and that reward's row gives the
        // points. Where a link is missing the result is 0, and the text stays hidden.
        var points = FixedReward.Map_.GetValueOrDefault(data.tblItemDictionary.ObtainReward.ElementAtOrDefault(data.FindItemIndex(itemID)))?.StylePoint ?? 0;
        _stylePointText.SetText(StylePoints, points);
        _stylePointText.Show(points > 0);
    }

    private void WearOwnThings()
    {
        equipItems.Clear();
        equipItems.AddRange(RecordHost.Player.equipment);
        costumes.Clear();
        costumes.AddRange(RecordHost.Player.costume_equipment);
    }

    private void Dress()
    {
        // Closes the popup too, since its try-on button leads here.
        _itemDetailPopup.Show(false);
        _btnRestoreActorParts.Show(IsChangedActorParts());
        _figure.Dress(new CharacterAppearanceInfo(RecordHost.Player.class_type, equipItems, costumes, RecordHost.Player.customizing));
    }
}
