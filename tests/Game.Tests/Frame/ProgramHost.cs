/*
 * Starts a service process with one played character, lets the program load its first scene
 * against it, and offers the steps that tests build on. The usual path is WaitForSignIn, SignIn,
 * then EnterTown or EnterField, which both go through ChooseCharacter. Most steps run frames until
 * a condition holds, since the answers come from another process. The Assert methods check input,
 * movement and the log, and Settle waits until a page has stopped changing.
 */
using System.Numerics;
using Engine.Backend.Null;
using Engine.UI;
using Game.Tests.World.Towns;
using Service.Tests;

namespace Game.Tests.Frame;

/// <summary>The program as it is shipped, without its window: begun by its first scene, beside the real service, with one character.</summary>
public abstract class ProgramHost : GameHost
{
    protected const string Account = "a";

    /// <summary>
    /// Outlives a single service process, so that the next one finds the saved accounts.
    /// </summary>
    private readonly string _serviceData = Directory.CreateTempSubdirectory("service").FullName;
    private readonly string[] _serviceOptions;

    protected ProgramHost(params string[] serviceOptions) : this(eCharacterClassType.Varnoth, serviceOptions) { }

    protected ProgramHost(eCharacterClassType type, params string[] serviceOptions) : base(ShippedContent)
    {
        // Has to be set before StartService, which reads it.
        _serviceOptions = serviceOptions;
        Service = StartService();
        // Playing once through the test client gives the account its character before the program
        // signs in.
        Await(TestClient.Play(Service, Account, type)).Dispose();
        // Asks the property on each call, so that the program finds the new address after
        // StartServiceAgain.
        DataManager.FindClientInfoURL = () => Service.ClientInfoUrl;
        QXLoginManager.enabled = true;
        Scenes.Load("Start");
        Frames(1);
        Global.LoginManager.SaveDevelopId(Account);
        Main.Instance.OnChangeScene(EUIScene.AppVerifying);
        // Tests judge only what is logged after the start.
        Logged.Clear();
    }

    internal ServiceProcess Service { get; private set; }

    /// <summary>
    /// Only for use once a character is in the world; before that there is no player to return.
    /// </summary>
    protected internal static Player Own => Level.Instance.CommanderMgr!.m_spPlayer!;

    /// <summary>
    /// The program is shut down while its service still runs, and the data folder goes last, when
    /// no service uses it any more. The static address is taken back so that it does not reach into
    /// other tests.
    /// </summary>
    public override void Dispose()
    {
        DataManager.FindClientInfoURL = null;
        base.Dispose();
        Service.Dispose();
        Directory.Delete(_serviceData, recursive: true);
    }

    /// <summary>At another address, with the accounts that it had saved.</summary>
    protected internal void StartServiceAgain(params string[] moreOptions)
    {
        // The old process has to end first, because both work on the same data folder.
        Service.Dispose();
        Service = StartService(moreOptions);
    }

    protected internal void WaitForSignIn() => Shown<UILoginPage>();

    protected internal void SignIn()
    {
        Press("BtnStart");
        // Who has not played here before chooses a server.
        FramesUntil(() => FindButton("BtnEnter") || FindButton("BtnRight"));
        // Which button is there depends on whether a server has to be chosen; BtnEnter goes first
        // if both are.
        Press(FindButton("BtnEnter") ? "BtnEnter" : "BtnRight");
    }

    protected void EnterTown()
    {
        ChooseCharacter();
        FramesUntil(() => OfflineLogin.IsInTown);
    }

    /// <summary>With a service whose new characters begin outside the town.</summary>
    protected void EnterField()
    {
        ChooseCharacter();
        FramesUntil(() => Level.Instance.Live() is { IsInBattle: true } && OwnPlayer.Current && !Global.IsTransitionScene && !Global.UIManager.IsLoadingProgress());
    }

    protected T Shown<T>() where T : Component
    {
        // A component found during a change of scene could belong to the scene that is leaving.
        FramesUntil(() => !Global.IsTransitionScene && Scenes.FindComponent<T>() != null);
        return Scenes.FindComponent<T>()!;
    }

    protected void Press(string button)
    {
        FramesUntil(() => FindButton(button) != null);
        // Calls the handler itself instead of sending a click, so a cover over the button would go
        // unnoticed. Whoever cares about that checks it separately.
        FindButton(button)!.OnClick.Invoke();
    }

    /// <summary>The keys move the character, and the camera goes with it.</summary>
    protected void AssertPlays()
    {
        var view = Camera.Main!.Transform.Position;
        AssertWalks();
        Assert.InRange(Vector3.Distance(view, Camera.Main.Transform.Position), 1, 10);
        AssertNothingWentWrong();
    }

    protected void AssertWalks()
    {
        AssertNothingCovers();
        var (window, place) = ((NullWindow)Host.Settings.Window, Own.Transform.Position);
        window.Press(Key.W);
        Frames(45);
        window.Release(Key.W);
        // Gives the character time to come to a halt before the distance is measured.
        Frames(45);
        Assert.InRange(Vector3.Distance(place, Own.Transform.Position), 2, 8);
    }

    /// <summary>What keeps the player's input back is gone.</summary>
    protected void AssertNothingCovers()
    {
        // Lets whatever is just closing or about to open get that far before the check.
        Frames(30);
        Assert.False(Global.UIManager.IsLoadingProgress() || Global.UIManager.IsNetworkCommunicationProgress() || Global.UIManager.HasMsgPopup);
    }

    /// <summary>
    /// Comparing joined texts instead of a count puts the messages themselves into the failure.
    /// </summary>
    protected void AssertNothingWentWrong() =>
        Assert.Equal("", string.Join('\n', Logged.Where(line => line.Kind is LogKind.Error or LogKind.Exception).Select(line => line.Text)));

    /// <summary>What a page shows once nothing moves any more and everything was answered.</summary>
    internal PageLook Settle(UIScene page)
    {
        // Two empty looks are equal, so at least three rounds are run before equality may end the
        // loop. After the third, the second look is compared with the third. Twelve rounds are the
        // limit, and then the last look is returned even if the page still changes.
        var (before, look) = (new PageLook(null), new PageLook(null));
        for (var i = 0; i < 12 && (i < 3 || !before.Equals(look)); i++)
        {
            Frames(25);
            // Frames pass faster than real time, and the service needs some real time to answer.
            Thread.Sleep(10);
            // Portraits are drawn one after the other.
            FramesUntil(() => !Global.UIManager.IsNetworkCommunicationProgress() && page.Live()?.Owner.GetComponentsInChildren<Transform>().Exists(static part => part.Name == "Loading") != true);
            before = look;
            // A page that has been closed meanwhile gives an empty look.
            look = new PageLook(page.Live());
        }
        return look;
    }

    protected internal void ChooseCharacter()
    {
        // The cover holds input back at first. Press would go through it, so its end is awaited
        // here.
        var cover = Shown<UICharacterSelectPage>().Transform.Find("Cover")!.GetComponent<Image>()!;
        FramesUntil(() => !cover.HitTarget);
        Press("BtnEnter");
    }

    /// <summary>
    /// The options of the test class come with every start, and those for a single restart go
    /// behind them.
    /// </summary>
    private ServiceProcess StartService(params string[] moreOptions) => new(_serviceData, ["--content", ShippedContent, .. _serviceOptions, .. moreOptions]);

    protected static Button? FindButton(string name) => Scenes.FindComponents<Button>().Find(button => button.Name == name);
}
