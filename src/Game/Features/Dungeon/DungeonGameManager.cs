using System.Collections;
using OutGame;

namespace Game;

public partial class DungeonGameManager
{
    /// <summary>What was won in this run by pressing in time.</summary>
    public readonly List<RewardInfo> _qteRewardList = [];

    private Commander? _enemyBossCharacter;

    public override Commander? EnemyBossCharacter
    {
        get => _enemyBossCharacter.Live();
        set => _enemyBossCharacter = value;
    }

    /// <summary>The page begins once the world is there.</summary>
    public override IEnumerator OnGameStartFinal()
    {
        yield return base.OnGameStartFinal();
        _qteRewardList.Clear();
        yield return StartPage();
    }

    public override void InitCharacter(Commander character)
    {
        base.InitCharacter(character);
        character.AddQXComponent<QXReturnTownComponent>();
    }

    /// <summary>A companion begins to help a fallen player up, or stops.</summary>
    public void OnNetPlayerReviveReset(int networkSceneId, int helperNetworkSceneId, float remainSecond) =>
        Find<Commander>(networkSceneId)?.Battle.SetReviveHelpGaugeReset(networkSceneId, helperNetworkSceneId, remainSecond);
}
