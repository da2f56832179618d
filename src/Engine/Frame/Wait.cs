namespace Engine;

/// <summary>What a routine may yield to go on later. One wait may be kept and yielded again, by many routines.</summary>
public abstract class Wait
{
    public static readonly Wait NextPhysicsTick = new At(WaitKind.PhysicsTick);

    /// <summary>After drawing, so that what was changed before is on the screen.</summary>
    public static readonly Wait EndOfFrame = new At(WaitKind.EndOfFrame);

    internal virtual WaitKind Kind => WaitKind.Frame;

    /// <summary>Scaled seconds; 0 means the next frame.</summary>
    public static Wait Seconds(float seconds) => new Delay().For(seconds);

    public static Wait RealSeconds(float seconds) => new ForRealSeconds(seconds);

    /// <summary>Asks once a frame, first in the next one.</summary>
    public static Wait Until(Func<bool> condition) => new ForCondition(condition);

    public static Wait While(Func<bool> condition) => new ForCondition(() => !condition());

    /// <summary>The time that the routine keeps for <see cref="IsOver"/>.</summary>
    internal virtual double Begin() => 0;

    internal virtual bool IsOver(double end) => true;

    private sealed class At(WaitKind kind) : Wait
    {
        internal override WaitKind Kind => kind;
    }

    private sealed class ForRealSeconds(float seconds) : Wait
    {
        internal override double Begin() => Clock.UnscaledTime + seconds;

        internal override bool IsOver(double end) => Clock.Reached(Clock.UnscaledTime, end);
    }

    private sealed class ForCondition(Func<bool> condition) : Wait
    {
        internal override bool IsOver(double end) => condition();
    }
}
