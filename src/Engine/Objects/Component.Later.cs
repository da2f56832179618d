using System.Collections;

namespace Engine;

public abstract partial class Component
{
    /// <summary>Runs the first step inside this call. The routine ends when the object is deactivated or destroyed.</summary>
    /// <param name="waitsWhileHidden">
    /// Goes on, or begins, when the object is active again: for whatever lets the player go at its end, or tells him what he got.
    /// </param>
    public Routine? StartRoutine(IEnumerator steps, bool waitsWhileHidden = false) => Host.Current.Routines.Start(this, steps, waitsWhileHidden);

    public void StopRoutine(Routine? routine) => routine?.Stop();

    public void StopRoutine(IEnumerator steps) => Host.Current.Routines.Stop(this, steps);

    public void StopAllRoutines() => Host.Current.Routines.StopAll(this);

    /// <summary>
    /// Calls a method without parameters after scaled seconds: <c>CallLater(nameof(Hide), 3)</c>. The call waits on while the
    /// object is hidden and is dropped with the component.
    /// </summary>
    public void CallLater(string method, float seconds) => Host.Current.DelayedCalls.Add(this, method, seconds);

    /// <summary>Drops all waiting calls of one method.</summary>
    public void CancelCall(string method) => Host.Current.DelayedCalls.Cancel(this, method);

    public void CancelCalls() => Host.Current.DelayedCalls.CancelAll(this);
}
