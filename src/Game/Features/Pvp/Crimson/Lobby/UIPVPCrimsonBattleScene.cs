/*
 * Fills the duel lobby with the player's standing and wires its buttons to the lists, the log and
 * the shop. InitializeWidget sets the buttons and the error hook, then BeginDay works out the
 * season's end and writes the player's details, and a refresh is left running behind it. OnUpdate
 * keeps the season's countdown fresh and looks for the daily counting until it is met once. The
 * figures come from static rules in the same class, so they can be read without an open lobby.
 */
using DB;
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>The lobby of the crimson duel: how one stands, whom one can challenge, and the way to the lists.</summary>
public sealed partial class UIPVPCrimsonBattleScene : UIScene
{
    private const int EntriesText = 40000128, MostEntriesText = 40000129, PointText = 40000074, SeasonText = 40000056, LevelText = 150020;
    private const int HelpMessage = 81000006, ShopQuestion = 101705;

    [Authored] private TextGraphic linkSeasonEnd = null!;
    [Authored] private TextGraphic linkInfoTryCount = null!;
    [Authored] private TextGraphic linkInfoTryCountMax = null!;
    [Authored] private TextGraphic linkInfoNick = null!;
    [Authored] private TextGraphic linkInfoLevel = null!;
    [Authored] private Image linkClassIcon = null!;
    [Authored] private TextGraphic linkInfoRank = null!;
    [Authored] private TextGraphic linkBattlePower = null!;
    [Authored] private TextGraphic linkInfoMyScore = null!;
    [Authored] private Button linkQuestionButton = null!;
    [Authored] private Button linkRewardList = null!;
    [Authored] private Button linkRankList = null!;
    [Authored] private Button linkBattleLogList = null!;
    [Authored] private Button linkHonorShop = null!;

    private DateTime seasonEndTime;
    private bool checkMaintenance = true;
    /// <summary>
    /// No season can have this many minutes left, so the first RefreshSeason writes the text
    /// whatever the time is.
    /// </summary>
    private long _shownMinutes = long.MinValue;

    private static UIManager Screens => Global.UIManager;

    public override void InitializeWidget()
    {
        base.InitializeWidget();
        Header?.SetSceneBackEvent(BackButton);
        linkQuestionButton.OnClick.Set(() => Screens.OpenBaseTooltip(linkQuestionButton.Transform.Position, "", TextExtension.GetMessageText(HelpMessage)));
        linkRewardList.OnClick.Set(static () => Screens.OpenUI<UIPVPCrimsonRewardList>(false)?.Init(MyRankData));
        linkRankList.OnClick.Set(() => OpenRankList().LeaveRunning());
        linkBattleLogList.OnClick.Set(static () => RankManager.GetPVPCrimsonBattleLog().LeaveRunning());
        linkHonorShop.OnClick.Set(static () => GoShop(eCostType.HonorPoint));
        RankManager.RetPVPErrorCheck = ErrorCheck;
        InitializeOpponents();
        // Fills the page with what is known already, since the refresh after it is not awaited.
        BeginDay();
        RefreshPVPCrimson().LeaveRunning();
    }

    public override void OnUpdate(float deltaTime)
    {
        base.OnUpdate(deltaTime);
        RefreshSeason();
        RefreshResearchButton();
        // A closed profile page yields null here, which differs from who, so the portrait goes
        // back both when the page closes and when it turns to somebody else.
        if (_lookedAt is { } who && Screens.GetUI<UIOtherCharacterProfilePage>()?.characterUId != who) ResetPortrait();
        // Once false it stays false: the player is told a single time, and his answer leads him
        // out through BackButton.
        if (checkMaintenance) checkMaintenance = CheckMaintenance(BackButton);
    }

    public void RefreshSeason()
    {
        var left = seasonEndTime - NetworkDevice.Now;
        // Cut to whole minutes, so the text is rebuilt when the minute changes and not each frame:
        // 90 seconds left give 1, and so do 61.
        var minutes = (long)left.TotalMinutes;
        if (minutes == _shownMinutes) return;
        _shownMinutes = minutes;
        linkSeasonEnd.Text = TextExtension.GetText(SeasonText, left.Days, left.Hours, left.Minutes);
    }

    public void RefreshUserInfo()
    {
        var (own, most, player) = (MyRankData, GetPVPCrimsonPlayCountMax(), RecordHost.Player);
        own?.RefreshUserInfo(player);
        linkInfoNick.Text = Engine.Text.Markup.Plain(player.name);
        linkInfoLevel.SetText(LevelText, player.character.level);
        linkClassIcon.ShowSprite(Global.GameManager.IngameSetting.GetClassMarkSprite(player.class_type, isBig: false));
        // Without a row, or without a ranking in it, he counts as unranked.
        linkInfoRank.Text = GetRankText(own?.pvpRanking?.rank ?? RankManager.NoRank);
        linkBattlePower.Text = $"{player.battlePower.value:n0}";
        linkInfoMyScore.Text = TextExtension.GetText(PointText, GetBattlePoint());
        // Entries left come first: with 5 allowed and 2 used the text gets 3 and 5. Without rules
        // the maximum is 0.
        linkInfoTryCount.Text = TextExtension.GetText(EntriesText, most - GetPVPCrimsonPlayCount(), most);
        linkInfoTryCountMax.Text = TextExtension.GetText(MostEntriesText, most);
    }

    public override void OnClose(bool RightNow)
    {
        base.OnClose(RightNow);
        Screens.CloseUI<UIOtherCharacterProfilePage>(false);
    }

    public void BackButton() => Screens.CloseScene(false, true);

    /// <summary>Tells of a refusal; true when it was one.</summary>
    public static bool ErrorCheck(eSERVER_ERROR err)
    {
        if (err != eSERVER_ERROR.COST_SHORTAGE_BONUS_CASH) return NetworkException.PacketErrCheck(err);
        Screens.OpenMsgPopup(ShopQuestion, null, static () => GoShop(eCostType.BonusCash));
        return true;
    }

    protected override void OnNewDay() => BeginDay();

    protected override void OnDestroyed()
    {
        // The hook is static and outlives the lobby, so it is taken back, but only while it still
        // holds this handler; a different one stays.
        if (RankManager.RetPVPErrorCheck == ErrorCheck) RankManager.RetPVPErrorCheck = null;
        base.OnDestroyed();
    }

    /// <summary>There are duels again, and perhaps another season.</summary>
    private void BeginDay()
    {
        seasonEndTime = PvpRules.EndOf(GetSeasonData(), GetBaseValue()?.DailyStartTime);
        RefreshUserInfo();
    }

    private static void GoShop(eCostType costType) => Screens.GetOrOpenUIScene<UIShopScene>()?.SelectGoods(costType);

    private async Task OpenRankList()
    {
        using var indicator = new NetworkCommunicationWidgetHelper(true, null);
        // One request follows the other, and the first failure ends it. The last test is for a
        // lobby destroyed during the waits; the indicator is disposed on each way out.
        if (!await RankManager.GetPVPCrimsonBattleRankings(true) || !await RankManager.GetPVPCrimsonBattleRankings(false) || !await RankManager.GetPVPCrimsonBattlePrevSeasonRankings() || !this) return;
        Screens.OpenUI<UIPVPCrimsonTopRank>(false)?.Init(
            RankManager.ListTopRankingsList, RankManager.ListSeasonTopRankingsList, RankManager.ListPrevSeasonTopRankingsList, (CharacterUid)RecordHost.Player.character_uid);
    }
}
