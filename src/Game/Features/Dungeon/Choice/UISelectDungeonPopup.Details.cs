/*
 * Fills the side of the popup that describes the chosen dungeon. ShowDetails runs on each choice
 * of a dungeon and writes boss, conditions, first reward and entries for the current difficulty.
 * UpdateDungeonReward redraws only the victory rewards for a number of players, and is reached
 * both from there and from the toggles that BindRewards prepares. Both rely on the selection
 * fields that the rest of the class sets first.
 */
using Engine.UI;
using UIExtension;

namespace Game;

// The chosen dungeon: its boss, what it asks for, and what it brings.
public sealed partial class UISelectDungeonPopup
{
    private const int Players = 200330;

    /// <summary>One for each number of players.</summary>
    [Authored] private QXToggle[] _toggleRewards = [];
    [Authored] private TextGraphic _txtTitleName = null!;
    [Authored] private TextGraphic _txtBossName = null!;
    [Authored] private TextGraphic _txtBossDesc = null!;
    [Authored] private Image _imgSelectBoss = null!;
    [Authored] private TextGraphic _conditions = null!;
    [Authored] private Rect _rewardContents = null!;
    [Authored] private ScrollView _rewardScrollRect = null!;
    [Authored] private SceneObject _goRewardFirst = null!;
    [Authored] private Rect _firstRewardContents = null!;
    [Authored] private UIDungeonEntryWidget _dungeonEntryWidget = null!;
    [Authored] private SceneObject[] _heroModeActiveObjects = [];
    [Authored] private UIItemRewardContainer _assetItemRewardContainer = null!;

    private readonly MonsterDanger _danger = new();

    public void UpdateDungeonReward(int partyMemberCount)
    {
        if (_dungeonInfo is not { } entry) return;
        _rewardContents.ShowVictory(
            _assetItemRewardContainer, DungeonLevels.Find(entry.dungeonID, _selectlevelMode), partyMemberCount, withMoney: true, bestFirst: false);
        // Toggles count from zero: three players switch on index 2. A party larger than the row of
        // toggles switches none.
        SwitchOn(_toggleRewards, partyMemberCount - 1);
        _rewardScrollRect.HorizontalPosition = 0;
    }

    private void BindRewards()
    {
        for (var i = 0; i < _toggleRewards.Length; i++)
        {
            // A copy for each toggle, since its handler runs long after the loop has moved i on.
            var players = i + 1;
            _toggleRewards[i].SetText(TextExtension.GetText(Players, players));
            Bind(_toggleRewards[i], () => UpdateDungeonReward(players));
        }
    }

    /// <summary>
    /// The caller must already have stored this entry in _dungeonInfo, because UpdateDungeonReward
    /// reads the field and not the parameter.
    /// </summary>
    private void ShowDetails(DungeonEntry entry)
    {
        // Entries come from UpdateDungeonInfoList, which gives each one its table row before it is
        // listed; one without a row would throw below.
        var dungeon = entry.tblInfo!;
        var mayEnter = entry.IsAllCondition(_selectlevelMode);
        _btnEnterance.Interactable = mayEnter;
        _conditions.Show(!mayEnter);
        _conditions.Text = string.Join("\n", DungeonConditions.Missing(entry, _selectlevelMode, isBrief: true));
        _imgSelectBoss.ShowSprite(Screens.GetIconSprite(dungeon.BossImageName, true));
        _txtTitleName.SetText(dungeon.Title);
        _danger.ShowBoss(_txtBossName, dungeon, _selectlevelMode);
        _txtBossDesc.Text = TextExtension.GetMessageText(dungeon.Desc);
        // A party count of zero, for a player without a party, is shown as one player.
        UpdateDungeonReward(Math.Max(1, Global.PartyManager.GetPartyUserCount()));
        _goRewardFirst.SetActive(!entry.is_first_reward);
        _firstRewardContents.ShowFirstClear(_assetItemRewardContainer, dungeon.FirstClearRewardID);
        foreach (var part in _heroModeActiveObjects) part.SetActive(_selectlevelMode == Hard);
        _dungeonEntryWidget.Init(entry.entry_count.ElementAtOrDefault(_selectlevelMode), _selectlevelMode);
    }
}
