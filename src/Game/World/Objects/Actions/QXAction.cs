namespace Game;

/// <summary>Something that its owner can do, for a time that others may interrupt by tag. Pauses are counted.</summary>
public abstract class QXAction<T>
{
    protected QXActionManager<T> actionMgr = null!;
    private int pauseRefCount;

    public T Owner { get; private set; } = default!;

    public bool IsRunning { get; set; }

    /// <summary>Marks by which the action is stopped, paused and resumed together with others.</summary>
    public int[] ActionTag { get; protected init; } = [];

    public void Init(QXActionManager<T> manager, T owner)
    {
        (actionMgr, Owner, pauseRefCount) = (manager, owner, 0);
        InitState();
    }

    public bool IsUpdateAction() => IsRunning && pauseRefCount == 0;

    public void PauseRefCount()
    {
        if (pauseRefCount == 0) OnPauseAction();
        pauseRefCount++;
    }

    public void ResumeRefCount()
    {
        if (pauseRefCount == 0)
        {
            Log.Warning($"Wrong Match Resume {this} {Owner}");
            return;
        }
        pauseRefCount--;
        if (pauseRefCount == 0) OnResumeAction();
    }

    /// <summary>Drops all pauses and tells nobody.</summary>
    public void ResetPause() => pauseRefCount = 0;

    public void RunAction() => actionMgr.RunAction(this);

    public void StopAction() => actionMgr.StopAction(this);

    public QXAction<T>? FindAction<K>() where K : QXAction<T> => actionMgr.FindAction<K>();

    public void RunAction<K>() where K : QXAction<T> => actionMgr.RunAction<K>();

    public void StopAction<K>() where K : QXAction<T> => actionMgr.StopAction<K>();

    public void PauseTag(int pauseTag) => actionMgr.PauseTag(pauseTag);

    public void ResumeTag(int pauseTag) => actionMgr.ResumeTag(pauseTag);

    public virtual void InitState() { }

    public virtual void DestroyState() { }

    public virtual void OnPauseAction() { }

    public virtual void OnResumeAction() { }

    /// <summary>Called with every <see cref="QXActionManager{T}.AllUpdate"/>, whether the action runs or not.</summary>
    public virtual void OnCheckUpdate() { }

    public virtual void OnUpdate() { }

    public virtual void OnLateUpdate() { }

    public virtual void OnFixedUpdate() { }

    public virtual void OnEnterAcion() { }

    public virtual void OnExitAction() { }
}
