/*
 * Offers three solo modes as cards, each with a lock, a button and the entries left today. Refresh
 * reads the daily limits from the tables and hands each card to the private overload, which
 * connects the presses and reports whether the mode is open. A press goes through the lock's check
 * to SetTab, which opens the lobby scene of that index. The counts are written anew on
 * initialisation, on return from being hidden and on a new day.
 */
using DB;
using Engine.UI;
using TBL.PveChallengeTower;
using UIExtension;

namespace Game;

/// <summary>The challenges that one plays alone: errands, the tower, Velmarch.</summary>
public sealed partial class UIChallengeModePage : UIScene
{
    private const int Entries = 150028;

    [Authored] private Button _btnDailyDungeon = null!;
    [Authored] private TextGraphic _txtDailyDungeonJoinCount = null!;
    [Authored] private ContentLock _dailyDungeonLock = null!;
    [Authored] private Button _btnChallengeTower = null!;
    [Authored] private TextGraphic _txtChallengeTowerJoinCount = null!;
    [Authored] private ContentLock _challengeTowerLock = null!;
    [Authored] private Button _btnVelmarch = null!;
    [Authored] private TextGraphic _textVelmarchJoinCount = null!;
    [Authored] private ContentLock _velmarchLock = null!;

    /// <summary>Tells when there are climbs again.</summary>
    [Authored] private SceneObject _textVelmarchResetMsg = null!;

    public override void InitializeWidget()
    {
        base.InitializeWidget();
        Refresh();
    }

    public override void RestoreFromForceHidden()
    {
        base.RestoreFromForceHidden();
        Refresh();
    }

    /// <summary>Errands, tower, Velmarch.</summary>
    public override void SetTab(int index)
    {
        // The indices must match the tab numbers that Refresh gives to the cards. The scene is
        // opened before the base class hears of the tab.
        if (index == 0) Global.UIManager.OpenUIScene<UIDailyDungeonLobbyScene>();
        if (index == 1) Global.UIManager.OpenUIScene<UIChallengeTowerLobbyScene>();
        if (index == 2) Global.UIManager.OpenUIScene<UIVelmarchLobbyScene>();
        base.SetTab(index);
    }

    public void Refresh()
    {
        var errands = TBL.PveDailyDungeon.BaseValue.Array_.FirstOrDefault()?.EnteranceMaxCount ?? 0;
        Refresh(_dailyDungeonLock, nameof(UIDailyDungeonLobbyScene), _btnDailyDungeon, 0, _txtDailyDungeonJoinCount, errands, ePveType.DailyDungeon);
        Refresh(_challengeTowerLock, nameof(UIChallengeTowerLobbyScene), _btnChallengeTower, 1, _txtChallengeTowerJoinCount, EntryInfo.Array_.FirstOrDefault()?.DayMaxCount ?? 0, ePveType.ChallengeTower);
        var climbs = TBL.PveVelmarch.BaseValue.Array_.FirstOrDefault()?.DailyEntryCount ?? 0;
        var isOpen = Refresh(_velmarchLock, nameof(UIVelmarchLobbyScene), _btnVelmarch, 2, _textVelmarchJoinCount, climbs, ePveType.Velmarch);
        // The message needs both: a locked mode shows no count, so it shows no message about
        // used-up entries either.
        _textVelmarchResetMsg.SetActive(isOpen && Left(climbs, ePveType.Velmarch) == 0);
    }

    protected override void OnNewDay() => Refresh();

    /// <summary>
    /// Use beyond the limit counts as none left: with a limit of 3 and 5 used, -2 is raised to 0.
    /// The limit must not be negative, as Math.Clamp throws when its lower bound exceeds the upper.
    /// </summary>
    internal static int Left(int most, ePveType kind) => Math.Clamp(most - RecordHost.Player.UsedCount(eResetDateType.PvePlayCount, (int)kind), 0, most);

    private bool Refresh(ContentLock door, string screen, Button enter, int tab, TextGraphic entries, int most, ePveType kind)
    {
        // The lock is looked up by the name of the scene class, so renaming a lobby scene also
        // changes the key that is passed here.
        var isOpen = door.Show(screen);
        entries.Show(isOpen);
        entries.SetText(Entries, Left(most, kind), most);
        // The whole card can be pressed.
        enter.OnClick.Set(Enter);
        // The lock may have a button of its own, and it gets the same handler, so that a press on
        // a locked card reaches door.Check as well.
        door.GetComponent<Button>()?.OnClick.Set(Enter);
        return isOpen;

        void Enter()
        {
            if (door.Check()) SetTab(tab);
        }
    }
}
