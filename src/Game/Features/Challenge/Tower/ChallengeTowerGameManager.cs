using System.Collections;
using MultiGame;
using OutGame;
using TBL.PveChallengeTower;
using UIExtension;

namespace Game;

/// <summary>Runs the challenge tower: which level is played, against what odds, and what it has brought.</summary>
public partial class ChallengeTowerGameManager : BattleGameManager
{
    private RandomEntry? _entry;

    /// <summary>On a slow machine the first level may have begun before there is anything to hold.</summary>
    private bool _isHeld = true;

    public short CompleteFloor { get; private set; }

    public short CurrentFloor { get; private set; }

    /// <summary>No level is left to be won.</summary>
    public bool IsClimbed => CompleteFloor >= TBL.PveChallengeTower.Level.Array_.Max(static level => level.Floor);

    public short CurrentArea => _entry?.Area ?? 0;

    public List<PVEChallengeTowerHandicap> HandicapList { get; private set; } = [];

    /// <summary>Each kind once.</summary>
    public List<int> MonsterList { get; private set; } = [];

    public short RewardMultiply => _entry?.RewardMultiply ?? 1;

    /// <summary>What a level brings before it is multiplied.</summary>
    public TBL.RewardTable.FixedReward? BaseReward { get; private set; }

    public List<TowerInfo> TowerInfoList { get; } = [];

    protected override float SightOfPlayers => 999;

    public override IEnumerator OnGameStartFinal()
    {
        TowerInfoList.Clear();
        yield return base.OnGameStartFinal();
        yield return StartPage();
        SetActiveIngameControl(!_isHeld);
        LocalPlayer?.AiController.Live()?.SetAutoControl(eAutoModeType.None);
    }

    public override void InitCharacter(Commander character)
    {
        base.InitCharacter(character);
        character.AddAndRunQXComponent<QXChallengeTowerComponent>();
    }

    public override Commander? CreateCharacterSync(NetCharacter peer)
    {
        var character = base.CreateCharacterSync(peer);
        if (_entry is { } entry) character.Take(entry.IsOffensive, entry.ActiveRange, entry.WanderRange, entry.SearchRange);
        return character;
    }

    public override void GameEnd()
    {
        base.GameEnd();
        LocalPlayer?.AiController.Live()?.SetAutoControl(eAutoModeType.None);
    }

    /// <summary>The tower holds the player's hands until a level begins.</summary>
    public void Hold(bool isHeld) => SetActiveIngameControl(!(_isHeld = isHeld));

    public void OnOpenIntro(int LevelID, int RandomEntryID, List<PVEChallengeTowerHandicap> handicap_list)
    {
        if (!TBL.PveChallengeTower.Level.Map_.TryGetValue(LevelID, out var level) || !RandomEntry.Map_.TryGetValue(RandomEntryID, out var entry)) return;
        (CurrentFloor, _entry, HandicapList) = (level.Floor, entry, handicap_list);
        MonsterList = [.. entry.MonsterID.Where(static id => id > 0).Distinct()];
        if (RewardOf(level.RewardGroupID, LocalPlayer?.Stat.level ?? 0) is { } reward) BaseReward = reward;
        SetHandicap();
        TowerInfoList.Add(new TowerInfo { floor = level.Floor, area = entry.Area, name = TextExtension.GetText(level.Title), monsterList = MonsterList });
        OnOpenIntroScene();
    }

    /// <summary>A level is over. What it brought is shown, and the next one comes by itself.</summary>
    public void OnStageClear(ChallengeTowerStageClear game_end)
    {
        Ingame.GameResult = game_end.result;
        ResetHandicap();
        CompleteFloor = CurrentFloor;
        if (TowerInfoList.Find(info => info.floor == CurrentFloor) is { } info) (info.isComplete, info.rewardInfo) = (true, game_end.out_reward_info);
        Global.UIManager.MoveTopUI();
        Global.UIManager.OpenUI<ChallengeTowerResultWidget>(false)?.SetResultDataInfo(game_end.out_reward_info ?? new RewardInfo());
        if (game_end.out_reward_info is { } reward) TakeReward(reward);
    }

    /// <summary>The climb is over: the top is reached, or the player gives up.</summary>
    public void OnGameEnd(eGameResult result)
    {
        if (PlayerController.Live() is { } controller) (controller.IsEnableInput, controller.IsReversed) = (false, false);
        LocalPlayer?.Movement.StopMoving();
        Global.UIManager.FindChildHUD<IngameControlWidget>(eHUDName.Controller)?.ReleaseAllButtons();
        (Ingame.IngamePage.Live() as UIChallangeTowerHUD)?.GameEnd(result);
        if (result == eGameResult.GameResult_Win) AppsFlyerController.Ins.Live()?.SendEventLog("af_contents_testroom_success");
    }

    public void OnOpenIntroScene()
    {
        // On a slow machine the next level comes while the last one's reward still shows.
        Global.UIManager.CloseUI<ChallengeTowerResultWidget>(false);
        Global.UIManager.OpenUI<ChallengeTowerIntroWidget>(false)?.SetIntroData();
    }

    public void OnRefreshBriefHud()
    {
        if (Global.UIManager.FindChildHUD<ChallengeTowerBriefWidget>(eHUDName.ChallengeTowerBrief) is not { } brief) return;
        brief.SetActive(true);
        brief.SetRoomDataInfo();
    }

    public RewardInfo? GetRewardInfo(short floor) => TowerInfoList.Find(info => info.floor == floor)?.rewardInfo;

    /// <summary>All that the climb has brought of what its levels promise.</summary>
    public void GetTotalRewardValue(out long expValue, out int costValue, out int itemCount)
    {
        var rewards = TowerInfoList.Select(static info => info.rewardInfo).OfType<RewardInfo>().ToArray();
        var (cost, item) = (BaseReward?.CostType.FirstOrDefault(), BaseReward?.ItemID.FirstOrDefault());
        expValue = rewards.Sum(static reward => (long)reward.addExp);
        costValue = rewards.SelectMany(static reward => reward.costList ?? []).Where(given => given.type == cost).Sum(static given => given.value);
        itemCount = rewards.SelectMany(static reward => reward.consumeItems ?? []).Where(given => given.item_id == item).Sum(static given => given.count);
    }

    /// <summary>The reward for who has this level.</summary>
    internal static TBL.RewardTable.FixedReward? RewardOf(short group, int level)
    {
        if (!RewardGroup.Map_.TryGetValue(group, out var row)) return null;
        for (var i = 0; i < row.DropReward.Length; i++)
            if (row.MinLV[i] <= level && level <= row.MaxLV[i]) return TBL.RewardTable.FixedReward.Map_.GetValueOrDefault(row.DropReward[i]);
        return null;
    }
}
