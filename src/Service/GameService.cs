using DB.game.guild;
using DB.game.ranking;
using OutGame;

namespace Service;

/// <summary>The whole service: the web services at <see cref="ClientInfoUrl"/>, and the game behind the address they name.</summary>
public sealed class GameService : IAsyncDisposable
{
    private const int SendPeriod = 10;

    private readonly Communicator _communicator = new(SendPeriod, false, "service");
    private readonly WebServer _web;
    private readonly Routine[] _routines;

    /// <summary>Runs on the main thread that creates it.</summary>
    /// <exception cref="FolderTakenException">Another service has the folder of the options.</exception>
    public GameService(Options options)
    {
        Options = options;
        _communicator.Limits = new PeerLimits { MessagesPerSecond = options.Messages, MessagesAtOnce = 3 * options.Messages, LogLinesPerMinute = 10 };
        Clock = new Clock(options.Now);
        DB.RecordHost.Now = () => Now;
        Store = Store.Open(options.Data) ?? throw new FolderTakenException($"Another service has the folder {options.Data}.");
        Store.Told = _communicator.SendNow;
        var areTablesWhole = GameTables.Load(options.Content, options.Language);
        OldFiles.TakeOver(options.Data, Store);
        Accounts = new Accounts(Store);
        Guilds = new Kept<GuildTables>(Store, Part.Guild);
        FormerMembers = new Kept<t_guild_member>(Store, Part.FormerMember);
        MineWars = new Kept<KeptMineWar>(Store, Part.MineWar);
        EventRankings = new Kept<EventRanking>(Store, Part.EventRanking);
        Coupons = new Kept<UsedCoupons>(Store, Part.Coupons);
        Bartered = new Kept<BarteredRow>(Store, Part.Barter);
        Pvp = new Kept<PVP>(Store, Part.Pvp);
        Races = new Kept<RaceBook>(Store, Part.Race);
        RaceDays = new Kept<RaceDay>(Store, Part.RaceDay);
        Rankings = new Kept<CountedRanking>(Store, Part.Ranking);
        Bosses = new Kept<FelledBosses>(Store, Part.Bosses);
        ReachedLevels = new Kept<ReachedLevel>(Store, Part.ReachedLevel);
        Market = new Market(Store);
        Wallets = new Kept<TokenWallet>(Store, Part.Wallet);
        Numbers = Numbers.Load(Store, Accounts.Characters.Select(character => character.Uid.Value).Concat(Accounts.All.Select(account => account.Uid.Value)));
        HonorQueue = new HonorQueue(this);
        GuildGrounds = new GuildGrounds(this);
        World = new World(new Levels(options.Content, options.Language));
        Words = new Words(options.Content);
        var (growth, guildLife, stallholders) = (new Growth(this), new GuildLife(this), new Stallholders(this));
        _routines =
        [
            new Routine("How people get on", TimeSpan.FromSeconds(1), growth.Step),
            new Routine("Life in guilds", TimeSpan.FromSeconds(1), guildLife.Step),
            new Routine("The market's life", TimeSpan.FromSeconds(2), () => stallholders.Step(Now)),
            new Routine("A step of the world", TimeSpan.FromMilliseconds(50), World.Step),
        ];
        // The web half stays open over damaged tables: a client beside it then gets as far as naming them to its player.
        if (!options.WebOnly && areTablesWhole)
        {
            Adapter = FreePort.Open(port => _communicator.CreateObjectAdapter($"tcp: -h 127.0.0.1 -p {port}"));
            Router = Adapter.Add(new RouterServant(this)).Endpoint;
            growth.Open();
            InventedGuilds.Open(this);
            GuildGrounds.GoOn();
            foreach (var routine in _routines) routine.Run();
        }
        _web = options.Port > 0 ? new WebServer(options.Port, this) : FreePort.Open(port => new WebServer(port, this));
    }

    /// <summary>The address of the client information, which names all others.</summary>
    public string ClientInfoUrl => _web.Address + ClientInformation.Path;

    /// <summary>Where pictures and pages are.</summary>
    internal string WebAddress => _web.Address;

    /// <summary>The service stops, and everybody is sent away.</summary>
    internal bool HasEnded { get; private set; }

    internal Options Options { get; }

    /// <summary>The time of the game, for everything that players can see.</summary>
    internal DateTime Now => Clock.Now;

    internal Clock Clock { get; }

    internal Store Store { get; }

    internal Accounts Accounts { get; }

    internal Kept<GuildTables> Guilds { get; }

    /// <summary>Characters without a guild as their last one knew them, by character.</summary>
    internal Kept<t_guild_member> FormerMembers { get; }

    /// <summary>The fights for mines that go on, each by a guild that can have no other.</summary>
    internal Kept<KeptMineWar> MineWars { get; }

    /// <summary>The seasons of ranking events that are not paid out yet.</summary>
    internal Kept<EventRanking> EventRankings { get; }

    /// <summary>The codes that accounts have used, by account.</summary>
    internal Kept<UsedCoupons> Coupons { get; }

    /// <summary>How often each rarity was bartered for, by its recipe.</summary>
    internal Kept<BarteredRow> Bartered { get; }

    /// <summary>How characters stand in the battles between players, by character; under 0 the seasons that are over.</summary>
    internal Kept<PVP> Pvp { get; }

    /// <summary>What characters have staked on guardians, by character.</summary>
    internal Kept<RaceBook> Races { get; }

    /// <summary>How races went, by their day.</summary>
    internal Kept<RaceDay> RaceDays { get; }

    /// <summary>The rankings of all, by their kinds.</summary>
    internal Kept<CountedRanking> Rankings { get; }

    /// <summary>By character.</summary>
    internal Kept<FelledBosses> Bosses { get; }

    /// <summary>Of people without a player whom players know, by character.</summary>
    internal Kept<ReachedLevel> ReachedLevels { get; }

    internal Market Market { get; }

    internal Words Words { get; }

    /// <summary>By character.</summary>
    internal Kept<TokenWallet> Wallets { get; }

    internal People People { get; } = new();

    internal HonorQueue HonorQueue { get; }

    internal Numbers Numbers { get; }

    internal SignIns SignIns { get; } = new();

    internal World World { get; }

    internal ChatRooms Chat { get; } = new();

    internal PartyRooms Parties { get; } = new();

    internal GuildGrounds GuildGrounds { get; }

    /// <summary>Everybody who is signed in, by account.</summary>
    internal Dictionary<AccountUid, Player> Online { get; } = [];

    /// <summary>Null when only the web services run.</summary>
    internal ObjectAdapter? Adapter { get; }

    internal Endpoint Router { get; }

    internal static Logger Log { get; } = new("Service");

    internal GuildTables? FindGuild(string name) => Guilds.All.FirstOrDefault(guild => string.Equals(guild.info.guild_name, name, StringComparison.OrdinalIgnoreCase));

    /// <summary>Deeds have numbers in the order in which they happen.</summary>
    internal long LastDeed { get; set; }

    /// <summary>The player of a character that is in play.</summary>
    internal Player? FindPlayer(CharacterUid character) => Online.Values.FirstOrDefault(player => player.Selected?.Uid == character);

    /// <summary>Whether somebody can be asked to come along now. Who has no player always can.</summary>
    internal bool IsThere(CharacterUid character) => People.IsOne(character) || FindPlayer(character) != null;

    /// <summary>A character, also one whom nobody plays: of those nothing is kept, but that guilds know their members.</summary>
    internal Character? FindPerson(CharacterUid uid) => Accounts.FindCharacter(uid) ?? People.Find(uid);

    /// <inheritdoc cref="FindPerson(CharacterUid)"/>
    internal Character? FindPerson(string name) =>
        Accounts.FindCharacter(name) ?? (People.IsOne(name) ? People.All.FirstOrDefault(one => one.Name.Equals(name, StringComparison.OrdinalIgnoreCase)) : null);

    public async ValueTask DisposeAsync()
    {
        _web.Dispose();
        HasEnded = true;
        foreach (var routine in _routines) routine.Dispose();
        foreach (var player in Online.Values.ToArray()) player.End();
        await Store.DisposeAsync();
        _communicator.Destroy();
    }
}
