using Game;

namespace AI;

/// <summary>A step of a tree. One that does nothing has succeeded.</summary>
[Authored]
public abstract partial class BehaviorTask
{
    private bool _isRunning;

    /// <summary>Whom the tree drives.</summary>
    public SharedAIController Controller { get; private set; } = new();

    protected Commander? Owner => Controller.Value.Live()?.owner.Live();

    /// <summary>The step begins.</summary>
    public virtual void OnStart() { }

    /// <summary>Called in every frame until it answers anything but running.</summary>
    public virtual BehaviorStatus OnUpdate() => BehaviorStatus.Success;

    public BehaviorStatus Tick()
    {
        if (!_isRunning) OnStart();
        var status = OnUpdate();
        _isRunning = status == BehaviorStatus.Running;
        return status;
    }

    /// <summary>Something else has become more important.</summary>
    public void Interrupt()
    {
        if (!_isRunning) return;
        _isRunning = false;
        OnInterrupted();
    }

    /// <summary>Called once, before the first step.</summary>
    public virtual void Bind(SharedAIController controller, SharedVariables variables) => Controller = controller;

    /// <summary>Whoever is interrupted stands.</summary>
    protected virtual void OnInterrupted() => Controller.Value.Live()?.StopTracing();
}
