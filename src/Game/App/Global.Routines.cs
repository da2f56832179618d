using System.Collections;

namespace Game;

public sealed partial class Global
{
    /// <summary>Who ran the routine that was started last through the root object.</summary>
    public static Component? RoutineOwner { get; set; }

    /// <summary>
    /// Runs a routine for those that are no components themselves, such as managers. Without an owner it outlives scenes. In tools,
    /// and before the first manager lives, it runs to its end inside this call.
    /// </summary>
    public static Routine? StartRoutine(IEnumerator routine, Component? owner = null)
    {
        ArgumentNullException.ThrowIfNull(routine);
        RoutineOwner = Host.GameRuns ? owner.Live() ?? GameManager?.Setting.Live() : null;
        if (RoutineOwner) return RoutineOwner.StartRoutine(routine);
        RunThrough(routine);
        return null;
    }

    public static new void StopRoutine(Routine? routine)
    {
        ArgumentNullException.ThrowIfNull(routine);
        routine.Stop();
    }

    public static void StopRoutine(IEnumerator routine, Component? owner = null)
    {
        ArgumentNullException.ThrowIfNull(routine);
        if (Host.GameRuns) (owner.Live() ?? GameManager?.Setting.Live())?.StopRoutine(routine);
    }

    private static void RunThrough(IEnumerator routine)
    {
        while (routine.MoveNext())
            if (routine.Current is IEnumerator inner) RunThrough(inner);
    }
}
