using Maths;

namespace Engine;

/// <summary>A state machine that poses the whole body, or some bones of it over the layers before.</summary>
public sealed class AnimationLayer
{
    private readonly Dictionary<int, AnimationState> _byHash = [];
    private readonly List<AnimationState> _states = [];
    private readonly List<AnimationMachine> _machines = [];

    public AnimationLayer(AnimationMachine machine)
    {
        Machine = machine;
        Collect(machine, []);
        if (_states.Count == 0) throw new ArgumentException($"Layer {machine.Name} has no state.");
        foreach (var state in _states) Link(state.Transitions, state.Path);
        foreach (var one in _machines) Link(one.Transitions, one.Path);
    }

    public string Name => Machine.Name;

    public AnimationMachine Machine { get; }

    /// <summary>How far the layer hides those before it, 0 to 1; animators may change it for themselves.</summary>
    public float Weight { get; init; } = 1;

    /// <summary>Only these bones and all below them are posed; none means all.</summary>
    public string[] Bones { get; init; } = [];

    /// <summary>All states, in the order in which they were written.</summary>
    public IReadOnlyList<AnimationState> States => _states;

    internal List<AnimationMachine> Machines => _machines;

    /// <summary>Finds a state by the hash of its path or name; the first of a name counts.</summary>
    public AnimationState? Find(int hash) => _byHash.GetValueOrDefault(hash);

    private void Collect(AnimationMachine machine, AnimationMachine[] around)
    {
        machine.Link(around, _machines.Count);
        _machines.Add(machine);
        AnimationMachine[] chain = [.. around, machine];
        foreach (var state in machine.States)
        {
            state.Link(chain, _states.Count);
            _states.Add(state);
            if (!_byHash.TryAdd(state.PathHash, state)) throw new ArgumentException($"There are two states {state.Path}.");
            _byHash.TryAdd(state.NameHash, state);
        }
        foreach (var inner in machine.Machines) Collect(inner, chain);
    }

    private void Link(StateTransition[] transitions, string from)
    {
        foreach (var transition in transitions)
            transition.Link(from, Find(transition.To) ?? throw new ArgumentException($"{from} leads to {transition.To}, which is not there."));
    }

    private AnimationState? Find(string name)
    {
        var hash = TextHash.Of(name);
        return Find(hash) ?? _machines.Find(machine => machine.NameHash == hash || machine.PathHash == hash)?.First;
    }
}
