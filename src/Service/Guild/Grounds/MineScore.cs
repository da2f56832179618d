using DB;
using MultiGame;

namespace Service;

/// <summary>What one fighter has done for his side.</summary>
internal sealed class MineScore(Fighter fighter, int lampstone, int victories)
{
    private DateTime _dug, _struck;

    public NetworkSceneId SceneId { get; } = fighter.SceneId;

    /// <summary>Null for who has no player.</summary>
    public Character? Player { get; } = (fighter as Hero)?.Session.Player.Selected;

    public int Lampstone { get; private set; } = lampstone;

    public int Victories { get; private set; } = victories;

    public void Gain(int lampstone) => (Lampstone, _dug) = (Lampstone + lampstone, RecordHost.Now());

    public void Win() => (Victories, _struck) = (Victories + 1, RecordHost.Now());

    /// <param name="final">What he takes home, once it is over.</param>
    public GuildMineWarPlayerBattleInfo Describe(int? final = null) => new()
    {
        networkSceneId = SceneId,
        getMineral = final ?? Lampstone,
        getMineralUpdateTime = _dug,
        killCount = Victories,
        killCountUpdateTime = _struck,
    };
}
