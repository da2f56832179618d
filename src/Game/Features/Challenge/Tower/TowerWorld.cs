/*
 * Describes the challenge tower as a kind of world: which managers its level gets, how its channel
 * is asked for, and which mode and scene it is played in.
 */
using MultiGame;
using TBL.GameModeTable;
using TBL.PveChallengeTower;

namespace Game;

internal sealed class TowerWorld() : WorldKind(eWorldType.ChallengeTower)
{
    public override int Title => 42000000;

    public override Sides Sides => Sides.AllAgainstAll;

    public override string[] Lobby => ["UIChallengeModePage"];

    public override bool HasSign => true;

    public override BaseGameManager AddGame(SceneObject level) => level.AddComponent<ChallengeTowerGameManager>();

    public override BaseNetworkManager AddNetwork(SceneObject level) => level.AddComponent<ChallengeTowerNetworkManager>();

    /// <summary>
    /// Nothing of the choice is sent, as the request takes no floor.
    /// </summary>
    public override Task<ServerPrx?> Request(BattleChoice choice) =>
        ChannelRequests.Match(static lobby => lobby.CreateChallengeTowerChannelAsync(), static reply =>
        {
            // Stored before the proxy is returned, so the tables are there when the caller goes
            // on.
            Global.DataManager.GameDataTable = reply.out_pc_tables;
            return reply.out_client_prx;
        });

    /// <summary>
    /// The id plays no part: the first EntryInfo row names the mode.
    /// </summary>
    public override GameMode? FindMode(int id) => ModeAt(EntryInfo.Array_.FirstOrDefault()?.GameModeTableID);

    /// <param name="level">That of the monsters.</param>
    public override WorldEntrance? FindEntrance(int id, int level) => new(AreaOf(FindMode(id)?.ScenePathID), (short)level);

    public override int? FindLevel(int id, int level) => FirstMode?.ScenePathID;
}
