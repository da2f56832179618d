using Engine.UI;

namespace Game;

/// <summary>How a quest's dungeon has ended; it leads back to where the player came from. Nothing opens it by itself.</summary>
public sealed partial class UIQuestDungeonResultScene : UIScene
{
    [Authored] private Button? _btnExit;
    [Authored] private SceneObject _goVictory = null!;
    [Authored] private SceneObject _goDefeat = null!;

    private BattleResultData? _resultData;

    public void Show(BattleResultData? resultData)
    {
        if (resultData is null) return;
        _resultData = resultData;
        if (_btnExit) _btnExit.OnClick.Set(OnTapExit);
        _goVictory.SetActive(_resultData.GameResult == eGameResult.GameResult_Win);
        _goDefeat.SetActive(_resultData.GameResult == eGameResult.GameResult_Lose);
    }

    public void OnBackButton() => OnTapExit();

    private void OnTapExit()
    {
        Global.PartyManager.RequestPartyLeave();
        Level.Instance.Live()?.GetGameMgr<BaseGameManager>().Live()?.OutgameTransition_RecentPlayZone();
    }
}
