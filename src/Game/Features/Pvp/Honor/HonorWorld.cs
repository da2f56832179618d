/*
 * Describes the honor battle to the rest of the game: its title, lobby screens, managers, entrance
 * and price of rising, with the common duel rules inherited from DuelWorld.
 */
using MultiGame;

namespace Game;

internal sealed class HonorWorld() : DuelWorld(eWorldType.PVPHonor)
{
    public override int Title => 44000250;

    public override Sides Sides => Sides.ByTeam;

    public override bool RisesByItself => true;

    public override string[] Lobby => ["UIPvpModeScene", "UIPvpHonorScene"];

    public override BaseGameManager AddGame(SceneObject level) => level.AddComponent<PVPHonorGameManager>();

    public override BaseNetworkManager AddNetwork(SceneObject level) => level.AddComponent<PVPHonorNetworkManager>();

    public override Task<ServerPrx?> Request(BattleChoice choice) =>
        ChannelRequests.Match(static lobby => lobby.JoinQuickMatchingPVPChannelAsync(ePVPType.Honor), static reply =>
        {
            // The ground is known only from the reply, so its id is stored here, before the proxy
            // is handed on.
            Global.GameManager.IngameSetting.IngameID = reply.out_scene_path_id;
            return reply.out_client_prx;
        });

    /// <summary>
    /// Never null, and the level is not looked at.
    /// </summary>
    public override WorldEntrance? FindEntrance(int id, int level) => new(AreaOf(id), IsPvp: true);

    /// <summary>Its button leads out for who lies, too.</summary>
    public override void AskToLeave(UIShortcutWidget menu) => (Global.GameManager.IngameSetting.IngamePage.Live() as UIPVPHonorHUD)?.ExitButton();

    /// <summary>
    /// The count does not raise the price; without a row in the table it is 0.
    /// </summary>
    public override short PriceOfRising(int count) => TBL.PvpHonorBattle.BaseValue.Array_.FirstOrDefault()?.InstantlyReviveCostValue ?? 0;

    public override bool IsBot(NetPlayer player) => player.is_bot;
}
