/*
 * Describes the skill preview, which has a channel of its own, sets all against all and returns
 * the player to the skill page.
 */
using MultiGame;
using TBL.GameModeTable;

namespace Game;

/// <summary>A place to try skills in.</summary>
internal sealed class PreviewWorld() : UnplayedWorld(eWorldType.Preview)
{
    public override Sides Sides => Sides.AllAgainstAll;

    public override string[] Lobby => ["UISkillPage"];

    public override Task<ServerPrx?> Request(BattleChoice choice) =>
        ChannelRequests.Match(static lobby => lobby.CreatePreviewChannelAsync(), static reply => reply.outClientPrx, tellIgnored: false);

    public override GameMode? FindMode(int id) => FirstMode;

    /// <summary>
    /// Here the id is a row of GameMode, whereas FindMode ignores it.
    /// </summary>
    public override int? FindLevel(int id, int level) => GameMode.Map_.GetValueOrDefault(id)?.ScenePathID;
}
