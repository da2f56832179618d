using System.Collections;
using System.Diagnostics;
using System.Runtime;
using UIExtension;

namespace Game;

/// <summary>
/// Reads all tables while the screen shows how far it is. The files are read on another thread; of what is left, a frame takes as much as
/// fits into it.
/// </summary>
public sealed class LoginTask_ReadTables : LoginTask
{
    private static readonly TimeSpan s_shareOfFrame = TimeSpan.FromMilliseconds(4);

    private readonly ReadTableList _list = new();

    /// <summary>The steps that were begun, in the order of the list.</summary>
    private readonly List<Task> _begun = [];

    public static event Action? OnReadTablesStart;

    /// <summary>From 0 to below 1.</summary>
    public static event Action<float>? OnReadTablesProgress;

    public override LoginSequence sequence => LoginSequence.ReadTables;

    public override void Run()
    {
        base.Run();
        _list.Clear();
        _begun.Clear();
        Global.DataManager.ReadTables(_list);
        _list.Add("Init MessageTables", TextExtension.InitMessageTables);
        _list.Add("InitLogin", Global.UIManager.InitLogin);
        _list.Add(new ReadTableInfo("InitFallbackFont", Global.UIManager.InitFallbackFont) { Ahead = UIManager.LoadFontsAhead() });
        Global.UIManager.AddWidgets(_list);
        Global.StartRoutine(Load());
    }

    private IEnumerator Load()
    {
        OnReadTablesStart?.Invoke();
        yield return null;
        // Looking through all memory would stop frames for nothing: what is read here stays.
        GCSettings.LatencyMode = GCLatencyMode.LowLatency;
        try
        {
            var since = Stopwatch.GetTimestamp();
            foreach (var awaited in Pieces())
            {
                if (awaited is null or Task { IsCompleted: true } && Stopwatch.GetElapsedTime(since) < s_shareOfFrame) continue;
                yield return awaited;
                since = Stopwatch.GetTimestamp();
            }
        }
        finally
        {
            GCSettings.LatencyMode = GCLatencyMode.Interactive;
        }
        var failed = Enumerable.Range(0, _list.Count).Where(i => _begun[i].IsFaulted).Select(i => _list[i].Name).ToList();
        if (failed.Count == 0) status = LoginTaskStatus.Succeeded;
        else yield return TellAndQuit(failed);
    }

    /// <summary>Works through the list, and gives after each piece of work what must end before the next, if anything.</summary>
    private IEnumerable<object?> Pieces()
    {
        for (var i = 0; i < _list.Count; i++)
        {
            OnReadTablesProgress?.Invoke((float)i / _list.Count);
            foreach (var awaited in _list[i].Ahead) yield return awaited;
            // The other thread gets all that it can do in a row, so that it never waits for a frame.
            while (_begun.Count == i || _begun.Count < _list.Count && _list[_begun.Count].Begin != null)
            {
                _begun.Add(Begin(_list[_begun.Count], _begun.LastOrDefault(Task.CompletedTask)));
                yield return null;
            }
            yield return _begun[i];
        }
    }

    private static Task Begin(ReadTableInfo step, Task before)
    {
        try
        {
            if (step.Begin?.Invoke() is { } rest) return before.ContinueWith(_ => rest(), TaskScheduler.Default);
            if (!step.Action()) Log.Error($"The login load lacks what \"{step.Name}\" needs.");
            return Task.CompletedTask;
        }
        catch (Exception error)
        {
            Log.Exception(error, step.Name);
            return before.ContinueWith(_ => throw error, TaskScheduler.Default);
        }
    }

    /// <summary>Names each failed step; a game without its tables cannot go on.</summary>
    private static IEnumerator TellAndQuit(List<string> failed)
    {
        foreach (var step in failed)
        {
            var isConfirmed = false;
            SystemMessage.Show(step, () => isConfirmed = true);
            while (!isConfirmed) yield return Wait.NextPhysicsTick;
        }
        Host.Current.Quit();
    }
}
