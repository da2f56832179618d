using Engine;
using Engine.Backend.Null;
using Engine.UI;
using Gallery;
using Game;
using Service.Tests;
using ZozivuVIR;

namespace Bench.Fight;

// How the program comes to where the fight is.
internal sealed partial class Champion
{
    /// <summary>The service takes this one for a game master, who may call monsters.</summary>
    private const string Account = "master";

    private const double SecondsOfGreeting = 6;

    private readonly string _data = Directory.CreateTempSubdirectory("duels-bench-").FullName;
    private readonly ServiceProcess _service;
    private readonly Host _host;

    /// <param name="quest">The one that the story has come to.</param>
    /// <param name="level">At least this, and that of the quest.</param>
    /// <param name="before">What the character does before its player comes.</param>
    public Champion(eCharacterClassType type, int quest, int level, Func<ServiceProcess, TestClient, Task> before)
    {
        _service = new ServiceProcess(_data, "--content", Options.Content, "--quest", $"{quest}", "--level", $"{level}");
        DispatchLoop.Run(async () =>
        {
            using var player = await TestClient.Play(_service, Account, type);
            await before(_service, player);
            // Where it is now is kept when it leaves.
            await Task.Delay(500);
        });
        _host = new Host(new HostSettings { ContentFolder = Options.Content, DataFolder = Path.Combine(_data, "client") });
        foreach (var key in (string[])[TutorialInfoManager.PreferencesKey, QXQuestManager.OpeningKey, EventRewardInfoManager.NoticeKey]) Preferences.SetInt(key, 0);
        DataManager.FindClientInfoURL = () => _service.ClientInfoUrl;
        Scenes.Load("Start");
        _host.Run(1);
        Global.LoginManager.SaveDevelopId(Account);
        Main.Instance.OnChangeScene(EUIScene.AppVerifying);
        ComeIn();
        // As on a weak machine: several fights go on beside each other.
        Clock.TargetFrameRate = 20;
    }

    private static bool IsThere => Own && !Global.IsTransitionScene && !Global.UIManager.IsLoadingProgress();

    public void Dispose()
    {
        DataManager.FindClientInfoURL = null;
        _host.Dispose();
        _service.Dispose();
        Directory.Delete(_data, recursive: true);
    }

    private void ComeIn()
    {
        Press("BtnStart");
        RunUntil(static () => Find("BtnEnter") || Find("BtnRight"));
        Press(Find("BtnEnter") ? "BtnEnter" : "BtnRight");
        RunUntil(static () => !Global.IsTransitionScene && Scenes.FindComponent<UICharacterSelectPage>());
        var cover = Scenes.FindComponent<UICharacterSelectPage>()!.Transform.Find("Cover")!.GetComponent<Image>()!;
        RunUntil(() => !cover.HitTarget);
        Press("BtnEnter");
        RunUntil(static () => Level.Instance.Live()?.BaseGameMgr && IsThere);
        HearOut();
    }

    /// <summary>Whoever comes to a new chapter is told something first, and nobody fights meanwhile.</summary>
    private void HearOut()
    {
        var (window, end) = ((NullWindow)_host.Settings.Window, Clock.UnscaledTime + SecondsOfGreeting);
        RunUntil(() =>
        {
            if (Global.UIManager.IsWorldInFront) return Clock.UnscaledTime > end;
            window.Press(Key.Space);
            _host.Run(1);
            window.Release(Key.Space);
            return false;
        });
    }

    private void Press(string button)
    {
        RunUntil(() => Find(button));
        Find(button)!.OnClick.Invoke();
    }

    private static Button? Find(string name) => Scenes.FindComponents<Button>().Find(button => button.Name == name);

    /// <summary>At the pace at which the game runs, since the service has a clock of its own.</summary>
    private void RunUntil(Func<bool> condition)
    {
        while (!condition()) _host.Run(1);
    }

    private void Await(Task task)
    {
        RunUntil(() => task.IsCompleted);
        task.GetAwaiter().GetResult();
    }
}
