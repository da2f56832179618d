/*
 * Describes the crimson duel as a kind of world: its title, sides, lobby screens and rules, and
 * the game and network managers that it adds to a level.
 */
using MultiGame;

namespace Game;

internal sealed class CrimsonWorld() : DuelWorld(eWorldType.PVPCrimsonBattle)
{
    public override int Title => 44000240;

    public override Sides Sides => Sides.AllAgainstAll;

    public override string[] Lobby => ["UIPvpModeScene", "UIPVPCrimsonBattleScene"];

    public override bool HasSign => true;

    public override bool AllowsRising => false;

    public override BaseGameManager AddGame(SceneObject level) => level.AddComponent<PVPCrimsonGameManager>();

    public override BaseNetworkManager AddNetwork(SceneObject level) => level.AddComponent<PVPCrimsonNetworkManager>();

    /// <summary>
    /// The level plays no part; the entrance depends on the id alone.
    /// </summary>
    public override WorldEntrance? FindEntrance(int id, int level) => new(AreaOf(id));

    /// <summary>Both fight by themselves.</summary>
    public override bool IsBot(NetPlayer player) => true;
}
