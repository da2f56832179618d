using DB;
using LevelDesign;
using MultiGame;
using OutGame;
using Shared;

namespace Service;

/// <summary>
/// The game of one battle's channel: it waits for its players, begins, ends once, pays and tells. A mode derives from it and says what
/// it does differently. Nobody comes back into a match that he has left.
/// </summary>
internal abstract class Match(FieldChannel channel)
{
    /// <summary>Whoever has not loaded by then is played without.</summary>
    private static readonly TimeSpan s_patience = TimeSpan.FromSeconds(60);

    /// <summary>Clients still build their pages when they tell that they have loaded.</summary>
    private static readonly TimeSpan s_settling = TimeSpan.FromSeconds(2);

    /// <summary>Whoever was hired has this long to win without the players.</summary>
    private static readonly TimeSpan s_longestFight = TimeSpan.FromMinutes(3);

    /// <summary>The fallen are first offered to get up.</summary>
    private static readonly TimeSpan s_offer = TimeSpan.FromSeconds(3);

    private readonly List<Participant> _participants = [];
    private readonly Dictionary<NetworkSceneId, int> _damageOfHelpers = [];
    private DateTime _begin = RecordHost.Now() + s_patience, _end = DateTime.MaxValue;
    private DateTime? _lastFell, _allFell;
    private int _toldSeconds;

    public MatchState State { get; private set; }

    /// <summary>How much more health monsters have than when one player fights them.</summary>
    public virtual float Toughness => 1;

    /// <summary>Its bosses count as those of the harder kind.</summary>
    public virtual bool IsHard => false;

    /// <summary>Nobody stands in the level before the match says who: its groups are only places.</summary>
    public virtual bool HasOwnMonsters => false;

    /// <summary>False where one can be thrown off the place.</summary>
    public virtual bool HasRailings => true;

    /// <summary>Nobody can hurt anybody now.</summary>
    public virtual bool IsPeace => false;

    protected FieldChannel Channel => channel;

    protected IReadOnlyList<Participant> Participants => _participants;

    protected DateTime Began { get; private set; }

    /// <summary>When the last end was decided.</summary>
    protected DateTime Ended { get; private set; }

    /// <summary>None for a match that lasts as long as it takes.</summary>
    protected virtual TimeSpan? Limit => null;

    protected virtual eGameResult TimeOut => eGameResult.GameResult_Lose;

    /// <summary>So many seconds all may lie before it is lost; null when they may lie as long as they like.</summary>
    protected virtual int? LastSeconds => 20;

    /// <summary>It begins when the players say that they are ready, not when they have loaded.</summary>
    protected virtual bool WaitsForReady => false;

    /// <summary>Another floor or level follows a victory.</summary>
    protected virtual bool HasNext => false;

    /// <summary>From now on the match waits for him.</summary>
    public void Expect(FieldSession player) => _participants.Add(new Participant(player));

    /// <summary>He has loaded.</summary>
    public virtual void Enter(FieldSession player)
    {
        Find(player)?.HasCome = true;
        if (!WaitsForReady) BeginSoon();
    }

    /// <summary>His client has shown all that comes before the match.</summary>
    public void Ready(FieldSession player)
    {
        Find(player)?.IsReady = true;
        if (WaitsForReady) BeginSoon();
    }

    /// <summary>He left, or his connection broke. The last one ends the match, and nobody is paid.</summary>
    public virtual void Leave(FieldSession player)
    {
        if (Find(player) is not { HasLeft: false } gone) return;
        gone.HasLeft = true;
        if (_participants.TrueForAll(static one => one.HasLeft)) State = MatchState.Over;
        else if (!IsPrepared(gone)) BeginSoon();
    }

    public void Step(DateTime now)
    {
        if (State == MatchState.Waiting && now >= _begin) Begin(now);
        if (State != MatchState.Playing) return;
        if (now >= _end) End(TimeOut);
        else CountFallen(now);
    }

    /// <summary>Decides once: pays everybody who stayed, and only then tells. Whatever is reported later changes nothing.</summary>
    public void End(eGameResult result)
    {
        if (State != MatchState.Playing) return;
        (State, Ended) = (result == eGameResult.GameResult_Win && HasNext ? MatchState.Between : MatchState.Over, RecordHost.Now());
        foreach (var winner in _participants.Where(static one => one.IsPresent))
        {
            var (own, rewards) = (ResultOf(winner, result), new List<RewardInfo>());
            winner.Player.Do(deed =>
            {
                var hand = deed.Of(winner.Character);
                Pay(winner, own, hand, rewards);
                if (State == MatchState.Over) TallyEnd(hand, own);
                deed.Then(() => winner.Session.Client!.OnGameEnd(Tell(winner, own, rewards)));
            }, code =>
            {
                // Whoever could not be paid is not left standing in a world that is over.
                if (code != eSERVER_ERROR.SUCCESS) winner.Session.Client!.OnGameEnd(Tell(winner, own, []));
            });
        }
        if (State == MatchState.Between) Rest();
    }

    private void TallyEnd(Hand hand, eGameResult result)
    {
        hand.Tally(eAchievementType.CompleteGame_GameMode_Count, 1, channel.Stage.GameModeID);
        if (result == eGameResult.GameResult_Win) hand.Tally(eAchievementType.WinGame_GameMode_Count, 1, channel.Stage.GameModeID);
    }

    /// <summary>A player gives up, where that is more than to leave.</summary>
    public virtual void Withdraw(FieldSession player) { }

    /// <summary>A monster has fallen.</summary>
    public virtual void Fell(Monster monster)
    {
        if (!channel.Script.DecidesTheEnd && channel.IsCleared) End(eGameResult.GameResult_Win);
    }

    /// <summary>A player's character has fallen, whoever moves it.</summary>
    public virtual void Fell(Contender fallen, Fighter by) { }

    /// <summary>A player's character was hit, whoever moves it.</summary>
    public virtual void Hurt(Contender victim, Fighter by, int damage) { }

    /// <summary>A thing of the place was used or broken.</summary>
    public virtual void Used(int thing) { }

    /// <summary>A client asks for the next floor or level.</summary>
    public virtual void Next() { }

    /// <summary>How a fallen player may get up now: free where one arrives, or paid on the spot. Null when he may not.</summary>
    public virtual Rising? RisingOf(FieldSession fallen, bool isPaid) => State != MatchState.Playing ? null
        : isPaid ? new Rising(null, fallen.RevivalPrice) : new Rising(fallen.Entrance, 0);

    /// <summary>Where a fallen character gets up now that nobody plays; null when it may not.</summary>
    public virtual Position? RisingOf(Bot fallen) => null;

    /// <param name="who">A player's character, or one that came along without a player.</param>
    public void NoteDamage(NetworkSceneId who, int damage)
    {
        if (_participants.Find(one => one.Session.SceneId == who) is { } player) player.Damage += damage;
        else _damageOfHelpers[who] = DamageOf(who) + damage;
    }

    public void NoteHelp(FieldSession helper) => Find(helper)?.Helps += 1;

    protected int DamageOf(NetworkSceneId helper) => _damageOfHelpers.GetValueOrDefault(helper);

    /// <summary>Everybody is there: what the level's script does not do by itself.</summary>
    protected virtual void Start() { }

    /// <summary>A floor or level is won, and another follows.</summary>
    protected virtual void Rest() { }

    /// <summary>What the end is for one of them, where players fight each other.</summary>
    protected virtual eGameResult ResultOf(Participant who, eGameResult result) => result;

    /// <summary>Gives what the end brings. All of it happens, or nothing.</summary>
    protected abstract void Pay(Participant who, eGameResult result, Hand hand, List<RewardInfo> rewards);

    /// <summary>What a client is told of the end, and what it then shows.</summary>
    protected abstract GameEndBase Tell(Participant who, eGameResult result, List<RewardInfo> rewards);

    /// <summary>Nobody fights until the match goes on.</summary>
    protected void Pause()
    {
        if (State == MatchState.Playing) State = MatchState.Between;
    }

    /// <summary>Goes on after a pause; false when it is not time for it.</summary>
    protected bool Continue()
    {
        if (State != MatchState.Between) return false;
        State = MatchState.Playing;
        return true;
    }

    private bool IsPrepared(Participant one) => WaitsForReady ? one.IsReady : one.HasCome;

    private void BeginSoon()
    {
        if (State != MatchState.Waiting || !_participants.TrueForAll(one => one.HasLeft || IsPrepared(one))) return;
        _begin = RecordHost.Now() + (WaitsForReady ? TimeSpan.Zero : s_settling);
    }

    private void Begin(DateTime now)
    {
        // Their clients may still load: they come into a closed channel, and go home.
        foreach (var late in _participants.FindAll(static one => !one.HasCome && !one.HasLeft)) late.Session.Leave();
        if (State == MatchState.Over) return;
        (State, Began) = (MatchState.Playing, now);
        if (Limit is { } limit) _end = now + limit;
        Start();
        channel.Script.Raise<LDConditionAllMemberLoadingCompleted>();
    }

    /// <summary>When nobody stands any more, the end is counted down.</summary>
    private void CountFallen(DateTime now)
    {
        if (LastSeconds is not { } most) return;
        var isPlayed = channel.Members.Any(static member => member.IsAlive);
        _lastFell = isPlayed ? null : _lastFell ?? now;
        if (isPlayed || HasHope(now))
        {
            _allFell = null;
            return;
        }
        if (_allFell == null) (_allFell, _toldSeconds) = (most > 0 ? now + s_offer : now, most + 1);
        var left = most - (int)Math.Floor((now - _allFell.Value).TotalSeconds);
        if (left >= _toldSeconds || left > most) return;
        _toldSeconds = left;
        if (most > 0) channel.Tell(client => client.GameEndRemainCount(Math.Max(0, left)));
        if (left <= 0) End(eGameResult.GameResult_Lose);
    }

    /// <summary>All players lie, and somebody hired goes on.</summary>
    private bool HasHope(DateTime now) => now < _lastFell + s_longestFight && channel.Hirelings.Any(static hired => hired.GoesOn);

    private Participant? Find(FieldSession player) => _participants.Find(one => one.Session == player);
}
