namespace Engine;

/// <summary>Scaled seconds for a routine that never ends: the one wait is set anew each time, and nothing is allocated.</summary>
public sealed class Delay : Wait
{
    private float _seconds;

    /// <summary>To be yielded at once.</summary>
    public Wait For(float seconds)
    {
        _seconds = seconds;
        return this;
    }

    internal override double Begin() => Clock.GameTime + _seconds;

    internal override bool IsOver(double end) => Clock.Reached(Clock.GameTime, end);
}
