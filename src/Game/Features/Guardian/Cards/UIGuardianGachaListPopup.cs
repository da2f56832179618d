/*
 * Lists the guardians that a random group can yield and asks for a confirmation. Open gathers
 * them, sets the message and buttons, shows the popup and fills a list whose rows hold several
 * slots each. FillRow reads the fields that Open has set, so they must be in place before the list
 * is shown. Confirming closes the popup and then calls OnConfirm; the other two buttons just close
 * it.
 */
using Engine.UI;
using TBL.Guardian;
using UIExtension;
using GuardianRow = TBL.Guardian.Guardian;

namespace Game;

/// <summary>Asks before a guardian becomes another one, and shows whom it may become.</summary>
public sealed partial class UIGuardianGachaListPopup : UIComponent
{
    /// <summary>Of more guardians only who they are is told.</summary>
    private const int FIXED_LIST_LIMIT_COUNT = 5;

    [Authored] private ListView _list = null!;
    [Authored] private TextGraphic _message = null!;
    [Authored] private Button _confirmButton = null!;
    [Authored] private Button _cancelButton = null!;
    [Authored] private Button _exitButton = null!;

    private List<GuardianRow> _guardians = [];
    private int _enchantCount, _level;

    public bool IsOpen => Owner.ActiveSelf;

    public Action? OnConfirm { get; set; }

    /// <param name="randomGroup">What it is drawn from.</param>
    /// <param name="level">0 for who begins anew.</param>
    /// <param name="otherThan">Nobody becomes who he is.</param>
    public void Open(int messageID, int randomGroup, int enchantCount, int level, int otherThan = 0)
    {
        _guardians = GuardianRandomList.FindGuardianRandomInfo(randomGroup).guardianRandomList.ConvertAll(static chance => chance.Guardian);
        // ConvertAll has made a new list, so removing from it leaves the table's own list as it
        // was.
        _guardians.RemoveAll(guardian => guardian.ID == otherThan);
        // With nobody left to become, the popup is not shown and OnConfirm cannot come from this
        // call.
        if (_guardians.Count == 0) return;
        (_enchantCount, _level) = (enchantCount, level);
        _message.Text = TextExtension.GetMessageText(messageID);
        _cancelButton.OnClick.Set(Close);
        _exitButton.OnClick.Set(Close);
        _confirmButton.OnClick.Set(() =>
        {
            // Closes first, so OnConfirm already finds IsOpen false.
            Close();
            OnConfirm?.Invoke();
        });
        this.Show(true);
        var perRow = _list.Templates[0].GetComponent<GuardianSlotListItem>()!.SlotCount;
        // Rounds up to whole rows: 7 guardians at 3 a row give (7 + 2) / 3 = 3.
        _list.Show<GuardianSlotListItem>((_guardians.Count + perRow - 1) / perRow, FillRow, fromTop: true);
    }

    public void Close() => this.Show(false);

    private void FillRow(GuardianSlotListItem row, int index)
    {
        row.Init();
        for (var i = 0; i < row.SlotCount; i++)
        {
            // Past the end this yields null and the slot is hidden: with 7 guardians at 3 a row,
            // the last row shows index 6 and hides the places of 7 and 8.
            var (slot, guardian) = (row.guardianSlotList[i], _guardians.ElementAtOrDefault(index * row.SlotCount + i));
            slot.Show(guardian is not null);
            if (guardian is null) continue;
            slot.SetData(guardian.ID);
            slot.SetEnchantCount(_enchantCount);
            slot.SetLevel(_guardians.Count > FIXED_LIST_LIMIT_COUNT ? 0 : _level);
        }
    }
}
