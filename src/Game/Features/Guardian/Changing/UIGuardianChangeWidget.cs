/*
 * Exchanges a guardian of the player's for a random other one, at a price in materials and
 * currency. Choose admits those without an obstacle, the cost button checks the price and opens
 * the popup, and its confirmation runs RequestGuardianChange. The server's answer leads to
 * ShowResult, which plays the animation, opens the reward popup and selects the newcomer.
 * _changeResult blocks a second request in the meantime, and _newcomer keeps the result for
 * OnEnabled if the page was hidden when it arrived. Release ends the process on success, on
 * failure and when the page is disabled.
 */
using DB;
using DB.game;
using Engine.UI;
using System.Collections;
using TBL.Guardian;
using UIExtension;

namespace Game;

/// <summary>Makes somebody else of a guardian, as far as the old one was.</summary>
public sealed partial class UIGuardianChangeWidget : UIGuardianContentsWidget
{
    /// <summary>
    /// Message numbers. The first six are obstacles, and FindObstacle returns the first that
    /// applies, so a guardian who is both exploring and locked is reported as exploring.
    /// </summary>
    private const int WalksWithYou = 6000140, IsExploring = 21000040, NeverChanges = 6000380, DoesNotWant = 6000400, MustLearn = 6000390, IsLocked = 113424,
        LacksMaterial = 6000370, MayBecome = 10101474, HasChanged = 10101479;

    /// <summary>
    /// Seconds: from the start of the animation to the popup, and from there to the selection of
    /// the newcomer.
    /// </summary>
    private const float UntilResult = 1.05f, UntilSelected = 0.75f;

    [Authored] private SceneObject _guardianEmptyObj = null!;
    [Authored] private SceneObject _chosen = null!;
    [Authored] private SceneObject _guardianChangeFx = null!;
    [Authored] private GuardianMaterials _materials = null!;
    [Authored] private UICostButton _costBtn = null!;
    [Authored] private UIGuardianGachaListPopup _gachaListPopup = null!;

    /// <summary>A change is asked for, or shown.</summary>
    private bool _changeResult;

    /// <summary>Who has come, until the player was told.</summary>
    private t_guardian? _newcomer;

    /// <summary>
    /// Null while nobody is chosen.
    /// </summary>
    public t_guardian? selectedGuardian { get; private set; }

    private UIGuardianInvenList List => guardianScene!.guardianInvenList;

    public override void OnContentsEnable()
    {
        previewScene?.ReleaseAll();
        guardianScene!.PlayAnim(UIGuardianScene.Anim_Change_Idle);
        ShowList(Choose, static guardian => FindObstacle(guardian) != 0);
        _costBtn.onClickCallBack = _ => OnClickCostBtn();
        _gachaListPopup.OnConfirm = () => RequestGuardianChange().LeaveRunning();
        _materials.Close();
        SetGuardianChangeFxActive(false);
        SelectGuardian(null, GuardianPreviewState.None);
    }

    public override void OnContentsDisable()
    {
        SelectGuardian(null, GuardianPreviewState.None);
        SetGuardianChangeFxActive(false);
    }

    public override bool ProcessBackButton()
    {
        // True when there was nothing here to close; false when the press was spent on the popup.
        if (!_gachaListPopup.IsOpen) return true;
        _gachaListPopup.Close();
        return false;
    }

    /// <summary>Counts anew what the player has.</summary>
    public override void OnUpdateGoods()
    {
        // ShowResult refreshes by itself once it selects the newcomer.
        if (!_changeResult) Refresh();
    }

    public void SetGuardianChangeFxActive(bool isActive) => _guardianChangeFx.Show(isActive);

    /// <summary>Whoever looked elsewhere before he was told is told now.</summary>
    protected override void OnEnabled()
    {
        base.OnEnabled();
        // Still set only if the telling never got as far as the popup, so nobody is told twice.
        if (_newcomer is { } guardian) StartRoutine(ShowResult(guardian));
    }

    /// <summary>Nobody stays locked out of a page that something covered meanwhile.</summary>
    protected override void OnDisabled()
    {
        SetGuardianChangeFxActive(false);
        // Leaves _newcomer alone, so OnEnabled can start the telling afresh.
        if (_changeResult) Release();
    }

    /// <summary>Why a guardian cannot change; 0 when it can.</summary>
    private static int FindObstacle(t_guardian guardian) =>
        guardian.guardian_uid == RecordHost.Player.guardianInfo.equip_guardian_uid ? WalksWithYou
        : guardian.isExploring ? IsExploring
        : !Array.Exists(Change.Array_, row => row.BaseGrade == guardian.grade) ? NeverChanges
        : guardian.tblGuardian?.UseChange != true ? DoesNotWant
        : Change.For(guardian) is null ? MustLearn
        : guardian.is_lock ? IsLocked
        : 0;

    private void Choose(t_guardian guardian)
    {
        SetGuardianChangeFxActive(false);
        // A second click on the chosen one lets go of him. The preview is emptied separately,
        // since SelectGuardian does not touch it when given null.
        if (guardian.guardian_uid == selectedGuardian?.guardian_uid)
        {
            SelectGuardian(null, GuardianPreviewState.None);
            previewScene?.ReleaseAll();
        }
        else if (FindObstacle(guardian) is not 0 and var obstacle) Global.UIManager.OpenMsgPopup(obstacle);
        else SelectGuardian(guardian, GuardianPreviewState.FocusMain);
    }

    private void SelectGuardian(t_guardian? guardian, GuardianPreviewState previewState)
    {
        selectedGuardian = guardian;
        // It asks about another one.
        _gachaListPopup.Close();
        // Cleared before the new mark is set, or it would wipe that mark as well.
        List.AllClearSelect();
        if (guardian is not null)
        {
            List.SetSlotState(guardian.guardian_uid, eSlotState.eSelectItem);
            previewScene?.LoadGuardian(guardian, previewState);
        }
        Refresh();
    }

    private void Refresh()
    {
        var row = Change.For(selectedGuardian);
        _guardianEmptyObj.Show(selectedGuardian is null);
        _chosen.Show(row is not null);
        if (row is null) return;
        _materials.Show(row.MaterialContentsUseLinkID, row.Count, countsPieces: false);
        _costBtn.ShowPrice(row.RequireCostType, row.Value);
    }

    private void OnClickCostBtn()
    {
        // The row is looked up again for the price and for the group that the popup lists.
        if (_changeResult || selectedGuardian is not { } guardian || Change.For(guardian) is not { } row) return;
        SetGuardianChangeFxActive(false);
        // Materials come before currency, so a player who lacks both hears of the materials.
        if (!_materials.IsEnough) Global.UIManager.OpenMsgPopup(LacksMaterial);
        else if (ShopUtility.CanPay(row.RequireCostType, row.Value)) _gachaListPopup.Open(MayBecome, row.GuardianRandomGroupID, guardian.EnchantLevel, guardian.level, guardian.id);
    }

    private async Task RequestGuardianChange()
    {
        // Checked again, because the confirmation comes later than the click that opened the
        // popup.
        if (_changeResult || selectedGuardian is not { } guardian) return;
        // Set before the await, so that another click during the request finds it.
        _changeResult = true;
        HoldPage(true);
        GuardianUid changed = default;
        // The reply's handler stores the new uid; it is used below only when the request
        // succeeded.
        var isChanged = await Requests.Ask(server => server.GuardianRandomChange(guardian.guardian_uid), reply => changed = reply.outResultGuardianUID);
        // The widget or its scene may have been destroyed during the await.
        if (!this || guardianScene == null) return;
        // Null if the request failed or the player's list does not hold the uid; both end in
        // Release.
        _newcomer = isChanged ? RecordHost.Player.guardianList.Find(other => other.guardian_uid == changed) : null;
        // If the page is inactive, _newcomer stays set for OnEnabled while Release lifts the hold.
        if (_newcomer is { } result && Owner.Active) StartRoutine(ShowResult(result));
        else Release();
    }

    private IEnumerator ShowResult(t_guardian guardian)
    {
        (_newcomer, _changeResult) = (guardian, true);
        // Held once more, because a start from OnEnabled comes after Release had let go.
        HoldPage(true);
        _materials.Close();
        previewScene?.PlayCameraAnim(GuardianPreviewCameraState.Center, -1);
        // Gold is for the grade Unique; any other grade gets red.
        guardianScene!.PlayAnim(guardian.grade == eGuardianGradeType.Unique ? UIGuardianScene.Anim_Change_Result_Gold : UIGuardianScene.Anim_Change_Result_Red);
        yield return Wait.RealSeconds(UntilResult);
        // Counts as told from here, before the popup opens, so a page that is covered and shown
        // again does not repeat it.
        _newcomer = null;
        var popup = Global.UIManager.OpenUI<UICommonGuardianRewardPopup>(false);
        if (popup)
        {
            popup.InitGuardianChangeInfo(guardian);
            popup.SetTitle(TextExtension.GetMessageText(HasChanged));
        }
        yield return Wait.RealSeconds(UntilSelected);
        HoldPage(false);
        // Back stays locked while the popup is open, although the page itself is let go.
        guardianScene.isBackLocked = true;
        SelectGuardian(guardian, GuardianPreviewState.FocusMainWithoutPlayCameraAnim);
        SetGuardianChangeFxActive(true);
        // Also ends at once if no popup came up or it has been destroyed, so Release is reached in
        // those cases too.
        yield return Wait.While(() => popup.Live() is { OpenState: not (EUIOpenState.Closed or EUIOpenState.None) });
        Release();
        previewScene?.PlayCameraAnim(GuardianPreviewCameraState.Idle, 1);
    }

    private void Release()
    {
        _changeResult = false;
        // OnDisabled may call this when the scene is already gone.
        if (guardianScene == null) return;
        HoldPage(false);
        // The old one may be gone.
        if (selectedGuardian is { } guardian && !RecordHost.Player.guardianList.Contains(guardian)) SelectGuardian(null, GuardianPreviewState.None);
        guardianScene.PlayAnim(UIGuardianScene.Anim_Change_Idle);
    }
}
