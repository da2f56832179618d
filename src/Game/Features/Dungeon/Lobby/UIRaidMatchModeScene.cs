/*
 * Lists the raids as tabs, shows what the chosen one demands and gives, and makes a party room for
 * it. Opening gathers the raids, builds the tabs and selects the raid a link asked for, or the
 * first. Tabs and SetDungeonInfo end in _SetSelectDungeonInfo too, which stores the choice and
 * calls _UpdateUI to draw the page and set the party button by IsCreateRoom. OnUpdate draws again
 * when the hour changes, since the opening hours go by it. The button leads to OnCreateRoom, which
 * goes on to the raid lobby.
 */
using System.Globalization;
using Channel;
using DB;
using Engine.UI;
using TBL.DungeonTable;
using TBL.VIP;
using UIExtension;

namespace Game;

/// <summary>The raids, what each asks for and brings, and the way into a party for one.</summary>
public sealed partial class UIRaidMatchModeScene : UIScene
{
    private const int BossText = 10070010, UpToPlayers = 201060, EntriesOf = 201070, EntriesToday = 201080, Hours = 201090, NoConditions = 201141;
    private const int NeedsLevel = 200270, NeedsItemLevel = 200280;

    [Authored] private Rect _tabs = null!;
    [Authored] private QXToggle _togglePrefab = null!;
    [Authored] private Image _dungeonImg = null!;
    [Authored] private TextGraphic _txtTitle = null!;
    [Authored] private TextGraphic _txtBossName = null!;
    [Authored] private TextGraphic _txtDesc = null!;
    [Authored] private TextGraphic _txtPerson = null!;
    [Authored] private TextGraphic[] _txtRequireArray = [];
    [Authored] private TextGraphic _txtBattlePower = null!;
    [Authored] private TextGraphic _txtDailyJoinRestrictionsTotalCount = null!;
    [Authored] private TextGraphic _txtDailyJoinRestrictionsCount = null!;
    [Authored] private TextGraphic _txtDailyJoinRestrictionsTime = null!;
    [Authored] private Rect _rewardContents = null!;
    [Authored] private UIItemRewardContainer _assetItemRewardContainer = null!;
    [Authored] private SceneObject _goFirstClearReward = null!;
    [Authored] private Rect _firstClearReward = null!;
    [Authored] private Button _btnParty = null!;

    /// <summary>The difficulty; no control changes it.</summary>
    [Authored] private int _selectDungeonLevel;

    private readonly List<QXToggle> _toggleList = [];
    /// <summary>
    /// Gathered once when the screen opens. Its indices are also those of _toggleList and
    /// _selectDungeonIndex, so it must not be reordered afterwards.
    /// </summary>
    private List<DungeonInfo> _dungeonInfos = [];
    private DungeonInfo? _selectDungeonInfo;
    /// <summary>
    /// The -1 lets the first selection of index 0 through, which would otherwise count as already
    /// chosen.
    /// </summary>
    private int _selectDungeonIndex = -1;
    private int _updateTime;

    private static UIManager Screens => Global.UIManager;

    private static VIPInfo? Vip => Array.Find(VIPInfo.Array_, static row => row.VIPLevel == RecordHost.Player.vipInfo.level);

    /// <summary>Selects a raid, if it is one.</summary>
    public void SetDungeonInfo(int dungeonID_)
    {
        // An id that is not in the list leaves the selection alone, and so does a call before
        // OnOpenComplete has filled the list.
        if (_dungeonInfos.FindIndex(raid => raid.DungeonID == dungeonID_) is >= 0 and var index) _SetSelectDungeonInfo(index);
    }

    /// <summary>Whoever came here from a party's room stands in no world any more.</summary>
    public void OnGotoTownPage()
    {
        // Closing alone is enough only where there is still a world to stand in: one of these
        // three kinds, with a game server proxy at hand. Otherwise the game manager takes the
        // player back.
        if (Global.GameManager.IngameSetting.WorldType is eWorldType.Town or eWorldType.HuntingField or eWorldType.Guild
            && Global.NetworkDevice.GetMultiGameServerPrx().Value is not null) Screens.CloseScene(false, true);
        else Level.Instance.Live()?.GetGameMgr<BaseGameManager>()?.ReturnFromRoom();
    }

    public void OnTapParty() => OnCreateRoom().LeaveRunning();

    /// <summary>
    /// The needed level is assigned inside the comparison, so the caller gets it whether the test
    /// passes or not. Level 40 against a need of 45 gives false and 45, which ShowConditions puts
    /// in its text.
    /// </summary>
    public bool IsRequireLevelComplete(DungeonInfo row, out int requireLevel) =>
        RecordHost.Player.character.level >= (requireLevel = row.RequireLevel[_selectDungeonLevel]);

    public bool IsRequireItemLevelComplete(DungeonInfo row, out int requireItemLevel) =>
        RecordHost.Player.equipItemAvgLevel >= (requireItemLevel = row.RequireItemLevel[_selectDungeonLevel]);

    public bool IsRequireComplete(DungeonInfo row) => IsRequireLevelComplete(row, out _) && IsRequireItemLevelComplete(row, out _);

    /// <summary>The raid is open, and the player fit for it and not there too often today.</summary>
    public bool IsCreateRoom() => _selectDungeonInfo is { } raid && NetworkDevice.Now.Hour >= raid.Open_Time && NetworkDevice.Now.Hour < raid.Close_Time
        && IsRequireComplete(raid) && Vip is { } vip && UsedEntries(raid) < vip.RaidEntryCount;

    public override void OnUpdate(float deltaTime)
    {
        base.OnUpdate(deltaTime);
        if (NetworkDevice.Now.Hour == _updateTime) return;
        _updateTime = NetworkDevice.Now.Hour;
        _UpdateUI();
    }

    /// <summary>The shop may have brought a VIP level, and with it another entry.</summary>
    public override void RestoreFromForceHidden()
    {
        base.RestoreFromForceHidden();
        _UpdateUI();
    }

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        _btnParty.OnClick.Set(OnTapParty);
        Header?.SetSceneBackEvent(OnGotoTownPage);
        _dungeonInfos = [.. DungeonInfo.Array_.Where(static row => row is { isDungeon: false, IsTest: false })];
        // Tabs come before the selection, because selecting turns the matching toggle on.
        _SetTab();
        _SetSelectDungeonInfo(FindFirst());
        _updateTime = NetworkDevice.Now.Hour;
    }

    private int UsedEntries(DungeonInfo raid) => RecordHost.Player.dungeon.Find(record => record.id == raid.DungeonID)?.GetValidEntryCount(_selectDungeonLevel) ?? 0;

    private void _SetTab()
    {
        _toggleList.Clear();
        using var tabs = new PooledRows<QXToggle>(_tabs, _togglePrefab);
        for (var i = 0; i < _dungeonInfos.Count; i++)
        {
            // The loop variable is shared by all the handlers and would stand at Count when a tab
            // is pressed, so each handler gets a copy.
            var (index, tab) = (i, tabs.Next());
            tab.SetSilently(false);
            tab.SetText(TextExtension.GetText(_dungeonInfos[i].Title));
            tab.OnValueChanged.Set(isOn =>
            {
                if (isOn) _SetSelectDungeonInfo(index);
            });
            // The mark goes by level and item level alone; hours and used entries do not count
            // here.
            foreach (var mark in tab.Owner.GetComponentsInChildren<UIObjectUsable>(includeInactive: true)) mark.ActiveObj(0, !IsRequireComplete(_dungeonInfos[i]));
            _toggleList.Add(tab);
        }
    }

    /// <summary>What a link leads to, or the first.</summary>
    private int FindFirst()
    {
        // A link argument is looked for in the LevelInfoID of each raid. It is reset only when it
        // was found; otherwise it stays with the manager and the first raid is taken.
        if (Screens.contentsLinkArgument is not (> 0 and var wanted) || _dungeonInfos.FindIndex(raid => raid.LevelInfoID.Contains(wanted)) is not (>= 0 and var index)) return 0;
        Screens.ResetContentsLinkArgument();
        return index;
    }

    private void _SetSelectDungeonInfo(int index_)
    {
        // Switching the toggle may call the tab's handler, which comes back here with the same
        // index. As the index is stored before the toggle is switched, that second call ends at
        // this line.
        if (index_ == _selectDungeonIndex) return;
        _selectDungeonIndex = index_;
        if (_toggleList.ElementAtOrDefault(index_) is { IsOn: false } tab) tab.SetForced(true);
        _selectDungeonInfo = _dungeonInfos.ElementAtOrDefault(index_);
        _UpdateUI();
    }

    private void _UpdateUI()
    {
        // A raid without levels, or no raid at all when the list is empty, leaves the page as it
        // was.
        if (_selectDungeonInfo is not { LevelInfoID.Length: > 0 } raid) return;
        var level = DungeonLevels.Find(raid.DungeonID, _selectDungeonLevel);
        _dungeonImg.ShowSprite(Screens.GetIconSprite(raid.BackgroundImagePaht, true));
        _txtTitle.SetText(raid.Title);
        _txtBossName.SetText(BossText, TextExtension.GetText(raid.BossName));
        _txtDesc.Text = TextExtension.GetMessageText(raid.Desc);
        _txtPerson.SetText(UpToPlayers, raid.PartyUserMax);
        ShowConditions(raid);
        if (level is not null) _txtBattlePower.Text = level.NeedBattlePower.ToString("n0", CultureInfo.InvariantCulture);
        if (Vip is { } vip)
        {
            // Who comes along with others may be there more often, but goes away with nothing.
            _txtDailyJoinRestrictionsCount.SetText(EntriesToday, Math.Min(UsedEntries(raid), vip.RaidEntryCount));
            _txtDailyJoinRestrictionsTotalCount.SetText(EntriesOf, vip.RaidEntryCount);
        }
        _txtDailyJoinRestrictionsTime.SetText(Hours, raid.Open_Time, raid.Close_Time);
        // For a raid open from 10 to 22 with two entries allowed, a player who meets the
        // conditions can press it at 21 after one entry, but not at 22 or after the second entry.
        _btnParty.Interactable = IsCreateRoom();
        _rewardContents.ShowVictory(_assetItemRewardContainer, level, players: 1, withMoney: false, bestFirst: true);
        // A player without a record sees the reward too, since only a record with is_first_reward
        // true hides it.
        _goFirstClearReward.SetActive(RecordHost.Player.dungeon.Find(record => record.id == raid.DungeonID) is not { is_first_reward: true });
        _firstClearReward.ShowFirstClear(_assetItemRewardContainer, raid.FirstClearRewardID);
    }

    private void ShowConditions(DungeonInfo raid)
    {
        var lines = new List<string>();
        if (!IsRequireLevelComplete(raid, out var level)) lines.Add(TextExtension.GetText(NeedsLevel, level));
        if (!IsRequireItemLevelComplete(raid, out var itemLevel)) lines.Add(TextExtension.GetText(NeedsItemLevel, itemLevel));
        if (lines.Count == 0) lines.Add(TextExtension.GetText(NoConditions));
        // Fields without a line are emptied. If only the item level falls short, the list holds
        // one text, so the first field shows it and the rest are blank.
        for (var i = 0; i < _txtRequireArray.Length; i++) _txtRequireArray[i].Text = lines.ElementAtOrDefault(i) ?? "";
    }

    private async Task OnCreateRoom()
    {
        // Kept in a local, so both requests below name the same raid even if another tab is chosen
        // while the first is under way.
        if (_selectDungeonInfo is not { } raid) return;
        using var indicator = new NetworkCommunicationWidgetHelper(true, null);
        if (!await Global.PartyManager.RequestCreatePartyAsync(eWorldType.Raid, eWaitingRoomMode.Invite, raid.DungeonID, 0)) return;
        await Global.PartyManager.RequestChangeChannelAsync(raid.DungeonID, _selectDungeonLevel);
        // A film or a talk may have closed this screen meanwhile, and the character is in the room.
        if (this) Screens.OpenUIScene<UIRaidLobbyScene>();
        else Global.PartyManager.OpenLobby(eWorldType.Raid);
    }
}
