using DB.game;
using Engine.UI;
using UIExtension;

namespace Game;

// The chosen guardian on the stage, or whom the player becomes with it.
public sealed partial class UIGuardianInfoWidget
{
    private const float SecondsBetween = 2;

    [Authored] private Button _btnTransform = null!;
    [Authored] private Button _btnGuardian = null!;

    /// <summary>Tells of the guardian, not of whom the player becomes with it.</summary>
    [Authored] private SceneObject _desk = null!;
    private bool _isForm;
    private double _nextChange;

    /// <summary>The frame in which somebody else was chosen; 0 once he stands there.</summary>
    private long _chosenIn;

    /// <param name="show">The form that the player takes on; otherwise the guardian itself.</param>
    public void ShowGuardianTransform(bool show)
    {
        if (show == _isForm) return;
        _isForm = show;
        _nextChange = Clock.UnscaledTime + SecondsBetween;
        List.RefreshSlotStates();
        ShowModel();
        RefreshButtons();
    }

    protected override void OnFrame()
    {
        if (_chosenIn > 0 && Clock.FrameNumber > _chosenIn) PutOnStage();
        if (_nextChange == 0 || Clock.UnscaledTime < _nextChange) return;
        _nextChange = 0;
        RefreshButtons();
    }

    private void RefreshButtons()
    {
        _btnTransform.Show(!_isForm && HasForm(_guardian));
        _btnGuardian.Show(_isForm);
        _desk.Show(!_isForm);
        _btnTransform.Interactable = _btnGuardian.Interactable = _nextChange == 0;
        var isCompanion = _guardian is not null && _selected == Equipped;
        guardianScene!.btnEquip.Interactable = _guardian is { isExploring: false } && !isCompanion;
        txtInfoHelpTip.Text = TextExtension.GetMessageText(IsReadOnlyMode ? NotHere : isCompanion ? WalksAlong : ChooseOne);
    }

    /// <summary>In the next picture: the page and its stage together would hold one up.</summary>
    private void ShowModel() => _chosenIn = Clock.FrameNumber;

    private void PutOnStage()
    {
        _chosenIn = 0;
        if (previewScene is not { } stage) return;
        if (_guardian is not { tblGuardian: { } row } guardian) stage.ReleaseAll();
        else if (_isForm) stage.LoadGuardianTransform(row);
        else LoadGuardianModel(stage, guardian);
    }

    /// <summary>The companion stands in the middle, and whom the player looks at beside it.</summary>
    private void LoadGuardianModel(UIGuardianPreviewScene stage, t_guardian guardian)
    {
        var isCompanion = guardian.guardian_uid == _lastEquipped || guardian.guardian_uid == Equipped;
        var wasBeside = stage.previewState == GuardianPreviewState.FocusSub;
        var state = wasBeside && _lastEquipped != Equipped ? GuardianPreviewState.MainGuardianChanged
            : isCompanion && wasBeside ? GuardianPreviewState.MainReSelected
            : isCompanion || _lastEquipped == default ? GuardianPreviewState.FocusMain
            : GuardianPreviewState.FocusSub;
        if (!stage.IsLoadedMainGuardian && DB.RecordHost.Player.FindEquipGuardian() is { } companion)
            stage.LoadMainGuardianModel(companion.id, companion.level, companion.passive_level);
        stage.LoadGuardian(guardian, state);
        _lastEquipped = Equipped;
    }
}
