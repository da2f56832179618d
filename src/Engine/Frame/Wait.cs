namespace Engine;

/// <summary>What a routine may yield to go on later.</summary>
public abstract class Wait
{
    public static readonly Wait NextPhysicsTick = new At(WaitKind.PhysicsTick);

    /// <summary>After drawing, so that what was changed before is on the screen.</summary>
    public static readonly Wait EndOfFrame = new At(WaitKind.EndOfFrame);

    internal virtual WaitKind Kind => WaitKind.Frame;

    /// <summary>Scaled seconds; 0 means the next frame.</summary>
    public static Wait Seconds(float seconds) => new ForSeconds(seconds);

    public static Wait RealSeconds(float seconds) => new ForRealSeconds(seconds);

    public static Wait Until(Func<bool> condition) => new ForCondition(condition);

    public static Wait While(Func<bool> condition) => new ForCondition(() => !condition());

    internal virtual IWaitable? Begin() => null;

    private sealed class At(WaitKind kind) : Wait
    {
        internal override WaitKind Kind => kind;
    }

    private sealed class ForSeconds(float seconds) : Wait, IWaitable
    {
        private readonly double _end = Clock.GameTime + seconds;

        public bool Done => Clock.GameTime >= _end;

        internal override IWaitable Begin() => this;
    }

    private sealed class ForRealSeconds(float seconds) : Wait, IWaitable
    {
        private readonly double _end = Clock.UnscaledTime + seconds;

        public bool Done => Clock.UnscaledTime >= _end;

        internal override IWaitable Begin() => this;
    }

    private sealed class ForCondition(Func<bool> condition) : Wait, IWaitable
    {
        public bool Done => condition();

        internal override IWaitable Begin() => this;
    }

    internal sealed class ForTask(Task task) : IWaitable
    {
        public bool Done => task.IsCompleted;
    }
}
