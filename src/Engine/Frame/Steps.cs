namespace Engine;

/// <summary>Drives the components' steps; start hooks run before the first step of any kind.</summary>
internal sealed class Steps
{
    private readonly List<Component> _starting = [];
    private readonly StepList _physics = new(Hook.PhysicsTick);
    private readonly StepList _frame = new(Hook.Frame);
    private readonly StepList _late = new(Hook.LateFrame);

    public void Add(Component component)
    {
        if (!component.Started && (component.Kind.Hooks & Hook.Started) != 0) _starting.Add(component);
        if ((component.Kind.Hooks & Hook.Steps) == 0) return;
        _physics.Add(component);
        _frame.Add(component);
        _late.Add(component);
    }

    public void Remove(Component component)
    {
        if ((component.Kind.Hooks & Hook.Steps) == 0) return;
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
        for (var i = 0; i < _starting.Count; i++)
            if (_starting[i] is { Started: false, Stepping: true } component) component.Start();
        _starting.Clear();
        steps.Run();
    }
}
