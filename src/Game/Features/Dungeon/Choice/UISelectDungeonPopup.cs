/*
 * Lets the party leader pick world, difficulty and dungeon, then asks the party manager to move
 * there. Taps on worlds and difficulties only store the choice and raise dirty flags; OnLateFrame
 * then rebuilds the list and the news marks, so several changes in a frame cost one rebuild.
 * Choosing a dungeon acts at once: it stores the entry, marks its row and fills the details.
 * Opening runs the same steps in a fixed order, world and difficulty first, then the list, then
 * the dungeon, because each step reads what the one before has set.
 */
using Engine.UI;
using TBL.DungeonTable;
using TBL.WorldMap;
using UIExtension;

namespace Game;

/// <summary>Where the leader of a party chooses the dungeon and its difficulty.</summary>
public sealed partial class UISelectDungeonPopup : UIPopup
{
    private const int Hard = 1;

    [Authored] private Button _btnEnterance = null!;
    [Authored] private Button _btnExit = null!;
    [Authored] private Button _dropRewardBtn = null!;
    [Authored] private ListView _bossListScroll = null!;

    /// <summary>One for each world, in the order of the table; hidden while there is only one.</summary>
    [Authored] private QXToggle[] _toggleWorlds = [];

    /// <summary>Normal and hard.</summary>
    [Authored] private QXToggle[] _toggleHeroMode = [];
    [Authored] private UISelectDungeonHeroModePopup _heroModePopup = null!;
    [Authored] private UIDungeonDropRewardPopup _dropRewardPopup = null!;

    /// <summary>
    /// Replaced as a whole at each rebuild, so entries taken from it earlier, such as _dungeonInfo,
    /// are then no longer members and must be found again by ID.
    /// </summary>
    private List<DungeonEntry> _dungeonInfoList = [];
    private HashSet<short> _selectWorldChapterList = [];
    private DungeonEntry? _dungeonInfo;
    /// <summary>
    /// -1 means that no dungeon is chosen.
    /// </summary>
    private int _selectDungeonID = -1;
    private int _selectWorldId = -1;
    private int _selectlevelMode;
    private bool _dirtyChangedWorld, _dirtyChangedLevelMode, _dirtyIndicate;

    private static UIManager Screens => Global.UIManager;

    private static IngameSetting Ingame => Global.GameManager.IngameSetting;

    public void SelectWorld(int worldId, bool force = false)
    {
        // Opening passes force: the difficulty starts at 0, so SelectMode(0) would otherwise
        // return before switching its toggle on.
        if (!force && worldId == _selectWorldId) return;
        _selectWorldId = worldId;
        _selectWorldChapterList = [.. Chapter.Array_.Where(chapter => chapter.WorldID == worldId).Select(static chapter => chapter.ChapterID)];
        // Toggles follow the order of World.Array_. An unknown world gives -1, for which SwitchOn
        // does nothing.
        SwitchOn(_toggleWorlds, Array.FindIndex(World.Array_, world => world.WorldID == worldId));
        _dirtyChangedWorld = _dirtyIndicate = true;
    }

    public void SelectMode(int levelMode, bool force = false)
    {
        if (!force && levelMode == _selectlevelMode) return;
        _selectlevelMode = levelMode;
        SwitchOn(_toggleHeroMode, levelMode);
        _dirtyChangedLevelMode = true;
    }

    /// <summary>Shows a dungeon of the list and chooses it.</summary>
    public void OnTapArea(int dungeonID)
    {
        // A dungeon that is not in the list falls back to the first row. With an empty list the
        // lookup gives null, which clears the choice.
        var index = Math.Max(0, _dungeonInfoList.FindIndex(entry => entry.dungeonID == dungeonID));
        _bossListScroll.MoveTo(index);
        OnTapBossContainer(_dungeonInfoList.ElementAtOrDefault(index));
    }

    public void OnTapBossContainer(DungeonEntry? info)
    {
        _dungeonInfo = info;
        _selectDungeonID = info?.dungeonID ?? -1;
        // With null the choice is cleared, and ShowDrops and OnTapEnterance then do nothing.
        if (info is null) return;
        // A newly opened dungeon counts as seen once it is chosen. This is saved before
        // UpdateIndicate asks for the status again in the late frame.
        if (ContentsOpenManager.GetDungeonOpenStatus(_selectDungeonID, _selectlevelMode) == ContentsOpenStatus.NewOpen)
            ContentsOpenManager.SaveDungeonOpenInfo(_selectDungeonID, _selectlevelMode);
        RefreshBossSelected();
        ShowDetails(info);
        _dirtyIndicate = true;
    }

    /// <summary>What lies over the popup closes first.</summary>
    public void OnEvent_BackButton()
    {
        if (_heroModePopup.Owner.ActiveSelf) _heroModePopup.OnClose();
        else if (_dropRewardPopup.Owner.ActiveSelf) _dropRewardPopup.OnClose();
        else OnClose(true);
    }

    public void OnTapExit() => OnClose(true);

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        _btnEnterance.OnClick.Set(() => OnTapEnterance().LeaveRunning());
        _btnExit.OnClick.Set(OnTapExit);
        _dropRewardBtn.OnClick.Set(ShowDrops);
        _heroModePopup.Init(() => SelectMode(Hard));
        for (var i = 0; i < _toggleWorlds.Length; i++)
        {
            _toggleWorlds[i].Show(World.Array_.Length > 1 && i < World.Array_.Length);
            if (World.Array_.ElementAtOrDefault(i) is { } world) Bind(_toggleWorlds[i], () => SelectWorld(world.WorldID));
        }
        for (var i = 0; i < _toggleHeroMode.Length; i++)
        {
            var mode = i;
            Bind(_toggleHeroMode[i], () => SelectMode(mode));
        }
        // This toggle is also bound above like the others, but a tap on it first goes through the
        // question. The popup's right button then calls SelectMode(Hard).
        _toggleHeroMode[Hard].onPrePointerClick = OnClick_TryChangeHeroMode;
        BindRewards();
        var (world0, dungeon, level) = FindFirst();
        SelectWorld(world0, true);
        SelectMode(level, true);
        // Built here and not left to OnLateFrame, because OnTapArea searches the list straight
        // away. It also lowers the world and difficulty flags that the two calls above have
        // raised.
        UpdateDungeonInfoList();
        OnTapArea(dungeon);
    }

    /// <summary>The entries with full reward are back.</summary>
    protected override void OnNewDay() => _dirtyChangedLevelMode = true;

    protected override void OnLateFrame()
    {
        base.OnLateFrame();
        // A change of world only rebuilds the list; the chosen dungeon and its details stay until
        // another is tapped.
        if (_dirtyChangedWorld) UpdateDungeonInfoList();
        else if (_dirtyChangedLevelMode)
        {
            // What a difficulty asks for is asked anew.
            UpdateDungeonInfoList();
            // The chosen dungeon may belong to a world that is no longer listed; then the entry
            // held so far is shown again.
            OnTapBossContainer(_dungeonInfoList.Find(entry => entry.dungeonID == _selectDungeonID) ?? _dungeonInfo);
        }
        if (!_dirtyIndicate) return;
        _dirtyIndicate = false;
        UpdateIndicate();
    }

    private static void Bind(QXToggle toggle, Action choose) => toggle.OnValueChanged.Set(isOn =>
    {
        // Only the toggle that goes on makes a choice; one that goes off is ignored.
        if (isOn) choose();
    });

    private static void SwitchOn(QXToggle[] toggles, int index)
    {
        if (toggles.ElementAtOrDefault(index) is { IsOn: false } toggle) toggle.SetSilently(true);
    }

    /// <summary>What a link leads to, else the last choice, else the first dungeon of the world in which the player is.</summary>
    private static (int World, int Dungeon, int Level) FindFirst()
    {
        var (dungeon, level) = (Ingame.RecentSelectDungeonID, Ingame.RecentSelectDungeonLevelType);
        // Only a positive argument is a link. It is reset at once, so the next opening does not
        // follow it again.
        if (Screens.contentsLinkArgument is > 0 and var wanted)
        {
            Screens.ResetContentsLinkArgument();
            // A link names a level row, and its position in LevelInfoID is the difficulty: for 502
            // in { 501, 502 } that is 1. An unknown link gives dungeon -1, which OnTapArea turns
            // into the first of the list.
            var row = Array.Find(DungeonInfo.Array_, row => row.LevelInfoID.Contains(wanted));
            (dungeon, level) = row is null ? (-1, 0) : (row.DungeonID, Array.IndexOf(row.LevelInfoID, wanted));
        }
        var world = World.FindWorldIdByDungeonId(dungeon);
        // Reached when the dungeon belongs to no world; the place where the player stands decides
        // instead, and after that the first world of the table.
        if (world <= 0) world = World.FindWorldIdByZoneId(Ingame.IngameID);
        return (world > 0 ? world : World.Array_.FirstOrDefault()?.WorldID ?? 0, dungeon, level);
    }

    private void UpdateDungeonInfoList()
    {
        _dirtyChangedWorld = _dirtyChangedLevelMode = false;
        _dungeonInfoList = [];
        foreach (var row in DungeonInfo.Array_)
        {
            // Chapter IDs link the two tables: a dungeon belongs to the selected world if its
            // AreaID is among that world's chapters. UpdateIndicate tests the same three flags, so
            // that no mark points to a dungeon that is never listed.
            if (row is not { IsTest: false, isDungeon: true, IsStoryMode: false } || !_selectWorldChapterList.Contains((short)row.AreaID)) continue;
            var entry = new DungeonEntry();
            entry.Init(row, _selectlevelMode);
            _dungeonInfoList.Add(entry);
        }
        _bossListScroll.Show<UIDungeonBossContainer>(_dungeonInfoList.Count, Fill);
    }

    private void Fill(UIDungeonBossContainer row, int index)
    {
        if (_dungeonInfoList.ElementAtOrDefault(index) is not { } entry) return;
        row.Init(this, entry, _selectlevelMode);
        row.selected = entry.dungeonID == _selectDungeonID;
    }

    private void RefreshBossSelected()
    {
        foreach (var row in _bossListScroll.Owner.GetComponentsInChildren<UIDungeonBossContainer>())
        {
            // A row without an entry compares null with a number, so it is not selected even while
            // the ID is -1.
            row.selected = row.info?.dungeonID == _selectDungeonID;
            if (row.selected) row.UpdateOpenStatus();
        }
    }

    private void UpdateIndicate()
    {
        var hasNews = new bool[_toggleHeroMode.Length];
        for (var i = 0; i < World.Array_.Length; i++)
        {
            var isNew = false;
            foreach (var dungeon in DungeonInfo.Array_)
            {
                if (dungeon is not { IsTest: false, isDungeon: true, IsStoryMode: false } || World.FindWorldIdByDungeonId(dungeon.DungeonID) != World.Array_[i].WorldID) continue;
                for (var mode = 0; mode < hasNews.Length; mode++)
                {
                    if (ContentsOpenManager.GetDungeonOpenStatus(dungeon.DungeonID, mode) != ContentsOpenStatus.NewOpen) continue;
                    isNew = true;
                    // News in any world marks that world's toggle, but a difficulty is marked only
                    // for news in the selected world. This is why SelectWorld asks for the marks
                    // to be drawn again.
                    hasNews[mode] |= World.Array_[i].WorldID == _selectWorldId;
                }
            }
            _toggleWorlds.ElementAtOrDefault(i)?.SetNotify(isNew);
        }
        for (var mode = 0; mode < hasNews.Length; mode++) _toggleHeroMode[mode].SetNotify(hasNews[mode]);
    }

    /// <summary>The harder difficulty is chosen by answering a question.</summary>
    private bool OnClick_TryChangeHeroMode(Toggle toggle)
    {
        if (_selectlevelMode != Hard) _heroModePopup.Show(true);
        return false;
    }

    private void ShowDrops()
    {
        if (_dungeonInfo?.tblInfo is not { } dungeon) return;
        _dropRewardPopup.Show(true);
        _dropRewardPopup.SetData(dungeon.Title, dungeon.isDungeon, dungeon.DungeonID, _selectlevelMode);
    }

    private async Task OnTapEnterance()
    {
        // The comparison with true also turns away a missing choice, for which the expression is
        // null.
        if (_dungeonInfo?.IsAllCondition(_selectlevelMode) != true) return;
        // Copied before the wait, because the player may choose something else meanwhile, and what
        // is saved must be what was requested.
        var (dungeon, level) = (_selectDungeonID, _selectlevelMode);
        // The helper spans only the request and is disposed on success, refusal and exception
        // alike. A refusal leaves the popup open and saves nothing.
        using (new NetworkCommunicationWidgetHelper(true, null))
            if (!await Global.PartyManager.RequestChangeChannelAsync(dungeon, level)) return;
        Ingame.SaveRecentDungeonData(dungeon, level);
        // The popup may have been destroyed during the wait, so it is tested before it is closed.
        if (this) OnClose(false);
    }
}
