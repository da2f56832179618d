/*
 * Decides where the player goes after the result. InitListener shows one of three buttons by
 * company and repetition, and OnLateUpdate counts down to the reset time and takes the matching
 * way itself. All ways share _isRemainTimeExpired, which stops the countdown once one is taken. A
 * repetition that cannot go on falls back to the party's lobby.
 */
using Engine.UI;
using TBL.DungeonTable;
using UIExtension;

namespace Game;

// The ways on: home, back to the party, or again and again. When the time is over, the page takes one itself.
public sealed partial class UIDungeonResultPage
{
    private const int Leave = 200200, BackToParty = 200209, StopRepeating = 68000070, StopQuestion = 17000030;
    private const int LeavingInSeconds = 200198, PartyInSeconds = 200208, NextInSeconds = 68000060;

    [Authored] private TextGraphic _remainTime = null!;
    [Authored] private Button _btnExit = null!;
    [Authored] private TextGraphic _txtExit = null!;

    [Authored] private Button _btnParty = null!;
    [Authored] private TextGraphic _txtParty = null!;
    [Authored] private Button _btnAutoRepeatExit = null!;
    [Authored] private TextGraphic _txtAutoRepeatExit = null!;

    /// <summary>
    /// Also set by a tap on exit or party, not only by the clock.
    /// </summary>
    private bool _isRemainTimeExpired;
    /// <summary>
    /// Starts at -1, so even a first value of 0 is written.
    /// </summary>
    private int _shownSeconds = -1;

    /// <summary>Tells that the leader has sent the player away; −1 for none.</summary>
    private int netBanMsgPopupId = -1;

    private static bool IsInParty => Global.PartyManager.IsInParty();

    /// <summary>A story has a room, too, but for one: behind it there is nobody to go back to.</summary>
    private static bool HasCompany => IsInParty && DungeonInfo.Map_.GetValueOrDefault(Global.GameManager.IngameSetting.IngameID) is not { IsStoryMode: true };

    /// <summary>
    /// A repetition that ends with the present run no longer counts.
    /// </summary>
    private static bool Repeats => DungeonGameManager.AutoRepeatOn && !DungeonGameManager.AutoRepeatStopped;

    public void SetNetBanPopupId(int popupId) => netBanMsgPopupId = popupId;

    public void OnTapExit()
    {
        if (netBanMsgPopupId != -1) Global.UIManager.CloseMsgPopup(netBanMsgPopupId, true);
        netBanMsgPopupId = -1;
        // Whatever comes first leads away, and only once.
        _isRemainTimeExpired = true;
        // The party is left before the transition out, so the player does not stay in its room.
        if (IsInParty) Global.PartyManager.RequestPartyLeave();
        Level.Instance.Live()?.BaseGameMgr.Live()?.OutgameTransition_RecentPlayZone();
    }

    public void OnTapParty()
    {
        _isRemainTimeExpired = true;
        Global.ObjectManager.AllDestroy();
        Global.PartyManager.OpenLobby(_resultData.BattleType);
    }

    public void OnTapAutoRepeat()
    {
        // Checked again here, because the room may have gone or the player may have died since the
        // text was chosen.
        if (!IsAutoRepeatEnableStatus())
        {
            DungeonGameManager.StopAutoRepeat();
            OnTapParty();
            return;
        }
        Global.ObjectManager.AllDestroy();
        // Not awaited: the request handles a refusal itself by going back to the party.
        RequestRepeatStart().LeaveRunning();
    }

    /// <summary>Whoever has no room left, or lies dead, does not go again.</summary>
    public static bool IsAutoRepeatEnableStatus() => DungeonGameManager.HasRoom() && OwnPlayer.Current is not { Battle.IsDeathState: true };

    public void OnBackButton()
    {
        if (HasCompany) OnTapParty();
        else OnTapExit();
    }

    public override void OnLateUpdate(float deltaTime)
    {
        base.OnLateUpdate(deltaTime);
        // Nothing counts before the result has been handed over.
        if (_isRemainTimeExpired || _resultData is null) return;
        // Rounded up and held at 0: 4.2 seconds left show as 5, and 0 appears only when the time
        // is really over.
        var seconds = Math.Max(0, (int)Math.Ceiling((_resultData.resetGameTime - NetworkDevice.Now).TotalSeconds));
        if (seconds != _shownSeconds)
        {
            _shownSeconds = seconds;
            // The text follows the way the clock would take, but is chosen anew only when the
            // second changes.
            _remainTime.SetText(!HasCompany ? LeavingInSeconds : Repeats && IsAutoRepeatEnableStatus() ? NextInSeconds : PartyInSeconds, seconds);
        }
        if (seconds > 0) return;
        // Set before the call, since OnTapAutoRepeat does not set it; otherwise each further frame
        // would request another start.
        _isRemainTimeExpired = true;
        if (!HasCompany) OnTapExit();
        else if (Repeats) OnTapAutoRepeat();
        else OnTapParty();
    }

    private void InitListener()
    {
        _btnExit.OnClick.Set(OnTapExit);
        _btnParty.OnClick.Set(OnTapParty);
        _btnAutoRepeatExit.OnClick.Set(AskToStop);
        _remainTime.Text = "";
        _txtExit.SetText(Leave);
        _txtParty.SetText(BackToParty);
        _txtAutoRepeatExit.SetText(StopRepeating);
        // The three conditions exclude each other, so exactly one button is visible.
        _btnExit.Show(!HasCompany);
        _btnParty.Show(HasCompany && !Repeats);
        _btnAutoRepeatExit.Show(HasCompany && Repeats);
    }

    /// <summary>
    /// The countdown does not wait for the answer; if it runs out first, the page goes its own way.
    /// </summary>
    private void AskToStop() => Global.UIManager.RegistMsgPopupCloseWhenUIHide(Global.UIManager.OpenMsgPopup(StopQuestion, null, () =>
    {
        DungeonGameManager.StopAutoRepeat();
        OnTapParty();
    }));

    /// <summary>The room stays: its push leads into the next run.</summary>
    private async Task RequestRepeatStart()
    {
        // The players of the room are fetched first, then readiness is sent without waiting, and
        // last the start is requested.
        await Global.PartyManager.RequestWaitingRoomPlayers();
        Global.NetworkDevice.GetPartyPrx().Value?.RequestReadyAsync();
        // On success nothing more happens here; on refusal the repetition ends and the lobby
        // opens.
        if (await Global.PartyManager.RequestWaitingRoomGameStartAsync()) return;
        DungeonGameManager.StopAutoRepeat();
        OnTapParty();
    }
}
