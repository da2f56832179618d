/*
 * Describes the battle of two teams; unlike its base class it can be requested, lets the fallen
 * rise and marks players on maps by team.
 */
using MultiGame;

namespace Game;

/// <summary>A field on which two sides meet.</summary>
internal sealed class RvrWorld() : UnplayedWorld(eWorldType.RVR)
{
    public override Sides Sides => Sides.ByTeam;

    public override bool AllowsRising => true;

    public override bool HidesRivals => false;

    public override Task<ServerPrx?> Request(BattleChoice choice) =>
        ChannelRequests.Match(static lobby => lobby.JoinQuickMatchingBattleFieldChannelAsync(), static reply => reply.out_client_prx, tellIgnored: false);

    public override UIMinimap.IconType IconOf(Commander player) => ByTeam(player);
}
