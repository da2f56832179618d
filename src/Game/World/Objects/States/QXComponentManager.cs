namespace Game;

/// <summary>
/// The states of a character. Any number run side by side, and others ask for them by their bits. One of them may be the present
/// action, which a stronger state keeps others from becoming.
/// </summary>
public sealed partial class QXComponentManager
{
    private const int KnockbackPriority = 3;

    /// <summary>At most one of each class, in the order in which they were added.</summary>
    private readonly List<QXComponent> _states = [];

    /// <summary>In the order in which they began.</summary>
    private readonly List<QXComponent> _runningComponents = [];

    /// <summary>The bits of the running states. They are not counted: of two that share one, the first to end clears it.</summary>
    private int stackState;
    private QXComponent? _currentAction;

    /// <summary>While false, no state is updated.</summary>
    public bool IsEnable { get; set; } = true;

    public Commander? ownCharacter { get; private set; }

    public void InitManager(Commander character) => ownCharacter = character;

    /// <summary>Adds a state; of each class there is one.</summary>
    public T AddQXComponent<T>() where T : QXComponent, new()
    {
        if (Find<T>() is { } present) return present;
        var component = new T { BaseOwner = ownCharacter, ComponentManager = this };
        _states.Add(component);
        component.OnAdd();
        return component;
    }

    public void RemoveQXComponent<T>() where T : QXComponent => RemoveQXComponent(Find<T>());

    /// <summary>Takes a state away as it is. Whoever wants its run to end properly calls <see cref="QXComponent.RemoveProcess"/>.</summary>
    public void RemoveQXComponent(QXComponent? process)
    {
        if (process is null) return;
        RemoveProcessInvoke(process);
        _runningComponents.Remove(process);
        _states.Remove(process);
        process.OnRemove();
    }

    public T? Find<T>() where T : QXComponent => FirstOf<T>(_states);

    public QXComponent? Find(QXComponent component) => _states.Contains(component) ? component : null;

    /// <summary>As <see cref="Find{T}"/>, among those that run.</summary>
    public T? FindinList<T>() where T : QXComponent => FirstOf<T>(_runningComponents);

    public QXComponent? FindinList(QXComponent component) => _runningComponents.Contains(component) ? component : null;

    /// <summary>Lets a state run, whatever else does.</summary>
    public void Process(QXComponent component)
    {
        if (!_states.Contains(component))
        {
            Log.Error("There is no Process. " + component.GetType().Name);
            return;
        }
        if (!component.IsActiveProcess || _runningComponents.Contains(component)) return;
        _runningComponents.Add(component);
        stackState |= component.StateID;
        component.OnEnterProcess();
    }

    public void ExitProcess(QXComponent process)
    {
        if (!_runningComponents.Remove(process)) return;
        stackState &= ~process.StateID;
        process.OnExitProcess();
        if (_currentAction == process) _currentAction = null;
    }

    public void ActiveProcess(QXComponent process, bool isActive) => process.IsActiveProcess = isActive;

    /// <summary>Whether any of the given states runs.</summary>
    public bool IsOnState(int stateIndex) => (stackState & stateIndex) != 0;

    public bool IsOnState(QXComponent process) => _runningComponents.Contains(process);

    /// <summary>Whether nothing stronger runs. Equals do not hinder each other, except that nobody is knocked back twice.</summary>
    public bool IsEnableAction(QXComponent action)
    {
        var isKnockedBack = IsOnState(QXComponent.KnockbackState) && action.PriorityID == KnockbackPriority;
        foreach (var running in _runningComponents)
        {
            if (running.PriorityID < action.PriorityID) return false;
            if (isKnockedBack && running.PriorityID == KnockbackPriority) return false;
        }
        return true;
    }

    /// <summary>Makes a state the present action in place of the last one, which ends. The caller then lets it run.</summary>
    public bool SetAction(QXComponent action)
    {
        if (!IsEnableAction(action)) return false;
        if (_currentAction is not null) ExitProcess(_currentAction);
        _currentAction = action;
        return true;
    }

    // States begin and end others while they are updated: who begins is still updated in the same pass.

    public void Start()
    {
        if (!IsEnable) return;
        for (var i = 0; i < _states.Count; i++) _states[i].Start();
    }

    public void Update()
    {
        if (!IsEnable) return;
        UpdateTimer(Clock.Delta);
        for (var i = 0; i < _runningComponents.Count; i++) _runningComponents[i].Update(Clock.Delta);
    }

    public void LastUpdate()
    {
        if (!IsEnable) return;
        for (var i = 0; i < _runningComponents.Count; i++) _runningComponents[i].LateUpdate(Clock.Delta);
    }

    public void FixedUpdate()
    {
        if (!IsEnable) return;
        for (var i = 0; i < _runningComponents.Count; i++) _runningComponents[i].FixedUpdate(Clock.TickSeconds);
    }

    public void OnDestroy()
    {
        for (var i = 0; i < _states.Count; i++) _states[i].OnDestroy();
        _states.Clear();
    }

    private static T? FirstOf<T>(List<QXComponent> components) where T : QXComponent
    {
        foreach (var component in components)
            if (component is T found) return found;
        return null;
    }
}
