/*
 * Lists the floors, shows the details of the chosen one and leads into it. OnOpenComplete sorts
 * the floors, wires the buttons and selects the next challenge; from then on ShowFloor redraws the
 * whole page from _selected, which is an index into _floors and not a floor number. Admission
 * checks the floor against FloorRules and then either opens the sweep panel or asks for a match. A
 * sweep goes through the server, shows its rewards in UIVelmarchRewardWidget, and may enter a
 * floor once these are confirmed.
 */
using DB;
using Engine.UI;
using TBL.PveVelmarch;
using UIExtension;

namespace Game;

/// <summary>All floors of Velmarch: what waits there, what it brings, and the way in.</summary>
public sealed partial class UIVelmarchLobbyScene : UIScene
{
    private const int NoEntries = 4100000, NotYet = 4100010, HadToday = 4100020, NoFloorYet = 924000056;

    [Authored] private ListView _floorSlotList_LoopList = null!;
    [Authored] private TextGraphic _floor_Text = null!;
    [Authored] private SceneObject _rewardStatusFirstClear_Obj = null!;
    [Authored] private SceneObject _rewardStatusRepeat_Obj = null!;
    [Authored] private SceneObject _rewardStatusComplete_Obj = null!;
    [Authored] private TextGraphic _recommendBattlePower_Text = null!;
    [Authored] private TextGraphic _currentBattlePower_Text = null!;
    [Authored] private VelmarchMonster[] _monsterSlots = [];
    [Authored] private RewardItemSlot[] _rewardSlots = [];
    [Authored] private TextGraphic _lastClearedFloor_Text = null!;
    [Authored] private Button _gotoFirstFloor_Btn = null!;
    [Authored] private Button _gotoLastClearedFloor_Btn = null!;
    [Authored] private TextGraphic _entries_Text = null!;
    [Authored] private Button _admission_Btn = null!;
    [Authored] private SceneObject _resetDateMsg_Obj = null!;
    [Authored] private VelmarchSweep _sweep = null!;

    private Floor[] _floors = [];
    private int _selected;

    public override void RestoreFromForceHidden()
    {
        base.RestoreFromForceHidden();
        _sweep.Renew(this);
    }

    public void OnBackButton()
    {
        // Back closes the sweep panel first; only the next press leaves the page.
        if (_sweep.Owner.Active) _sweep.Close();
        else Global.UIManager.CloseScene(true, true);
    }

    public void OnClick_Admission()
    {
        var floor = _floors[_selected].ID;
        // The order decides which reason the player reads. With 12 as the highest floor, 13 may be
        // entered and 14 may not; a floor that has paid today is refused before the entries are
        // counted.
        if (floor > FloorRules.Highest + 1) Global.UIManager.OpenMsgPopup(NotYet);
        else if (FloorRules.MarkOf(floor) != eVelmarchReward.None) Global.UIManager.OpenMsgPopup(HadToday);
        else if (FloorRules.EntriesLeft == 0) Global.UIManager.OpenMsgPopup(NoEntries);
        else if (FloorRules.MaySweep) _sweep.Open(this, floor);
        else RequestJoinVelmarch(floor).LeaveRunning();
    }

    public async Task RequestJoinVelmarch(int floor)
    {
        // Held until the method ends, also when no match is found or the request throws.
        using var indicator = new NetworkCommunicationWidgetHelper(true, null);
        // No answer means no match, and the player stays on this page.
        if (await Main.Instance.RequestMatchAsync(eWorldType.Velmarch, false, floor, -1, false, -1) is not null)
            Main.Instance.OnTransitionIngameBattleScene(eWorldType.Velmarch, floor, 0, 0);
    }

    /// <param name="next">The floor that is entered after it; 0 for none.</param>
    public async Task RequestSweepVelmarch(int next)
    {
        // The next floor is not entered here but in the action given to the widget, so the rewards
        // are read first. Leaving the widget with its back button drops that action.
        await Requests.Ask(static server => server.VelmarchUseSweep(), reply =>
            Global.UIManager.OpenUI<UIVelmarchRewardWidget>(false)?.SetRewardListOutGame(reply.outRewardInfoList ?? [], () =>
            {
                if (next > 0) RequestJoinVelmarch(next).LeaveRunning();
            }));
        // The page may have been closed while the server was asked.
        if (!this) return;
        _sweep.Close();
        // Draws the page again, as the sweep may have changed marks and entries.
        Select(FloorRules.Challenge);
    }

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        Header?.SetSceneBackEvent(OnBackButton);
        // Select finds a floor by its place, so the order must follow the ID.
        _floors = [.. Floor.Array_.OrderBy(static floor => floor.ID)];
        _gotoFirstFloor_Btn.OnClick.Set(() => Select(1));
        _gotoLastClearedFloor_Btn.OnClick.Set(() => Select(FloorRules.Challenge));
        _admission_Btn.OnClick.Set(OnClick_Admission);
        _sweep.Close();
        // Without floors Select would clamp to a range from 0 to -1, which throws.
        if (_floors.Length == 0) return;
        Select(FloorRules.Challenge);
        // Offered once on opening; later the admission button leads to it while MaySweep holds.
        if (FloorRules.MaySweep) _sweep.Open(this, 0);
    }

    /// <summary>There are climbs again, and all floors pay.</summary>
    protected override void OnNewDay()
    {
        if (_floors.Length > 0) ShowFloor(_selected);
    }

    /// <summary>Chooses a floor and brings it into the middle of the column.</summary>
    private void Select(int floor)
    {
        var column = _floorSlotList_LoopList;
        // Takes the floor number less one as index, which fits while the IDs run from 1 without
        // gaps. Of 50 floors, 1 gives index 0 and 51 is held at 49.
        ShowFloor(Math.Clamp(floor - 1, 0, _floors.Length - 1));
        // Half of the free height goes above the row: a viewport of 600 and a row of 100 give 250.
        column.MoveTo(_selected, (column.ScrollView.Viewport.Height - column.Templates[0].Height) / 2);
    }

    private void ShowFloor(int index)
    {
        _selected = index;
        // A click on a row calls ShowFloor and not Select, so the column does not move under the
        // finger.
        _floorSlotList_LoopList.Show<VelmarchFloorRow>(_floors.Length, (row, i) => row.Show(_floors[i], i == _selected, () => ShowFloor(i)));
        _floorSlotList_LoopList.RefreshShown();
        var floor = _floors[index];
        var mark = FloorRules.MarkOf(floor.ID);
        _floor_Text.SetText(VelmarchFloorRow.FloorText, floor.ID);
        // Just one of the three is on: what was paid today comes first, and only then does the
        // highest floor part first clear from repeat.
        _rewardStatusComplete_Obj.SetActive(mark != eVelmarchReward.None);
        _rewardStatusFirstClear_Obj.SetActive(mark == eVelmarchReward.None && floor.ID > FloorRules.Highest);
        _rewardStatusRepeat_Obj.SetActive(mark == eVelmarchReward.None && floor.ID <= FloorRules.Highest);
        _recommendBattlePower_Text.Text = floor.Recommended_Power.ToString("N0");
        _currentBattlePower_Text.Text = RecordHost.Player.battlePower.value.ToString("N0");
        // Empty places and repeated monsters are dropped: 5, 5, 0, 7 leaves 5 and 7. Slots beyond
        // these are given 0.
        var monsters = floor.MonsterID.Where(static id => id > 0).Distinct().ToArray();
        foreach (var (i, slot) in _monsterSlots.Index()) slot.Show(monsters.ElementAtOrDefault(i));
        _rewardSlots.Show(FloorRules.RewardOf(floor)?.Parts(RecordHost.Player.class_type, Enum.GetValues<TBL.RewardTable.RewardKind>()) ?? []);
        _lastClearedFloor_Text.SetText(FloorRules.Highest > 0 ? VelmarchFloorRow.FloorText : NoFloorYet, FloorRules.Highest);
        var left = FloorRules.EntriesLeft;
        _entries_Text.Text = $"{left} / {BaseValue.Array_.FirstOrDefault()?.DailyEntryCount ?? 0}";
        _admission_Btn.Show(left > 0);
        _resetDateMsg_Obj.SetActive(left == 0);
    }
}
