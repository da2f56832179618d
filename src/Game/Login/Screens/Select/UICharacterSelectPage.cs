using System.Collections;
using Engine.UI;

namespace Game;

/// <summary>
/// Where the player looks at the account's characters, enters the world with one of them, makes another or signs in with another
/// account.
/// </summary>
public sealed partial class UICharacterSelectPage : UIScene
{
    public ToggleGroup CharacterSelectToggleGroup = null!;

    /// <summary>In the order in which they stand on the screen; their number is the most characters that can be shown.</summary>
    public List<CharacterSelectToggle> CharacterSelectToggles = [];

    /// <summary>What stands before each slot but the first.</summary>
    public List<SceneObject> CharacterSelectToggleSpaces = [];

    public SceneObject Loadingimg = null!;
    public CharacterSelectInfo characterSelectInfo = new();

    /// <summary>Covers everything, and keeps taps away, while the page loads.</summary>
    [Authored] private Image _hideBG = null!;
    [Authored] private SceneObject _playerSlotPrefab = null!;
    [Authored] private Button _gotoChangeAccount = null!;
    [Authored] private Button _gotoCharSelect = null!;
    [Authored] private Button _zoomInBtn = null!;
    [Authored] private Button _zoomOutBtn = null!;
    [Authored] private SceneObject _rotateDragArea = null!;

    private UICharacterSelectPlayerSlot? _playerSlot;

    /// <summary>Covers the page, or shows it.</summary>
    public void Hide(bool isHidden)
    {
        if (_hideBG == null) return;
        _hideBG.Owner.SetActive(true);
        _hideBG.Color = _hideBG.Color with { A = isHidden ? 1 : 0 };
        _hideBG.HitTarget = isHidden;
    }

    public override void OnEnterPage(object? t)
    {
        base.OnEnterPage(t);
        Begin();
    }

    /// <summary>Shows the same character again, after another screen lay over the page.</summary>
    public override void RestoreFromForceHidden()
    {
        base.RestoreFromForceHidden();
        CreateStage();
        DestroyActor();
        Begin();
    }

    public override void OnExitPage(string nextpagepath)
    {
        DestroyActor();
        base.OnExitPage(nextpagepath);
    }

    protected override void OnCreated() => Hide(true);

    protected override void OnEnabled()
    {
        Hide(true);
        CreateStage();
    }

    protected override void OnDisabled()
    {
        DestroyActor();
        if (_playerSlot) DestroyNow(_playerSlot.Owner);
        _playerSlot = null;
    }

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        OnEnterPage(null);
        _gotoChangeAccount.OnClick.Set(OnAccountChange);
        _zoomInBtn.OnClick.Set(OnZoomIn);
        _zoomOutBtn.OnClick.Set(OnZoomOut);
        if (_rotateDragArea) Utility.SetEvent(_rotateDragArea, PointerKind.Drag, OnRotateDrag);
    }

    private void Begin()
    {
        IsChangeCharacterProcessing = false;
        Global.ChatManager.FinalizePublicChannelSession();
        RequestCharacterInfo().LeaveRunning();
    }

    private void CreateStage()
    {
        if (_playerSlot == null && _playerSlotPrefab) _playerSlot = _playerSlotPrefab.Copy().GetComponent<UICharacterSelectPlayerSlot>();
    }

    /// <summary>The cover goes when there is something to see.</summary>
    private IEnumerator Appear()
    {
        yield return null;
        while (_actorObject && _actorObject.IsChangeSkin) yield return null;
        if (_playerSlot) _playerSlot.PlayAppear();
        ShowZoomButtons(isNear: true);
        Hide(false);
    }
}
