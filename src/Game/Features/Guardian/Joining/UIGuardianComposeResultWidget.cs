/*
 * Shows the guardians that came of joining as cards. Init looks up each uid in the player's list,
 * deals the cards with their staging and wires the buttons; the card table then reports its state,
 * which decides whether Skip and Close are shown. The callback given to Init runs only once
 * closing is complete.
 */
using DB;
using Engine.UI;
using TBL.ClientOnlyTable;

namespace Game;

/// <summary>Who has come of guardians that joined.</summary>
public sealed partial class UIGuardianComposeResultWidget : UIWidget
{
    [Authored] private GuardianCardTable _cards = null!;
    [Authored] private Button _btnSkip = null!;
    [Authored] private Button _btnClose = null!;

    private Action? _onClose;

    /// <param name="guardian_random_group_id_list">What each of them was drawn from.</param>
    public void Init(List<GuardianUid> guardian_uids, List<int> guardian_random_group_id_list, Action? close_callback)
    {
        _onClose = close_callback;
        _cards.onChangeCardStateCallback = OnChange_CardState;
        _btnSkip.OnClick.Set(_cards.Skip);
        _btnClose.OnClick.Set(() => OnClose(false));
        // Uids and groups are paired by index before missing guardians are dropped, so a gap does
        // not shift the groups of those that follow. A uid without a group gets 0.
        var found = guardian_uids.Select((uid, i) => (RecordHost.Player.guardianList.Find(guardian => guardian.guardian_uid == uid)?.tblGuardian, guardian_random_group_id_list.ElementAtOrDefault(i)))
            .Where(static drawn => drawn.tblGuardian is not null).ToList();
        _cards.Deal(found.ConvertAll(static drawn => drawn.tblGuardian!), i => (FindStaging(eGuardianDirectionType.Compose, found[i].Item2), [found[i].Item2]));
    }

    public void OnEvent_BackButton()
    {
        // Until the cards are finished, the back button does nothing.
        if (_cards.IsFinished) OnClose(false);
    }

    /// <summary>How guardians of a random group are presented.</summary>
    internal static GuardianGachaDirection? FindStaging(eGuardianDirectionType direction, int group) =>
        Array.Find(GuardianGachaDirection.Array_, row => row.GuardianDirection == direction && row.GuardianRandomGroup == group);

    protected override void OnCloseComplete()
    {
        base.OnCloseComplete();
        _onClose?.Invoke();
    }

    private void OnChange_CardState()
    {
        _btnClose.Show(_cards.IsFinished);
        _btnSkip.Show(_cards.CanSkip);
    }
}
