using System.Diagnostics;

namespace Engine;

public sealed partial class Host
{
    /// <summary>Raised after each frame, for those who measure.</summary>
    public event Action<FrameTime>? FrameEnded;

    /// <summary>Raised behind loading screens, once what nobody uses any more is freed: for who gives its memory back to the system.</summary>
    public event Action? Tidied;

    /// <summary>Runs one frame that spans so many ticks of 1/60 second.</summary>
    public void Tick(int ticks = 1)
    {
        var begin = Stopwatch.GetTimestamp();
        Clock.BeginFrame(ticks);
        Input.Read(Settings.Window);
        Signals.Read(Settings.Window);
        MainThread.Drain();

        for (var left = Clock.PhysicsTicks(ticks); left > 0; left--) PhysicsTick();

        Pointer.Deliver();
        Steps.RunFrame();

        Routines.Run(WaitKind.Frame);
        DelayedCalls.Run();
        Tweens.Advance();

        Animation.Advance();
        Timelines.Advance();

        Steps.RunLate();

        RemoveCondemned();
        Layout.Run();
        Drawing.Draw();
        Audio.Advance();

        Routines.Run(WaitKind.EndOfFrame);
        Preferences.EndFrame();
        var drawn = Stopwatch.GetTimestamp();
        Drawing.Present();
        FrameEnded?.Invoke(new FrameTime(Stopwatch.GetElapsedTime(begin), Stopwatch.GetElapsedTime(drawn)));
    }

    internal void EndTidying() => Tidied?.Invoke();

    private void PhysicsTick()
    {
        Clock.SetInPhysics(true);
        Steps.RunPhysics();
        Routines.Run(WaitKind.PhysicsTick);
        Physics.Tick();
        Flat.Tick();
        Clock.SetInPhysics(false);
    }

    private void RemoveCondemned()
    {
        // Last hooks may destroy more.
        for (var i = 0; i < Condemned.Count; i++) Condemned[i].Remove();
        Condemned.Clear();
    }
}
