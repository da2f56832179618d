using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>
/// A part of a scene object's behaviour. Order of a life: created, enabled (both inside the call that adds or copies), started
/// before the first step of any kind, the steps, disabled, destroyed. A hook that a class does not override costs nothing.
/// </summary>
public abstract partial class Component : EngineObject
{
    private SceneObject? _owner;
    private bool _enabled = true;
    private bool _created;
    private bool _running;
    private bool _removing;

    protected Component()
    {
        Kind = ComponentKind.Of(GetType());
        Hooks = Kind.Hooks;
        Awaited = Hooks & (Hook.Started | Hook.Steps);
    }

    public SceneObject Owner => _owner ?? GoneException.Throw<SceneObject>(this);

    public Transform Transform => Owner.Transform;

    public override string Name
    {
        get => Owner.Name;
        set => Owner.Name = value;
    }

    /// <summary>A disabled component gets no steps, but look-ups find it and it still hears contacts.</summary>
    public bool Enabled
    {
        get => _enabled;
        set
        {
            if (_enabled == value) return;
            _enabled = value;
            FollowActivity();
        }
    }

    public bool ActiveAndEnabled => _enabled && !Gone && _owner is { Active: true };

    internal ComponentKind Kind { get; }

    /// <summary>Those of its kind, kept here since every change of activity asks for them.</summary>
    internal Hook Hooks { get; }

    /// <summary>The object's next component that has hooks.</summary>
    internal Component? NextHooked { get; set; }

    /// <summary>True while steps may reach the component.</summary>
    internal bool Stepping => _running && !Gone;

    /// <summary>Was switched on since the last step, and perhaps off again.</summary>
    internal bool Waking { get; set; }

    /// <summary>The start hook until it has run, and the steps in whose lists the component does not stand.</summary>
    internal Hook Awaited { get; set; }

    protected virtual void OnCreated() { }
    protected virtual void OnEnabled() { }
    protected virtual void OnStarted() { }
    protected virtual void OnPhysicsTick() { }
    protected virtual void OnFrame() { }
    protected virtual void OnLateFrame() { }
    protected virtual void OnDisabled() { }
    protected virtual void OnDestroyed() { }

    public T? GetComponent<T>() where T : class => Owner.GetComponent<T>();

    public T? GetComponentInChildren<T>(bool includeInactive = false) where T : class => Owner.GetComponentInChildren<T>(includeInactive);

    public T? GetComponentInParent<T>() where T : class => Owner.GetComponentInParent<T>();

    public override string ToString() => $"{_owner?.Name} ({GetType().Name})";

    internal virtual void Attach(SceneObject owner) => _owner = owner;

    /// <summary>Brings created, enabled and disabled hooks in line with the object's activity and the own flag.</summary>
    internal void FollowActivity() => FollowActivity(_owner is { Active: true });

    /// <summary>As above, for who knows whether the object is active.</summary>
    internal void FollowActivity(bool active)
    {
        if (!_created)
        {
            Create();
            // The created hook may have switched the object off.
            active = _owner is { Active: true };
        }
        var runs = active && _enabled && !Gone;
        if (_running == runs) return;
        _running = runs;
        if (!runs) LeaveSteps();
        else if (Awaited != 0 && !Waking) Host.Current.Steps.Add(this);
        if ((Hooks & (runs ? Hook.Enabled : Hook.Disabled)) != 0) CallSwitched();
    }

    internal void Start() => Call(Hook.Started);

    internal void PhysicsTick()
    {
        if (Stepping) OnPhysicsTick();
    }

    internal void Frame()
    {
        if (Stepping) OnFrame();
    }

    internal void LateFrame()
    {
        if (Stepping) OnLateFrame();
    }

    internal override bool AwaitsRemoval => Gone && _owner is not null;

    private protected override void Condemn() => MarkGone();

    internal void MarkGone()
    {
        Gone = true;
        LeaveSteps();
    }

    private void Create()
    {
        if (Gone || _owner is not { Active: true }) return;
        _created = true;
        Call(Hook.Created);
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private void LeaveSteps()
    {
        if ((Hooks & Hook.Steps & ~Awaited) is not 0 and var steps) Host.Current.Steps.Sleepers |= steps;
    }

    internal override void Remove()
    {
        // A last hook may destroy what is being removed already.
        if (_removing || _owner is not { } owner) return;
        _removing = true;
        MarkGone();
        FollowActivity();
        if (_created) Call(Hook.Destroyed);
        if (Host.Running is { } host)
        {
            host.Routines.StopAll(this);
            host.DelayedCalls.CancelAll(this);
        }
        owner.Detach(this);
        _owner = null;
    }

    private void CallSwitched()
    {
        try
        {
            if (_running) OnEnabled();
            else OnDisabled();
        }
        catch (Exception error)
        {
            Log.Exception(error, this);
        }
    }

    private void Call(Hook hook)
    {
        if ((Hooks & hook) == 0) return;
        try
        {
            switch (hook)
            {
                case Hook.Created: OnCreated(); break;
                case Hook.Started: OnStarted(); break;
                case Hook.Destroyed: OnDestroyed(); break;
            }
        }
        catch (Exception error)
        {
            Log.Exception(error, this);
        }
    }
}
