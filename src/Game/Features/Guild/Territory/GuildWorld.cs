/*
 * Tells the game how the guild world differs from other kinds: which managers run it, how to join
 * it, and what its places and players are called or marked with. Zones are looked up by id in
 * GuildZone. Names, icons and the question on leaving also depend on the mine war state in
 * GuildManager.
 */
using MultiGame;
using TBL.GameModeTable;
using TBL.GuildTable;
using UIExtension;

namespace Game;

/// <summary>The grounds of a guild: its hall, its mine, and the war for one.</summary>
internal sealed class GuildWorld() : WorldKind(eWorldType.Guild)
{
    private const int MineWarQuestion = 5000540, MineAttack = 62000601, MineDefence = 62000602;

    public static string MineWarName => TextExtension.GetText(GuildManager.MineWarInfo._isInAttack ? MineAttack : MineDefence);

    public override int Title => 200171;

    public override Sides Sides => Sides.OfGuildZone;

    public override bool HasSign => true;

    public override bool HidesRivals => false;

    public override BaseGameManager AddGame(SceneObject level) => level.AddComponent<GuildAgitGameManager>();

    public override BaseNetworkManager AddNetwork(SceneObject level) => level.AddComponent<GuildAgitNetworkManager>();

    /// <summary>
    /// The recent zone from the reply is merged into DataManager before the server proxy is handed
    /// back.
    /// </summary>
    public override Task<ServerPrx?> Request(BattleChoice choice) =>
        ChannelRequests.Match(lobby => lobby.JoinGuildChannelAsync(choice.ID, choice.WarpGateID), static reply =>
        {
            Global.DataManager.MergeRecentZone(reply.outRecentPlayZone);
            return reply.outClientPrx;
        });

    public override GameMode? FindMode(int id) => ModeAt(GuildZone.Map_.GetValueOrDefault(id)?.GameModeID);

    public override WorldEntrance? FindEntrance(int id, int level) => new(AreaOf(FindLevel(id, level)));

    /// <summary>
    /// The level plays no part: the id alone picks the scene, and an unknown id gives null.
    /// FindEntrance builds on this result.
    /// </summary>
    public override int? FindLevel(int id, int level) => GuildZone.Map_.GetValueOrDefault(id)?.ScenePathID;

    public override void AskToLeave(UIShortcutWidget menu)
    {
        // The order matters: an unknown zone gets the base behaviour, a war still going on gets
        // its own question, and otherwise the base asks only if the menu has an exit. Without one,
        // nothing happens.
        if (!GuildZone.Map_.TryGetValue(Global.GameManager.IngameSetting.IngameID, out var zone)) base.AskToLeave(menu);
        else if (IsAtWar(zone) && GuildManager.MineWarInfo.IsGoingOn) menu.Ask(MineWarQuestion);
        else if (menu.HasExit) base.AskToLeave(menu);
    }

    /// <summary>
    /// During the war a mine is called by the player's side in it, while NameOnMap keeps the plain
    /// zone name.
    /// </summary>
    public override string? NameOf(int id) => IsAtWar(GuildZone.Map_.GetValueOrDefault(id)) ? MineWarName : NameOnMap(id);

    public override string? NameOnMap(int id) => PlaceNames.OfGuildZone(id);

    /// <summary>
    /// In the war the team decides the icon. Outside it only enemies are marked as others, and
    /// everyone else as party.
    /// </summary>
    public override UIMinimap.IconType IconOf(Commander player) => GuildManager.MineWarInfo._isInMineWar
        ? UIMinimap.IsOfOwnTeam(player) ? UIMinimap.IconType.OurGuildMineWarPlayer : UIMinimap.IconType.EnemyGuildMineWarPlayer
        : player.Stat.Kind == EPlayerKind.Enemy ? UIMinimap.IconType.OtherPC : UIMinimap.IconType.PartyPC;

    /// <summary>One gets up where one fell, for nothing.</summary>
    public override short PriceOfRising(int count) => 0;

    /// <summary>
    /// Both tests are needed: the war flag alone would also rename the hall, and a null zone counts
    /// as not at war.
    /// </summary>
    private static bool IsAtWar(GuildZone? zone) => zone is { ZoneType: eGuildZoneType.Mine } && GuildManager.MineWarInfo._isInMineWar;
}
