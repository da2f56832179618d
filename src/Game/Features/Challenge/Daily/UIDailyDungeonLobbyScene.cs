/*
 * Lets the player choose a kind of errand and a level, and then enter or buy more entries. ShowDay
 * runs on opening and on a new day; it calls ChooseKind, which calls ChooseLevel, and clicks on
 * the slots join this chain at their own step. ChooseLevel keeps the chosen ID in
 * DailyDungeonManager, where Enter picks it up. The counts are worked out from the player's record
 * at each use, while their texts change only through SetDungeonEnter.
 */
using DB;
using Engine.UI;
using TBL.PveDailyDungeon;
using UIExtension;

namespace Game;

/// <summary>The errands of the day: one chooses a kind and a level, and goes.</summary>
public sealed partial class UIDailyDungeonLobbyScene : UIScene
{
    private const int Recharges = 68300213, RechargeText = 68300217, EnterText = 200076;
    private const int BagIsFull = 19000050, BuyEntries = 19000010, NothingLeft = 19000040;

    [Authored] private UIDailyDungeonSlot[] dailySlotArray = [];
    [Authored] private Button btnEnterDailyDungeon = null!;
    [Authored] private Color openColor;
    [Authored] private Color closeColor;
    [Authored] private TextGraphic textEnterInitCount = null!;
    [Authored] private TextGraphic textEnterCount = null!;
    [Authored] private TextGraphic textEnterPossible = null!;
    [Authored] private UIDailyLevelSlot resLevelSlot = null!;
    [Authored] private TextGraphic textTitle = null!;
    [Authored] private TextGraphic textDesc = null!;
    [Authored] private RewardItemSlot[] clearRewardArray = [];

    /// <summary>
    /// Places in DailyDungeonTotalInfo.Array_ and in Levels, not IDs; −1 means that nothing is
    /// chosen.
    /// </summary>
    private int _kind = -1, _level = -1;

    private static int CharacterLevel => RecordHost.Player.character.level;

    /// <summary>
    /// Without a VIP row the allowance is 0. An allowance of 3 with 1 used leaves 2.
    /// </summary>
    private static int RechargesLeft => (RecordHost.Player.vipInfo.tblVipInfo?.PveDailyDungeonInitializeEnteranceCount ?? 0) - DailyDungeonManager.GetDailyDungeonInitUseCount();

    private static int EntriesLeft => (BaseValue.Array_.FirstOrDefault()?.EnteranceMaxCount ?? 0) - DailyDungeonManager.GetDailyDungeonUseCount();

    private DungeonPlayInfo[] Levels => _kind < 0 ? [] : LevelsOf(DailyDungeonTotalInfo.Array_[_kind].DailyDungeonType);

    public void OnBackButton()
    {
        Global.UIManager.CloseScene(true, true);
        // Forgets the errand played last as well, so the next opening begins with the first open
        // kind.
        DailyDungeonManager.Clear();
    }

    public void OnEnterDailyDungeon()
    {
        // The order decides which message is seen: a full bag stops everything, entries that are
        // left are used before any purchase is offered, and only then do recharges count. The
        // price row follows from the recharges already bought, so after two of them it is the row
        // at index 2. If that row is missing, the answer is the same as with no recharges left.
        if (RecordHost.Player.CheckInventoryIsFull()) Global.UIManager.OpenMsgPopup(BagIsFull);
        else if (EntriesLeft > 0) Enter().LeaveRunning();
        else if (RechargesLeft < 1 || InitializeInfo.Array_.ElementAtOrDefault(DailyDungeonManager.GetDailyDungeonInitUseCount()) is not { } price) Global.UIManager.OpenMsgPopup(NothingLeft);
        else Global.UIManager.OpenMsgPopupIconButtonType(BuyEntries, null, () => Recharge(price), [RechargesLeft, RecordHost.Player.vipInfo.tblVipInfo!.PveDailyDungeonInitializeEnteranceCount], price.CostType, price.CostValue);
    }

    /// <summary>What the shop sells may bring a VIP level, and with it more recharges.</summary>
    public override void RestoreFromForceHidden()
    {
        base.RestoreFromForceHidden();
        SetDungeonEnter();
    }

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        Header?.SetSceneBackEvent(OnBackButton);
        btnEnterDailyDungeon.OnClick.Set(OnEnterDailyDungeon);
        ShowDay();
    }

    protected override void OnNewDay() => ShowDay();

    /// <summary>The level to begin with: the kept one if the character may enter it, else the highest that it may; −1 for none.</summary>
    internal static int GetPossibleLevelSlotIndex(DungeonPlayInfo[] levels, int characterLevel, int kept) =>
        kept >= 0 && kept < levels.Length && levels[kept].NeedLevel <= characterLevel ? kept : Array.FindLastIndex(levels, level => level.NeedLevel <= characterLevel);

    /// <summary>
    /// Keeps the order of the table, which gives the level indexes their meaning.
    /// GetPossibleLevelSlotIndex takes the last level that fits as the highest, so the rows of a
    /// kind have to rise in NeedLevel.
    /// </summary>
    internal static DungeonPlayInfo[] LevelsOf(eDailyDungeonType kind) => Array.FindAll(DungeonPlayInfo.Array_, play => play.DailyDungeonType == kind);

    private static async Task Enter()
    {
        // Disposed when the method ends, also by an exception, so it lasts as long as the request.
        using var indicator = new NetworkCommunicationWidgetHelper(true, null);
        await DailyDungeonManager.GetDailyDungeonEnter(DailyDungeonManager.SelectDungeonId);
    }

    /// <summary>Whoever was asked until the next day has nothing to pay for any more.</summary>
    private static void Recharge(InitializeInfo price)
    {
        // The callback asks for the current scene instead of holding this one, so nothing is
        // redrawn if another scene is open by then.
        if (EntriesLeft < 1 && ShopUtility.CanPay(price.CostType, price.CostValue))
            DailyDungeonManager.GetDailyReSetCount(static () => (Global.UIManager.GetCurScene() as UIDailyDungeonLobbyScene)?.SetDungeonEnter()).LeaveRunning();
    }

    /// <summary>Begins with what was played last, if it is open today.</summary>
    private void ShowDay()
    {
        var today = NetworkDevice.Now.Date;
        // The click reads _level when it happens, not now, so a change of kind tries to keep the
        // level index chosen by then.
        foreach (var (i, slot) in dailySlotArray.Index())
            slot.Set(DailyDungeonTotalInfo.Array_.ElementAtOrDefault(i), openColor, closeColor, () => ChooseKind(i, _level));
        SetDungeonEnter();
        var last = DailyDungeonManager.PlayData;
        // Gives −1 if nothing was played or if that kind is closed today. The first open kind then
        // takes its place, without a kept level.
        var kind = last is null ? -1 : Array.FindIndex(DailyDungeonTotalInfo.Array_, kind => kind.DailyDungeonType == last.DailyDungeonType && UIDailyDungeonSlot.IsOpenOn(kind, today));
        var level = kind < 0 ? -1 : Array.IndexOf(LevelsOf(last!.DailyDungeonType), last);
        if (kind < 0) kind = Array.FindIndex(DailyDungeonTotalInfo.Array_, kind => UIDailyDungeonSlot.IsOpenOn(kind, today));
        // The kind is still −1 if none is open today; Levels is then empty and no level gets
        // chosen.
        ChooseKind(kind, level);
    }

    private void ChooseKind(int kind, int level)
    {
        _kind = kind;
        foreach (var (i, slot) in dailySlotArray.Index()) slot.Choose(i == kind);
        textTitle.SetText(kind < 0 ? 0 : DailyDungeonTotalInfo.Array_[kind].Title);
        // Needs _kind to be set already, because Levels depends on it. With levels that need 10,
        // 30 and 50, a character of level 35 cannot keep index 2 and gets index 1.
        ChooseLevel(GetPossibleLevelSlotIndex(Levels, CharacterLevel, level));
    }

    private void ChooseLevel(int level)
    {
        _level = level;
        var levels = Levels;
        using (var slots = new PooledRows<UIDailyLevelSlot>(resLevelSlot.Transform.Parent!))
        {
            foreach (var (i, row) in levels.Index())
            {
                var slot = slots.Next();
                // A click runs the whole method again, so the marks, the kept ID, the button and
                // the reward stay in step.
                slot.Set(row, CharacterLevel, () => ChooseLevel(i));
                slot.Choose(i == level);
            }
        }
        // Index −1 gives null here, which keeps ID 0 and disables the button; GetDailyDungeonEnter
        // also turns back at 0.
        var chosen = levels.ElementAtOrDefault(level);
        DailyDungeonManager.SetSelectDungeonId(chosen?.ID ?? 0);
        btnEnterDailyDungeon.Interactable = chosen is not null;
        // Whoever is too weak for all of them still reads what the first would be.
        var shown = chosen ?? levels.FirstOrDefault();
        textDesc.Text = shown is null ? "" : UIDailyDungeonMapInfo.TaskOf(shown);
        // The first reward belongs to the best grade, as the map's panel counts down from
        // MAX_GRADE: grade 3 is index 0.
        UIDailyDungeonMapInfo.ShowReward(clearRewardArray, shown?.ClearReward.FirstOrDefault() ?? 0);
    }

    /// <summary>
    /// Has to be called after whatever changes the entries, the recharges or the VIP row, since
    /// nothing here watches them.
    /// </summary>
    private void SetDungeonEnter()
    {
        textEnterInitCount.SetText(Recharges, RechargesLeft, RecordHost.Player.vipInfo.tblVipInfo?.PveDailyDungeonInitializeEnteranceCount ?? 0);
        textEnterCount.Text = $"{EntriesLeft} / {BaseValue.Array_.FirstOrDefault()?.EnteranceMaxCount ?? 0}";
        textEnterPossible.SetText(EntriesLeft < 1 ? RechargeText : EnterText);
    }
}
