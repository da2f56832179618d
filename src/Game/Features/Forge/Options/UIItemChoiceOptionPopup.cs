/*
 * Shows what a roll brought and settles it. Init reads the piece and any waiting offer from the
 * player's record and sets _isSettled, which decides between a plain confirmation and the choice
 * of old or new. Keep refuses the offer, Take accepts it, and RollAgain refuses what is still
 * open, pays once more and runs Init again in the same window. The piece is held by its uid only
 * and looked up at each use.
 */
using DB;
using DB.game;
using Engine.UI;
using TBL.ItemOptionOpen;
using TBL.ItemTable;
using UIExtension;

namespace Game;

/// <summary>The new options of a piece, to take or to leave; some stones leave no choice. An offer waits until it is settled.</summary>
public sealed partial class UIItemChoiceOptionPopup : UIPopup
{
    private const int NewOptions = 65000070, OldOrNew = 65000190, KeepQuestion = 10000002, TakeQuestion = 10000003, RejectQuestion = 10000013, AgainQuestion = 10000014;

    [Authored] private TextGraphic txtTitleName = null!;
    [Authored] private SceneObject objBeforeOptionList = null!;
    [Authored] private UIItemOptionSlot[] _before = [];
    [Authored] private UIItemOptionSlot[] _after = [];
    [Authored] private Button btnConfirm = null!;
    [Authored] private Button btnBeforeOption = null!;
    [Authored] private Button btnAfterOption = null!;
    [Authored] private Button btnRechange = null!;

    private ItemUid _uid;
    private ContentsUseLink? _stone;
    private List<int> _locked = [];

    /// <summary>The new options are in the piece already.</summary>
    private bool _isSettled;

    /// <summary>
    /// Can be null when the uid is no longer found, so each user checks it.
    /// </summary>
    private t_equip_item? Item => RecordHost.Player.FindEquipItem(_uid);

    /// <param name="tbl_stone_contents_use_link">What it was paid with; none for an offer from earlier, which cannot be rolled again.</param>
    /// <param name="lock_Index_list">The lines that were kept.</param>
    public void Init(t_equip_item prevEquipItem, ContentsUseLink? tbl_stone_contents_use_link, List<int> lock_Index_list)
    {
        (_uid, _stone, _locked) = (prevEquipItem.item_uid, tbl_stone_contents_use_link, lock_Index_list);
        if (Item is not { } item)
        {
            OnClose(true);
            return;
        }
        // Without a stone, as with an offer from earlier, the choice is always left to the player.
        _isSettled = _stone is not null && ItemOpenStone.Map_.GetValueOrDefault(_stone.ID) is { Immediate_change: true };
        var offer = RecordHost.Player.equipmentOptionChangeInfoList.Find(offer => offer.item_uid == _uid)?.option_open_value_id;
        var now = item.option_open_value_id;
        txtTitleName.SetText(_isSettled ? NewOptions : OldOrNew);
        objBeforeOptionList.Show(!_isSettled);
        Write(_before, now);
        // An offer holds 0 for a line that stays: offer 0, 7, 9 over present options 4, 5, 6 reads
        // 4, 7, 9. Without an offer the present options are shown.
        Write(_after, offer is null ? now : [.. offer.Select((option, line) => option > 0 ? option : now[line])]);
        btnConfirm.Show(_isSettled);
        btnBeforeOption.Show(!_isSettled);
        btnAfterOption.Show(!_isSettled);
        btnRechange.Show(_stone is not null);
        // The piece has changed already, so the scene behind must show it now; otherwise Take does
        // this.
        if (_isSettled) UIForgePage.GetUI<UIItemOptionOpenScene>()?.OnRefreshItemOptionInfo(_uid);
    }

    /// <summary>Leaving without a choice keeps what there is.</summary>
    public void ChoiceOptionClose()
    {
        if (_isSettled) OnClose(false);
        else Ask(KeepQuestion, Keep);
    }

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        // This button is shown only when the roll is settled, so it closes without a question.
        btnConfirm.OnClick.Set(ChoiceOptionClose);
        btnBeforeOption.OnClick.Set(() => Ask(KeepQuestion, Keep));
        btnAfterOption.OnClick.Set(() => Ask(TakeQuestion, Take));
        btnRechange.OnClick.Set(() =>
        {
            // Checked before the question, so the player is not asked about a roll that cannot be
            // paid.
            if (CanRollAgain()) Ask(_isSettled ? AgainQuestion : RejectQuestion, RollAgain);
        });
    }

    private static void Ask(int question, Func<Task> deed) => Global.UIManager.OpenMsgPopup(question, null, () => deed().LeaveRunning());

    private void Write(UIItemOptionSlot[] lines, int[] options)
    {
        for (var i = 0; i < lines.Length; i++)
        {
            lines[i].SetOption(options.ElementAtOrDefault(i), i, 0);
            if (lines[i].Lock is not { } mark) continue;
            // The marks only report which lines were kept for this roll, so they cannot be
            // switched here.
            mark.Show(_locked.Contains(i));
            mark.SetSilently(true);
            mark.Interactable = false;
        }
    }

    private bool CanRollAgain() => Item is { } item && ItemOpenOptionUtility.CheckChangeOption(item, _stone, _locked.Count);

    private async Task Keep()
    {
        var uid = _uid;
        // If the request fails, the window stays and the offer remains to be settled.
        if (await Requests.Ask(server => server.ItemOptionLineChangeNo(uid)) && this) OnClose(false);
    }

    private async Task Take()
    {
        var uid = _uid;
        if (!await ItemMananger.AskToChangeWorn(server => server.ItemOptionLineChangeYes(uid))) return;
        // The piece has changed even if this window is gone by now, so the scene is told in either
        // case.
        UIForgePage.GetUI<UIItemOptionOpenScene>()?.OnRefreshItemOptionInfo(uid);
        if (this) OnClose(false);
    }

    private async Task RollAgain()
    {
        var (uid, stone, locked) = (_uid, _stone!, _locked);
        // An open offer has to be refused before the next roll; a settled one has nothing to
        // refuse. Window and piece are looked at again, as both may have gone during the wait.
        if (!_isSettled && !await Requests.Ask(server => server.ItemOptionLineChangeNo(uid)) || !this || Item is not { } item) return;
        if (!CanRollAgain())
        {
            // With fewer lines kept it may still do.
            OnClose(true);
            Global.UIManager.OpenUI<UIItemChangeOptionPopup>(false)?.SetData(item, locked, stone.ID);
            return;
        }
        // The server takes the stone's place within the grade, not its ID. CanRollAgain has just
        // found both the grade and the stone.
        var kind = OpenStoneInfo.Map_.GetValueOrDefault(item.GetGrade()).GetStoneItemIndex(stone.GetDisplayItemId());
        // On failure the window closes, because an offer that was open has been refused by now and
        // is no longer there to choose.
        if (await ItemMananger.AskToChangeWorn(server => server.ItemOptionLineChange(uid, locked, kind)) && this) Init(item, stone, locked);
        else if (this) OnClose(true);
    }
}
