using System.Numerics;
using DB;
using DB.game;
using Engine.Tweens;
using Engine.UI;
using TBL.VIP;
using UIExtension;

namespace Game;

// Three pages of portraits: the best, those behind them, and the people around the player, whom he can challenge.
public partial class UIPVPCrimsonBattleScene
{
    private const int Arena = 1000104, Around = -1, PlayersPlace = 2;
    private const int WaitText = 40000055, WaitQuestion = 3002009, RechargeQuestion = 3002010, NoRechargePopup = 100654;

    /// <summary>For each page the first of the best who is on it, and its title.</summary>
    private static readonly (int Start, int Title)[] s_pages = [(0, 41000024), (5, 41000025), (Around, 41000026)];

    private const float SlideSeconds = 0.3f;

    [Authored] private UICrimsonBattlePortrait[] linkCrimsonBattlePortraits = null!;

    /// <summary>Holds the portraits, and slides with them.</summary>
    [Authored] private Rect linkCenterPosition = null!;

    /// <summary>Where somebody stands while his profile is open, which covers the left side.</summary>
    [Authored] private Rect linkPortraitAnchor = null!;
    [Authored] private Button linkRefreshButton = null!;
    [Authored] private Button linkRefreshWait = null!;
    [Authored] private TextGraphic linkRefreshWaitCounter = null!;
    [Authored] private Button linkNextButton = null!;
    [Authored] private Button linkPrevButton = null!;
    [Authored] private TextGraphic linkTextTopRankTitle = null!;

    private int pvpPage = s_pages.Length - 1;
    private int _shownSeconds = -1;

    /// <summary>Who stands beside his open profile.</summary>
    private CharacterUid? _lookedAt;

    private static bool HasDuelsLeft => GetPVPCrimsonPlayCount() < GetPVPCrimsonPlayCountMax();

    private static VIPInfo? Patron => Array.Find(VIPInfo.Array_, static row => row.VIPLevel == RecordHost.Player.vipInfo.level);

    /// <summary>Looks for opponents, if it is time for others, and shows them.</summary>
    public async Task RefreshPVPCrimson()
    {
        if (Search.NextTime <= NetworkDevice.Now)
        {
            using var indicator = new NetworkCommunicationWidgetHelper(true, null);
            // Who was refused may ask again at once.
            if (await RankManager.GetPVPCrimsonBattleTOPRankings() && await RankManager.GetPVPCrimsonBattleRelativeRankings())
                Search.NextTime = NetworkDevice.Now.AddSeconds(GetBaseValue()?.ResearchCoolTime ?? 0);
        }
        if (!this) return;
        RefreshUserInfo();
        RefreshPortrait();
    }

    /// <summary>A button to look for others, or how long one has to wait for it.</summary>
    public void RefreshResearchButton()
    {
        var left = Search.NextTime - NetworkDevice.Now;
        var mustWait = left >= TimeSpan.Zero;
        linkRefreshButton.Show(!mustWait);
        linkRefreshWait.Show(mustWait);
        var seconds = (int)left.TotalSeconds;
        if (!mustWait || seconds == _shownSeconds) return;
        _shownSeconds = seconds;
        linkRefreshWaitCounter.Text = TextExtension.GetText(WaitText, left.Minutes, left.Seconds);
    }

    public void RefreshPortrait()
    {
        // Others come: whoever was looked at is hardly among them.
        if (_lookedAt is not null)
        {
            Screens.CloseUI<UIOtherCharacterProfilePage>(true);
            ResetPortrait();
        }
        var (start, title) = s_pages[pvpPage];
        linkTextTopRankTitle.Text = TextExtension.GetText(title);
        ShowTurning(true);
        var shown = start == Around ? RankManager.ListRelativePVPCharacterList : RankManager.ListTopPVPCharacterList;
        // The player stands in the middle of those around him.
        var first = start == Around ? shown.FindIndex(IsOwn) - PlayersPlace : start;
        foreach (var (i, portrait) in linkCrimsonBattlePortraits.Index()) Show(portrait, shown.ElementAtOrDefault(first + i));
    }

    /// <summary>Brings the one who is looked at beside his profile. Only he stays bright.</summary>
    public void TransPortrait(int iPortrait)
    {
        _lookedAt = linkCrimsonBattlePortraits[iPortrait].Data?.pvpRanking?.character_uid;
        foreach (var (i, portrait) in linkCrimsonBattlePortraits.Index()) portrait.SetEnable(i == iPortrait);
        ShowTurning(false);
        Slide(linkPortraitAnchor.LocalPosition.X - linkCrimsonBattlePortraits[iPortrait].Transform.LocalPosition.X);
    }

    public void ResetPortrait()
    {
        _lookedAt = null;
        foreach (var portrait in linkCrimsonBattlePortraits) portrait.SetEnable(true);
        ShowTurning(true);
        Slide(0);
    }

    /// <summary>Somebody was just looked at, who may look otherwise by now.</summary>
    public void RefreshUserInfo(PCTables pcTables)
    {
        foreach (var list in (List<CommanderRankingPVPData>[])[RankManager.ListTopPVPCharacterList, RankManager.ListRelativePVPCharacterList])
        {
            if (list.Find(row => row.pvpRanking?.character_uid == pcTables.character_uid) is not { } known || !known.IsChanged(pcTables)) continue;
            known.RefreshUserInfo(pcTables);
            if (Array.Find(linkCrimsonBattlePortraits, portrait => portrait.Data == known) is { } shown) Show(shown, known);
        }
    }

    /// <summary>A profile has opened.</summary>
    private void LookAt(CharacterUid who)
    {
        var place = Array.FindIndex(linkCrimsonBattlePortraits, portrait => portrait.Owner.Active && portrait.Data?.pvpRanking?.character_uid == who);
        if (place >= 0) TransPortrait(place);
    }

    private void Slide(float way) => TweenAnchoredPosition.Begin(linkCenterPosition, SlideSeconds, new Vector2(way, 0)).Ease = Ease.OutCubic;

    private void ShowTurning(bool isPossible)
    {
        linkPrevButton.Show(isPossible && pvpPage > 0);
        linkNextButton.Show(isPossible && pvpPage < s_pages.Length - 1);
    }

    private void InitializeOpponents()
    {
        linkRefreshButton.OnClick.Set(() => RefreshPVPCrimson().LeaveRunning());
        linkRefreshWait.OnClick.Set(OnResearchReset);
        linkNextButton.OnClick.Set(() => Turn(1));
        linkPrevButton.OnClick.Set(() => Turn(-1));
        foreach (var portrait in linkCrimsonBattlePortraits) portrait.InitPortrait(OnCallenge);
        RefreshPortrait();
    }

    private void Show(UICrimsonBattlePortrait portrait, CommanderRankingPVPData? row)
    {
        var isPlayer = row is not null && IsOwn(row);
        portrait.SetPortrait(row, isPlayer, row is not null && !isPlayer && s_pages[pvpPage].Start == Around);
    }

    private void Turn(int step)
    {
        if (Array.Exists(linkCrimsonBattlePortraits, static portrait => portrait.Owner.Active && !portrait.LoadingCompleted)) return;
        pvpPage = Math.Clamp(pvpPage + step, 0, s_pages.Length - 1);
        RefreshPortrait();
    }

    private void OnResearchReset()
    {
        if (GetBaseValue() is { } rules) Screens.OpenMsgPopupIconButtonType(WaitQuestion, null, () => PvPRankingSearchCoolTimeReset().LeaveRunning(), [], rules.ResearchUseCostType, rules.ResearchUseCostValue);
    }

    private async Task PvPRankingSearchCoolTimeReset()
    {
        // Whoever was asked until the wait was over has nothing to pay for any more.
        if (Search.NextTime > NetworkDevice.Now
            && !await Requests.Ask(static server => server.PvPRankingSearchCoolTimeReset(ePVPType.CrimsonBattle), refused: static reply => ErrorCheck(reply.ret__))) return;
        ResetRefreshTime();
        if (this) await RefreshPVPCrimson();
    }

    private void OnCallenge(CharacterUid opponent)
    {
        if (HasDuelsLeft) JoinPVPCrimsonBattle(opponent).LeaveRunning();
        else ResetPVPCount(opponent);
    }

    /// <summary>Offers to get the day's duels back.</summary>
    private void ResetPVPCount(CharacterUid opponent)
    {
        if (GetBaseValue() is not { } rules) return;
        var most = Patron?.PvpCrimsonBattleReCharge ?? 0;
        Screens.OpenMsgPopupIconButtonType(
            RechargeQuestion, null, () => PvPRechargeJoinCount(opponent).LeaveRunning(),
            [most - GetResetData(eResetDateType.PvPDailyRechargeCount), most], rules.ReChargeUseCostType, rules.ReChargeUseCostValue);
    }

    private async Task PvPRechargeJoinCount(CharacterUid opponent)
    {
        if (HasDuelsLeft)
        {
            // Whoever was asked until the next day has nothing to pay for any more.
            await JoinPVPCrimsonBattle(opponent);
            return;
        }
        if (GetResetData(eResetDateType.PvPDailyRechargeCount) >= (Patron?.PvpCrimsonBattleReCharge ?? 0))
        {
            Screens.OpenMsgPopup(NoRechargePopup);
            return;
        }
        if (!await Requests.Ask(static server => server.PvPRechargeJoinCount(ePVPType.CrimsonBattle), refused: static reply => ErrorCheck(reply.ret__)) || !this) return;
        RefreshUserInfo();
        await JoinPVPCrimsonBattle(opponent);
    }

    private async Task JoinPVPCrimsonBattle(CharacterUid opponent)
    {
        MultiGame.ServerPrx? duel = null;
        if (!await Requests.AskLobby(lobby => lobby.JoinPVPCrimsonBattle(opponent), reply => duel = reply.out_client_prx, refused: static reply => ErrorCheck(reply.ret__)) || duel is null) return;
        if (await Main.Instance.RequestDungeonAsync(duel) is not null) Main.Instance.OnTransitionIngameBattleScene(eWorldType.PVPCrimsonBattle, Arena, 1, 0);
    }
}
