using System.Numerics;
using Engine.UI;
using TBL.Tutorial;

namespace Game;

/// <summary>Lies over everything while a lesson is given: a page of words, and a window over what the player is to touch.</summary>
public sealed partial class UIForceTutorial : UIWidget
{
    /// <summary>Whoever is striking does not mean to turn the page that has just come up.</summary>
    private const double SecondsToNotice = 1;

    /// <summary>As long as a hand may take to stay away from a film that is over.</summary>
    private const double SecondsToReturn = 0.5;

    [Authored] private Transform _mainContentsTrans = null!;

    /// <summary>All of the screen, for pages that are only read.</summary>
    [Authored] private Button _touchBtn = null!;
    [Authored] private Button _skipBtn = null!;
    [Authored] private Rect _skipBtnRectTrans = null!;
    [Authored] private UIForceTutorialSkipPopup _skipPopup = null!;

    /// <summary>Where the skip button makes room for those at the lower edge.</summary>
    [Authored] private float moveSkipBtnPosX;

    /// <summary>There, no title, bubble or name of an enemy stands under the skip button.</summary>
    [Authored] private Transform _skipOverPage = null!;
    [Authored] private Transform _skipOverWorld = null!;

    private UIContentsTutorialComponent? tutorialComp;
    private Vector3 _originalSkipBtnPos;
    private double _pageTime;

    /// <summary>When the step was last where it belongs.</summary>
    private double _placeTime;

    /// <summary>When a film that had hidden it was over.</summary>
    private double _returnTime = double.NegativeInfinity;

    /// <summary>Presses are no longer meant for the film.</summary>
    private bool HasReturned => Clock.UnscaledTime - _returnTime >= SecondsToReturn;

    /// <summary>The player is asked whether he wants to leave the lesson out.</summary>
    public bool IsAsking => _skipPopup.Owner.ActiveSelf;

    private static Tutorial? Step => Global.TutorialManager.ForceTutorialInfo;

    /// <summary>Shows the page of the present step; closes and answers false when there is none.</summary>
    public bool Init()
    {
        if (UIContentsTutorialComponent.Load(Step?.TutorialPrefabName) is not { } template)
        {
            OnClose(false);
            return false;
        }
        foreach (var child in _mainContentsTrans.Children.ToArray()) EngineObject.Destroy(child.Owner);
        tutorialComp = template.Copy(_mainContentsTrans);
        tutorialComp.Init(Step!.TutorialStep - 1, true);
        ShowButtons();
        _touchBtn.OnClick.Set(() =>
        {
            if (HasReturned) Global.TutorialManager.CheckTutorialCondition(eTutorialConditionType.TouchTutorial, 0, "");
        });
        _skipBtn.OnClick.Set(() =>
        {
            if (HasReturned) _skipPopup.Owner.SetActive(true);
        });
        _skipPopup.Init(Skip);
        return true;
    }

    public void SetNextPage()
    {
        if (tutorialComp == null || tutorialComp.IsLastPage)
        {
            OnClose(false);
            return;
        }
        ShowButtons();
        tutorialComp.NextPage();
    }

    public void SetSkipBtnPos(bool shortCutOpen_) =>
        _skipBtnRectTrans.AnchoredPosition = new Vector2(shortCutOpen_ ? moveSkipBtnPosX : _originalSkipBtnPos.X, _originalSkipBtnPos.Y);

    /// <summary>Finds anew what the page points at.</summary>
    public void SetTouchTarget() => tutorialComp.Live()?.SetTouchTarget();

    /// <summary>Where a window is to be closed, this is a way to do it.</summary>
    public void OnEvent_BackButton()
    {
        if (!HasReturned) return;
        if (Step is { TutorialEndType: eTutorialConditionType.CloseUI, TutorialEndUIClassName: var window } && Global.UIManager.GetUI(window) is { } open) open.OnClose(false);
        else if (Step is { IsForceTutorialType: true }) _skipPopup.Owner.SetActive(!_skipPopup.Owner.ActiveSelf);
    }

    /// <summary>What a film has hidden comes up anew: a press that was still meant for the film neither asks about it nor turns its page.</summary>
    public override void RestoreFromForceHidden()
    {
        if (!Owner.ActiveSelf) OpenedTime = _pageTime = _returnTime = Clock.UnscaledTime;
        base.RestoreFromForceHidden();
    }

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        _originalSkipBtnPos = new Vector3(_skipBtnRectTrans.AnchoredPosition, 0);
    }

    /// <summary>Who plays with the keys turns the page with one, and opens with one what he is to open.</summary>
    protected override void OnFrame()
    {
        if (!Global.TutorialManager.IsOutOfPlace) _placeTime = Clock.UnscaledTime;
        else if (Clock.UnscaledTime - _placeTime >= SecondsToNotice)
        {
            Global.TutorialManager.PutOff();
            return;
        }
        if (IsAsking || PowerSaving.PowerSavingMode) return;
        if (Input.WentDown(Key.Space) && Clock.UnscaledTime - _pageTime >= SecondsToNotice && _touchBtn.Owner.ActiveSelf) _touchBtn.OnClick.Invoke();
        else if (Step is { TutorialEndType: eTutorialConditionType.OpenUI, TutorialEndUIClassName: var screen })
            Global.UIManager.FindChildHUD<UIShortcutWidget>(eHUDName.Shortcut).Live()?.HearKeyOf(screen);
    }

    private void ShowButtons()
    {
        _pageTime = _placeTime = Clock.UnscaledTime;
        _touchBtn.Owner.SetActive(Step is { TutorialEndType: eTutorialConditionType.TouchTutorial });
        _skipBtn.Owner.SetActive(Step is { IsForceTutorialType: true });
        _skipBtn.Transform.SetParent(Step is { TutorialStartUIClassName.Length: > 0 } ? _skipOverPage : _skipOverWorld, keepWorld: false);
    }

    /// <summary>The next lesson may have opened an overlay of its own by then.</summary>
    private void Skip()
    {
        Global.TutorialManager.SkipTutorial();
        OnClose(false);
    }
}
