using MultiGame;
using TBL.GameModeTable;
using TBL.PathInfoTable;
using TBL.RevivalTable;
using UIExtension;

namespace Game;

/// <summary>
/// What a kind of world is to all who are no part of it. Each has its description beside its managers, and <see cref="WorldKinds"/> names it.
/// What is abstract here each one has to say; the rest is as in most battles.
/// </summary>
internal abstract class WorldKind(eWorldType type)
{
    protected const int LeaveQuestion = 101600;

    public eWorldType Type => type;

    /// <summary>The text that names all its places together; 0 where each has a name of its own alone.</summary>
    public abstract int Title { get; }

    /// <summary>Who fights whom.</summary>
    public abstract Sides Sides { get; }

    /// <summary>Adds what runs the game to the scene.</summary>
    public abstract BaseGameManager AddGame(SceneObject level);

    /// <summary>Adds what hears the channel.</summary>
    public abstract BaseNetworkManager AddNetwork(SceneObject level);

    /// <summary>A part of the open world, in which everybody meets.</summary>
    public virtual bool IsZone => false;

    // How one gets in, and out again. An id is the row of the place, in the tables of its kind.

    /// <summary>Asks the lobby for a channel; none when it refuses, which the player is told.</summary>
    public virtual Task<ServerPrx?> Request(BattleChoice choice) => ChannelRequests.NoMatch(type);

    /// <summary>The rules of a place.</summary>
    public virtual GameMode? FindMode(int id) => FirstMode;

    /// <summary>What is loaded. None where nobody can enter; other gaps in the tables are only logged.</summary>
    public virtual WorldEntrance? FindEntrance(int id, int level) => new(AreaOf(FindMode(id)?.ScenePathID));

    /// <summary>The area whose level the client knows, too, with its groups, people and ways; none where the service alone tells of them.</summary>
    /// <param name="level">The difficulty, 0 for the first.</param>
    public virtual int? FindLevel(int id, int level) => LeadsOn ? FindMode(id)?.ScenePathID : null;

    /// <summary>How many come together from a party's room; 0 where parties cannot go.</summary>
    public virtual int PartySize => 0;

    /// <summary>Opens the room of the player's party.</summary>
    public virtual void OpenRoom() { }

    /// <summary>Asks whether to leave, in the words of the place.</summary>
    public virtual void AskToLeave(UIShortcutWidget menu) => menu.Ask(LeaveQuestion);

    /// <summary>The screens to open again for who comes back.</summary>
    public virtual string[] Lobby => [];

    /// <summary>A run whose time is measured.</summary>
    public virtual bool IsMeasured => true;

    // What is seen

    /// <summary>The name of a place for who is in it.</summary>
    public virtual string? NameOf(int id) => Title == 0 ? null : TextExtension.GetText(Title);

    /// <summary>The same on the large map, below the title.</summary>
    public virtual string? NameOnMap(int id) => NameOf(id);

    /// <summary>A sign welcomes who arrives.</summary>
    public virtual bool HasSign => false;

    /// <summary>Opens what the small map leads to.</summary>
    public virtual void OpenMap()
    {
        var ingame = Global.GameManager.IngameSetting;
        Global.UIManager.OpenUI<UIExpandMap>(false).Live()?.SetMapInfo(ingame.WorldType, ingame.IngameID, ingame.IngameLevelType, openFromMinimap: true);
    }

    /// <summary>How maps show another player.</summary>
    public virtual UIMinimap.IconType IconOf(Commander player) => UIMinimap.IconType.NeutralPC;

    /// <summary>On maps hostile players look like monsters.</summary>
    public virtual bool HidesRivals => true;

    // The fight

    /// <summary>Players fight each other, and nothing distracts them.</summary>
    public virtual bool IsDuel => false;

    /// <summary>The way leads from one group of the level's monsters to the next.</summary>
    public virtual bool LeadsOn => false;

    /// <summary>Who falls may rise again.</summary>
    public virtual bool AllowsRising => true;

    /// <summary>Who falls gets up after a while, and lies until then. Elsewhere all is lost when nobody gets up in time.</summary>
    public virtual bool RisesByItself => false;

    /// <summary>Who lies there may give up.</summary>
    public virtual bool AllowsGivingUp => false;

    /// <summary>All are told who falls.</summary>
    public virtual bool AnnouncesFalls => false;

    /// <summary>One run follows the other by itself, which only works with a character that fights by itself.</summary>
    public virtual bool IsRepeating => false;

    /// <summary>Who arrives does not go on gathering by himself.</summary>
    public virtual bool StopsGathering => false;

    /// <summary>Who has learned to run faster does.</summary>
    public virtual bool AllowsSprint => true;

    /// <summary>What it costs to get up on the spot.</summary>
    /// <param name="count">The how many-th rise it would be.</param>
    public virtual short PriceOfRising(int count) => ByCount(Revival.Array_, static row => row.ReviveCount, count)?.NeedCash ?? 0;

    /// <summary>Whether a player is moved by a client of somebody else.</summary>
    public virtual bool IsBot(NetPlayer player) => false;

    protected GameMode? FirstMode => Array.Find(GameMode.Array_, mode => mode.WorldType == type);

    /// <summary>The row of a count; beyond the last one that one holds.</summary>
    protected static T? ByCount<T>(T[] rows, Func<T, short> countOf, int count) where T : class =>
        Array.Find(rows, row => countOf(row) == count) ?? rows.MaxBy(countOf);

    protected static UIMinimap.IconType ByTeam(Commander player) =>
        UIMinimap.IsOfOwnTeam(player) ? UIMinimap.IconType.PartyPC : UIMinimap.IconType.OtherPC;

    protected AreaPath? AreaOf(int? path)
    {
        if (path is { } known && AreaPath.Map_.TryGetValue(known, out var area)) return area;
        Log.Warning($"no PathInfoTable eWorldType:{type}");
        return null;
    }

    /// <summary>The entrance of a place that stays closed without its scene.</summary>
    protected static WorldEntrance? Through(int path, short monsterLevel)
    {
        if (AreaPath.Map_.TryGetValue(path, out var area)) return new(area, monsterLevel);
        Log.Error($"no TBL.PathInfoTable.AreaPath Index :{path}");
        return null;
    }

    protected static GameMode? ModeAt(int? id) => GameMode.Map_.GetValueOrDefault(id ?? 0);
}
