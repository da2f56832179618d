/*
 * Fills a popup from the table row whose id Init receives, and closes it again. Init sets the
 * message and the height; for the welcome type it also looks up the equipment row of the player's
 * class, from which ShowItems fills the slots. The row stays in _cutscenePopup because OnClose
 * reads its type again to decide whether to set the tutorial's start condition.
 */
using DB;
using Engine.UI;
using TBL.ClientOnlyTable;
using TBL.PlayerTable;
using UIExtension;

namespace Game;

/// <summary>What the player is told after a cut scene. The welcome also shows what a new character carries, and lets the tutorial begin.</summary>
public sealed partial class UICutScenePopup : UIPopup
{
    public float defaultPopupHeight = 340;
    public float itemInfoPopupHeight = 500;

    [Authored] private Rect _rectPopup = null!;
    [Authored] private Button _closeBtn = null!;
    [Authored] private Button _btn = null!;
    [Authored] private TextGraphic _welcomeText = null!;
    [Authored] private SceneObject _itemInfo = null!;
    [Authored] private RewardItemSlot?[] _itemSlotArray = [];
    [Authored] private TextGraphic _itemText = null!;
    private CutscenePopup? _cutscenePopup;

    private bool IsWelcome => _cutscenePopup?.CutscenePopupType == eCutscenePopupType.WelcomePopup;

    public void Init(int id)
    {
        // A miss leaves _cutscenePopup null, so IsWelcome is false and OnClose shuts the popup
        // without touching the tutorial.
        if (!CutscenePopup.Map_.TryGetValue(id, out _cutscenePopup))
        {
            OnClose();
            return;
        }
        _welcomeText.Text = TextExtension.GetText(_cutscenePopup.DefaultMessage);
        var carried = IsWelcome ? EquipInfo.Map_.GetValueOrDefault(RecordHost.Player.character.class_type) : null;
        // The first entry alone decides: ids 0, 7 count as carrying nothing, and the popup takes
        // its default height.
        var hasItems = carried is not null && HasItem(carried, 0);
        _rectPopup.SetHeight(hasItems ? itemInfoPopupHeight : defaultPopupHeight);
        _itemInfo.Show(hasItems);
        if (hasItems) ShowItems(carried!, _cutscenePopup.ItemCheckMessage);
    }

    public void OnClose()
    {
        if (IsWelcome) Global.TutorialManager.SetTutorialStartCondition();
        OnClose(false);
    }

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        _closeBtn.OnClick.Set(OnClose);
        _btn.OnClick.Set(OnClose);
    }

    /// <summary>The lists of the table are filled up with nothing.</summary>
    private static bool HasItem(EquipInfo carried, int index) => carried.Inventory_ItemID.ElementAtOrDefault(index) > 0;

    private void ShowItems(EquipInfo carried, int message)
    {
        for (var i = 0; i < _itemSlotArray.Length; i++)
        {
            if (_itemSlotArray[i].Live() is not { } slot) continue;
            // Past the end of the list HasItem sees 0, so with ids 7, 0 and three slots only the
            // first slot shows. The same check keeps the indexer below in range.
            var isUsed = HasItem(carried, i);
            slot.Owner.SetActive(isUsed);
            if (isUsed) slot.SetRewardItemSlot(new t_local_item(carried.Inventory_ItemID[i]), carried.Inventory_ItemCount.ElementAtOrDefault(i));
        }
        _itemText.Text = TextExtension.GetText(message);
    }
}
