using TBL.Tutorial;

namespace Game;

// How steps are shown, follow each other and are kept.
public sealed partial class TutorialInfoManager
{
    private const int TokenStep15 = 1522, TokenStep13 = 1326;

    /// <summary>Leaves out the rest of the present lesson.</summary>
    public void SkipTutorial()
    {
        if (_forceTutorialInfo is not { } skipped) return;
        _forceTutorialState = EnforceTutorialStateType.None;
        _SetNextGroupTutorialInfo(skipped);
        if (!_CheckTutorialStartCondition() || Global.UIManager.OpenUI<UIForceTutorial>(false)?.Init() != true)
        {
            if (Find(skipped.TutorialGroup, CountSteps(skipped.TutorialGroup)) is { } last) _SaveTutorialInfo(last.ID, true);
            if (_potionSettingTutorialGroup < skipped.TutorialGroup) Global.EventRewardManager.ResetShowEventNoti();
            else Global.EventRewardManager.ShowEventNotiPopup();
        }
        else Begin(_forceTutorialInfo!);
        _SetHudUIActive(true);
    }

    /// <summary>Whether a step needs the buttons at the lower edge.</summary>
    private bool NeedsShortcuts(Tutorial step) => EndsAtMenu(step) || IsPotionStep(step) && CountSteps(_groupCount) == step.TutorialStep;

    private void _PlayEnforceTutorial(bool showShortcutWidget_)
    {
        if (_forceTutorialInfo is not { } step || _forceTutorialState != EnforceTutorialStateType.Waiting) return;
        _isDelayed = IsNoMoment;
        if (!CanBeSeenHere(step)) return;
        var screens = Global.UIManager;
        if (screens.GetOrOpenWidget<UIForceTutorial>() is not { } overlay || !overlay.Init()) return;
        if (showShortcutWidget_) overlay.SetSkipBtnPos(true);
        // What closes now is no sign to this step or the next.
        _forceTutorialState = EnforceTutorialStateType.None;
        screens.CloseAllMsgPopups(true);
        if (step.TutorialStartType != eTutorialConditionType.OpenContentsUI && step.TutorialStartUIClassName.Length == 0) ClearScreen(screens);
        Begin(step);
        _SetHudUIActive(false);
        if (showShortcutWidget_) _SetShortcutWidgetActive(true);
    }

    /// <summary>The lesson would hide how one stands up, or the screen of which it speaks was closed, as the entrance of a boss does.</summary>
    public bool IsOutOfPlace =>
        IsPlaying() && _forceTutorialInfo is { } step && (HasFallen || step.TutorialStartUIClassName.Length > 0 && !IsOpen(step.TutorialStartUIClassName));

    private static bool HasFallen => OwnPlayer.Current is { Battle.IsDeathState: true };

    /// <summary>A lesson holds the character: while the screen rests nobody would see why.</summary>
    private static bool IsNoMoment => HasFallen || PowerSaving.PowerSavingMode;

    /// <summary>It begins once the character stands again, somebody looks, and nobody strikes at him.</summary>
    public override void OnUpdate(float deltaTime)
    {
        if (!_isDelayed || IsNoMoment || !Global.IsInGame || OwnPlayer.Current is not { IsPeaceful: true } || !Global.UIManager.IsWorldInFront) return;
        _isDelayed = false;
        SetTutorialStartCondition();
    }

    /// <summary>The lesson begins again when its moment comes back.</summary>
    public void PutOff()
    {
        if (!IsPlaying() || _forceTutorialInfo is not { } step) return;
        _isDelayed = HasFallen;
        PutOff(step);
    }

    /// <summary>No potion is seen in a town.</summary>
    private static bool CanBeSeenHere(Tutorial step) => !IsNoMoment && (!IsPotionStep(step) || Global.GameManager.IngameSetting.WorldType != eWorldType.Town);

    /// <summary>Somebody has left the place where what a step points at is seen: the lesson begins again there.</summary>
    private void PutOff(Tutorial step)
    {
        Await(Tutorial.Map_.GetValueOrDefault(step.TutorialContinueID, step));
        Global.UIManager.CloseUI<UIForceTutorial>(true);
        _SetHudUIActive(true);
    }

    /// <summary>A cut scene that runs can still be skipped.</summary>
    private static void ClearScreen(UIManager screens)
    {
        var isSkippable = screens.GetCurScene() is UISkipScene or UIBossAppear;
        screens.CloseAllUI(false);
        if (isSkippable) screens.OpenUIScene<UISkipScene>().Live()?.Init(Main.Instance.StopCutScene);
    }

    private void Begin(Tutorial step)
    {
        _forceTutorialState = EnforceTutorialStateType.Playing;
        _SaveTutorialInfo(step.ID, false);
    }

    private void _StopTutorial(Tutorial done)
    {
        _forceTutorialState = EnforceTutorialStateType.None;
        _SetNextTutorialInfo(done);
        if (_CheckTutorialStartCondition())
        {
            if (Global.UIManager.GetUI<UIForceTutorial>() is not { } overlay) return;
            if (TurnTo(overlay, done, _forceTutorialInfo!))
            {
                Begin(_forceTutorialInfo!);
                return;
            }
        }
        Global.UIManager.CloseUI<UIForceTutorial>(false);
        _SaveTutorialInfo(done.ID, true);
        _SetHudUIActive(true);
        if (_forceTutorialInfo is not null && _potionSettingTutorialGroup >= done.TutorialGroup) Global.EventRewardManager.ShowEventNotiPopup();
        else Global.EventRewardManager.ResetShowEventNoti();
    }

    /// <summary>Shows the next step in the place of the last one; false when it has no page, and waits on.</summary>
    private bool TurnTo(UIForceTutorial overlay, Tutorial done, Tutorial next)
    {
        if (next.TutorialGroup != done.TutorialGroup)
        {
            if (IsPotionStep(done) && done.TutorialStep == CountSteps(next.TutorialGroup)) ShowShortcuts(overlay, false);
            return overlay.Init();
        }
        if (EndsAtMenu(next) || IsPotionStep(next) && next.TutorialStep == CountSteps(next.TutorialGroup)) ShowShortcuts(overlay, true);
        else if (EndsAtMenu(done)) ShowShortcuts(overlay, false);
        overlay.SetNextPage();
        return true;
    }

    private static void ShowShortcuts(UIForceTutorial overlay, bool isShown)
    {
        _SetShortcutWidgetActive(isShown);
        overlay.SetSkipBtnPos(isShown);
    }

    /// <summary>The game goes on meanwhile; what is not kept is shown again the next time.</summary>
    private static void _SaveTutorialInfo(int tutorialID_, bool isCompleted_)
    {
        if (Global.NetworkDevice.GetMultiGameServerPrx().Value is not null)
            Requests.Ask(server => server.SetForceTutorial(tutorialID_, isCompleted_), quiet: true).LeaveRunning();
        else
            Requests.AskParty(server => server.SetForceTutorial(tutorialID_, isCompleted_), quiet: true).LeaveRunning();
        if (tutorialID_ == TokenStep15) Global.AdjustManager.SendTrackEvent("tu15gx");
        if (tutorialID_ == TokenStep13) Global.AdjustManager.SendTrackEvent("tu13hy");
    }
}
