/*
 * Steps the flat bodies and reports when their rectangles begin to overlap. Tick moves every body
 * first and only then compares the bodies' own colliders with the others, so that no test mixes
 * old and new places. The touching set remembers pairs between ticks: a pair is told once on
 * entering, and again only after it was found apart or one side was removed. Nothing here pushes
 * bodies apart; that is left to the listeners.
 */
using System.Numerics;

namespace Engine;

/// <summary>The small physics of the x-y plane: bodies glide and fall, and meet upright rectangles.</summary>
public sealed class FlatWorld
{
    private readonly List<Body2D> _bodies = [];
    private readonly List<BoxCollider2D> _colliders = [];
    private readonly HashSet<(int, int)> _touching = [];
    private readonly List<IFlatListener> _listeners = [];

    public Vector2 Gravity { get; set; }

    internal void Add(Body2D body) => _bodies.Add(body);

    internal void Remove(Body2D body) => _bodies.Remove(body);

    internal void Add(BoxCollider2D collider) => _colliders.Add(collider);

    internal void Remove(BoxCollider2D collider)
    {
        _colliders.Remove(collider);
        // Forgetting its pairs lets a collider that is added again while overlapping be told anew.
        _touching.RemoveWhere(pair => pair.Item1 == collider.Id || pair.Item2 == collider.Id);
    }

    internal void Tick()
    {
        for (var i = 0; i < _bodies.Count; i++) _bodies[i].Move(Gravity);
        for (var i = 0; i < _bodies.Count; i++)
            if (_bodies[i].GetComponent<BoxCollider2D>() is { ActiveAndEnabled: true } own) Meet(own);
    }

    private void Meet(BoxCollider2D own)
    {
        for (var i = 0; i < _colliders.Count; i++)
        {
            var other = _colliders[i];
            if (ReferenceEquals(other, own)) continue;
            // Two bodies find each other both, but meet once.
            var pair = (Math.Min(own.Id, other.Id), Math.Max(own.Id, other.Id));
            // Rectangles that only share an edge do not intersect: x from 0 to 1 and from 1 to 2
            // stay apart.
            if (!own.Bounds.IntersectsWith(other.Bounds)) _touching.Remove(pair);
            else if (_touching.Add(pair))
            {
                var trigger = own.IsTrigger || other.IsTrigger;
                Tell(own, other, trigger);
                Tell(other, own, trigger);
            }
        }
    }

    private void Tell(BoxCollider2D self, BoxCollider2D other, bool trigger)
    {
        if (self == null) return;
        _listeners.Clear();
        self.Owner.GetComponents(_listeners);
        foreach (var listener in _listeners)
        {
            if (trigger) listener.OnTriggerEnter2D(other);
            else listener.OnContactEnter2D(other);
        }
    }
}
