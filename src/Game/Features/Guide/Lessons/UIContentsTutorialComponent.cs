using Engine.UI;

namespace Game;

/// <summary>The pages of a lesson, one of which is shown.</summary>
public sealed partial class UIContentsTutorialComponent : UIComponent
{
    private const string TouchArea = "TouchArea";

    [Authored] private Transform tfTutorialRoot = null!;
    [Waiting("Lessons have no page numbers.")]
    [Authored] private TextGraphic? txtPageIndex;

    private readonly List<SceneObject> tutorialStepList = [];
    private SceneObject? currentStep;
    private int currentIndex = -1;

    /// <summary>The lesson leads by the hand, so that its pages point at something.</summary>
    private bool _isEnforceTutorial;

    /// <summary>Darkens all but what the page points at.</summary>
    private CutOut? _window;

    public bool IsLastPage => currentIndex >= tutorialStepList.Count - 1;

    /// <summary>The template of a lesson; none when there is no such lesson.</summary>
    public static UIContentsTutorialComponent? Load(string? name) => string.IsNullOrEmpty(name)
        ? null
        : UIManager.LoadAsset<SceneObject>($"UI_New/Widgets/Tutorial_Contents/{name}", isBuiltIn: false)?.GetComponent<UIContentsTutorialComponent>();

    public void Init(int startIndex_, bool isEnforceTutorial)
    {
        _isEnforceTutorial = isEnforceTutorial;
        _SetPage(startIndex_);
    }

    public void NextPage() => _SetPage(currentIndex + 1);

    /// <summary>Lays the window of the page over what the present step wants touched. Where that is not to be seen, nothing is covered.</summary>
    public void SetTouchTarget()
    {
        if (!_isEnforceTutorial || currentStep == null || Global.TutorialManager.ForceTutorialInfo is not { } step) return;
        _window = Utility.FindChildByName(currentStep.Transform, TouchArea)?.GetComponentInChildren<CutOut>(includeInactive: true);
        if (_window == null) return;
        _window.Target = LessonTarget.Find(step);
        _window.Enabled = IsTargetShown;
    }

    private bool IsTargetShown => _window!.Target.Live() is { Owner.Active: true };

    protected override void OnCreated()
    {
        foreach (var page in tfTutorialRoot.Children)
        {
            page.Owner.SetActive(false);
            tutorialStepList.Add(page.Owner);
        }
        txtPageIndex.Show(false);
    }

    /// <summary>Lists are filled anew, and pages over the world come and go.</summary>
    protected override void OnFrame()
    {
        if (_window && (!_window.Enabled || !IsTargetShown)) SetTouchTarget();
    }

    private bool _SetPage(int newIndex)
    {
        var index = Math.Min(Math.Max(newIndex, 0), tutorialStepList.Count - 1);
        if (index == currentIndex) return false;
        currentStep.Show(false);
        (currentIndex, currentStep) = (index, tutorialStepList.ElementAtOrDefault(index));
        currentStep.Show(true);
        SetTouchTarget();
        if (txtPageIndex is { Owner.ActiveSelf: true }) txtPageIndex.Text = $"{index + 1} / {tutorialStepList.Count}";
        return true;
    }
}
