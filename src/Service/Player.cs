namespace Service;

/// <summary>A signed-in account: its connection, the character in play and everything that was opened for it.</summary>
internal sealed partial class Player : IConnectionCallback
{
    /// <summary>Clients come into what they asked for before they ask for the next.</summary>
    private const int MostAwaited = 8;

    private readonly Transceiver _connection;
    private readonly List<ISession> _sessions = [], _awaited = [];
    private readonly List<ObjectPrxHelperBase> _offered = [];
    private bool _hasEnded;

    public Player(GameService service, Account account, OutGame.ClientCallbackPrx lobby, Transceiver connection)
    {
        (Service, Account, Lobby, _connection) = (service, account, lobby, connection);
        _isBlessed = BuffEvents.AreOn(service.Now);
        connection.SetCallback(this);
    }

    public GameService Service { get; }

    public Account Account { get; }

    /// <summary>The client, wherever its player is.</summary>
    public OutGame.ClientCallbackPrx Lobby { get; }

    public Character? Selected { get; set; }

    /// <summary>What was done until the character came into play is in the records that he was told then.</summary>
    public long LastDeedBefore { get; set; }

    /// <summary>The channel that the character is in.</summary>
    public FieldSession? Field { get; set; }

    /// <summary>The one among a zone's channels in which he was last: who has agreed on it with others meets them in the next zone, too.</summary>
    public ChannelUid ZoneChannel { get; set; }

    /// <summary>The party's room; going to play does not leave it.</summary>
    public PartySession? Party { get; set; }

    public bool IsGameMaster => Service.Options.GameMasters.Contains(Account.Id);

    /// <summary>The character in play; requests that need one fail without it.</summary>
    public Character Character => Selected ?? throw new InvalidOperationException("No character is selected.");

    /// <summary>Lets the client call a servant until the player leaves or the servant is withdrawn.</summary>
    public ObjectPrxHelperBase Offer(ObjectImpl servant)
    {
        var proxy = Service.Adapter!.Add(servant);
        _offered.Add(proxy);
        return proxy;
    }

    /// <summary>Lets the client come into a session, which ends with the character's play. Of too many that nobody came into, the oldest ends.</summary>
    public ObjectPrxHelperBase OfferSession<T>(T session) where T : ObjectImpl, ISession
    {
        _sessions.Add(session);
        _awaited.Add(session);
        if (_awaited.Count > MostAwaited) _awaited[0].Leave();
        return Offer(session);
    }

    /// <summary>The client has come into a session.</summary>
    public void Enter(ISession session) => _awaited.Remove(session);

    public void Close(ISession session, ObjectPrxHelperBase proxy)
    {
        _sessions.Remove(session);
        // Who turns round before he comes there has never been away.
        if (_awaited.Remove(session) && _awaited.Count == 0) Field?.Stay();
        Withdraw(proxy);
    }

    private void Withdraw(ObjectPrxHelperBase proxy)
    {
        if (_offered.Remove(proxy)) Service.Adapter!.Remove(proxy);
    }

    /// <summary>Ends the character's play; the account stays signed in.</summary>
    public void LeaveCharacter()
    {
        if (Selected != null) this.Do(static deed => deed.Mine.Events.Renew());
        Service.HonorQueue.Leave(this);
        // Also what the client has not come into yet: nobody is anywhere without a character.
        foreach (var session in _sessions.ToArray()) session.Leave();
        if (Selected != null) new Friendships(this).TellPresence(isOnline: false);
        if (Selected != null) this.Do(static deed => deed.Mine.ShowInGuild(eGuildUpdateType.MemberLogOut));
        (Selected, ZoneChannel) = (null, default);
    }

    /// <summary>Signs out and closes everything that was open; may be called again.</summary>
    public void End()
    {
        if (_hasEnded) return;
        _hasEnded = true;
        _connection.UnsetCallback(this);
        LeaveCharacter();
        foreach (var proxy in _offered.ToArray()) Withdraw(proxy);
        if (Service.Online.GetValueOrDefault(Account.Uid) == this) Service.Online.Remove(Account.Uid);
    }

    /// <summary>Breaks off the connection, as a bad line does.</summary>
    public void Cut() => _connection.Dispose();

    void IConnectionCallback.Closed() => End();

    void IConnectionCallback.Heartbeat() { }
}
