using Engine.UI;
using OutGame;

namespace Game;

/// <summary>What a level has brought. Then the way goes on, or the climb is over.</summary>
public sealed partial class ChallengeTowerResultWidget : UIWidget
{
    [Authored] private TextGraphic roomName_Txt = null!;
    [Authored] private RewardSummary rewards = null!;
    [Authored] private Button exitBtn = null!;
    [Authored] private float _autoStartTime = 3;

    private float _left;

    private static ChallengeTowerGameManager? Tower => Level.Instance.Live()?.GetGameMgr<ChallengeTowerGameManager>();

    public void SetResultDataInfo(RewardInfo rewardInfo)
    {
        if (Tower is not { } tower) return;
        roomName_Txt.Text = TowerTexts.RoomOf(tower.CurrentArea, tower.CurrentFloor);
        rewards.Show([rewardInfo]);
        exitBtn.OnClick.Set(OnExitBnt);
        _left = _autoStartTime;
    }

    public override void OnUpdate(float deltaTime)
    {
        base.OnUpdate(deltaTime);
        if (_left <= 0 || (_left -= deltaTime) > 0) return;
        if (Tower is { IsClimbed: false }) AutoStart();
        else AllClear();
    }

    public void AutoStart()
    {
        Global.UIManager.FindChildHUD<ChallengeTowerBriefWidget>(eHUDName.ChallengeTowerBrief)?.SetTotalRewardInfo();
        OnClose(true);
    }

    public void AllClear()
    {
        OnClose(true);
        Tower?.OnGameEnd(eGameResult.GameResult_Win);
    }

    /// <summary>What was to follow does not any more.</summary>
    public void OnExitBnt()
    {
        _left = 0;
        OnClose(true);
        Tower?.OutgameTransition_RecentPlayZone();
    }

    /// <summary>Whoever opens another screen meanwhile closes this one. After the last level nothing else would end the climb.</summary>
    protected override void OnCloseComplete()
    {
        base.OnCloseComplete();
        if (_left > 0 && !BaseGameManager.IsLeaving && Tower is { IsClimbed: true } tower) tower.OnGameEnd(eGameResult.GameResult_Win);
    }
}
