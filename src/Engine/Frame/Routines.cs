using System.Collections;

namespace Engine;

/// <summary>All running routines, in the order in which they were started.</summary>
internal sealed class Routines
{
    private readonly List<Routine> _routines = [];

    /// <summary>Runs the first step at once, or when the owner is shown; null when that is not awaited, or in a tool.</summary>
    public Routine? Start(Component owner, IEnumerator steps, bool waitsWhileHidden)
    {
        if (!Host.GameRuns) return null;
        if (!owner || !waitsWhileHidden && !owner.Owner.Active)
        {
            Log.Warning($"{steps} was not started: {owner} is not active.");
            return null;
        }
        var routine = new Routine(owner, steps, waitsWhileHidden);
        _routines.Add(routine);
        owner.Owner.HasRoutines = true;
        if (owner.Owner.Active) routine.Begin();
        return routine;
    }

    public void Stop(Component owner, IEnumerator steps)
    {
        foreach (var routine in _routines)
            if (ReferenceEquals(routine.Owner, owner) && routine.Runs(steps)) routine.Stop();
    }

    public void StopAll(Component owner)
    {
        foreach (var routine in _routines)
            if (ReferenceEquals(routine.Owner, owner)) routine.Stop();
    }

    public void Hide(SceneObject owner)
    {
        foreach (var routine in _routines)
            if (!routine.Done && ReferenceEquals(routine.Owner.Owner, owner)) routine.Hide();
    }

    /// <summary>
    /// Advances what waits for this point; what is started meanwhile had its first step already. Whoever was destroyed in this frame takes no
    /// further step: nothing of what it knows is there any more.
    /// </summary>
    public void Run(WaitKind point)
    {
        var count = _routines.Count;
        for (var i = 0; i < count; i++)
            if (_routines[i].WaitsFor == point && _routines[i].Owner) _routines[i].Advance();
        _routines.RemoveAll(static routine => routine.Done);
    }
}
