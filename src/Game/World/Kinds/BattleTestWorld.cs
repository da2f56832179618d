/*
 * Describes the test yard to the rest of the game: whatever the choice or place, the lobby is
 * asked for the same kind of channel and the rules come from one fixed row.
 */
using MultiGame;
using TBL.GameModeTable;

namespace Game;

/// <summary>The yard in which game masters call monsters and things.</summary>
internal sealed class BattleTestWorld() : WorldKind(eWorldType.BattleTest)
{
    private const int Mode = 20001;

    public override int Title => 0;

    public override Sides Sides => Sides.AgainstMonsters;

    public override bool IsMeasured => false;

    public override bool AllowsRising => false;

    public override BaseGameManager AddGame(SceneObject level) => level.AddComponent<BattleFieldTestGameManager>();

    public override BaseNetworkManager AddNetwork(SceneObject level) => level.AddComponent<DungeonNetworkManager>();

    public override Task<ServerPrx?> Request(BattleChoice choice) =>
        ChannelRequests.Match(static lobby => lobby.CreateBattleTestChannelAsync(), static reply => reply.out_client_prx);

    /// <summary>
    /// The id is ignored, so the inherited FindEntrance leads to the same scene for each place too.
    /// </summary>
    public override GameMode? FindMode(int id) => ModeAt(Mode);
}
