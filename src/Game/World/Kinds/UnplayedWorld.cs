/*
 * Supplies plain answers and the base managers for kinds without a game of their own, and serves
 * as base class for kinds that replace some of them.
 */
using MultiGame;
using TBL.DungeonTable;
using TBL.GameModeTable;

namespace Game;

/// <summary>A kind that tables and messages can name, but no screen leads to.</summary>
internal class UnplayedWorld(eWorldType type) : WorldKind(type)
{
    public override int Title => 0;

    public override Sides Sides => Sides.Unknown;

    public override bool IsMeasured => false;

    public override bool HasSign => true;

    public override bool AllowsRising => false;

    public override BaseGameManager AddGame(SceneObject level) => level.AddComponent<BaseGameManager>();

    public override BaseNetworkManager AddNetwork(SceneObject level) => level.AddComponent<BaseNetworkManager>();

    /// <summary>
    /// An unknown dungeon gives null, which ModeAt looks up as row 0.
    /// </summary>
    public override GameMode? FindMode(int id) => ModeAt(DungeonInfo.Find(id)?.GameModeID);
}
