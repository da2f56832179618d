namespace Engine;

/// <summary>Drives the components' steps; start hooks run before the first step of any kind.</summary>
internal sealed class Steps
{
    /// <summary>Who was switched on since the last step. Those that are still on by the next one join the lists then.</summary>
    private readonly List<Component> _waking = [];
    private readonly StepList _physics = new(Hook.PhysicsTick);
    private readonly StepList _frame = new(Hook.Frame);
    private readonly StepList _late = new(Hook.LateFrame);

    /// <summary>The steps that somebody got who is switched off now.</summary>
    public Hook Sleepers { get; set; }

    public void Add(Component component)
    {
        component.Waking = true;
        _waking.AddQuickly(component);
    }

    public void RunPhysics() => Run(_physics);

    public void RunFrame() => Run(_frame);

    public void RunLate() => Run(_late);

    private void Run(StepList steps)
    {
        // Start hooks may add components, whose start hooks then run here too.
        for (var i = 0; i < _waking.Count; i++) Admit(_waking[i]);
        _waking.Clear();
        steps.Run(tidy: (Sleepers & steps.Hook) != 0);
    }

    private void Admit(Component component)
    {
        component.Waking = false;
        if (!component.Stepping) return;
        var awaited = component.Awaited;
        component.Awaited = 0;
        _physics.Add(component, awaited);
        _frame.Add(component, awaited);
        _late.Add(component, awaited);
        if ((awaited & Hook.Started) != 0) component.Start();
    }
}
