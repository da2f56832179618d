using TBL.GuildTable;

namespace Game;

// The way out of the places that one leaves as a whole.
public partial class UIShortcutWidget
{
    private const int LeaveQuestion = 101600, ForfeitQuestion = 924000060, StopRepeatingQuestion = 17000020, MineWarQuestion = 5000540, CheeringPopup = 20000060;

    /// <summary>Asks whether to leave this place, in the words of the world.</summary>
    public void SetReturnTownPopup()
    {
        switch (Ingame.WorldType)
        {
            case eWorldType.GuardianRun:
                Ask(LeaveQuestion, LeaveRace);
                break;
            case eWorldType.Dungeon when DungeonGameManager.AutoRepeatOn:
                Screens.RegistMsgPopupCloseWhenUIHide(Ask(StopRepeatingQuestion, LeaveSeries));
                break;
            case eWorldType.Guild when GuildZone.Map_.TryGetValue(Ingame.IngameID, out var zone):
                if (zone.ZoneType == eGuildZoneType.Mine && GuildManager.MineWarInfo._isInMineWar) Ask(MineWarQuestion, OnExit);
                else if (Array.IndexOf(Entries, Exit) >= 0) Ask(LeaveQuestion, OnExit);
                break;
            case eWorldType.PVPHonor or eWorldType.PVPCrimsonBattle:
                Ingame.IngamePage.Live()?.OnBackButton();
                break;
            // An entry counts from the beginning, and only what is finished pays.
            case eWorldType.DailyDungeon or eWorldType.ChallengeTower or eWorldType.Velmarch:
                Ask(ForfeitQuestion, OnExit);
                break;
            default:
                Ask(LeaveQuestion, OnExit);
                break;
        }
    }

    /// <summary>Takes the character back to where it was before this place.</summary>
    public void OnExit() => Level.Instance.Live()?.BaseGameMgr.Live()?.OutgameTransition_RecentPlayZone();

    private static int Ask(int question, Action onYes) => Screens.OpenMsgPopup(question, null, onYes);

    private void LeaveRace()
    {
        if (Level.Instance.Live()?.GetGameMgr<GuardianFestivalGameManager>().Live() is { HavingEncourage: true }) Screens.OpenMsgPopup(CheeringPopup);
        else OnExit();
    }

    /// <summary>Ends a row of runs and tells what they brought before the character goes home.</summary>
    private void LeaveSeries()
    {
        Global.NetworkDevice.GetMultiGameServer().Value?.Leave();
        Global.ObjectManager.AllDestroy();
        Global.AutoMoveManager.StopAutoMove();
        DungeonGameManager.StopAutoRepeat();
        if (Screens.OpenUI<UIAutoRepeatResultPopup>(false) is { } result) result.Show(OnExit);
        else OnExit();
        DungeonGameManager.CancelStopAutoRepeat();
    }
}
