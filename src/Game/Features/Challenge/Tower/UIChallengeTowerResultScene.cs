using Engine.UI;

namespace Game;

/// <summary>How a climb ended, level by level.</summary>
public sealed partial class UIChallengeTowerResultScene : UIScene
{
    [Authored] private SceneObject allClear = null!;
    [Authored] private SceneObject fail = null!;
    [Authored] private Button exitBtn = null!;
    [Authored] private ListView floors = null!;

    private List<ChallengeTowerGameManager.TowerInfo> _infos = [];

    public void SetResultData(eGameResult GameResult)
    {
        exitBtn.OnClick.Set(OnTapClose);
        allClear.SetActive(GameResult == eGameResult.GameResult_Win);
        fail.SetActive(GameResult == eGameResult.GameResult_Lose);
        _infos = Level.Instance.Live()?.GetGameMgr<ChallengeTowerGameManager>()?.TowerInfoList ?? [];
        floors.Show<TowerFloorRow>(_infos.Count, (row, index) => row.Show(_infos[index]), fromTop: true);
    }

    public void OnTapClose() => Level.Instance.Live()?.BaseGameMgr.Live()?.OutgameTransition_RecentPlayZone();
}
