using System.Numerics;
using Jitter2.Collision;

namespace Engine;

/// <summary>The running colliders, and the physics tick: motors, bodies, then what met.</summary>
public sealed class PhysicsWorld
{
    private readonly DynamicTree _tree = new((_, _) => false) { EnableAutomaticOptimization = false };
    private readonly List<Collider> _colliders = [];

    /// <summary>Switched on since the last tick: code may still be placing them, so each query looks at them again.</summary>
    private readonly List<Collider> _fresh = [];
    private readonly List<CharacterMotor> _motors = [];
    private readonly List<RigidBody> _bodies = [];
    private readonly Meetings _meetings = new();

    public Vector3 Gravity { get; set; } = new(0, -9.81f, 0);

    /// <summary>Which layers meet: queries ignore it, events and motors follow it.</summary>
    public LayerMatrix Layers { get; } = new();

    internal ReadList<Collider> Colliders => new(_colliders);

    internal ColliderProxy Add(Collider collider)
    {
        var proxy = new ColliderProxy(collider);
        _tree.AddProxy(proxy, active: false);
        _colliders.Add(collider);
        _fresh.Add(collider);
        return proxy;
    }

    internal void Remove(ColliderProxy proxy)
    {
        _tree.RemoveProxy(proxy);
        _colliders.Remove(proxy.Collider);
        _fresh.Remove(proxy.Collider);
    }

    internal void Add(CharacterMotor motor)
    {
        _motors.Add(motor);
        UpdateMovers(motor);
    }

    internal void Remove(CharacterMotor motor)
    {
        _motors.Remove(motor);
        UpdateMovers(motor);
    }

    internal void Add(RigidBody body)
    {
        _bodies.Add(body);
        UpdateMovers(body);
    }

    internal void Remove(RigidBody body)
    {
        _bodies.Remove(body);
        UpdateMovers(body);
    }

    /// <summary>Lets queries see where code has moved objects since the last tick.</summary>
    public void Follow()
    {
        foreach (var collider in _colliders) Follow(collider);
        _fresh.Clear();
    }

    private void Follow(Collider collider)
    {
        if (collider.Follow() && collider.Proxy is { } proxy) _tree.Update(proxy);
    }

    private static void UpdateMovers(Component mover)
    {
        foreach (var collider in mover.Owner.GetComponentsInChildren<Collider>(includeInactive: true)) collider.UpdateMover();
    }

    internal void Tick()
    {
        Follow();
        // A controller may switch motors while it is asked.
        for (var i = 0; i < _motors.Count; i++) _motors[i].Tick(Clock.TickSeconds);
        for (var i = 0; i < _bodies.Count; i++) _bodies[i].Tick(Clock.TickSeconds);
        Follow();
        _meetings.Tick(this);
    }

    /// <summary>Collects, oldest first, the colliders of the mask whose boxes touch a box that moves.</summary>
    internal void Collect(in Box start, Vector3 motion, int mask, bool triggers, List<Collider> into)
    {
        into.Clear();
        foreach (var collider in _fresh) Follow(collider);
        if (_tree.Root == DynamicTree.NullNode) return;
        var from = start.Center;
        var reach = start.Size * 0.5f;
        var inverse = Vector3.One / motion;
        var still = motion == Vector3.Zero;
        var nodes = _tree.Nodes;
        Span<int> stack = stackalloc int[256];
        var open = 1;
        stack[0] = _tree.Root;
        while (open > 0)
        {
            ref readonly var node = ref nodes[stack[--open]];
            var bounds = new Box(node.ExpandedBox.Min.ToVector() - reach, node.ExpandedBox.Max.ToVector() + reach);
            if (still ? !bounds.Contains(from) : !bounds.IsCrossed(from, inverse, 1)) continue;
            if (!node.IsLeaf)
            {
                stack[open++] = node.Left;
                stack[open++] = node.Right;
                continue;
            }
            var collider = ((ColliderProxy)node.Proxy!).Collider;
            if ((mask >> collider.Owner.Layer & 1) != 0 && (triggers || !collider.IsTrigger)) into.Add(collider);
        }
        if (into.Count > 1) into.Sort(s_byAge);
    }

    private static readonly Comparison<Collider> s_byAge = static (a, b) => a.Id.CompareTo(b.Id);
}
