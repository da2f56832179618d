using System.Diagnostics;

namespace Engine;

public sealed partial class Host
{
    /// <summary>Raised after each frame, for those who measure.</summary>
    public event Action<FrameTime>? FrameEnded;

    /// <summary>Raised by <see cref="Tidy"/>.</summary>
    public event Action? Tidied;

    /// <summary>Something large is gone, and some milliseconds are not noticed now: whoever holds memory that nobody uses may give it back.</summary>
    public void Tidy() => Tidied?.Invoke();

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
        FrameEnded?.Invoke(new FrameTime(_finishing + Stopwatch.GetElapsedTime(begin), _finishing + _showing + Stopwatch.GetElapsedTime(drawn)));
        _finishing = TimeSpan.Zero;
    }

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
