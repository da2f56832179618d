/*
 * Fills the page from one DictionaryData: SetData sets up everything for a new boss, while GoOn
 * restores only the model and the reward state after the page was disabled. The buttons read the
 * stored data when pressed, so one of the two has to run before. Paying is left to the callback;
 * the BossDictionaryRewardUpdate event then has the reward part drawn again. Model loading runs as
 * a routine of this component.
 */
using System.Numerics;
using DB;
using Engine.UI;
using TBL.DungeonTable;
using TBL.RewardTable;
using UIExtension;
using static Game.QXEventTriggerType;

namespace Game;

/// <summary>The page of one boss: what it looks like, what is known of it, what it pays and what it leaves behind.</summary>
public sealed partial class UIDictionaryBossInfo : UIComponent
{
    [Authored] private MonsterLoadAsyncUIModule _model = null!;
    [Authored] private TextGraphic _txtMonsterName = null!;
    [Authored] private SceneObject _hardDeco = null!;

    /// <summary>Story and home, attacks, phases: a text in each.</summary>
    [Authored] private ScrollSnapRect _pages = null!;
    [Authored] private TextGraphic _txtStoryDesc = null!;
    [Authored] private TextGraphic _txtHabitatDesc = null!;
    [Authored] private TextGraphic _txtAttackPatternDesc = null!;
    [Authored] private TextGraphic _txtPahseDesc = null!;
    [Authored] private KillGauge _killReward = null!;
    [Authored] private RewardItemSlot[] _killRewardItemSlots = [];
    [Authored] private SceneObject _receivedAllRewardObj = null!;
    [Authored] private Button _killRewardButton = null!;
    [Authored] private Button _killRewardListButton = null!;
    [Authored] private Transform _drops = null!;
    [Authored] private Button _dropRewardBtn = null!;
    [Authored] private Button _dungeonEnterButton = null!;
    [Authored] private UIDictionaryBossKillRewardPopup killRewardPopup = null!;
    [Authored] private UIDungeonDropRewardPopup dropRewardPopup = null!;

    /// <summary>
    /// Null from OnDisabled until SetData or GoOn is called.
    /// </summary>
    private DictionaryData? _data;
    private Action<DictionaryData>? _onClickRewardCallBack;

    public void SetData(DictionaryData dictionaryData, Action<DictionaryData> onClickRewardCallBack)
    {
        (_data, _onClickRewardCallBack) = (dictionaryData, onClickRewardCallBack);
        // Both popups may still show the boss before this one.
        killRewardPopup.Show(false);
        dropRewardPopup.Show(false);
        _txtMonsterName.SetText(dictionaryData.tblMonster?.Name ?? 0);
        _hardDeco.Show(dictionaryData.IsHard);
        InitModel(dictionaryData);
        UpdateMonsterInfo(dictionaryData);
        UpdateReward(dictionaryData);
        _SetKillRewardInfo(dictionaryData);
    }

    /// <summary>Another screen lay over the page, which forgot meanwhile whose it is. All else is as the player left it.</summary>
    public void GoOn(DictionaryData dictionaryData)
    {
        _data = dictionaryData;
        InitModel(dictionaryData);
        _SetKillRewardInfo(dictionaryData);
    }

    /// <summary>Closes what lies over the page; true when nothing did, so that the page itself is left.</summary>
    public bool OnClose()
    {
        // One layer for each call, the kill rewards first; the caller leaves the page only when
        // neither was open.
        if (killRewardPopup.Owner.ActiveSelf) killRewardPopup.Show(false);
        else if (dropRewardPopup.Owner.ActiveSelf) dropRewardPopup.Show(false);
        else return true;
        return false;
    }

    protected override void OnCreated()
    {
        _killRewardButton.OnClick.Set(() => _onClickRewardCallBack?.Invoke(_data!));
        _killRewardListButton.OnClick.Set(() => killRewardPopup.Open(_data!));
        _dropRewardBtn.OnClick.Set(ShowDrops);
        _dungeonEnterButton.OnClick.Set(GoThere);
        // Listens from creation to destruction, so the event also arrives while the page is
        // disabled; the handler then finds no data and does nothing.
        Listen(true);
    }

    protected override void OnDisabled()
    {
        _data = null;
        _model.OnExitModule();
    }

    protected override void OnDestroyed()
    {
        Listen(false);
        _model.OnDestroyModule();
    }

    private void Listen(bool on) => Global.EventTriggerManager?.Hear(on, BossDictionaryRewardUpdate, _RefreshKillRewardInfo);

    private void _RefreshKillRewardInfo(object[] args)
    {
        if (_data is { } data) _SetKillRewardInfo(data);
    }

    private void InitModel(DictionaryData data)
    {
        if (data.tblMonster is not { } monster) return;
        var (boss, raid) = (data.tblDungeonBoss, data.tblRaidBoss);
        // A dungeon boss takes place and scale from its own row, a raid boss from the raid's;
        // without either the offset is zero and the scale 1.
        var offset = boss is null ? new Vector2(raid?.PositionX ?? 0, raid?.PositionY ?? 0) : new Vector2(boss.PositionX, boss.PositionY);
        // A load that is still running has to end first, or two routines would change the same
        // stage, loading sign and input block.
        StopAllRoutines();
        StartRoutine(_model.SetInfo(monster, offset, boss?.CharacterScale ?? raid?.CharacterScale ?? 1));
    }

    private void UpdateMonsterInfo(DictionaryData data)
    {
        // The first match counts, so the hard case must stand before the general one for dungeon
        // bosses. A raid boss has its normal texts only.
        var (story, attack, phase) = data switch
        {
            { tblDungeonBoss: { } boss, IsHard: true } => (boss.HardDetailStory, boss.HardAttackFeature, boss.HardPhaseFeature),
            { tblDungeonBoss: { } boss } => (boss.NormalDetailStory, boss.NormalAttackFeature, boss.NormalPhaseFeature),
            { tblRaidBoss: { } raid } => (raid.NormalDetailStory, raid.NormalAttackFeature, raid.NormalPhaseFeature),
            _ => default,
        };
        _txtStoryDesc.Text = TextExtension.GetMessageText(story);
        _txtHabitatDesc.Text = TextExtension.GetMessageText(data.Habitat);
        _txtAttackPatternDesc.Text = TextExtension.GetMessageText(attack);
        _txtPahseDesc.Text = TextExtension.GetMessageText(phase);
        // Brings the layout up to date before the size of the pages is read below; the new texts
        // and a page just opened may have changed it.
        Canvas.UpdateAll();
        // Each text page gets the size of the visible area, hidden ones too, before the pager
        // starts at the first.
        foreach (var page in _pages.Owner.GetComponentsInChildren<MonsterScrollElement>(includeInactive: true)) page.Rect.SetSize(_pages.Rect.Size);
        _pages.Initialize(0);
    }

    private void _SetKillRewardInfo(DictionaryData data)
    {
        var steps = data.Steps;
        _killReward.Show(data);
        _receivedAllRewardObj.Show(data.IsRecivedReward);
        _killRewardButton.Show(!data.IsRecivedReward);
        // Until the kills are reached the button can be seen but not pressed; once all steps are
        // paid it gives way to the sign above.
        _killRewardButton.Interactable = data.IsGetReward;
        // NextStep is an index into the rewards: 0 without a record, 1 once step 0 is paid. A boss
        // without steps does not count as fully paid, so the range is tested as well.
        _killRewardItemSlots.Show(data.IsRecivedReward || data.NextStep >= steps.Count ? [] : BossRewards.Of(steps.Rewards[data.NextStep]));
        foreach (var slot in _killRewardItemSlots)
        {
            slot.SetActivehighlightEffect(data.IsGetReward);
            // The slots are used again for other steps and bosses, so the callback is cleared when
            // nothing is due.
            slot.onClickSlotCallback = data.IsGetReward ? _ => _onClickRewardCallBack?.Invoke(data) : null;
        }
        // The list of steps may be open over the page and has to show the new state too.
        killRewardPopup.Refresh();
    }

    /// <summary>What a victory may leave: the dungeon's finds, or those of who lives in the fields.</summary>
    private void UpdateReward(DictionaryData data)
    {
        var (items, costs) = (new List<TBL.ItemTable.Item>(), new List<TBL.CostTable.Cost>());
        var dungeon = FindDungeon(data);
        // The difficulty is the index of the level, 0 for normal and 1 for hard. Without a dungeon
        // or an entry at that index, key 0 is looked up.
        var level = DungeonLevelInfo.Map_.GetValueOrDefault(dungeon?.LevelInfoID.ElementAtOrDefault((int)data.difficultType) ?? 0);
        // The last drop of the level counts. The monster's own is used only when no level was
        // found, not when the level has no drops.
        GameDataExtentions.AddItemReward(level?.DropID.LastOrDefault() ?? data.tblMonster?.Drop_ID ?? 0, items, costs, []);
        // Highest grade first; items of equal grade keep the order in which they were added.
        items.SortStably(static (one, other) => other.Grade.CompareTo(one.Grade));
        _dropRewardBtn.Show(dungeon is not null);
        using var cells = new PooledRows<UIItemRewardContainer>(_drops);
        foreach (var item in items) cells.Next().Init(item);
        foreach (var cost in costs) cells.Next().Init(cost);
    }

    private void ShowDrops()
    {
        // The same lookup decides in UpdateReward whether the button is shown, so a boss without a
        // dungeon has no list to open.
        if (_data is not { } data || FindDungeon(data) is not { } dungeon) return;
        dropRewardPopup.Show(true);
        dropRewardPopup.SetData(dungeon.Title, dungeon.isDungeon, dungeon.DungeonID, (int)data.difficultType);
    }

    private void GoThere()
    {
        if (_data?.tblDungeonBoss is { } boss) Main.Instance.ContentsLink(boss.LinkContentsID, _data.IsHard ? boss.HardDungeonLevelInfo : boss.NormalDungeonLevelInfo);
        else if (_data?.tblRaidBoss is { } raid) Main.Instance.ContentsLink(raid.LinkContentsID, raid.HardDungeonLevelInfo);
    }

    /// <summary>
    /// The first dungeon that names this boss, or null. UpdateReward then hides the button for the
    /// drop list.
    /// </summary>
    private static DungeonInfo? FindDungeon(DictionaryData data) => Array.Find(DungeonInfo.Array_, row => row.BossID == data.monsterId);
}
