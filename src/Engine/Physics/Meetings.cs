/*
 * Turns overlaps into events, tick by tick. Tick searches around the movers, notes what they meet
 * in the dictionary and in the list of this tick, then tells the listeners, and last ends the
 * meetings that this search did not find. Triggers hear enter, then stay on later ticks; solid
 * pairs hear only of the start and the end. The lists are buffers that are cleared and filled
 * again, while the dictionary and the tick count last from one tick to the next.
 */
using System.Numerics;

namespace Engine;

/// <summary>Remembers which colliders overlap and tells both sides when they meet, stay together and part.</summary>
internal sealed class Meetings
{
    /// <summary>Solid colliders are kept apart by this much and still count as touching.</summary>
    private const float TouchDistance = 0.03f;

    private readonly Dictionary<(int, int), Meeting> _meetings = [];
    private readonly List<(int, int)> _parted = [];
    private readonly List<Meeting> _current = [];
    private readonly List<Collider> _near = [];
    private readonly List<ITriggerListener> _triggerListeners = [];
    private readonly List<IContactListener> _contactListeners = [];
    private int _tick;

    /// <summary>
    /// BegunAt stays as it was while SeenAt moves on: a trigger pair met on tick 5 and last found
    /// on 7 hears enter on 5, stay on 6 and 7, and exit on 8.
    /// </summary>
    private readonly record struct Meeting(Collider Mover, Collider Other, int SeenAt, int BegunAt)
    {
        public bool IsTrigger => Mover.IsTrigger || Other.IsTrigger;
    }

    public void Tick(PhysicsWorld world)
    {
        _tick++;
        _current.Clear();
        foreach (var collider in world.Colliders)
            if (collider.IsMover) FindMeetings(world, collider);
        // Listeners may switch colliders on or off, so they are called only when the walk over the
        // world's colliders is done.
        foreach (var meeting in _current) Tell(meeting);
        Part();
    }

    private void FindMeetings(PhysicsWorld world, Collider mover)
    {
        // Reading WorldBox also brings the mover up to its transform, which the shape and
        // placement used below rely on.
        var bounds = mover.WorldBox.Grow(new Vector3(TouchDistance));
        world.Collect(bounds, Vector3.Zero, world.Layers.MaskOf(mover.Owner.Layer), triggers: true, _near);
        foreach (var other in _near)
        {
            // Two movers find each other; the older one speaks for both.
            if (ReferenceEquals(other.Owner, mover.Owner) || other.IsMover && other.Id < mover.Id) continue;
            // A mesh sets no solid form to search with, so it is only found by others. A true
            // overlap counts for any other pair, a mere gap within the touch distance only for two
            // solids.
            if (mover is MeshCollider || !Narrow.Overlaps(other, mover.Shape, mover.WorldRotation, mover.WorldPosition, bounds)
                && (mover.IsTrigger || other.IsTrigger || !IsTouching(other, mover, bounds))) continue;
            var key = (mover.Id, other.Id);
            var begun = _meetings.TryGetValue(key, out var known) ? known.BegunAt : _tick;
            _meetings[key] = new Meeting(mover, other, _tick, begun);
            _current.Add(_meetings[key]);
        }
    }

    private static bool IsTouching(Collider other, Collider mover, in Box bounds)
    {
        // Shifts the shape by the touch distance towards the nearest point: for a sphere a gap of
        // 0.02 closes, one of 0.04 does not. At length zero there is no direction to shift in.
        var towards = other.ClosestPoint(mover.WorldPosition) - mover.WorldPosition;
        var length = towards.Length();
        return length > 0 && Narrow.Overlaps(other, mover.Shape, mover.WorldRotation, mover.WorldPosition + towards * (TouchDistance / length), bounds);
    }

    private void Tell(Meeting meeting)
    {
        var (mover, other, _, begun) = meeting;
        if (meeting.IsTrigger)
        {
            TellTrigger(mover, other, begun == _tick);
            TellTrigger(other, mover, begun == _tick);
        }
        else if (begun == _tick)
        {
            var point = other.ClosestPoint(mover.WorldPosition);
            var normal = Maths.Vectors.Unit(mover.WorldPosition - point);
            TellContact(mover, other, point, normal);
            TellContact(other, mover, point, -normal);
        }
    }

    private void TellTrigger(Collider self, Collider other, bool enters)
    {
        if (self == null || other == null) return;
        Listeners(self, _triggerListeners);
        foreach (var listener in _triggerListeners)
        {
            try
            {
                if (enters) listener.OnTriggerEnter(other);
                else listener.OnTriggerStay(other);
            }
            catch (Exception error)
            {
                Log.Exception(error, listener);
            }
        }
    }

    private void TellContact(Collider self, Collider other, Vector3 point, Vector3 normal)
    {
        if (self == null || other == null) return;
        Listeners(self, _contactListeners);
        foreach (var listener in _contactListeners)
        {
            try
            {
                listener.OnContactEnter(other, point, normal);
            }
            catch (Exception error)
            {
                Log.Exception(error, listener);
            }
        }
    }

    /// <summary>Ends what was not seen again; nobody hears of it when one side is gone or switched off.</summary>
    private void Part()
    {
        // Keys are gathered first, so that no listener runs while the dictionary is being walked.
        _parted.Clear();
        foreach (var (key, meeting) in _meetings)
            if (meeting.SeenAt != _tick) _parted.Add(key);
        foreach (var key in _parted)
        {
            _meetings.Remove(key, out var meeting);
            if (meeting.Mover is { ActiveAndEnabled: true } && meeting.Other is { ActiveAndEnabled: true }) TellParted(meeting);
        }
    }

    private void TellParted(Meeting meeting)
    {
        TellParted(meeting.Mover, meeting.Other, meeting.IsTrigger);
        TellParted(meeting.Other, meeting.Mover, meeting.IsTrigger);
    }

    private void TellParted(Collider self, Collider other, bool trigger)
    {
        // Each side has a try of its own, so an error on one does not keep the other from hearing.
        try
        {
            Listeners(self, _triggerListeners);
            foreach (var listener in _triggerListeners)
                if (trigger) listener.OnTriggerExit(other);
            Listeners(self, _contactListeners);
            foreach (var listener in _contactListeners)
                if (!trigger) listener.OnContactExit(other);
        }
        catch (Exception error)
        {
            Log.Exception(error, self);
        }
    }

    private static void Listeners<T>(Collider self, List<T> into) where T : class
    {
        into.Clear();
        self.Owner.GetComponents(into);
        // A body on the collider's own object is not asked again, or its listeners would hear
        // twice.
        if (self.Body is { } body && !ReferenceEquals(body.Owner, self.Owner)) body.Owner.GetComponents(into);
    }
}
