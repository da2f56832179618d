using System.Collections;
using System.Diagnostics;
using UIExtension;

namespace Game;

/// <summary>Reads all tables, a step a frame, while the screen shows how far it is.</summary>
public sealed class LoginTask_ReadTables : LoginTask
{
    /// <summary>A step that takes longer goes on beside the frames.</summary>
    private const int MillisecondsInFrame = 8;

    /// <summary>Milliseconds from which on the bar is seen to stand still.</summary>
    private const int LongFrame = 50;

    private readonly ReadTableList _list = new();

    public static event Action? OnReadTablesStart;

    /// <summary>From 0 to below 1.</summary>
    public static event Action<float>? OnReadTablesProgress;

    public override LoginSequence sequence => LoginSequence.ReadTables;

    public override void Run()
    {
        base.Run();
        _list.Clear();
        Global.DataManager.ReadTables(_list);
        _list.Add("Init MessageTables", TextExtension.InitMessageTables);
        _list.Add("InitLogin", Global.UIManager.InitLogin);
        _list.Add("InitFallbackFont", Global.UIManager.InitFallbackFont);
        _list.Add("InitPreloadWidget", Global.UIManager.InitPreloadWidget);
        Global.StartRoutine(Load());
    }

    private IEnumerator Load()
    {
        OnReadTablesStart?.Invoke();
        var failed = new List<string>();
        for (var i = 0; i < _list.Count; i++)
        {
            OnReadTablesProgress?.Invoke((float)i / _list.Count);
            yield return Wait.EndOfFrame;
            var begin = Stopwatch.GetTimestamp();
            var step = Start(_list[i]);
            if (Stopwatch.GetElapsedTime(begin).TotalMilliseconds is var held and > LongFrame) Log.Info($"{_list[i].Name} held a frame up for {held:0} ms.");
            while (!step.IsCompleted) yield return Wait.EndOfFrame;
            if (step.IsFaulted) failed.Add(_list[i].Name);
        }
        if (failed.Count == 0) status = LoginTaskStatus.Succeeded;
        else yield return TellAndQuit(failed);
    }

    private static Task Start(ReadTableInfo step)
    {
        try
        {
            if (step.Begin is { } begin)
            {
                var rest = Task.Run(begin());
                ((IAsyncResult)rest).AsyncWaitHandle.WaitOne(MillisecondsInFrame);
                return rest;
            }
            if (!step.Action()) Log.Error($"The login load lacks what \"{step.Name}\" needs.");
            return Task.CompletedTask;
        }
        catch (Exception error)
        {
            Log.Exception(error, step.Name);
            return Task.FromException(error);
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
