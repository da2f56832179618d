/*
 * Leads from the start button to the battle. OnBattleStart joins the search or, with no battles
 * left, offers a paid recharge that goes on to the search. JoinQuickMatchingPVPChannelAsync waits
 * for a match, fills the crew's places, counts down and requests the dungeon. isBattleFinding
 * covers the whole way and blocks a second start, while isEnteringBattle begins with the match and
 * blocks leaving. After each wait the code checks whether the lobby still exists.
 */
using DB;
using TBL.VIP;
using UIExtension;

namespace Game;

// The search for a battle, and the way there.
public sealed partial class UIPvpHonorScene
{
    private const int SearchingMessage = 81000045, FoundMessage = 81000046, Arena = 1000101, Countdown = 5;

    private bool isBattleFinding;

    /// <summary>The crew is complete: there is no way back.</summary>
    private bool isEnteringBattle;

    private static VIPInfo? Patron => Array.Find(VIPInfo.Array_, static row => row.VIPLevel == RecordHost.Player.vipInfo.level);

    /// <summary>
    /// Without base values the comparison is with null and gives false, so no battle counts as
    /// left.
    /// </summary>
    private static bool HasBattlesLeft => PVPHonorGameManager.GetPVPHonorPlayCount() < PVPHonorGameManager.GetBaseValue()?.MaxPVPCost;

    private void OnBattleStart()
    {
        // The ranking row arrives after opening; until then a press does nothing.
        if (isBattleFinding || myHonorData is null) return;
        if (HasBattlesLeft) JoinQuickMatchingPVPChannelAsync().LeaveRunning();
        else ResetPVPCount();
    }

    /// <summary>Offers to get the day's battles back.</summary>
    private void ResetPVPCount()
    {
        if (PVPHonorGameManager.GetBaseValue() is not { } rules) return;
        var most = Patron?.PvpHonorBattleReCharge ?? 0;
        Screens.OpenMsgPopupIconButtonType(
            RechargeQuestion, null, () => PvPRechargeJoinCount().LeaveRunning(),
            [most - PVPHonorGameManager.GetResetData(eResetDateType.PvPDailyRechargeCount), most], rules.ReChargeUseCostType, rules.ReChargeUseCostValue);
    }

    private async Task PvPRechargeJoinCount()
    {
        if (PVPHonorGameManager.GetBaseValue() is not { } rules) return;
        if (HasBattlesLeft)
        {
            // Whoever was asked until the next day has nothing to pay for any more.
            OnBattleStart();
            return;
        }
        // Checked after the answer and not before the question, so a player with no recharge left
        // is told when he accepts.
        if (PVPHonorGameManager.GetResetData(eResetDateType.PvPDailyRechargeCount) >= (Patron?.PvpHonorBattleReCharge ?? 0))
        {
            Screens.OpenMsgPopup(NoRechargePopup);
            return;
        }
        if (!ShopUtility.CanPay(rules.ReChargeUseCostType, rules.ReChargeUseCostValue)) return;
        // A refusal goes to ErrorCheck. The screen may also have been destroyed during the wait,
        // and then nothing more may be touched.
        if (!await Requests.Ask(static server => server.PvPRechargeJoinCount(ePVPType.Honor), refused: static reply => ErrorCheck(reply.ret__)) || !this) return;
        RefreshUserInfo();
        await JoinQuickMatchingPVPChannelAsync();
    }

    /// <summary>The search ends with the answer of the call that looks.</summary>
    private void StopFinding()
    {
        // Sends the wish to leave and keeps isBattleFinding set; the flag falls when the waiting
        // search returns without a match.
        if (isBattleFinding && !isEnteringBattle) Global.NetworkDevice.GetOutGameServerPrx().Value?.LeaveQuickMatchingChannelAsync();
    }

    private async Task JoinQuickMatchingPVPChannelAsync()
    {
        // Runs before the first wait, so that a second press finds isBattleFinding already set.
        ShowSearch(true);
        var found = await RankManager.GetJoinQuickMatchingPVPChannelAsync();
        // The lobby may have closed while the search ran; a battle found nevertheless is declined.
        if (!this || isClosed)
        {
            Decline(found?.out_client_prx);
            return;
        }
        if (found is null)
        {
            ShowSearch(false);
            return;
        }
        // From here on CloseScene and CloseForcedScene refuse to leave.
        isEnteringBattle = true;
        CloseAllDialog();
        linkPVPNoticeText.Text = TextExtension.GetMessageText(FoundMessage);
        // Filled before the companions join, because SetPlayer takes their rank and points from
        // this list when it gets no ladder row.
        PVPHonorGameManager.characterUidWithLadderPoints.Clear();
        PVPHonorGameManager.characterUidWithLadderPoints.AddRange(found.outLadderPoints);
        foreach (var companion in found.outPlayers) JoinPlayer(companion, null);
        foreach (var place in linkChracterInfo) place.EnableMatching();
        linkCountDown.Show(true);
        // Shows 5, 4, 3, 2, 1 for a second each. If the screen goes away meanwhile, the battle is
        // declined.
        for (var i = Countdown; i > 0; i--)
        {
            linkCountDown.Text = i.ToString();
            await Task.Delay(TimeSpan.FromSeconds(1));
            if (this) continue;
            Decline(found.out_client_prx);
            return;
        }
        if (await Main.Instance.RequestDungeonAsync(found.out_client_prx) is not null)
        {
            Main.Instance.OnTransitionIngameBattleScene(eWorldType.PVPHonor, Arena, 1, 0);
        }
        else if (this)
        {
            // Whatever was opened during the countdown lies over this screen.
            CloseAllDialog();
            // The dungeon was not granted, so the lobby closes, too.
            Screens.CloseScene(false, true);
        }
    }

    /// <summary>Whoever has closed the lobby does not come: the others need not wait for him.</summary>
    private static void Decline(MultiGame.ServerPrx? battle) => Requests.AskAt(battle, static battle => battle.LeaveAsync(), quiet: true).LeaveRunning();

    private void ShowSearch(bool isOn)
    {
        // Set first, since UpdateQuickJoinButton below reads it to hide or show the start button.
        isBattleFinding = isOn;
        startOffObjects.Show(!isOn);
        linkPVPNotice.SetActive(isOn);
        if (isOn) linkPVPNoticeText.Text = TextExtension.GetMessageText(SearchingMessage);
        foreach (var place in linkChracterInfo) place.StartFinding(isOn);
        UpdateQuickJoinButton();
    }

    /// <summary>The crew gathers before one's eyes: the shop closes, too.</summary>
    private void CloseAllDialog()
    {
        while (Screens.GetCurScene() is { } above && above != this) Screens.CloseScene(false, false);
        Screens.CloseUI<UIPVPHonorRewardList>(false);
        Screens.CloseUI<UIPVPHonorTopRank>(false);
        Screens.CloseUI<UIPVPHonorWarRecord>(false);
    }
}
