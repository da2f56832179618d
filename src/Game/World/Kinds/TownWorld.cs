/*
 * Narrows ZoneWorld to towns, where nobody rises and an unknown zone gets the monster level -1.
 */
using MultiGame;

namespace Game;

internal sealed class TownWorld() : ZoneWorld(eWorldType.Town)
{
    public override bool AllowsRising => false;

    protected override short LevelWithoutZone => -1;

    public override BaseGameManager AddGame(SceneObject level) => level.AddComponent<TownManager>();

    public override BaseNetworkManager AddNetwork(SceneObject level) => level.AddComponent<BaseNetworkManager>();
}
