/*
 * Describes Velmarch as a kind of world: which managers its level gets, how its channel is asked
 * for and which texts and prices belong to it.
 */
using MultiGame;
using TBL.GameModeTable;
using TBL.PveVelmarch;
using UIExtension;

namespace Game;

internal sealed class VelmarchWorld() : WorldKind(eWorldType.Velmarch)
{
    private const int Floor = 43000060;

    public override int Title => 43000010;

    public override Sides Sides => Sides.AgainstMonsters;

    public override string[] Lobby => ["UIChallengeModePage", "UIVelmarchLobbyScene"];

    public override BaseGameManager AddGame(SceneObject level) => level.AddComponent<VelmarchGameManager>();

    public override BaseNetworkManager AddNetwork(SceneObject level) => level.AddComponent<VelmarchNetworkManager>();

    public override Task<ServerPrx?> Request(BattleChoice choice) =>
        ChannelRequests.Match(lobby => lobby.CreateVelmarchChannelAsync((short)choice.ID), static reply =>
        {
            // Stored before the proxy is returned, so the tables are in place when the caller gets
            // it.
            Global.DataManager.GameDataTable = reply.out_pc_tables;
            return reply.out_client_prx;
        });

    /// <summary>
    /// The id plays no part: the first BaseValue row names the mode for every floor.
    /// </summary>
    public override GameMode? FindMode(int id) => ModeAt(BaseValue.Array_.FirstOrDefault()?.GameModeID);

    /// <summary>
    /// Floors count from 1, so 7 fills the floor text with 7, while 0 falls back to the base name.
    /// </summary>
    public override string? NameOf(int id) => id < 1 ? base.NameOf(id) : TextExtension.GetText(Floor, id);

    public override short PriceOfRising(int count) => ByCount(Revive.Array_, static row => row.ReviveCount, count)?.ReviveCash ?? 0;
}
