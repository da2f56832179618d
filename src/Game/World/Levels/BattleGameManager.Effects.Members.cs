namespace Game;

public partial class BattleGameManager
{
    /// <summary>The boss has come.</summary>
    public void OnBossAppear() => Unbuilt.Tell();

    /// <summary>Slows everything down for some seconds.</summary>
    public void SlowTime(float timeScale, float sustainTime) => Unbuilt.Tell();
}
