/*
 * Handles setting out from the lobby and the switch for repeated runs. A tap leads to
 * RequestGameStart, which locks the controls and frees them only if the request is refused;
 * OnGameStart shows the departure. UpdateAutoRepeatStatus decides whether repeating is offered,
 * and ShowRepeat keeps the setting and its two pictures in step.
 */
using Engine.UI;
using UIExtension;

namespace Game;

// Setting out, once or again and again.
public sealed partial class UIDungeonLobbyScene
{
    private const int OnlyAlone = 1401000000, BagIsFull = 1401000010;

    [Authored] private Button _autoRepeatOnOff_Button = null!;
    [Authored] private SceneObject _autoRepeatOnOff_Obj = null!;
    [Authored] private SceneObject _repeatOn = null!;
    [Authored] private SceneObject _repeatOff = null!;

    /// <summary>Why runs cannot repeat themselves now.</summary>
    [Authored] private TextGraphic _autoRepeatDisableMsg_Text = null!;

    /// <summary>Until the party is out, or was refused, nobody can leave it or set out once more.</summary>
    private bool IsSettingOut => !IsAllowBackButton;

    public override void OnGameStart()
    {
        base.OnGameStart();
        _panelStartGame.SetActive(true);
        _txtStartGame.SetText(IsPartyRoom ? PartySetsOut : CompanionsFound);
        if (!IsPartyRoom) _panelSerachQuickMatching.SetActive(false);
        else if (DungeonGameManager.AutoRepeatOn) DungeonGameManager.StartAutoRepeat();
        // IsSettingOut is read from this flag, so the repeat button also stays barred when its
        // status is next updated.
        IsAllowBackButton = false;
    }

    private void OnTapStart()
    {
        // A repeated run asks at once; otherwise SetOut receives the party's limit and the request
        // as a callback.
        if (DungeonGameManager.AutoRepeatOn) RequestGameStart().LeaveRunning();
        else if (Dungeon is { } dungeon) SetOut(dungeon.PartyUserMax, () => RequestGameStart().LeaveRunning());
    }

    private async Task RequestGameStart()
    {
        LetLeave(false);
        // After success the controls stay locked. The screen may also have gone during the wait,
        // and then nothing of it may be touched.
        if (await Party.RequestWaitingRoomGameStartAsync() || !this) return;
        LetLeave(true);
        // Must follow LetLeave, which has just enabled the repeat button even where repeating
        // isn't possible.
        UpdateAutoRepeatStatus();
    }

    private void LetLeave(bool isAllowed) =>
        IsAllowBackButton = _autoRepeatOnOff_Button.Interactable = _openInvite_Btn.Interactable = _btnStart.Interactable = isAllowed;

    private void UpdateAutoRepeatStatus()
    {
        var isOffered = !_quickMatchingMode && Party.IsMeLeader();
        _autoRepeatOnOff_Obj.SetActive(isOffered);
        if (!isOffered)
        {
            // Switched off without saving; only a tap on the button saves.
            DungeonGameManager.SetAutoRepeatOn(false, false);
            return;
        }
        DungeonGameManager.LoadAutoRepeatOnOff();
        var isPossible = DungeonGameManager.IsAutoRepeatEnableStatus();
        if (!isPossible) DungeonGameManager.SetAutoRepeatOn(false, false);
        _autoRepeatOnOff_Button.Interactable = isPossible && !IsSettingOut;
        // The state is read at the tap, so each press turns over the current one.
        _autoRepeatOnOff_Button.OnClick.Set(() => ShowRepeat(!DungeonGameManager.AutoRepeatOn, save: true));
        ShowRepeat(DungeonGameManager.AutoRepeatOn, save: false);
        _autoRepeatDisableMsg_Text.Show(!isPossible);
        // A party of one is told that the bag is full, and any other count that only a lone player
        // can repeat.
        if (!isPossible) _autoRepeatDisableMsg_Text.Text = TextExtension.GetMessageText(Party.GetPartyUserCount() == 1 ? BagIsFull : OnlyAlone);
    }

    private void ShowRepeat(bool isOn, bool save)
    {
        DungeonGameManager.SetAutoRepeatOn(isOn, save);
        _repeatOn.SetActive(isOn);
        _repeatOff.SetActive(!isOn);
    }
}
