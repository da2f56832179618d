/*
 * Runs the life of the particles, frame by frame. OnLateFrame calls Advance, which trims to
 * MaxCount, lets Move age and shift what lives, and then lets Emit bear new ones through Bear.
 * Move has to come first: it resets the box that Reach widens, and newborns already carry their
 * age within this frame. Live particles fill the first Count places of _live in no lasting order.
 * Play and Stop only change the state of the round, here and in the objects below.
 */
using System.Numerics;
using System.Runtime.CompilerServices;
using Maths;

namespace Engine;

public sealed partial class Particles
{
    private const float Fall = 9.81f;

    private Particle[] _live = [];
    /// <summary>
    /// Must not be 0, since the shifts in Chance would then give 0 for ever.
    /// </summary>
    private uint _chance = 1;
    private float _delay;
    private float _time;
    /// <summary>
    /// The part of a particle that is due but not yet born. A rate of 10 adds about 0.17 in a frame
    /// of 1/60 second, so one is born about every sixth frame.
    /// </summary>
    private float _owed;
    /// <summary>
    /// The box around all live particles, in the world's space or the object's own, as their
    /// positions are.
    /// </summary>
    private Vector3 _min;
    private Vector3 _max;

    /// <summary>Where the object was a frame ago, if it played then. What it leaves in the world begins on its way since then.</summary>
    private Vector3? _before;

    /// <summary>True from the call that plays to the end of the last round, the delay included.</summary>
    public bool Playing { get; private set; }

    /// <summary>How many particles live now.</summary>
    public int Count { get; private set; }

    /// <summary>True while it plays or particles live.</summary>
    public bool Alive => Playing || Count > 0;

    /// <summary>Seconds into the round.</summary>
    public float Time => _time;

    /// <summary>
    /// With no particles the box may still hold its reversed starting values, so an empty one at
    /// the object's place stands in.
    /// </summary>
    public override Bounds Bounds => Count == 0 ? new Bounds(Transform.Position, default) : WorldBounds();

    /// <summary>Begins a round; what lives already goes on.</summary>
    public void Play(bool withChildren = true)
    {
        BeginRound();
        if (!withChildren) return;
        foreach (var child in Transform.Children) PlayBelow(child);
    }

    /// <summary>Ends the round; particles that live fade as they would, unless they are cleared.</summary>
    public void Stop(bool clear = false, bool withChildren = true)
    {
        Playing = false;
        if (clear) Count = 0;
        if (!withChildren) return;
        foreach (var child in Transform.Children) StopBelow(child, clear);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        // The lowest bit is set so that no Id can lead to a seed of 0.
        _chance = (uint)Id * 2654435761 | 1;
        _before = null;
        if (PlaysByItself) BeginRound();
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        (Playing, Count) = (false, 0);
    }

    protected override void OnLateFrame() => Advance(UnscaledTime ? Clock.UnscaledDelta : Clock.Delta);

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private void BeginRound()
    {
        Playing = true;
        _time = _owed = 0;
        // At would give the same constant, but asking for its chance would move the generator on.
        _delay = StartDelay.Kind == VaryingKind.Constant ? StartDelay.Max : StartDelay.At(0, Chance());
    }

    private static void PlayBelow(Transform at)
    {
        // Play goes on below the particles it reaches by itself. Where there are none, or they are
        // not active, the search continues in the children.
        if (at.GetComponent<Particles>() is { ActiveAndEnabled: true } particles) particles.Play();
        else foreach (var child in at.Children) PlayBelow(child);
    }

    private static void StopBelow(Transform at, bool clear)
    {
        // Unlike PlayBelow, this does not ask whether the particles are active.
        if (at.GetComponent<Particles>() is { } particles) particles.Stop(clear);
        else foreach (var child in at.Children) StopBelow(child, clear);
    }

    private void Advance(float seconds)
    {
        // While time stands still nothing changes, not even the remembered place.
        if (seconds <= 0) return;
        // Cuts from the end of the array; a negative MaxCount counts as 0.
        Count = Math.Min(Count, Math.Max(MaxCount, 0));
        Move(seconds);
        if (Playing) Emit(seconds);
        _before = Transform.Position;
    }

    private void Move(float seconds)
    {
        _min = new Vector3(float.MaxValue);
        _max = new Vector3(float.MinValue);
        var pull = new Vector3(0, -Fall * Gravity * seconds, 0);
        // Drag 0.5 over 0.1 seconds keeps 0.95 of the speed. The limit at 0 makes a strong drag
        // stop a particle instead of throwing it back.
        var kept = MathF.Max(1 - Drag * seconds, 0);
        for (var i = 0; i < Count; i++)
        {
            ref var particle = ref _live[i];
            particle.Age += seconds;
            if (particle.Age >= particle.Life)
            {
                // The last live particle fills the gap, and stepping back lets it be moved in this
                // same frame.
                particle = _live[--Count];
                i--;
                continue;
            }
            particle.Velocity = (particle.Velocity + pull) * kept;
            // Drift is added to the way only, not to the velocity, so drag never wears it down.
            particle.Position += (particle.Velocity + Drift) * seconds;
            particle.Rotation.Z += particle.Spin * seconds;
            Reach(particle);
        }
    }

    private void Emit(float seconds)
    {
        // What a frame has left after the delay belongs to the round: a delay of 0.01 in a frame
        // of 0.016 leaves 0.006 seconds.
        if (_delay > 0)
        {
            _delay -= seconds;
            if (_delay > 0) return;
            (seconds, _delay) = (-_delay, 0);
        }

        var before = _time;
        _time += seconds;
        if (Emits)
        {
            // Only time before the round's end counts: from 4.9 of 5 seconds, a frame of 0.3 adds
            // 0.1 seconds' worth.
            _owed += Rate.At(Duration > 0 ? before / Duration : 0, Chance()) * MathF.Min(seconds, MathF.Max(Duration - before, 0));
            while (_owed >= 1)
            {
                _owed--;
                // Spread over the frame, or fast streams would come in lumps.
                var ago = Chance();
                // One share sets both age and place: at 0.25 the particle is a quarter of the
                // frame old and begins a quarter of the way back to the object's last place.
                Bear(seconds * ago, ((_before ?? Transform.Position) - Transform.Position) * ago);
            }
            EmitBursts(before, _time);
        }

        if (_time < Duration) return;
        Playing = Loops;
        // A time of 5.1 in a round of 5 becomes 0.1, and the call below then fires the bursts of
        // that new beginning.
        _time = Loops && Duration > 0 ? _time % Duration : 0;
        if (Loops && Emits) EmitBursts(0, _time);
    }

    private void EmitBursts(float from, float to)
    {
        foreach (var burst in Bursts)
        {
            // The start of the span is included and its end is not, so a burst on the border of
            // two frames fires once.
            if (burst.Time < from || burst.Time >= to || burst.Time >= Duration) continue;
            // The number is drawn once for the burst, and halves round to the even neighbour: 2.5
            // gives 2.
            for (var i = (int)MathF.Round(burst.Count.At(0, Chance())); i > 0; i--) Bear(0, Vector3.Zero);
        }
    }

    /// <param name="back">To where the object was then.</param>
    private void Bear(float age, Vector3 back)
    {
        // A birth refused here is lost, not put off, as Emit has already taken it off what is
        // owed.
        if (Count >= MaxCount) return;
        // Not only to the most there may be now: where that rises with each frame, each would bring a new array.
        if (Count == _live.Length) Array.Resize(ref _live, Math.Max(Count * 2, 16));
        var (place, way) = Birth();
        // Particles that move with the object stay in its own space, where its earlier place does
        // not matter.
        if (InWorld)
        {
            place = Transform.ToWorld(place) + back;
            way = Transform.DirectionToWorld(way);
        }
        var share = Duration > 0 ? _time / Duration : 0;
        ref var particle = ref _live[Count++];
        // Velocity is set before position, which uses it to carry the particle as far as its age
        // demands.
        particle.Velocity = way * StartSpeed.At(share, Chance());
        particle.Position = place + particle.Velocity * age;
        particle.Rotation = StartRotation + new Vector3(0, 0, RotationSpread * (Chance() * 2 - 1));
        particle.Spin = Spin.At(share, Chance());
        particle.Size = StartSize.At(share, Chance());
        particle.Life = StartLifetime.At(share, Chance());
        particle.Age = age;
        Reach(particle);
    }

    /// <summary>Draws a place in the shape, and the way from there.</summary>
    private (Vector3 Place, Vector3 Way) Birth()
    {
        var (sin, cos) = MathF.SinCos(Chance() * MathF.Tau);
        switch (Shape)
        {
            case ParticleShape.Ball:
                var height = Chance() * 2 - 1;
                var side = MathF.Sqrt(1 - height * height);
                var out3 = new Vector3(cos * side, height, sin * side);
                // The cube root fills the ball evenly: half the radius holds an eighth of the
                // volume, and a chance of 0.125 gives just 0.5.
                return (out3 * (ShapeRadius * MathF.Cbrt(Chance())), out3);
            case ParticleShape.Box:
                return ((new Vector3(Chance(), Chance(), Chance()) - new Vector3(0.5f)) * ShapeSize, Vector3.UnitZ);
            case ParticleShape.Ring:
                var out2 = new Vector3(cos, sin, 0);
                return (out2 * ShapeRadius, out2);
            default:
                // The root spreads births evenly over the disc. The same share sets the lean, so
                // the middle flies straight ahead and the rim leans by the whole ShapeAngle.
                var share = MathF.Sqrt(Chance());
                var (lean, ahead) = MathF.SinCos(ShapeAngle * share * Rotation.Radians);
                return (new Vector3(cos, sin, 0) * (ShapeRadius * share), new Vector3(cos * lean, sin * lean, ahead));
        }
    }

    private void Reach(in Particle particle)
    {
        // The whole size is used and not half, because the corner of a turned square lies about
        // 0.71 of its size from the middle.
        var reach = new Vector3(particle.Size + (Facing == ParticleFacing.Motion ? (particle.Velocity + Drift).Length() * Stretch : 0));
        _min = Vector3.Min(_min, particle.Position - reach);
        _max = Vector3.Max(_max, particle.Position + reach);
    }

    private Bounds WorldBounds()
    {
        var bounds = Bounds.FromMinMax(_min, _max);
        return InWorld ? bounds : bounds.Transform(Transform.WorldMatrix);
    }

    /// <summary>0 up to 1, from a small generator of this system's own.</summary>
    private float Chance()
    {
        _chance ^= _chance << 13;
        _chance ^= _chance >> 17;
        _chance ^= _chance << 5;
        // The upper 24 bits fit a float exactly, so the largest result stays just below 1.
        return (_chance >> 8) / (float)0x1000000;
    }
}
