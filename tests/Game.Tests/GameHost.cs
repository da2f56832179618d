using System.Collections;
using System.Runtime.CompilerServices;

namespace Game.Tests;

/// <summary>The whole client without a window, for one test: the root object with its managers; frames run when the test says so.</summary>
public abstract class GameHost : IDisposable
{
    /// <summary>The content as players get it.</summary>
    protected static readonly string ShippedContent = Path.Combine(AppContext.BaseDirectory, "../../../content");

    /// <summary>A test whose constructor fails is never disposed of; without this, all tests after it would fail, too.</summary>
    private static Host? s_leftBehind;

    /// <summary>No test does without frames for as long.</summary>
    private static readonly TimeSpan s_rest = TimeSpan.FromMinutes(1);

    private readonly string _dataFolder = Directory.CreateTempSubdirectory("game-test-").FullName;
    private readonly Timer _afterwards;
    private long _lastFrame;

    protected GameHost(string contentFolder = "")
    {
        // Connections that earlier tests broke off report themselves when they are collected; no test should hear of another's.
        GC.Collect();
        GC.WaitForPendingFinalizers();
        s_leftBehind?.Dispose();
        s_leftBehind = Host = new Host(new HostSettings { ContentFolder = contentFolder, DataFolder = _dataFolder });
        // They would cover what a test presses.
        Preferences.SetInt(TutorialInfoManager.PreferencesKey, 0);
        Preferences.SetInt(QXQuestManager.OpeningKey, 0);
        Preferences.SetInt(EventRewardInfoManager.NoticeKey, 0);
        // So would the resting screen: while a test waits for a busy service, minutes pass in the game, and the next test counts on.
        Preferences.SetInt("GamePlay_BatterySavingMode", 3);
        Log.Message += Hear;
        QXLoginManager.enabled = false;
        var root = new SceneObject("Global");
        root.AddComponent<AdjustManagerSetting>();
        root.AddComponent<CaptchaManagerSetting>();
        root.AddComponent<EnvironmentSettingManagerSetting>();
        root.AddComponent<Global>();
        // As after a sign-in: no server has told the time yet.
        NetworkDevice.SetNow(DateTime.UtcNow);
        _afterwards = new Timer(_ => FinishWhatGoesOn(), null, s_rest, s_rest);
    }

    protected internal Host Host { get; }

    protected string DataFolder => _dataFolder;

    /// <summary>What the log was told since the start, without information.</summary>
    protected internal List<(LogKind Kind, string Text)> Logged { get; } = [];

    protected internal void Frames(int count)
    {
        LeaveRunnerContext();
        for (var i = 0; i < count; i++) Host.Tick();
    }

    /// <summary>Runs frames until something that goes on beside them has happened.</summary>
    protected internal void FramesUntil(Func<bool> condition)
    {
        LeaveRunnerContext();
        var end = DateTime.UtcNow.AddMinutes(2);
        while (!condition() && DateTime.UtcNow < end)
        {
            Host.Tick();
            Thread.Sleep(1);
        }
        Assert.True(condition(), $"It did not happen in time. {Situation()}");
    }

    /// <summary>What a test that waited in vain would see.</summary>
    private string Situation()
    {
        var windows = string.Join(", ", Scenes.FindComponents<UIWidget>().Select(static window => window.GetType().Name));
        var place = Level.Instance.Live() is { } level ? level.GetType().Name : "no place";
        var waiting = Global.IsTransitionScene ? ", on the way" : Global.UIManager.Live()?.IsLoadingProgress() == true ? ", loading" : "";
        return $"In {place}{waiting}. Open: {windows}. Logged last: {string.Join("; ", Logged.TakeLast(3).Select(static entry => entry.Text))}";
    }

    protected internal void Await(Task task)
    {
        FramesUntil(() => task.IsCompleted);
        task.GetAwaiter().GetResult();
    }

    protected internal T Await<T>(Task<T> task)
    {
        Await((Task)task);
        return task.Result;
    }

    /// <summary>Runs a routine to its end.</summary>
    protected void Finish(IEnumerator steps)
    {
        LeaveRunnerContext();
        var routine = Global.StartRoutine(steps)!;
        FramesUntil(() => routine.Done);
    }

    public virtual void Dispose()
    {
        Log.Message -= Hear;
        _afterwards.Dispose();
        Host.Dispose();
        s_leftBehind = null;
        Directory.Delete(_dataFolder, recursive: true);
        GC.SuppressFinalize(this);
    }

    /// <summary>The test runner waits for whatever is posted through the context that it puts around a test, and nobody would carry it out.</summary>
    private void LeaveRunnerContext() => SynchronizationContext.SetSynchronizationContext(Host.MainThread);

    /// <summary>The test runner also waits for what a test began before its first frame and left behind at its end.</summary>
    private void FinishWhatGoesOn()
    {
        if (Clock.FrameNumber == _lastFrame) Drain(Host.MainThread);
        _lastFrame = Clock.FrameNumber;
    }

    [UnsafeAccessor(UnsafeAccessorKind.Method)]
    private static extern void Drain(MainThread thread);

    private void Hear(LogKind kind, string text, string origin)
    {
        if (kind != LogKind.Info) Logged.Add((kind, text));
    }
}
