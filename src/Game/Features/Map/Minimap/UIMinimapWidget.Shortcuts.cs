/*
 * Shows the buttons of timed events and handles their clicks. OfferShortcuts attaches the handlers
 * and settles whether the race button may appear at all; from then on OnLateUpdate refreshes that
 * button in every frame and the honor and forge buttons once a second. Clicks on the race, honor
 * and forge buttons open a question first, and the callback given to that popup does the
 * travelling. The honor button also depends on the lock that the Contents table sets for its
 * screen.
 */
using DB;
using Engine.UI;
using TBL.ContentsTable;

namespace Game;

// Buttons to what goes on at certain times: mine wars, honor battles, the guardians' race, lucky hours at the forge.
public sealed partial class UIMinimapWidget
{
    private const string HonorScreen = "UIPvpHonorScene", BattlesScreen = "UIPvpModeScene", EnchantScreen = "UIItemEnchantScene";
    private const int RaceMode = 90000;
    private const int HonorQuestion = 3001020, ForgeQuestion = 7102010, RaceQuestion = 20000000, RaceLevelPopup = 20000090, TicketZonePopup = 4400070;

    [Waiting("The page of the guild leads there.")]
    [Authored] private Button? _guildContentsBtn;
    [Authored] private Button _guildMineWarScoreBtn = null!;
    [Authored] private Button _PVPHonorBtn = null!;
    [Authored] private Button _guardianFestivalBtn = null!;
    [Authored] private Button _forgeEnchantBtn = null!;

    /// <summary>
    /// Set only by OfferShortcuts; while false, the refresh leaves the race button as it is.
    /// </summary>
    private bool _updateGuardianFestivalBtn;

    /// <summary>The checks may announce an event, so they run once in each second.</summary>
    private long _refreshedSecond = long.MinValue;

    public override void OnLateUpdate(float deltaTime)
    {
        UpdateGuardianFestivalButton();
        // The cast cuts off the fraction: 12.3 and 12.9 both give 12, so the checks wait for 13.
        // The field's starting value lets the first frame through.
        var second = (long)Clock.UnscaledTime;
        if (second == _refreshedSecond) return;
        _refreshedSecond = second;
        // The screen test stands first so that IsHonorBattleNear, with the announcement it may
        // make, does not run when that test fails.
        _PVPHonorBtn.Show(Global.UIManager.IsDrawn(HonorScreen) && IsHonorBattleNear());
        // The event time is asked before the mode's alarm flag, so that call happens even where
        // the flag keeps the button hidden.
        _forgeEnchantBtn.Show(IsDrawn<UIForgePage>() && Ingame.IsForgeEnchantProbUpEventTime(true) && Ingame.TblGameMode is { EnchantProbEventAlarm: true });
    }

    /// <summary>Goes to watch the guardians' race.</summary>
    public async Task RequestJoinGuarianFestival()
    {
        if (!ZoneTravel.CheckLeaving()) return;
        Global.AutoMoveManager.StopAutoMove();
        // Disposed on every way out, also when the request throws or returns null; on null the
        // player stays where he is.
        using var indicator = new NetworkCommunicationWidgetHelper(true, null);
        if (await Main.Instance.RequestMatchAsync(eWorldType.GuardianRun, true, 0, 0, false, 0) is not null)
            Main.Instance.OnTransitionIngameBattleScene(eWorldType.GuardianRun, 0, 0, 0);
    }

    private void OfferShortcuts()
    {
        // Missing region info compares as different from KR and so does not bar the button.
        _updateGuardianFestivalBtn = Global.LoginManager.RegionInfo?.TwoLetterISORegionName != "KR"
            && Ingame.TblGameMode is { UsableGuardianFestivalSchedulePopup: true } && IsDrawn<UIGuardianFestival>();
        _guardianFestivalBtn.Offer(false, OnClick_GuardianFestival);
        _guildContentsBtn.Offer(false, static () => Global.UIManager.OpenUI<UIGuildContentsPopup>(false));
        _guildMineWarScoreBtn.Offer(false, static () => Global.UIManager.OpenUI<UIGuildMineWarScore>(false));
        _PVPHonorBtn.OnClick.Set(static () => Global.UIManager.OpenMsgPopup(HonorQuestion, null, _MovePVPMode));
        _forgeEnchantBtn.OnClick.Set(_OnClickForgeEnchantBtn);
        UpdateGuardianFestivalButton();
    }

    private void UpdateGuardianFestivalButton()
    {
        if (!_updateGuardianFestivalBtn || _guardianFestivalBtn == null) return;
        Ingame.UpdateGameModeActivate(null);
        _guardianFestivalBtn.Show(Ingame.IsGameModeActivate(RaceMode));
    }

    private void OnClick_GuardianFestival()
    {
        // With an empty table the limit is 0, which holds nobody back on level. With a limit of
        // 50, level 49 gets the refusal and level 50 the question.
        var entryLevel = TBL.GuardianRun.BaseValue.Array_ is [var race, ..] ? race.EntryLimitLevel : 0;
        if (RecordHost.Player.character.level < entryLevel) Global.UIManager.OpenMsgPopup(RaceLevelPopup, null, null, entryLevel);
        else Global.UIManager.OpenMsgPopup(RaceQuestion, null, Join);

        // The ticket zone is tested when the question is answered, not when it opens, so the
        // answer goes by where the player is then.
        void Join()
        {
            if (ZoneTravel.TicketZone is not null) Global.UIManager.OpenMsgPopup(TicketZonePopup);
            else RequestJoinGuarianFestival().LeaveRunning();
        }
    }

    private static bool IsHonorBattleNear()
    {
        if (Ingame.TblGameMode is not { } mode || !(mode.UsableHonorBattleScheduleAlarm || mode.UsableHonorBattleSchedulePopup)
            || IsLocked(FindContents(HonorScreen))) return false;
        // Called before the alarm flag is looked at, so a mode with only the popup flag still gets
        // its announcement while the button stays hidden.
        var isAnnounced = PVPHonorGameManager.ShowNextHonorBattleAlarm();
        return mode.UsableHonorBattleScheduleAlarm && (isAnnounced || PVPHonorGameManager.IsHonorBattleTime(out _, out _));
    }

    /// <summary>The row of a screen, be it a part of another one or not.</summary>
    private static Contents? FindContents(string screen)
    {
        // A match on the sub class wins wherever it stands; the first match on the main class is
        // only kept in reserve. With a main match in row 3 and a sub match in row 8, row 8 is
        // returned; with neither, null.
        Contents? asWhole = null;
        foreach (var row in Contents.Array_)
        {
            if (row.UISubClassName == screen) return row;
            if (row.UIMainClassName == screen) asWhole ??= row;
        }
        return asWhole;
    }

    /// <summary>
    /// A screen without a row, or with any other lock type, counts as open. For "Level" the value
    /// is the lowest level let in: at 30, level 29 is locked and 30 is not. For "Quest" it is the
    /// quest to be cleared.
    /// </summary>
    private static bool IsLocked(Contents? contents) => contents?.ContentsLockType switch
    {
        "Level" => RecordHost.Player.character.level < contents.ContentsLockValue,
        "Quest" => !RecordHost.Player.ClearQuest(contents.ContentsLockValue),
        _ => false,
    };

    /// <summary>
    /// Without a row for the battles screen the click ends here and nothing opens.
    /// </summary>
    private static void _MovePVPMode()
    {
        if (Array.Find(Contents.Array_, static row => row.UIMainClassName == BattlesScreen) is { } battles) Main.Instance.ContentsLink(battles.ID, -1);
    }

    private static void _OnClickForgeEnchantBtn()
    {
        if (Global.UIManager.CheckContents(EnchantScreen)) Global.UIManager.OpenMsgPopup(ForgeQuestion, null, _MoveForgeEnchant);
    }

    private static void _MoveForgeEnchant()
    {
        UIForgePage.OpenContent<UIItemEnchantScene>();
        Global.UIManager.CloseUI<UIInventoryEquipPage>(false);
    }
}
