/*
 * Ends the battle through the level's BattleGameManager with a win or a loss; in a level without
 * that manager nothing happens.
 */
namespace Game;

public partial class Operate
{
    /// <summary>Ends the battle.</summary>
    [Authored]
    public sealed partial class OperateStageClear : OperateItem
    {
        public enum StageResult
        {
            None = 0,
            Stage_Success = 1,
            Stage_Fail = 2,
        }

        public StageResult Result;

        public override void Do(TriggerBase? trigger, Commander? actor)
        {
            if (Result == StageResult.None) return;
            // None has already returned, so whatever is not Stage_Success, such as Stage_Fail,
            // counts as a loss.
            var result = Result == StageResult.Stage_Success ? eGameResult.GameResult_Win : eGameResult.GameResult_Lose;
            Level.Instance.Live()?.GetGameMgr<BattleGameManager>()?.GameOver(TimeSpan.Zero, result, null, null, default);
        }
    }
}
