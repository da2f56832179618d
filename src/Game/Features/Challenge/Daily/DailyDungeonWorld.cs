/*
 * Tells the daily dungeon's own answers to whoever handles worlds: how a channel is requested,
 * which scene it leads to, what it is called and which managers run it. The lookups start from the
 * errand's ID in DungeonPlayInfo, and an ID without a row gives null or falls back to the base.
 */
using MultiGame;
using TBL.GameModeTable;
using TBL.PveDailyDungeon;
using UIExtension;

namespace Game;

internal sealed class DailyDungeonWorld() : WorldKind(eWorldType.DailyDungeon)
{
    public override int Title => 120044;

    public override Sides Sides => Sides.AgainstMonsters;

    public override string[] Lobby => ["UIChallengeModePage", "UIDailyDungeonLobbyScene"];

    /// <summary>When the errand is over, nothing is lost any more, and the question would lie over its result.</summary>
    public override void AskToLeave(UIShortcutWidget menu)
    {
        // Without a live game manager the pattern does not match, so the base still asks.
        if (Level.Instance.Live()?.GetGameMgr<DailyDungeonGameManager>() is not { IsOver: true }) base.AskToLeave(menu);
    }

    public override bool LeadsOn => true;

    public override bool AllowsRising => false;

    public override BaseGameManager AddGame(SceneObject level) => level.AddComponent<DailyDungeonGameManager>();

    public override BaseNetworkManager AddNetwork(SceneObject level) => level.AddComponent<DailyDungeonNetworkManager>();

    public override Task<ServerPrx?> Request(BattleChoice choice) => DungeonPlayInfo.Map_.TryGetValue(choice.ID, out var errand)
        ? ChannelRequests.Match(lobby => lobby.CreateDailyDungeonChannelAsync(errand.DailyDungeonType, errand.ID), static reply =>
        {
            // The tables are stored before the proxy is returned, so they are in place when the
            // caller goes on.
            Global.DataManager.GameDataTable = reply.outPcTables;
            return reply.outClientPrx;
        })
        : base.Request(choice);

    /// <summary>
    /// The ID plays no part: the mode comes from the first base row for all errands.
    /// </summary>
    public override GameMode? FindMode(int id) => ModeAt(BaseValue.Array_.FirstOrDefault()?.GameModeID);

    public override WorldEntrance? FindEntrance(int id, int level)
    {
        // The monsters' level comes from the errand's row, not from the level argument.
        if (DungeonPlayInfo.Map_.TryGetValue(id, out var errand)) return Through(errand.ScenePathID, errand.MonsterLevel);
        Log.Error($"no DailyDungeon Index :{id}");
        return null;
    }

    public override int? FindLevel(int id, int level) => DungeonPlayInfo.Map_.GetValueOrDefault(id)?.ScenePathID;

    public override string? NameOf(int id) => DungeonPlayInfo.Map_.TryGetValue(id, out var errand) ? TextExtension.GetText(errand.Title, errand.NeedLevel) : null;

    /// <summary>
    /// Goes on from the level to its kind, so levels of one kind share this name, while NameOf
    /// gives the title of the level itself.
    /// </summary>
    public override string? NameOnMap(int id) =>
        DungeonPlayInfo.Map_.TryGetValue(id, out var errand) && DailyDungeonTotalInfo.Map_.TryGetValue(errand.DailyDungeonType, out var kind)
            ? TextExtension.GetText(kind.Title)
            : null;
}
