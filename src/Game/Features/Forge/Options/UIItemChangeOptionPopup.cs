/*
 * Prepares a new roll of a piece's options. SetData fills the lines and picks a first stone; each
 * change of a lock or stone runs UpdateNeedStone, since the price in stones depends on how many
 * lines are kept. OnClick_Change checks the choice and asks the player, and Change sends the
 * request and hands over to UIItemChoiceOptionPopup.
 */
using DB;
using DB.game;
using Engine.UI;
using TBL.ItemOptionOpen;
using TBL.ItemTable;
using UIExtension;

namespace Game;

/// <summary>Rolls the options of a piece anew, for stones. Up to two of them can be kept, for more stones.</summary>
public sealed partial class UIItemChangeOptionPopup : UIPopup
{
    private const int OptionLockMaxCount = 2, TooManyLocked = 10000000, Question = 10000001;

    [Authored] private UIItemOptionSlot[] _options = [];
    [Authored] private ForgeMaterial[] openStoneSlots = [];
    [Authored] private SceneObject txtSelectStoneHelpTip = null!;
    [Authored] private TextGraphic _stoneNote = null!;
    [Authored] private Button btnChange = null!;

    private t_equip_item _item = null!;
    /// <summary>
    /// Null when the piece's grade has no entry; the slots then ask for 0 stones.
    /// </summary>
    private OpenStoneInfo? _stones;

    /// <summary>The place of the chosen stone among those of the grade; -1 for none.</summary>
    private int _stone = -1;

    /// <summary>
    /// Read from the toggles each time, as line numbers from 0. A line without a toggle cannot be
    /// kept.
    /// </summary>
    private List<int> Locked => [.. Enumerable.Range(0, _options.Length).Where(line => _options[line].Lock is { IsOn: true })];

    /// <param name="stoneContentsUseLinkId">The stone to begin with, 0 for none.</param>
    public void SetData(t_equip_item equip_Item, List<int> lockIndexList, int stoneContentsUseLinkId)
    {
        (_item, _stones) = (equip_Item, OpenStoneInfo.Map_.GetValueOrDefault(equip_Item.GetGrade()));
        for (var i = 0; i < _options.Length; i++)
        {
            _options[i].SetOption(_item.option_open_value_id.ElementAtOrDefault(i), i, _item.tbl_equip?.LineOptionGroup.ElementAtOrDefault(i) ?? 0);
            _options[i].Lock?.SetSilently(lockIndexList.Contains(i));
        }
        var kinds = _stones?.DefaultNeedRequireContentsUseLinkID ?? [];
        // A given stone is looked up by its link: in a list of 101 and 102, 102 gives 1, and an
        // unknown one gives -1. With 0 given, a grade with exactly one kind above 0 starts at
        // place 0; otherwise the player has to choose.
        _stone = stoneContentsUseLinkId > 0 ? Array.IndexOf(kinds, stoneContentsUseLinkId) : kinds.Count(static kind => kind > 0) == 1 ? 0 : -1;
        UpdateNeedStone();
    }

    public void OnClick_Cancel() => OnClose(false);

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        btnChange.OnClick.Set(OnClick_Change);
        foreach (var option in _options)
        {
            if (option.Lock is not QXToggle toggle) continue;
            toggle.checkSelectedToggle = _ => CheckLock();
            toggle.OnValueChanged.Set(_ => UpdateNeedStone());
        }
    }

    private bool CheckLock()
    {
        // With one line kept a second is still let through; with two kept the next is refused.
        if (Locked.Count < OptionLockMaxCount) return true;
        Global.UIManager.OpenMsgPopup(TooManyLocked);
        return false;
    }

    /// <summary>
    /// Place -1 gives the default 0 from the list, so no stone is a valid question here.
    /// </summary>
    private ContentsUseLink? LinkOf(int stone) => ContentsUseLink.Map_.GetValueOrDefault(_stones?.DefaultNeedRequireContentsUseLinkID.ElementAtOrDefault(stone) ?? 0);

    private void UpdateNeedStone()
    {
        for (var i = 0; i < openStoneSlots.Length; i++)
        {
            // The place is copied for the click handler, because all handlers made in this loop
            // would share i and see its last value.
            var (stone, need) = (i, _stones?.GetNeedStoneCount(i, Locked.Count) ?? 0);
            openStoneSlots[i].Show(need > 0 ? LinkOf(i)?.GetDisplayItemId() ?? 0 : 0, RecordHost.Player.CountMaterial(LinkOf(i)), need, _ =>
            {
                _stone = stone;
                UpdateNeedStone();
            });
            openStoneSlots[i].Slot.SetCheckMark(i == _stone ? eSlotState.eSelectItem : eSlotState.eNone);
        }
        txtSelectStoneHelpTip.Show(_stone < 0);
        _stoneNote.Show(_stone >= 0);
        if (LinkOf(_stone) is { } link) _stoneNote.SetText(ItemOpenStone.Map_.GetValueOrDefault(link.ID)?.ForgeDesc ?? 0);
    }

    private void OnClick_Change()
    {
        // Taken once, so that the check and the request go by the same lines.
        var locked = Locked;
        if (!ItemOpenOptionUtility.CheckChangeOption(_item, LinkOf(_stone), locked.Count)) return;
        // A missing stone has already been refused by CheckChangeOption, so the link is there.
        var name = Item.Map_.GetValueOrDefault(LinkOf(_stone)!.GetDisplayItemId()) is { } item ? TextExtension.GetText(item.Name) : "";
        Global.UIManager.OpenMsgPopup(Question, null, () => Change(locked, _stone).LeaveRunning(), name);
    }

    private async Task Change(List<int> locked, int stone)
    {
        // Kept from before the wait, since the next window needs them even if this one is closed
        // by then.
        var (item, link) = (_item, LinkOf(stone));
        // A failed request leaves this window open with its choices.
        if (!await ItemMananger.AskToChangeWorn(server => server.ItemOptionLineChange(item.item_uid, locked, stone))) return;
        Global.UIManager.OpenUI<UIItemChoiceOptionPopup>(false)?.Init(item, link, locked);
        if (this) OnClose(true);
    }
}
