using System.Diagnostics;
using System.Net;
using System.Text.Json.Nodes;
using Channel;
using Game.Tests.Frame;
using ZozivuVIR;

namespace Game.Tests.Wandering;

/// <summary>
/// Plays the whole program beside the real service: presses at random whatever can be seen, and asks after each stretch whether all is as it should be.
/// </summary>
internal sealed class Wanderer : ProgramHost
{
    private const string Name = "Hero%20a";
    private const int PressesOfStretch = 25;

    private static readonly TimeSpan s_longestKeeping = TimeSpan.FromSeconds(10);

    private readonly Beginning _beginning;
    private readonly int _seed;
    private readonly Lot _lot;
    private readonly Whim _whim;
    private readonly Stopwatch _real;
    private readonly double _begin;
    private readonly List<Press> _presses = [];

    /// <summary>What was seen on the way.</summary>
    private readonly List<string> _wrong = [];

    private TimeSpan _ahead;
    private Companion? _companion;

    public Wanderer(Beginning beginning, int seed) : this(beginning, seed, new Lot(beginning, seed)) { }

    private Wanderer(Beginning beginning, int seed, Lot lot) : base(lot.Class, "--level", $"{lot.Level}", "--quest", $"{lot.Quest}", "--messages", "100000", "--now", lot.Now)
    {
        (_beginning, _seed, _lot, _whim, Hand) = (beginning, seed, lot, new Whim(seed), new Hand(this));
        (_real, _begin) = (Stopwatch.StartNew(), Clock.UnscaledTime);
        Logger.Output = static (level, source, text) =>
        {
            if (level == LogLevel.Error) Log.Error($"{source}: {text}");
        };
        if (!beginning.IsNew) return;
        foreach (var explained in (ReadOnlySpan<string>)[TutorialInfoManager.PreferencesKey, QXQuestManager.OpeningKey, EventRewardInfoManager.NoticeKey]) Preferences.SetInt(explained, 1);
    }

    /// <summary>Back at the sign-in, or on the way from there.</summary>
    public static bool IsOutside => Level.Instance.Live() is not { levelStart: true } && !Global.UIManager.HasMsgPopup && !Global.IsTransitionScene;

    /// <summary>How often anything was pressed.</summary>
    public int Count => _presses.Count;

    public Hand Hand { get; }

    /// <summary>Somebody who plays beside him, once there is one.</summary>
    public Companion Companion => _companion ??= new Companion(this);

    /// <summary>Plays for so many stretches, or until he can play on no more.</summary>
    public List<Finding> Play(int stretches)
    {
        var findings = new List<Finding>();
        Begin();
        for (var i = 0; i < stretches; i++)
        {
            var before = _presses.Count;
            foreach (var what in Ask(() =>
            {
                for (var press = 0; press < PressesOfStretch; press++) Do(_whim.Next());
            })) findings.Add(new Finding(what, _beginning, _seed, [.. _presses], _presses.Count - before));
            if (Home.IsLost) break;
        }
        return findings;
    }

    /// <summary>Does the same again, and tells what is wrong then.</summary>
    public List<string> Repeat(IEnumerable<Press> presses)
    {
        Begin();
        return Ask(() =>
        {
            foreach (var press in presses) Do(press);
        });
    }

    public override void Dispose()
    {
        _companion?.Dispose();
        base.Dispose();
    }

    public void Do(Press press)
    {
        // What can be pressed there others test.
        if (IsOutside) ComeIn();
        _presses.Add(press);
        if (press.Kind == PressKind.Meanwhile) Happenings.All[press.What](this);
        else if (press.Kind == PressKind.Shop) _wrong.AddRange(Pages.LookIntoShop(this));
        else if (Hand.Do(press) is { } payment) _wrong.AddRange(payment.Ask(this));
        Frames(press.Rest);
        // Who presses at once does so before he is answered.
        if (press.Rest > Whim.ShortestRest) WaitForAnswers();
        _wrong.AddRange([.. Words.Ask(), .. Panels.Ask()]);
        KeepTime();
    }

    public void GoTo(eWorldType world, int zone) => Arrive(() => Main.Instance.RequestJoinWorld(world, zone, 0, 0));

    /// <summary>Enters a battle, or another world that the lobby opens.</summary>
    public void Enter(eWorldType world, int id, int gate = 0) => Arrive(() =>
    {
        Assert.NotNull(Await(Main.Instance.RequestMatchAsync(world, true, id, 0, false, gate)));
        Main.Instance.OnTransitionIngameBattleScene(world, id, 0, 0);
    });

    /// <summary>A story that plays around the character where it stands.</summary>
    public void TakePartIn(int story)
    {
        Await(Main.Instance.StoryMode(story));
        Assert.True(Global.GameManager.IngameSetting.IsStoryMode);
    }

    /// <summary>Opens the room in which a party gathers.</summary>
    public void Gather(eWorldType world, int dungeon)
    {
        Assert.True(Await(Global.PartyManager.RequestCreatePartyAsync(world, eWaitingRoomMode.Invite, dungeon, 0)));
        Global.PartyManager.OpenLobby(world);
        Await(Global.PartyManager.RequestWaitingRoomPlayers());
        WaitForAnswers();
    }

    /// <summary>Goes out with the party from its room.</summary>
    public void SetOut(eWorldType world, int dungeon, bool inCompany = false) => Arrive(() =>
    {
        Gather(world, dungeon);
        if (inCompany) Companion.Join();
        Global.NetworkDevice.GetPartyPrx().Value?.RequestReadyAsync();
        Assert.True(Await(Global.PartyManager.RequestWaitingRoomGameStartAsync()));
    });

    /// <summary>Enters through a screen, where a button leads on.</summary>
    public void Enter(string screen, string button) => Arrive(() =>
    {
        Global.UIManager.OpenUIScene(screen, true, null);
        Frames(60);
        WaitForAnswers();
        Press(button);
    });

    /// <summary>Asks the service for what only tests may, with {0} for the character's name; none when that is not in play, or nowhere.</summary>
    public JsonNode? AskService(string question)
    {
        try
        {
            return JsonNode.Parse(Await(Service.Ask(string.Format(question, Name))))!["result"];
        }
        catch (HttpRequestException answer) when (answer.StatusCode == HttpStatusCode.NotFound)
        {
            return null;
        }
    }

    /// <summary>Asks again while what has just changed is on its way.</summary>
    public List<string> Settle(Func<List<string>> ask)
    {
        var wrong = ask();
        // The service tells what it has kept, and a busy disk takes its time.
        for (var watch = Stopwatch.StartNew(); wrong.Count > 0 && watch.Elapsed < s_longestKeeping;)
        {
            Frames(30);
            Thread.Sleep(20);
            wrong = ask();
        }
        return wrong;
    }

    /// <summary>Lets the time until a moment pass at once.</summary>
    public void WaitUntil(Func<DateTime, DateTime> moment)
    {
        var now = NetworkDevice.Now;
        PassTime(moment(now) - now);
    }

    /// <summary>Waits for whatever keeps the player's input back.</summary>
    public void WaitForAnswers() =>
        FramesUntil(static () => !Global.UIManager.IsNetworkCommunicationProgress() && !Global.UIManager.IsLoadingProgress() && !Global.IsTransitionScene);

    private static bool IsInWorld => Level.Instance.Live() && OwnPlayer.Current && !Global.IsTransitionScene && !Global.UIManager.IsLoadingProgress();

    /// <summary>Signs in as after a new start of the program.</summary>
    public void ComeIn()
    {
        Global.LoginManager.SaveDevelopId(Account);
        Main.Instance.OnChangeScene(EUIScene.AppVerifying);
        Frames(30);
        WaitForSignIn();
        SignIn();
        ChooseCharacter();
        FramesUntil(static () => IsInWorld);
    }

    private void Arrive(Action go)
    {
        var before = Level.Instance;
        go();
        FramesUntil(() => !before && IsInWorld);
    }

    private void Begin()
    {
        ComeIn();
        foreach (var thing in _lot.Belongings) AskService(thing);
        if (_beginning.InGuild) FramesUntil(GuildManager.HasAgit);
        _beginning.Enter(this);
        WaitForAnswers();
    }

    /// <summary>Frames run faster here than by the clock, and what rests or lasts in the game has to end as for anybody.</summary>
    private void KeepTime()
    {
        var late = TimeSpan.FromSeconds(Clock.UnscaledTime - _begin) - _real.Elapsed - _ahead;
        if (late < TimeSpan.FromSeconds(0.1)) return;
        _ahead += late;
        PassTime(late);
    }

    private void PassTime(TimeSpan time)
    {
        if (time > TimeSpan.Zero) NetworkDevice.SetNow(AskService($"advance/{time}")!["now"]!.GetValue<DateTime>());
    }

    /// <summary>What is wrong after a stretch.</summary>
    private List<string> Ask(Action stretch)
    {
        var wrong = new List<string>();
        try
        {
            stretch();
            WaitForAnswers();
            wrong.AddRange(Home.Ask(this));
            if (wrong.Count == 0) wrong.AddRange([.. Records.Ask(this), .. People.Ask(this), .. Settle(Strength.Ask), .. Settle(Signs.Ask)]);
        }
        catch (Exception fault)
        {
            wrong.Add($"Thrown: {fault.Message}\n{fault.StackTrace}");
        }
        // What stays is seen after each press.
        wrong.AddRange(_wrong.Distinct());
        _wrong.Clear();
        wrong.AddRange(Logs.Ask(this));
        return wrong;
    }
}
