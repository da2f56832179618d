/*
 * Keeps the player's choices as positions in the lists of the class and turns them into the ids
 * that a character is made of. The buttons and sliders change these positions or the face weights,
 * and UpdateEquip then dresses the shown character anew. CreateCharacter sends the result of the
 * same conversion, so the new character gets the look that is on the stage.
 */
using DB.game;
using Engine.UI;
using TBL.PlayerCreateTable;
using TBL.PlayerTable;

namespace Game;

// What makes up the look: outfit, hair, colours and the sliders of the face.
public sealed partial class UICharacterCreateCustomizingScene
{
    private const int FaceSliders = 8;
    private const int SliderMiddle = 50;
    private const int _defaultBlendShapeWeightMin = 30;
    private const int _defaultBlendShapeWeightMax = 65;

    [Authored] private List<RandomBlendShapeWeight> _randomBlendShapeWeightInfo = [];

    private CustomizingColor[] _skinColorList = [];
    private CustomizingColor[] _hairColorList = [];
    private Customizing[] _hairPartsList = [];
    private EquipView? _equipViewTblData;

    private int[] _headBlendShape = new int[FaceSliders];
    private int _equipViewIndex;
    private int _skinColorIndex;
    private int _hairIndex;
    private int _hairColorIndex;

    /// <summary>
    /// Rolls face, skin, hair and hair colour, but leaves the chosen outfit as it is.
    /// </summary>
    public void OnClick_Random()
    {
        var range = _randomBlendShapeWeightInfo.Find(info => info._classType == _playerCreateTblData?.ClassType);
        // A class without a range of its own falls back to 30 to 65.
        var (least, most) = (range?._minValue ?? _defaultBlendShapeWeightMin, range?._maxValue ?? _defaultBlendShapeWeightMax);
        _headBlendShape = new int[FaceSliders];
        // The upper bound is exclusive, hence the + 1: with the default range both 30 and 65 can
        // come up.
        for (var i = 0; i < FaceSliders; i++) _headBlendShape[i] = Dice.Range(least, most + 1);
        _skinColorIndex = AnyOf(_skinColorList);
        _hairIndex = AnyOf(_hairPartsList);
        _hairColorIndex = AnyOf(_hairColorList);
        ShowLook();
    }

    public void OnClick_Reset()
    {
        ResetLook();
        ShowLook();
    }

    public void OnClick_EquipView(int equipViewIndex)
    {
        _equipViewIndex = equipViewIndex;
        ShowOutfitButtons();
        UpdateEquip();
    }

    /// <summary>
    /// An empty list gives 0, which the conversion to ids later turns into id 0.
    /// </summary>
    private static int AnyOf<T>(T[] choices) => choices.Length == 0 ? 0 : Dice.Range(0, choices.Length);

    /// <summary>
    /// Gives 0 when there is no row or the list is too short; the index must not be negative.
    /// </summary>
    private static int IdAt(int[]? ids, int index) => ids is not null && index < ids.Length ? ids[index] : 0;

    /// <summary>
    /// Unlike a reset by the player, this also goes back to the first outfit.
    /// </summary>
    private void InitCustomData()
    {
        _equipViewIndex = 0;
        ResetLook();
    }

    private void ResetLook()
    {
        _headBlendShape = new int[FaceSliders];
        Array.Fill(_headBlendShape, SliderMiddle);
        (_skinColorIndex, _hairIndex, _hairColorIndex) = (0, 0, 0);
    }

    private void ShowLook()
    {
        UpdateEquip();
        UpdateHairList();
        UpdateColorList();
        UpdateFaceBlendShapeWeight();
    }

    private void UpdateEquip()
    {
        // Choices made before the slot, its actor or the class is there are kept in the fields,
        // but nothing is dressed yet.
        if (_playerSlot && _playerSlot.actorObject && _playerCreateTblData is not null)
            _playerSlot.StartRoutine(_playerSlot.UpdateEquip(_playerCreateTblData.ClassType, Outfit(), CreateCharacterCustomizingInfo()));
    }

    private ItemId[] Outfit() => [IdAt(_equipViewTblData?.Weapon_ItemID, _equipViewIndex), IdAt(_equipViewTblData?.Body_ItemID, _equipViewIndex)];

    /// <summary>
    /// The weights are copied, so a slider moved later cannot change a look already handed out. A
    /// position outside its list gives id 0.
    /// </summary>
    private t_customizing CreateCharacterCustomizingInfo() => new()
    {
        head_blend_shape_weight = [.. _headBlendShape],
        hair = _hairPartsList.ElementAtOrDefault(_hairIndex)?.index ?? 0,
        hair_color = _hairColorList.ElementAtOrDefault(_hairColorIndex)?.index ?? 0,
        skin_color = _skinColorList.ElementAtOrDefault(_skinColorIndex)?.index ?? 0,
    };
}
