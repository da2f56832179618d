/*
 * Shows a party member the dungeon that the leader has picked, with its boss, rewards and unmet
 * conditions, and passes a tap on the enter button to the caller's callback. SetData fills the
 * popup and keeps the entry, the difficulty and the callback in fields. The button handlers, bound
 * once opening is complete, read those fields only when tapped, so they follow the latest SetData.
 * The list of drops is a panel of its own over the popup, filled when it is asked for.
 */
using DB;
using Engine.Text;
using Engine.UI;
using TBL.DungeonTable;
using UIExtension;

namespace Game;

/// <summary>Tells of the dungeon to which a party calls, and lets the player join it.</summary>
public partial class UIDungeonPartyEnterPopup : UIPopup
{
    private const int FirstWin = 916000205, FirstWinOnNormal = 916000319;

    [Authored] private TextGraphic txtDungeonTitle = null!;
    [Authored] private TextGraphic txtBossName = null!;
    [Authored] private TextGraphic txtBossDesc = null!;
    [Authored] private TextGraphic txtPartyLeadername = null!;
    [Authored] private Image imgBossIcon = null!;
    [Authored] private UIDungeonEntryWidget dungeonEntryWidget = null!;
    [Authored] private UIDungeonDropRewardPopup dropRewardPopup = null!;
    [Authored] private Button btnShowDropReward = null!;
    [Authored] private Button btnClose = null!;
    [Authored] private Button btnEnter = null!;
    [Authored] private SceneObject btnCannotEnter = null!;
    [Authored] private UIItemRewardContainer _assetItemRewardContainer = null!;
    [Authored] private SceneObject objFirstClearRewards = null!;
    [Authored] private TextGraphic _firstClearName = null!;
    [Authored] private Rect _firstClearRewards = null!;
    [Authored] private Rect _clearRewards = null!;
    [Authored] private TextGraphic _conditions = null!;
    [Authored] private SceneObject objHeroModeTag = null!;

    private readonly DungeonEntry _dungeonInfo = new();
    private int _dungeonLevel;
    private Action? _onPartyEnterCallback;

    public void SetData(string leaderName, DungeonInfo? tblDungeonInfo, int dungeon_level, Action partyEnterCallback)
    {
        // An unknown dungeon or difficulty returns before any field is touched, so the callback
        // and texts of an earlier call stay.
        if (tblDungeonInfo is null || DungeonLevels.Find(tblDungeonInfo.DungeonID, dungeon_level) is not { } level) return;
        (_onPartyEnterCallback, _dungeonLevel) = (partyEnterCallback, dungeon_level);
        // Must come before the lines below, which ask this entry for used entries, conditions and
        // the first reward.
        _dungeonInfo.Init(tblDungeonInfo, dungeon_level);
        imgBossIcon.ShowSprite(Global.UIManager.GetIconSprite(tblDungeonInfo.BossImageName, true));
        txtPartyLeadername.Text = Markup.Plain(leaderName);
        txtBossName.SetText(tblDungeonInfo.BossName);
        txtBossDesc.Text = TextExtension.GetMessageText(tblDungeonInfo.Desc);
        txtDungeonTitle.SetText(tblDungeonInfo.Title);
        // A difficulty beyond the end of entry_count counts as no entries used.
        dungeonEntryWidget.Init(_dungeonInfo.entry_count.ElementAtOrDefault(dungeon_level), dungeon_level);
        objHeroModeTag.SetActive(dungeon_level == 1);
        btnShowDropReward.Show(tblDungeonInfo.isDungeon);
        dungeonEntryWidget.Show(tblDungeonInfo.isDungeon);
        var mayEnter = _dungeonInfo.IsAllCondition(dungeon_level);
        _conditions.Show(!mayEnter);
        _conditions.Text = string.Join("\n", DungeonConditions.Missing(_dungeonInfo, dungeon_level));
        objFirstClearRewards.SetActive(!_dungeonInfo.is_first_reward);
        _firstClearName.SetText(tblDungeonInfo.isDungeon ? FirstWinOnNormal : FirstWin);
        _firstClearRewards.ShowFirstClear(_assetItemRewardContainer, tblDungeonInfo.FirstClearRewardID);
        _clearRewards.ShowVictory(_assetItemRewardContainer, level);
        btnEnter.Show(mayEnter);
        // The close button comes and goes with the enter button. While conditions are missing,
        // btnCannotEnter stands there instead, and the back button still closes the popup.
        btnClose.Show(mayEnter);
        btnCannotEnter.SetActive(!mayEnter);
    }

    /// <summary>The drops lie over the popup, and close first.</summary>
    public void OnEvent_BackButton()
    {
        if (dropRewardPopup.Owner.ActiveSelf) dropRewardPopup.OnClose();
        else OnClose(false);
    }

    /// <summary>
    /// A new day starts with no entries used, so the widget is drawn again with zero for the
    /// remembered difficulty, without a new SetData.
    /// </summary>
    protected override void OnNewDay() => dungeonEntryWidget.Init(0, _dungeonLevel);

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        btnClose.OnClick.Set(() => OnClose(false));
        // The field is read at the tap and not captured here, so the order of SetData and the end
        // of opening does not matter.
        btnEnter.OnClick.Set(() => _onPartyEnterCallback?.Invoke());
        btnShowDropReward.OnClick.Set(() =>
        {
            if (_dungeonInfo.tblInfo is not { } dungeon) return;
            dropRewardPopup.Show(true);
            dropRewardPopup.SetData(dungeon.Title, dungeon.isDungeon, dungeon.DungeonID, _dungeonLevel);
        });
    }
}
