/*
 * Connects the buttons, toggles and sliders with the choices that make up the look, and draws
 * those choices back. A click stores its choice, redraws the list to move the selection mark, and
 * calls UpdateEquip to change the character. Hair colours and skin colours share one list, and the
 * toggle that is on decides which of them fills it. Random and reset change the choices elsewhere
 * and come back here to have the controls redrawn.
 */
using Engine.UI;
using TBL.PlayerTable;

namespace Game;

// The controls that show and change the look.
public sealed partial class UICharacterCreateCustomizingScene
{
    [Authored] private Button _hairBtn = null!;
    [Authored] private SceneObject _hairBtnOff = null!;
    [Authored] private Button _faceBtn = null!;
    [Authored] private SceneObject _faceBtnOff = null!;
    [Authored] private Button _randomBtn = null!;
    [Authored] private Button _resetBtn = null!;

    /// <summary>Shown for the chosen outfit.</summary>
    [Authored] private Button?[] _equipViewOnBtn = [];

    /// <summary>Shown for the others.</summary>
    [Authored] private Button?[] _equipViewOffBtn = [];

    [Authored] private SceneObject _hairSkinPanel = null!;
    [Authored] private SceneObject _facePanel = null!;
    [Authored] private Toggle _hairColorToggle = null!;
    [Authored] private Toggle _skinColorToggle = null!;
    [Authored] private Transform _hairListTransform = null!;

    /// <summary>Shows colours of the hair or of the skin.</summary>
    [Authored] private Transform _colorListTransform = null!;
    /// <summary>
    /// A slider's place is also its index in _headBlendShape, so there may be no more sliders than
    /// weights.
    /// </summary>
    [Authored] private Slider?[] _blendShapeWeightSlider = [];
    [Authored] private TextGraphic?[] _blendShapeWeightValue = [];

    public void OnClick_Hair() => ShowTab(isHair: true);

    public void OnClick_Face() => ShowTab(isHair: false);

    /// <summary>
    /// Gives clicks to the buttons of the outfits that are not chosen; the one shown for the chosen
    /// outfit gets none here.
    /// </summary>
    private void BindLooks()
    {
        _hairBtn.OnClick.Set(OnClick_Hair);
        _faceBtn.OnClick.Set(OnClick_Face);
        _randomBtn.OnClick.Set(OnClick_Random);
        _resetBtn.OnClick.Set(OnClick_Reset);
        for (var i = 0; i < _equipViewOffBtn.Length; i++)
        {
            // The loop variable is shared by all handlers, so without this copy each would pass
            // the array's length instead of its own outfit.
            var outfit = i;
            if (_equipViewOffBtn[i].Live() is { } button) button.OnClick.Set(() => OnClick_EquipView(outfit));
        }
        for (var i = 0; i < _blendShapeWeightSlider.Length; i++)
        {
            // Copied for the same reason: the handler must keep the place of its own slider.
            var place = i;
            if (_blendShapeWeightSlider[i].Live() is { } slider) slider.OnValueChanged.Set(value => ChangeFace(place, value));
        }
    }

    private void BindColorToggles()
    {
        if (_hairColorToggle == null || _skinColorToggle == null) return;
        // Reacts to switching on alone, because a toggle going off would otherwise fill the shared
        // list with its own colours.
        _hairColorToggle.OnValueChanged.Set(isOn => { if (isOn) UpdateHairColorList(); });
        _skinColorToggle.OnValueChanged.Set(isOn => { if (isOn) UpdateSkinColorList(); });
        // Comes after the handlers are set, so that a change raised by it finds them and fills the
        // list with hair colours.
        Utility.IsOnForce(_hairColorToggle, true);
    }

    private void ShowTab(bool isHair)
    {
        // The "off" picture belongs to the tab that is not open.
        _hairBtnOff.Show(!isHair);
        _faceBtnOff.Show(isHair);
        _hairSkinPanel.Show(isHair);
        _facePanel.Show(!isHair);
    }

    /// <summary>
    /// With outfit 1 of three chosen, the "on" button 1 and the "off" buttons 0 and 2 are shown.
    /// </summary>
    private void ShowOutfitButtons()
    {
        for (var i = 0; i < _equipViewOnBtn.Length; i++) ShowOutfit(_equipViewOnBtn[i], i, i == _equipViewIndex);
        for (var i = 0; i < _equipViewOffBtn.Length; i++) ShowOutfit(_equipViewOffBtn[i], i, i != _equipViewIndex);
    }

    private void ShowOutfit(Button? button, int outfit, bool isShown)
    {
        if (button == null) return;
        button.Owner.SetActive(isShown);
        // Hidden buttons get their icon too, so a later switch has it in place.
        button.Transform.IconPart("link_Icon", Global.UIManager.GetIconSprite(_equipViewTblData?.IconName.ElementAtOrDefault(outfit), true));
    }

    private void UpdateHairList()
    {
        using var entries = new PooledRows<Rect>(_hairListTransform);
        foreach (var (i, hair) in _hairPartsList.Index())
        {
            var entry = entries.Next();
            entry.IconPart("link_Icon", Global.UIManager.GetIconSprite(hair.IconName, true));
            // The position of each entry is new in each round of foreach, so the handler can
            // capture it without a copy.
            DrawChoice(entry, i == _hairIndex, () =>
            {
                _hairIndex = i;
                UpdateHairList();
            });
        }
    }

    private void UpdateColorList()
    {
        // A missing hair toggle counts as off and leads to the skin colours.
        if (_hairColorToggle is { IsOn: true }) UpdateHairColorList();
        else UpdateSkinColorList();
    }

    private void UpdateHairColorList() => FillColors(_hairColorList, _hairColorIndex, i =>
    {
        _hairColorIndex = i;
        UpdateHairColorList();
    });

    private void UpdateSkinColorList() => FillColors(_skinColorList, _skinColorIndex, i =>
    {
        _skinColorIndex = i;
        UpdateSkinColorList();
    });

    /// <summary>
    /// The caller's choose stores the position and fills the list again, which keeps this method
    /// free of knowing which colours it draws.
    /// </summary>
    private void FillColors(CustomizingColor[] colors, int chosen, Action<int> choose)
    {
        using var entries = new PooledRows<Rect>(_colorListTransform);
        foreach (var (i, color) in colors.Index())
        {
            var entry = entries.Next();
            entry.ColorPart("link_Color", Utility.HexToColor(color.MaskingColor));
            DrawChoice(entry, i == chosen, () => choose(i));
        }
    }

    private void DrawChoice(Transform entry, bool isChosen, Action choose)
    {
        entry.ShowPart("link_Selected", isChosen);
        if (entry.GetComponent<Button>() is not { } button) return;
        button.OnClick.Set(() =>
        {
            // Must come before UpdateEquip, which reads the stored positions; the other way round
            // the character would wear the previous choice.
            choose();
            UpdateEquip();
        });
    }

    /// <summary>Shows the weights without taking them for the player's doing.</summary>
    private void UpdateFaceBlendShapeWeight()
    {
        for (var i = 0; i < _blendShapeWeightSlider.Length; i++)
        {
            if (_blendShapeWeightSlider[i].Live() is { } slider) slider.SetSilently(_headBlendShape[i]);
            WriteFaceValue(i);
        }
    }

    private void ChangeFace(int place, float value)
    {
        // Fractions are cut off, so a move from 50.2 to 50.9 stays at 50 and does not dress the
        // character again.
        if (_headBlendShape[place] == (int)value) return;
        _headBlendShape[place] = (int)value;
        WriteFaceValue(place);
        UpdateEquip();
    }

    private void WriteFaceValue(int place)
    {
        // There may be fewer labels than sliders, and a label may be missing; the weight then
        // simply goes unwritten.
        if (_blendShapeWeightValue.ElementAtOrDefault(place) is { } label && label) label.Text = $"{_headBlendShape[place]}";
    }
}
