/*
 * Holds an owner's actions and drives them through running, pausing and updating. InitAction comes
 * first, since AddAction hands each new action the present owner. Starting and stopping pass
 * through Has, so a missing action, or one already in the wanted condition, is ignored. The
 * per-frame calls reach only actions that run unpaused, except AllUpdate, which reaches all.
 */
namespace Game;

/// <summary>The actions of an owner, one of each class.</summary>
public sealed class QXActionManager<T>
{
    private readonly List<QXAction<T>> qxActions = [];

    public T Owner { get; private set; } = default!;

    public void InitAction(T owner)
    {
        Owner = owner;
        qxActions.Clear();
    }

    public void DestroyAction()
    {
        foreach (var action in qxActions) action.DestroyState();
    }

    public K AddAction<K>() where K : QXAction<T>, new()
    {
        var action = new K();
        action.Init(this, Owner);
        // Not to be called from an action's callback inside one of the loops here: changing the
        // list makes its enumeration throw.
        qxActions.Add(action);
        return action;
    }

    /// <summary>The action of exactly this class.</summary>
    public QXAction<T>? FindAction<K>() where K : QXAction<T> => qxActions.Find(static action => action.GetType() == typeof(K));

    public void RunAction<K>() where K : QXAction<T> => RunAction(FindAction<K>());

    public void RunAction(QXAction<T>? runAction)
    {
        if (!Has(runAction, isRunning: false)) return;
        // Set before the callback, so the action can already stop itself while entering.
        runAction!.IsRunning = true;
        runAction.OnEnterAcion();
    }

    public void StopAction<K>() where K : QXAction<T> => StopAction(FindAction<K>());

    /// <summary>Ends an action together with its pauses.</summary>
    public void StopAction(QXAction<T>? stopAction)
    {
        if (!Has(stopAction, isRunning: true)) return;
        stopAction!.IsRunning = false;
        stopAction.OnExitAction();
        // Clears the count without OnResumeAction, so an action stopped while paused starts its
        // next run unpaused.
        stopAction.ResetPause();
    }

    public void StopActionByTag(int tagValue)
    {
        foreach (var action in qxActions)
            if (action.ActionTag.Contains(tagValue)) StopAction(action);
    }

    public void PauseTag(int pauseTag)
    {
        // Pauses add up: after two matching pauses, one resume leaves the count at 1 and the
        // action still held.
        foreach (var action in qxActions)
            if (action.IsRunning && action.ActionTag.Contains(pauseTag)) action.PauseRefCount();
    }

    public void ResumeTag(int pauseTag)
    {
        foreach (var action in qxActions)
            if (action.IsRunning && action.ActionTag.Contains(pauseTag)) action.ResumeRefCount();
    }

    public void AllUpdate()
    {
        foreach (var action in qxActions) action.OnCheckUpdate();
    }

    public void Update()
    {
        foreach (var action in qxActions)
            if (action.IsUpdateAction()) action.OnUpdate();
    }

    public void LateUpdate()
    {
        foreach (var action in qxActions)
            if (action.IsUpdateAction()) action.OnLateUpdate();
    }

    public void FixedUpdate()
    {
        foreach (var action in qxActions)
            if (action.IsUpdateAction()) action.OnFixedUpdate();
    }

    /// <summary>
    /// Matches by exact class and reads IsRunning from the listed action, not from the one passed
    /// in.
    /// </summary>
    private bool Has(QXAction<T>? wanted, bool isRunning) =>
        wanted is not null && qxActions.Exists(action => action.GetType() == wanted.GetType() && action.IsRunning == isRunning);
}
