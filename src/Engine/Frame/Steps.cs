namespace Engine;

/// <summary>Drives the components' steps; start hooks run before the first step of any kind.</summary>
internal sealed class Steps
{
    /// <summary>Who was switched on since the last step. Those that are still on by the next one join the lists then.</summary>
    private readonly List<Component> _waking = [];
    private readonly StepList _physics = new(Hook.PhysicsTick);
    private readonly StepList _frame = new(Hook.Frame);
    private readonly StepList _late = new(Hook.LateFrame);

    public void Add(Component component)
    {
        component.Standing = StepStanding.Waking;
        _waking.Add(component);
    }

    public void Remove(Component component)
    {
        component.Standing = StepStanding.Outside;
        _physics.Remove(component);
        _frame.Remove(component);
        _late.Remove(component);
    }

    public void RunPhysics() => Run(_physics);

    public void RunFrame() => Run(_frame);

    public void RunLate() => Run(_late);

    private void Run(StepList steps)
    {
        // Start hooks may add components, whose start hooks then run here too.
        for (var i = 0; i < _waking.Count; i++) Admit(_waking[i]);
        _waking.Clear();
        steps.Run();
    }

    private void Admit(Component component)
    {
        component.Standing = component.Stepping ? StepStanding.Listed : StepStanding.Outside;
        if (!component.Stepping) return;
        _physics.Add(component);
        _frame.Add(component);
        _late.Add(component);
        if (!component.Started) component.Start();
    }
}
