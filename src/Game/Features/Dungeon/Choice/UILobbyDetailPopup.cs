/*
 * Shows the dungeon of the current party room on two tabs, one for the boss with the victory
 * rewards and one for the drops. Once opening is complete, the room's dungeon and level are looked
 * up and Fill writes both tabs at once; after that, changing tabs only switches which part is
 * active. _tabType holds the tab on show, and _SetTab is the one place that changes it.
 */
using Engine.UI;
using TBL.DungeonTable;
using UIExtension;

namespace Game;

/// <summary>Tells of the dungeon for which the party gathers: its boss and what it brings, and what its monsters leave.</summary>
public sealed partial class UILobbyDetailPopup : UIPopup
{
    private const int RewardsFor = 200052, Players = 200330;

    [Authored] private TextGraphic _titleText = null!;

    /// <summary>The boss, the drops.</summary>
    [Authored] private QXToggle[] _toggleTabList = [];
    [Authored] private SceneObject _bossInfo = null!;
    [Authored] private SceneObject _dropRewardInfo = null!;
    [Authored] private DropRows _drops = null!;
    [Authored] private TextGraphic _txtDetailBossName = null!;
    [Authored] private SceneObject _heroBackground = null!;
    [Authored] private Image _imgBossIcon = null!;
    [Authored] private TextGraphic _txtDesc = null!;
    [Authored] private TextGraphic _txtReward = null!;
    [Authored] private Rect _rewardContents = null!;
    [Authored] private UIItemRewardContainer _assetItemRewardContainer = null!;
    [Authored] private Button _btnDetailPopupExit = null!;

    /// <summary>
    /// None matches neither part and stands only until _SetTab picks the first tab.
    /// </summary>
    private TabType _tabType = TabType.None;

    public enum TabType
    {
        BossInfo = 0,
        DropReward = 1,
        None = 2,
    }

    public void OnTapDetailPopupExit() => OnClose(false);

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        _btnDetailPopupExit.OnClick.Set(OnTapDetailPopupExit);
        // Without a party, or with a dungeon that the table lacks, the contents stay unfilled but
        // the tabs and the exit button still work.
        if (Global.PartyManager.PartyInfo is { } room && DungeonInfo.Map_.TryGetValue(room.tblIDX, out var dungeon)) Fill(dungeon, room.level);
        for (var i = 0; i < _toggleTabList.Length; i++)
        {
            // The handler needs its own copy, because a for loop shares one variable among its
            // closures and each tab would see the final value of i.
            var tab = i;
            _toggleTabList[i].OnValueChanged.Set(isOn => _OnClickTab(isOn, tab));
        }
        _SetTab(0);
    }

    private void Fill(DungeonInfo dungeon, int level)
    {
        _heroBackground.SetActive(level == 1);
        _titleText.SetText(dungeon.Title);
        _txtDesc.Text = TextExtension.GetMessageText(dungeon.Desc);
        _imgBossIcon.ShowSprite(Global.UIManager.GetIconSprite(dungeon.BossImageName, true));
        _txtDetailBossName.SetText(dungeon.BossName);
        // With four DropID entries, a party of six counts as four. An empty DropID still counts as
        // one, because Math.Clamp throws when its upper bound lies below the lower.
        if (DungeonLevels.Find(dungeon.DungeonID, level) is { } row)
        {
            // A party that is larger than any reward gets the largest.
            var players = Math.Clamp(Global.PartyManager.GetPartyUserCount(), 1, Math.Max(1, row.DropID.Length));
            _rewardContents.ShowVictory(_assetItemRewardContainer, row, players, withMoney: false, bestFirst: !dungeon.isDungeon);
            _txtReward.Text = $"{TextExtension.GetText(RewardsFor)} {TextExtension.GetText(Players, players)}";
        }
        _drops.Show(dungeon.isDungeon, dungeon.DungeonID, level);
    }

    private void _OnClickTab(bool isOn_, int index_)
    {
        if (isOn_ && index_ != (int)_tabType) _SetTab(index_);
    }

    private void _SetTab(int index)
    {
        // Set before the toggle is switched, so that a change event raised by the switch finds its
        // index already current and ends in _OnClickTab.
        _tabType = (TabType)index;
        _toggleTabList.ElementAtOrDefault(index)?.SetForced(true);
        _bossInfo.SetActive(_tabType == TabType.BossInfo);
        _dropRewardInfo.SetActive(_tabType == TabType.DropReward);
    }
}
