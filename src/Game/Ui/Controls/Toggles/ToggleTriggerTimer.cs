using System.Collections;

namespace Game;

/// <summary>Carries out one set of operations and another in turns for as long as it is active.</summary>
[Waiting("For screens; none needs it yet.")]
public sealed partial class ToggleTriggerTimer : Component
{
    /// <summary>Seconds that pass after <see cref="TurnOnTarget"/>.</summary>
    public float ON_Duration;
    public float OFF_Duration;
    public Operate? TurnOnTarget;
    public Operate? TurnOffTarget;

    private Status _status = Status.OFF;

    public enum Status
    {
        ON = 0,
        OFF = 1,
    }

    protected override void OnEnabled() => StartRoutine(TakeTurns());

    protected override void OnDisabled()
    {
        StopAllRoutines();
        _status = Status.OFF;
    }

    private IEnumerator TakeTurns()
    {
        while (true)
        {
            _status = _status == Status.ON ? Status.OFF : Status.ON;
            var isOn = _status == Status.ON;
            if ((isOn ? TurnOnTarget : TurnOffTarget).Live() is { } target) target.Do(null, null, false);
            yield return Wait.Seconds(isOn ? ON_Duration : OFF_Duration);
        }
    }
}
