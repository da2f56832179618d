/*
 * Shows the entries left today, the monsters of the tower and a sample of its reward, and starts a
 * climb on a press. The used count comes from the player's record, the limit from the first row of
 * EntryInfo. A press asks for a match at once while free entries remain, and otherwise goes
 * through a popup with a price; both ways end in RequestGotoChallengeTower, which enters the
 * battle only if the match request returns something.
 */
using DB;
using Engine.UI;
using TBL.PveChallengeTower;
using TBL.RewardTable;
using UIExtension;

namespace Game;

/// <summary>Before the tower: who may wait there, what it pays, and how often one may still go up today.</summary>
public sealed partial class UIChallengeTowerLobbyScene : UIScene
{
    private const int Entries = 150028, BuyEntry = 4001020, InPearls = 0;

    [Authored] private Button _btnStart = null!;
    [Authored] private TextGraphic _startText = null!;
    [Authored] private Image[] _monsterIcons = [];
    [Authored] private RewardItemSlot[] _rewardObjs = [];

    private static EntryInfo? Rules => EntryInfo.Array_.FirstOrDefault();

    private static int JoinCount => RecordHost.Player.UsedCount(eResetDateType.PvePlayCount, (int)ePveType.ChallengeTower);

    public void OnTapStart()
    {
        // Without a rules row the comparison with null is false, so the press falls through to the
        // popup, with a price of 0.
        if (JoinCount < Rules?.DayMaxCount)
        {
            RequestGotoChallengeTower().LeaveRunning();
            return;
        }
        // PriceOf counts from the first visit beyond the limit and stays at the last price: with a
        // limit of 3 and prices of 100 and 200, a count of 3 gives 100, 4 gives 200 and 9 still
        // 200. The currency for each of them is the last entry of AdditionalCostType.
        var (type, price) = PriceOf(JoinCount);
        Global.UIManager.OpenMsgPopupIconButtonType(BuyEntry, null, () =>
        {
            if (ShopUtility.CanPay(type, price)) RequestGotoChallengeTower().LeaveRunning();
        }, null, type, price);
    }

    public async Task RequestGotoChallengeTower()
    {
        using var indicator = new NetworkCommunicationWidgetHelper(true, null);
        if (await Main.Instance.RequestMatchAsync(eWorldType.ChallengeTower, false, -1, -1, false, -1) is null) return;
        Main.Instance.OnTransitionIngameBattleScene(eWorldType.ChallengeTower, -1, RecordHost.Player.character.level, 0);
    }

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        _btnStart.OnClick.Set(OnTapStart);
        ShowEntries();
        var monsters = RandomEntry.Array_.SelectMany(static entry => entry.MonsterID).Where(static id => id > 0).Distinct().ToArray();
        foreach (var (i, icon) in _monsterIcons.Index())
        {
            icon.Show(i < monsters.Length);
            if (i < monsters.Length) TowerTexts.ShowMonster(icon, null, monsters[i]);
        }
        // The first group that yields a reward at the character's level stands for the tower, with
        // one part of each kind.
        var reward = RewardGroup.Array_.Select(static group => ChallengeTowerGameManager.RewardOf(group.RewardGroupID, RecordHost.Player.character.level)).FirstOrDefault(static reward => reward is not null);
        _rewardObjs.Show(reward?.Parts(RecordHost.Player.class_type, RewardKind.Experience, RewardKind.Cost, RewardKind.Item).DistinctBy(static part => part.Kind) ?? []);
    }

    protected override void OnNewDay() => ShowEntries();

    private void ShowEntries()
    {
        var most = Rules?.DayMaxCount ?? 0;
        _startText.SetText(Entries, Math.Clamp(most - JoinCount, 0, most), most);
    }

    /// <summary>What the next visit costs after those of the day.</summary>
    internal static (eCostType Type, int Price) PriceOf(int joinCount) => Rules is { AdditionalCost.Length: > 0 } rules
        ? (rules.AdditionalCostType[^1] == InPearls ? eCostType.BonusCash : eCostType.Gold, rules.AdditionalCost[Math.Clamp(joinCount - rules.DayMaxCount, 0, rules.AdditionalCost.Length - 1)])
        : (eCostType.BonusCash, 0);
}
