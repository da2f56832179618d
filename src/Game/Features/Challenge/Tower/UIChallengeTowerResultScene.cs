/*
 * Shows whether the climb was won or lost and a row for each floor in the table, joined by floor
 * number with what the game manager recorded. SetResultData has to be called after opening, since
 * it also connects the exit button.
 */
using Engine.UI;

namespace Game;

/// <summary>How a climb ended, level by level, also those that it has not come to.</summary>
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
        short[] all = [.. TBL.PveChallengeTower.Level.Array_.Select(static level => level.Floor).Order()];
        // The rows follow the table, not the records, so a floor that was not reached still gets a
        // row, with the default that Find returns for no match.
        floors.Show<TowerFloorRow>(all.Length, (row, index) => row.Show(all[index], _infos.Find(info => info.floor == all[index])), fromTop: true);
    }

    public void OnTapClose() => Level.Instance.Live()?.BaseGameMgr.Live()?.OutgameTransition_RecentPlayZone();
}
