/*
 * Drives the screen on which a new character is shaped. SelectCharacter filters the tables down to
 * one class, resets the controls, draws a curtain over the stage and starts two routines.
 * SetPlayerSlot puts the character on a turntable and brings the panels in after its entrance,
 * while RaiseCurtain fades the curtain once the turntable's camera draws. Both work through
 * _playerSlot, which is reused from class to class and destroyed when the page is left, closed or
 * disabled.
 */
using System.Collections;
using Engine.Tweens;
using Engine.UI;
using TBL.PlayerCreateTable;
using TBL.PlayerTable;

namespace Game;

/// <summary>Where the player shapes a new character, names it and sends it into the world.</summary>
public sealed partial class UICharacterCreateCustomizingScene : UIScene
{
    [Authored] private Tweener _lPanelTween = null!;
    [Authored] private Tweener _rPanelTween = null!;
    [Authored] private Tweener _botPanelTween = null!;
    [Authored] private SceneObject _playerSlotPrefab = null!;

    /// <summary>Covers the stage until there is somebody on it.</summary>
    [Authored] private Image _curtain = null!;

    private const float CurtainSeconds = 0.35f;

    private UICharacterCreatePlayerSlot? _playerSlot;
    private Routine? _slotSetup;
    private PlayerCreate? _playerCreateTblData;

    /// <summary>Prepares the screen for a class, with its first look.</summary>
    public void SelectCharacter(eCharacterClassType characterId)
    {
        // A class without a row leaves this null, and SetPlayerSlot then ends before it asks for a
        // body.
        _playerCreateTblData = Array.Find(PlayerCreate.Array_, row => row.ClassType == characterId);
        _skinColorList = ColorsOf(characterId, eCharacterCustomizingColorType.Skin);
        _hairColorList = ColorsOf(characterId, eCharacterCustomizingColorType.Hair);
        _hairPartsList = Array.FindAll(Customizing.Array_, row => row.ClassType == characterId && row.PartType == eCharacterCustomizingPartType.Hair);
        _equipViewTblData = Array.Find(EquipView.Array_, row => row.ClassType == characterId);
        InitCustomData();
        ShowOutfitButtons();
        OnClick_Hair();
        BindColorToggles();
        UpdateHairList();
        UpdateFaceBlendShapeWeight();

        // The panels wait at their start and dragging stays off until SetPlayerSlot sees the
        // entrance finished.
        foreach (var panel in Panels) panel.ShowStart();
        _rotateDrag.Enabled = false;
        ShowZoomButtons(isNear: true);
        _curtain.Color = _curtain.Color with { A = 1 };
        // Choosing another class during an entrance must end the earlier setup, or two routines
        // would work on the same slot.
        _slotSetup?.Stop();
        _slotSetup = StartRoutine(SetPlayerSlot());
        // Started second because RaiseCurtain waits only for an existing slot; with none it begins
        // to fade at once.
        StartRoutine(RaiseCurtain());
    }

    /// <summary>Lets go of all pooled effects in the scene.</summary>
    public static void ClearAllFxRoot()
    {
        // Effects without a RecycleObject are left alone.
        foreach (var effect in Scenes.FindComponents<FxRoot>())
            if (effect.GetComponent<RecycleObject>() is { } pooled) pooled.Destroy(true);
    }

    public void OnClick_BackBtn() => Global.UIManager.CloseScene(false, true);

    public void OnBackButton() => Global.UIManager.CloseScene(true, true);

    public override void OnExitPage(string nextpagepath)
    {
        base.OnExitPage(nextpagepath);
        DestroyPlayerSlot();
    }

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        BindLooks();
        BindCamera();
        _createCharacterBtn.OnClick.Set(OnClick_CreateCharacter);
        _backBtn.OnClick.Set(OnClick_BackBtn);
    }

    /// <summary>The scene below has a stage of its own, with its own sky.</summary>
    protected override void OnCloseComplete()
    {
        DestroyPlayerSlot();
        base.OnCloseComplete();
    }

    protected override void OnDisabled() => DestroyPlayerSlot();

    /// <summary>
    /// Leaves out panels that are not assigned, so callers can loop without checks.
    /// </summary>
    private IEnumerable<Tweener> Panels => ((Tweener?[])[_lPanelTween, _rPanelTween, _botPanelTween]).Where(static panel => panel)!;

    private static CustomizingColor[] ColorsOf(eCharacterClassType classType, eCharacterCustomizingColorType type) =>
        Array.FindAll(CustomizingColor.Array_, row => row.ClassType == classType && row.ColorType == type);

    /// <summary>The panels come in when the character has made its entrance.</summary>
    private IEnumerator SetPlayerSlot()
    {
        // Copies the prefab only when no slot exists; after DestroyPlayerSlot the next class gets
        // a new copy.
        if (_playerSlot == null && _playerSlotPrefab) _playerSlot = _playerSlotPrefab.Copy().GetComponent<UICharacterCreatePlayerSlot>();
        if (_playerSlot == null || _playerCreateTblData is null) yield break;
        // Lasts through loading, entrance and the start of the zoom, which is what holds the
        // panels back.
        yield return _playerSlot.SetActorObject(_playerCreateTblData.ClassType, Outfit(), CreateCharacterCustomizingInfo());
        foreach (var panel in Panels) panel.Play();
        if (_rotateDrag) _rotateDrag.Enabled = true;
        _slotSetup = null;
    }

    private IEnumerator RaiseCurtain()
    {
        while (_playerSlot && !_playerSlot.IsSeen) yield return null;
        // The curtain may have gone during the wait, hence the check.
        if (_curtain) TweenAlpha.Begin(_curtain.Owner, CurtainSeconds, 0);
    }

    private void DestroyPlayerSlot()
    {
        // Clearing the field makes repeated calls harmless, as leaving, closing and disabling can
        // follow one another, and it also ends RaiseCurtain's wait.
        if (_playerSlot) DestroyNow(_playerSlot.Owner);
        _playerSlot = null;
    }
}
