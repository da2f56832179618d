/*
 * Carries one raising from the button press to the closed result. Try tests the conditions in
 * order and stops at the first that fails; Raise locks going back, sends the request and plays the
 * result; OnResultClosed unlocks and selects again. The isBackLocked flag spans the whole run and
 * also keeps Try from starting a second one.
 */
using DB;
using DB.game;
using ZozivuVIR;

namespace Game;

// Asks the service, and has the page play what comes of it.
public abstract partial class GuardianRaisingWidget
{
    private const int ChooseFirst = 6000250, NotInThisWorld = 6000270, ChooseOthers = 6000260;

    protected abstract int ResultAnimation { get; }

    protected abstract GuardianResultType Result { get; }

    /// <summary>What is counted of each success.</summary>
    protected abstract string Report { get; }

    /// <summary>What the player may regret about those who join.</summary>
    protected abstract DirtyFlag Regrets { get; }

    protected abstract Task<bool> Ask(GuardianUid guardian, List<GuardianUid> others);

    /// <param name="checksRegrets">Asks the player first when somebody dear to him is among them.</param>
    private void Try(bool checksRegrets)
    {
        if (guardianScene is not { isBackLocked: false }) return;
        if (Selected is not { } chosen) Refuse(ChooseFirst);
        else if (!GuardianUtil.IsValidGameMode_ChangeGuardian()) Refuse(NotInThisWorld);
        else if (!ShopUtility.CanPay(eCostType.Gold, Price)) return;
        else if (checksRegrets && Regrets is var regrets && regrets.IsValid()) GuardianUtil.ShowGuardianWarningMessage(regrets, () => Try(checksRegrets: false));
        else if (Materials.ToGuardianUidList() is not { } others) Refuse(ChooseOthers);
        else Raise(chosen, others).LeaveRunning();
    }

    private async Task Raise(t_guardian chosen, List<GuardianUid> others)
    {
        guardianScene!.isBackLocked = true;
        _btnBegin.Interactable = false;
        // Copied before the request, because the result page and the stat update need the values
        // from before the raising.
        var before = chosen.CopyTable()!;
        var isDone = await Ask(chosen.guardian_uid, others);
        if (isDone)
        {
            AppsFlyerController.Ins.Live()?.SendEventLog(Report);
            GuardianUtil.UpdateEquippedGuardianStat(before);
        }
        // The page or its scene may be gone once the answer arrives, so neither is touched then.
        // The report and the stat update come earlier because they don't depend on the page.
        if (!this || !IsValidGuardianScene) return;
        if (!isDone)
        {
            guardianScene.isBackLocked = false;
            RefreshFoot();
            return;
        }
        Materials.UpdateEffect();
        // Looked up by uid, as the list may hold another object by now; the chosen one serves if
        // none is found.
        guardianScene.ResultOf(Result).SetData(before, RecordHost.Player.guardianList.Find(guardian => guardian.guardian_uid == before.guardian_uid) ?? chosen, OnResultClosed);
        guardianScene.PlayAnim(ResultAnimation);
        previewScene!.PlayCameraAnim(GuardianPreviewCameraState.Center, 0);
        previewScene.MainGuardianAction(Guardian.GuardianState.LevelUp);
    }

    private void OnResultClosed()
    {
        if (!this || !IsValidGuardianScene) return;
        guardianScene!.isBackLocked = false;
        guardianScene.PlayAnim(IdleAnimation);
        previewScene!.PlayCameraAnim(GuardianPreviewCameraState.Idle, 1);
        var again = RecordHost.Player.guardianList.Find(guardian => guardian.guardian_uid == SelectedUid);
        // The guardian stays chosen only if it can be raised again; otherwise the selection is
        // emptied. The refresh is forced because the uid is often unchanged while the level,
        // skills and materials are not.
        SelectGuardian(Check_GuardianSelect(again) ? SelectedUid : default, true);
    }
}
