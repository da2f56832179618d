/*
 * Lets the player browse the catalogue, with a model, texts, stats and skills for the chosen
 * guardian. OnContentsEnable wires the list, slider and buttons and starts with nobody chosen.
 * Clicks on slots and the switch between guardian and form both lead to SelectGuardian, which
 * redraws the page from _guardian and _showsForm. The slider takes a shorter way through
 * ShowLevel, so that texts and skills need not be built again. After each switch the two buttons
 * are locked for a while, and OnFrame unlocks them.
 */
using Engine.UI;
using System.Numerics;
using TBL.Guardian;
using UIExtension;
using GuardianRow = TBL.Guardian.Guardian;

namespace Game;

/// <summary>Shows any guardian that there is, at any level, and whom the player becomes with it.</summary>
public sealed partial class UIGuardianCatalogWidget : UIGuardianContentsWidget
{
    private const int LevelOf = 700776;

    /// <summary>Seconds until the next change between guardian and form, whose models take a moment.</summary>
    [Authored] private float _transformDelay = 2;
    [Authored] private SceneObject _desk = null!;
    [Authored] private SceneObject _info = null!;
    [Authored] private SceneObject _empty = null!;
    [Authored] private TextGraphic _txtName = null!;
    [Authored] private TextGraphic _txtDesc = null!;
    [Authored] private TextGraphic _txtLevel = null!;
    [Authored] private Slider _levelSlider = null!;
    [Authored] private Transform _stats = null!;
    [Authored] private Transform _skills = null!;
    [Authored] private Button _btnTransform = null!;
    [Authored] private Button _btnGuardian = null!;

    private readonly List<UIGuardianSkillData> _skillDataList = [];
    private GuardianRow? _guardian;
    private bool _showsForm;

    /// <summary>What the player chose last; the highest until he does.</summary>
    private int _wantedLevel;
    /// <summary>
    /// The real time at which the buttons unlock; 0 when no wait is running.
    /// </summary>
    private double _buttonsWait;

    private UIGuardianCatalogList List => guardianScene!.guardianCatalogList;

    /// <summary>
    /// The wish is clamped when read and stays as it was: a wanted 40 shows as 30 where MaxLevel is
    /// 30, and as 40 again on a guardian that goes to 60. With nobody chosen it is 0.
    /// </summary>
    private int Level => _guardian is { } row ? Math.Clamp(_wantedLevel, 1, row.MaxLevel) : 0;

    public override void OnContentsEnable()
    {
        List.onClickCallback = OnClick_GuardianSlot;
        List.Show(true);
        _levelSlider.OnValueChanged.Set(OnChange_GuardianLevel);
        _btnTransform.OnClick.Set(() => ShowGuardianTransform(true));
        _btnGuardian.OnClick.Set(() => ShowGuardianTransform(false));
        (_showsForm, _wantedLevel) = (false, int.MaxValue);
        List.ShowGuardianTransformMode(false);
        SelectGuardian(null);
    }

    protected override void OnFrame()
    {
        if (_buttonsWait == 0 || Clock.RealTime < _buttonsWait) return;
        _buttonsWait = 0;
        _btnTransform.Interactable = _btnGuardian.Interactable = true;
    }

    private void SelectGuardian(GuardianRow? guardian)
    {
        _guardian = guardian;
        List.SetSelectGuardian(guardian?.ID ?? 0);
        _empty.Show(guardian is null);
        _info.Show(guardian is not null);
        // With no guardian the comparison with null is false, so the button is hidden then, too.
        _btnTransform.Show(!_showsForm && guardian?.GuardianTransformID > 0);
        _btnGuardian.Show(_showsForm);
        _desk.Show(!_showsForm);
        if (guardian is null)
        {
            previewScene?.ReleaseAll();
            return;
        }
        (_txtName.Text, _txtName.Color) = (TextExtension.GetText(guardian.Name), guardian.NameColor);
        _txtDesc.Text = TextExtension.GetText(guardian.Desc);
        ShowModel(guardian);
        ShowLevel(guardian);
        GuardianUtil.MakeGuardianSkillList(guardian, _skillDataList);
        using var skills = new PooledRows<UIGuardianSkillInfoSlot>(_skills);
        foreach (var skill in _skillDataList)
        {
            skill.isPreview = true;
            skills.Next().SetSkillInfo(skill);
        }
    }

    private void ShowModel(GuardianRow guardian)
    {
        // A form is loaded without a level, which is why OnChange_GuardianLevel leaves the model
        // alone while one is shown.
        if (_showsForm) previewScene?.LoadGuardianTransform(guardian);
        else previewScene?.LoadGuardian(guardian.ID, Vector3.Zero, Level, null);
    }

    private void ShowLevel(GuardianRow guardian)
    {
        var level = Level;
        // Other bounds move the slider, which the player did not.
        _levelSlider.OnValueChanged.RemoveAll();
        (_levelSlider.Min, _levelSlider.Max, _levelSlider.Value) = (1, guardian.MaxLevel, level);
        _levelSlider.OnValueChanged.Set(OnChange_GuardianLevel);
        _txtLevel.SetText(LevelOf, level, guardian.MaxLevel);
        // The key is the sum of both: GrowthTypeID 1000 at level 5 looks up 1005. A missing row
        // gives ShowStats the default value.
        _stats.ShowStats(BaseGrowth.Map_.GetValueOrDefault(guardian.GrowthTypeID + level));
    }

    private void OnChange_GuardianLevel(float value)
    {
        // The slider's value is cut to a whole number, so moving from 12.2 to 12.7 changes nothing
        // and is dropped here.
        if (_guardian is not { } guardian || (int)value == Level) return;
        // The first touch only takes hold of the slider.
        var isFirst = _wantedLevel == int.MaxValue;
        // With MaxLevel 50, a first touch at 20 puts the slider back to 50, and the next change is
        // taken as it comes. From then on _wantedLevel is a real level and no longer stands for
        // the highest of whichever guardian is chosen.
        _wantedLevel = isFirst ? guardian.MaxLevel : (int)value;
        ShowLevel(guardian);
        if (!isFirst && !_showsForm) previewScene?.UpdateMainGuardianInfo(Level, null);
    }

    private void OnClick_GuardianSlot(UIGuardianSlot slot)
    {
        if (slot.tblGuardian is not { } guardian || guardian == _guardian) return;
        // While forms are shown, a guardian without one cannot be chosen; the dimming in the list
        // follows the same field.
        if (!_showsForm || guardian.GuardianTransformID > 0) SelectGuardian(guardian);
    }

    private void ShowGuardianTransform(bool showsForm)
    {
        _showsForm = showsForm;
        List.ShowGuardianTransformMode(showsForm);
        // Chooses the same guardian again, because model, desk and buttons all depend on
        // _showsForm.
        SelectGuardian(_guardian);
        _btnTransform.Interactable = _btnGuardian.Interactable = false;
        _buttonsWait = Clock.RealTime + _transformDelay;
    }
}
