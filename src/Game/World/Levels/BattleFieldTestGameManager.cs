using System.Collections;

namespace Game;

/// <summary>Runs the yard in which fights are tried out.</summary>
public partial class BattleFieldTestGameManager : BattleGameManager
{
    public override IEnumerator OnGameStart()
    {
        yield return base.OnGameStart();
        yield return StartPage();
    }
}
