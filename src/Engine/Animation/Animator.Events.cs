namespace Engine;

public sealed partial class Animator
{
    /// <summary>False keeps the states' tables of events silent.</summary>
    public bool FiresEvents { get; set; } = true;

    /// <summary>Fires what the state reached since the last frame.</summary>
    internal void FireEvents(in StateRun run)
    {
        var events = run.State!.Events;
        if (events.Length == 0 || !FiresEvents || run.Time <= run.Before) return;
        foreach (var one in events)
        {
            var at = one.Time / run.Length;
            // In a looping state the event lies in every pass.
            if (run.Loops) at += (float)Math.Ceiling(run.Before - at);
            if (at >= run.Before && at < run.Time) Fire(one, switchesOnly: false);
        }
    }

    /// <summary>A state that is entered late finds its objects as if it had played from the beginning.</summary>
    internal void CatchUpEvents(in StateRun run)
    {
        if (!FiresEvents || run.Time <= 0) return;
        foreach (var one in run.State!.Events)
            if (one.Time / run.Length < run.Time) Fire(one, switchesOnly: true);
    }

    private void Fire(StateEvent one, bool switchesOnly)
    {
        var target = one.Target.Length == 0 ? Transform : Transform.Find(one.Target);
        if (target == null) return;
        if (one.Active is { } active) target.Owner.SetActive(active);
        if (one.Method.Length > 0 && !switchesOnly) Call(target.Owner, one.Method);
    }

    private static void Call(SceneObject target, string method)
    {
        // The method may change the object's components.
        for (var i = 0; i < target.Components.Count; i++)
        {
            try
            {
                if (target.Components[i].CallByName(method, null)) return;
            }
            catch (Exception error)
            {
                Log.Exception(error, target);
                return;
            }
        }
        Log.Warning($"{target.Name} has no method {method} for its animation to call.");
    }
}
