/*
 * Runs the lobby screen of the honor battle. InitializeWidget wires the buttons and empties the
 * crew's places, and OnOpenComplete then requests the player's ranking. Its answer fills
 * myHonorData, which the start button and the reward list wait for, and puts the player into the
 * first place of the crew. OnLateUpdate refreshes the waiting time, the season text and the
 * opening hours, and closes the lobby when the hours are over. isEnteringBattle and
 * isBattleFinding from the search decide whether the player may leave.
 */
using DB;
using Engine.UI;
using MultiGame;
using TBL.PlayerTable;
using TBL.PvpHonorBattle;
using UIExtension;
using RankedPlayer = DB.game.ranking.t_pvp_honor_ranking;

namespace Game;

/// <summary>
/// The lobby of the honor battle: how one stands, the way to its lists, and the search for a battle. The crew gathers before one's eyes.
/// </summary>
public sealed partial class UIPvpHonorScene : UIScene
{
    private const int EntriesText = 40000128, MostEntriesText = 40000129, PenaltyText = 40000084, PenaltyTimeText = 40000055, PenaltyOfSeasonText = 40000130, SeasonText = 40000056;
    private const int HelpMessage = 81000042, ClosedPopup = 3001010, RechargeQuestion = 3002010, NoRechargePopup = 100654, ShopQuestion = 101705;

    [Authored] private Button linkRanking = null!;
    [Authored] private Button linkRewardList = null!;
    [Authored] private Button linkBattleRecord = null!;
    [Authored] private Button linkShop = null!;
    [Authored] private Button linkQuestion = null!;
    [Authored] private Button linkSchedule = null!;
    [Authored] private Button linkBattleStart = null!;

    /// <summary>In place of the button, for who has left too many battles.</summary>
    [Authored] private SceneObject linkClosed = null!;
    [Authored] private TextGraphic linkClosedText1 = null!;
    [Authored] private TextGraphic linkClosedText2 = null!;

    /// <summary>One for each member of the crew, in their order.</summary>
    [Authored] private PVPHonorCharacterSlot[] linkChracterInfo = null!;
    [Authored] private TextGraphic linkRank = null!;
    [Authored] private TextGraphic linkScore = null!;
    [Authored] private TextGraphic linkTryCount = null!;
    [Authored] private TextGraphic linkTryCountMax = null!;
    [Authored] private TextGraphic linkCountDown = null!;
    [Authored] private SceneObject linkPVPNotice = null!;
    [Authored] private TextGraphic linkPVPNoticeText = null!;
    [Authored] private TextGraphic linkSeasonEnd = null!;
    [Authored] private UIHonorBattleScheduleToolTip honorBattleScheduleTooltip = null!;
    [Authored] private UIDungeonLobbyCharacterSlot _playerSlotPrefab = null!;

    /// <summary>Where the feet of the crew are on the screen.</summary>
    [Authored] private Rect[] _partyModelPosition = null!;

    /// <summary>Hidden while a battle is looked for.</summary>
    [Authored] private SceneObject[] startOffObjects = null!;

    /// <summary>
    /// Null until the server has answered; until then there is no start button and the reward list
    /// does not open.
    /// </summary>
    private RankedPlayer? myHonorData;
    /// <summary>
    /// Copied from the prefab in OnOpenComplete and owned by this screen, so OnDestroyed has to
    /// destroy it.
    /// </summary>
    private UIDungeonLobbyCharacterSlot? _goPlayerSlot;
    /// <summary>
    /// The next free place of the crew. The same index is used for the model and for the slot.
    /// </summary>
    private int slotIndex;
    /// <summary>
    /// Index of the highest penalty step reached; -1 for none.
    /// </summary>
    private int penaltyLevel = -1;
    private DateTime seasonEndTime;
    /// <summary>
    /// Turns false with the first check that returns false, and the later frames then skip it.
    /// </summary>
    private bool checkMaintenance = true;
    /// <summary>
    /// The last hour found to be open; -1 matches no hour, so the first frame looks it up.
    /// </summary>
    private int targetHour = -1;
    /// <summary>
    /// Set when the opening hours have ended; a search still waiting reads it and declines what it
    /// finds.
    /// </summary>
    private bool isClosed;

    private static UIManager Screens => Global.UIManager;

    public override void InitializeWidget()
    {
        base.InitializeWidget();
        Header?.SetSceneBackEvent(CloseScene);
        linkRanking.OnClick.Set(() => OpenRankList().LeaveRunning());
        linkRewardList.OnClick.Set(OnRewardList);
        linkBattleRecord.OnClick.Set(() => OpenWarRecordList().LeaveRunning());
        linkShop.OnClick.Set(OnHonorShop);
        linkQuestion.OnClick.Set(() => Screens.OpenBaseTooltip(linkQuestion.Transform.Position, "", TextExtension.GetMessageText(HelpMessage)));
        linkSchedule.OnClick.Set(() => honorBattleScheduleTooltip.Open());
        linkBattleStart.OnClick.Set(OnBattleStart);
        linkCountDown.Show(false);
        linkPVPNotice.SetActive(false);
        honorBattleScheduleTooltip.Close();
        // Empties the places before the ranking is requested, so that the answer finds them free.
        foreach (var place in linkChracterInfo) place.Init();
        BeginDay();
        UpdateQuickJoinButton();
    }

    public override void OnLateUpdate(float deltaTime)
    {
        base.OnLateUpdate(deltaTime);
        UpdateQuickJoinButton();
        RefreshSeason();
        if (checkMaintenance) checkMaintenance = PVPHonorGameManager.CheckMaintenance(CloseScene);
        UpdateInHonorBattle();
    }

    public void RefreshUserInfo()
    {
        linkRank.Text = UIPVPCrimsonBattleScene.GetRankText(myHonorData?.rank ?? RankManager.NoRank);
        linkScore.Text = PVPHonorGameManager.GetBattlePoint().ToString();
        var most = PVPHonorGameManager.GetBaseValue()?.MaxPVPCost ?? 0;
        // The battles left are the most minus those played: 10 and 3 show 7 of 10.
        linkTryCount.Text = TextExtension.GetText(EntriesText, most - PVPHonorGameManager.GetPVPHonorPlayCount(), most);
        linkTryCountMax.Text = TextExtension.GetText(MostEntriesText, most);
    }

    public void RefreshSeason()
    {
        var left = seasonEndTime - NetworkDevice.Now;
        // Days, Hours and Minutes are the parts of the span and not totals: 51 hours and 15
        // minutes give 2, 3 and 15.
        linkSeasonEnd.Text = TextExtension.GetText(SeasonText, left.Days, left.Hours, left.Minutes);
    }

    /// <summary>Whoever has left too many battles sees how long he has to wait.</summary>
    public void UpdateQuickJoinButton()
    {
        // Without a ranking row the default date lies far in the past, so the wait is negative and
        // does not count.
        var wait = (myHonorData?.end_of_penalty_date ?? default) - NetworkDevice.Now;
        // Both are needed: a penalty step reached, and an end of the penalty that is still to
        // come.
        var mustWait = penaltyLevel >= 0 && wait > TimeSpan.Zero;
        linkBattleStart.Show(myHonorData is not null && !mustWait && !isBattleFinding);
        linkClosed.SetActive(mustWait);
        if (!mustWait) return;
        // The steps count from 0 and the player reads them from 1.
        linkClosedText1.Text = TextExtension.GetText(PenaltyText, penaltyLevel + 1);
        // A penalty that outlasts the season gets a text without a time. Otherwise the minutes are
        // the total and the seconds the rest: 90 minutes and 5 seconds give 90 and 5.
        linkClosedText2.Text = seasonEndTime < myHonorData!.end_of_penalty_date ? TextExtension.GetText(PenaltyOfSeasonText) : TextExtension.GetText(PenaltyTimeText, (int)wait.TotalMinutes, wait.Seconds);
    }

    /// <summary>The battle is still open; otherwise the lobby closes. Hours are looked up once each.</summary>
    public bool UpdateInHonorBattle()
    {
        if (isClosed) return false;
        // An hour found open is not looked up again until it changes. A closed hour is not
        // remembered.
        if (NetworkDevice.Now.Hour == targetHour) return true;
        if (PVPHonorGameManager.IsHonorBattleTime(out _, out _))
        {
            targetHour = NetworkDevice.Now.Hour;
            return true;
        }
        // Stays false while the player is on his way into the battle; then there is no popup, and
        // the next frame asks again.
        isClosed = CloseForcedScene();
        if (isClosed) Screens.OpenMsgPopup(ClosedPopup);
        return false;
    }

    /// <summary>False for who is on his way into the battle.</summary>
    public bool CloseForcedScene()
    {
        if (isEnteringBattle) return false;
        // Leaves the search before the screen closes; without a running search this does nothing.
        StopFinding();
        Screens.CloseAllMsgPopups(true);
        Screens.CloseScene(false, true);
        return true;
    }

    /// <summary>Closes what lies over the lobby, ends the search, or leaves.</summary>
    public void CloseScene()
    {
        // One press undoes one thing, in this order: the tooltip, then the search, then the lobby.
        // On the way into the battle nothing but the tooltip closes.
        if (honorBattleScheduleTooltip.IsOpen) honorBattleScheduleTooltip.Close();
        else if (isEnteringBattle) return;
        else if (isBattleFinding) StopFinding();
        else Screens.CloseScene(false, true);
    }

    public static void OpenProfile(CharacterUid character_uid, string guild_name, int guild_mark)
    {
        // Does nothing while a profile page exists, so that a second press does not open another.
        if (Screens.GetUI<UIOtherCharacterProfilePage>() is null) OtherCharacterProfileManager.ShowOtherCharacterProfile(character_uid, null, null);
    }

    /// <summary>Tells of a refusal; true when it was one.</summary>
    public static bool ErrorCheck(eSERVER_ERROR err)
    {
        // A lack of bonus cash leads to an offer to visit the shop; what else the server says is
        // judged by PacketErrCheck.
        if (err != eSERVER_ERROR.COST_SHORTAGE_BONUS_CASH) return NetworkException.PacketErrCheck(err);
        Screens.OpenMsgPopup(ShopQuestion, null, static () => GoShop(eCostType.BonusCash));
        return true;
    }

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        _goPlayerSlot = _playerSlotPrefab.Copy();
        QuickBuffPotionManager.ActiveHUDBuffItemWidget(false);
        // Not awaited: the screen is open before the ranking is there, and the answer fills it in
        // later.
        GetMyPVPHonorRanking().LeaveRunning();
    }

    protected override void OnNewDay() => BeginDay();

    protected override void OnEnabled()
    {
        base.OnEnabled();
        // The crew's models are an object of their own, so they are shown and hidden along with
        // the screen.
        _goPlayerSlot.Show(true);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        _goPlayerSlot.Show(false);
    }

    protected override void OnDestroyed()
    {
        // Leaves a running search when the screen goes. Once a battle is found this does nothing,
        // and the countdown declines it instead.
        StopFinding();
        // His character may have fallen meanwhile, which closes the page.
        QuickBuffPotionManager.AppearHUDBuffItemWidget(OwnPlayer.Current is not { Battle.IsDeathState: true });
        base.OnDestroyed();
        if (_goPlayerSlot) EngineObject.Destroy(_goPlayerSlot.Owner);
    }

    /// <summary>There are battles again, and perhaps another season.</summary>
    private void BeginDay()
    {
        // Looked up again each new day, as the season may have changed; the base values give the
        // hour at which a day starts.
        seasonEndTime = PvpRules.EndOf(PVPHonorGameManager.GetSeasonData(), PVPHonorGameManager.GetBaseValue()?.DailyStartTime);
        RefreshUserInfo();
    }

    private static void GoShop(eCostType costType) => Screens.GetOrOpenUIScene<UIShopScene>()?.SelectGoods(costType);

    private async Task GetMyPVPHonorRanking()
    {
        await RankManager.GetMyPVPHonorRanking();
        // The screen may be gone after the wait. Without a row it stays as it was, with no start
        // button.
        if (!this || RankManager.MyHonorRankData is not { } row) return;
        myHonorData = row;
        // Takes the last step whose points are reached. With steps of 3, 6 and 9, 7 points give
        // index 1 and 2 points give -1. The steps have to rise for this to be the right one.
        penaltyLevel = Array.FindLastIndex(OutPenalty.Array_.FirstOrDefault()?.PenaltyPoint ?? [], points => row.out_penalty_point >= points);
        // Comes before the screen points of _partyModelPosition are read for placing the models.
        Canvas.UpdateAll();
        _goPlayerSlot.Live()?.Initialize(true);
        _goPlayerSlot.Live()?.SetParentModel(UIDungeonLobbyCharacterSlot.GetScreenPoint(_partyModelPosition, Screens.GetUICamera()));
        // The player's peer data is brought up to his record first, since the slot reads level and
        // battle power from it.
        if (OwnPlayer.Current?._peerInfo is NetPlayer own)
        {
            (own.level, own.equipment, own.costumeEquipment) = (RecordHost.Player.character.level, RecordHost.Player.equipment, RecordHost.Player.costume_equipment);
            // Without an equipped guardian an empty entry replaces the old one, so that no former
            // guardian stays.
            own.GuardianInfo = RecordHost.Player.FindEquipGuardian() is { } guardian
                ? new GuardianInfo { GuardianID = guardian.id, Level = guardian.level, PassiveLevel = guardian.passive_level } : new GuardianInfo();
            own.CharacterInfo.BattlePower = RecordHost.Player.battlePower.value;
            // He gets the first place: a search needs myHonorData, and there is no wait between
            // setting that and this call.
            JoinPlayer(own, row);
        }
        RefreshUserInfo();
    }

    private void JoinPlayer(NetPlayer peerInfo, RankedPlayer? honorRanking)
    {
        // Players beyond the number of places are left out.
        if (slotIndex >= linkChracterInfo.Length) return;
        _goPlayerSlot.Live()?.InitParty(peerInfo, slotIndex);
        // The index moves on after its use, so the model above and this slot share the same place.
        linkChracterInfo[slotIndex++].SetPlayer(peerInfo, honorRanking);
    }

    private void OnRewardList()
    {
        // Needs the ranking row, and stays shut once a battle is found.
        if (!isEnteringBattle && myHonorData is { } row) Screens.OpenUI<UIPVPHonorRewardList>(false)?.Init(row);
    }

    private void OnHonorShop()
    {
        if (!isEnteringBattle) GoShop(eCostType.HonorPoint);
    }

    private async Task OpenRankList()
    {
        if (isEnteringBattle) return;
        // Shown until the method ends, also when it returns early.
        using var indicator = new NetworkCommunicationWidgetHelper(true, null);
        // Set before the two requests, so that it is in place for their refusals.
        RankManager.RetHonorErrorCheck = ErrorCheck;
        // The past season is requested after the present one has come; if either fails, or the
        // screen is gone, no list opens.
        if (!await RankManager.GetHonorTopRankings() || !await RankManager.GetHonorPrevSeasonRankings(false) || !this) return;
        Screens.OpenUI<UIPVPHonorTopRank>(false)?.Init(RankManager.LISTTopHonorCharacterList, RankManager.ListPrevSeasonTopHonorCharacterList, (CharacterUid)RecordHost.Player.character_uid);
    }

    private async Task OpenWarRecordList()
    {
        if (isEnteringBattle) return;
        // The list opens with the results from the reply; a refusal goes to ErrorCheck instead.
        await Requests.Ask(static server => server.GetPVPHonorResult(), static reply => Screens.OpenUI<UIPVPHonorWarRecord>(false)?.Init(reply.outBattleResults), refused: static reply => ErrorCheck(reply.ret__));
    }
}
