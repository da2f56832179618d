/*
 * Describes dungeons to the rest of the game: their rules, their managers, how a channel is asked
 * for and where their levels lie. Request chooses between story, quick and party channels, while
 * the Find methods read the tables by dungeon id and level. AskToLeave puts a question of its own
 * while runs repeat, and LeaveSeries then winds up the series.
 */
using MultiGame;
using TBL.DungeonTable;
using TBL.GameModeTable;
using TBL.PathInfoTable;

namespace Game;

/// <summary>Dungeons, for one or a party, and those of stories.</summary>
internal class DungeonWorld(eWorldType type = eWorldType.Dungeon) : WorldKind(type)
{
    private const int StopRepeatingQuestion = 17000020;

    public override int Title => 200105;

    public override Sides Sides => Sides.AgainstMonsters;

    public override bool LeadsOn => true;

    public override bool HidesRivals => false;

    public override bool AllowsGivingUp => true;

    public override bool AnnouncesFalls => true;

    public override bool IsRepeating => DungeonGameManager.AutoRepeatOn;

    public override bool StopsGathering => true;

    public override int PartySize => eConstValue.MAX_DUNGEON_WAITINGROOM_USERS.GetConstValue();

    /// <summary>
    /// Belongs with AddNetwork: the DungeonNetworkManager added there passes messages on only to a
    /// game manager of this type.
    /// </summary>
    public override BaseGameManager AddGame(SceneObject level) => level.AddComponent<DungeonGameManager>();

    public override BaseNetworkManager AddNetwork(SceneObject level) => level.AddComponent<DungeonNetworkManager>();

    /// <summary>Parties have their channel from their room.</summary>
    public override Task<ServerPrx?> Request(BattleChoice choice)
    {
        // Story mode is tested before IsQuick, so a story dungeon gets its own channel even for a
        // quick choice. Only this request carries the level.
        if (DungeonInfo.Map_.GetValueOrDefault(choice.ID) is { IsStoryMode: true })
            return ChannelRequests.Match(lobby => lobby.CreateStoryDungeonChannel(choice.ID, choice.Level), static reply => reply.out_client_prx, tellIgnored: false);
        return choice.IsQuick
            ? ChannelRequests.Match(lobby => lobby.CreateSingleDungeonChannel(choice.ID), static reply => reply.out_client_prx, tellIgnored: false)
            : base.Request(choice);
    }

    /// <summary>
    /// An unknown dungeon passes null on to ModeAt.
    /// </summary>
    public override GameMode? FindMode(int id) => ModeAt(DungeonInfo.Find(id)?.GameModeID);

    /// <summary>
    /// An unknown stage yields an entrance without a path, not null, whereas FindLevel gives null
    /// for it.
    /// </summary>
    public override WorldEntrance? FindEntrance(int id, int level) => DungeonLevels.Find(id, level) is { } stage
        ? new(AreaPath.Map_.GetValueOrDefault(stage.ScenePathID), stage.MonsterLevel)
        : new(null);

    /// <summary>Whoever came by a quick match plays in the dungeon's field.</summary>
    public override int? FindLevel(int id, int level) => DungeonLevels.Find(id, level) is { } stage
        ? Global.GameManager.IngameSetting.WorldTypeArg == 0 ? stage.FieldScenePathID : stage.ScenePathID
        : null;

    public override void OpenRoom() => Global.UIManager.OpenUIScene<UIDungeonLobbyScene>(true).Live()?.RequestParty();

    public override void AskToLeave(UIShortcutWidget menu)
    {
        if (DungeonGameManager.AutoRepeatOn) menu.Ask(StopRepeatingQuestion, () => LeaveSeries(menu));
        else base.AskToLeave(menu);
    }

    public override string? NameOf(int id) => PlaceNames.OfDungeon(id);

    public override UIMinimap.IconType IconOf(Commander player) => UIMinimap.IconType.PartyPC;

    /// <summary>Ends a row of runs and tells what they brought before the character goes home.</summary>
    private static void LeaveSeries(UIShortcutWidget menu)
    {
        // The channel is left before the objects are destroyed, and both come before the result is
        // shown.
        Global.NetworkDevice.GetMultiGameServer().Value?.Leave();
        Global.ObjectManager.AllDestroy();
        Global.AutoMoveManager.StopAutoMove();
        DungeonGameManager.StopAutoRepeat();
        // The popup is given the way out as a callback. If it can't be opened, the exit is called
        // directly, so the player isn't kept here.
        if (Global.UIManager.OpenUI<UIAutoRepeatResultPopup>(false) is { } result) result.Show(menu.OnExit);
        else menu.OnExit();
        DungeonGameManager.CancelStopAutoRepeat();
    }
}
