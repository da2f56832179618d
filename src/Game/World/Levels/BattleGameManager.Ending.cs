using System.Collections;
using MultiGame;
using OutGame;

namespace Game;

// How a battle ends.
public partial class BattleGameManager
{
    private const float SlowVictory = 0.5f, VictorySeconds = 3;

    /// <summary>The battle is decided.</summary>
    public void GameOver(TimeSpan elapsed, eGameResult result, List<RewardInfo>? rewards, List<GameResultStat>? stats, DateTime resetTime)
    {
        RemoveAllNaviTransform();
        SetActiveIngameControl(false);
        StartRoutine(OnGameOver(elapsed, result, rewards ?? [], stats ?? [], resetTime));
    }

    /// <summary>What the world makes of the end. A battle ends once.</summary>
    public virtual IEnumerator OnGameOver(TimeSpan elapsed, eGameResult result, List<RewardInfo> rewards, List<GameResultStat> stats, DateTime resetTime)
    {
        if (!IsInBattle) yield break;
        IsInBattle = false;
        Ingame.GameResult = result;
        ShowEnd(rewards, stats, resetTime);
    }

    /// <summary>Stops the fight: nobody acts any more.</summary>
    public virtual void GameEnd() => OnGameEnd();

    /// <summary>Lets the end of a battle be seen before what comes after it.</summary>
    public IEnumerator OnGameOverProcessiongEnd()
    {
        if (Ingame.GameResult == eGameResult.GameResult_Win) SlowTime(SlowVictory, VictorySeconds);
        ClearAllAlarmTexts();
        SetActiveIngameControl(false);
        if (Ingame.GameResult == eGameResult.GameResult_Lose) FinalizeCharactersForGameOver(eGameResult.GameResult_Lose);
        PlayerController.Live()?.OnGameOver();
        while (_remainSlowTime > 0) yield return null;
    }

    public IEnumerator OnRequestGameEndGuildBattle(int point, int result)
    {
        yield return OnGameOverProcessiongEnd();
        IsChannelLoadingComplete = true;
        Ingame.IngamePage.Live()?.MultiGameEnd([], [], default);
    }

    /// <summary>Who defends has won by holding out.</summary>
    public void CheckIsGameOverByBaseDefenseLimitTime(float survivalTime) => EndAfter(survivalTime, eGameResult.GameResult_Win);

    /// <summary>Who attacks has lost when the time is over.</summary>
    public void CheckIsGameOverByBaseAttackLimitTime(float survivalTime) => EndAfter(survivalTime, eGameResult.GameResult_Lose);

    /// <summary>The result is in <see cref="IngameSetting.GameResult"/>.</summary>
    protected virtual void ShowEnd(List<RewardInfo> rewards, List<GameResultStat> stats, DateTime resetTime) => GameEnd();

    protected void OnGameEnd()
    {
        Network?.ClearScene();
        FinalizeCharacters();
        SetTimeToNormalSpeed();
        QuickBuffPotionManager.ActiveHUDBuffItemWidget(false);
    }

    private void EndAfter(float seconds, eGameResult result)
    {
        if (seconds > 0 && IsInBattle && BattleElapsedTime > seconds) GameOver(TimeSpan.Zero, result, null, null, default);
    }

}
