using System.Numerics;
using Maths;

namespace Engine;

/// <summary>
/// Many small squares that are born, fly and fade. Everything but the drawing runs the same without a drawing device. It has its own
/// source of chance, so that effects never change what the game draws from the common one.
/// </summary>
[StepOrder(int.MaxValue)]
public sealed partial class Particles : Renderer
{
    /// <summary>Seconds of a round, after which it ends or begins anew.</summary>
    public float Duration { get; set; } = 5;

    public bool Loops { get; set; } = true;

    /// <summary>Plays whenever the object is activated.</summary>
    public bool PlaysByItself { get; set; } = true;

    /// <summary>Goes on while the game's time stands still.</summary>
    public bool UnscaledTime { get; set; }

    public Varying StartDelay { get; set; }

    public Varying StartLifetime { get; set; } = 5;

    public Varying StartSpeed { get; set; } = 5;

    public Varying StartSize { get; set; } = 1;

    /// <summary>Radians about each axis. Particles that face the camera turn about z alone.</summary>
    public Vector3 StartRotation { get; set; }

    /// <summary>Each particle starts turned about z by up to so many radians either way.</summary>
    public float RotationSpread { get; set; }

    public Color StartColor { get; set; } = Color.White;

    /// <summary>How many may live at once; fewer than live now removes the youngest.</summary>
    public int MaxCount { get; set; } = 1000;

    /// <summary>Off, no more are born; those that live go on.</summary>
    public bool Emits { get; set; } = true;

    /// <summary>Particles born in a second.</summary>
    public Varying Rate { get; set; } = 10;

    public Burst[] Bursts { get; set; } = [];

    public ParticleShape Shape { get; set; }

    public float ShapeRadius { get; set; } = 1;

    /// <summary>Degrees by which a cone spreads.</summary>
    public float ShapeAngle { get; set; } = 25;

    public Vector3 ShapeSize { get; set; } = Vector3.One;

    /// <summary>Particles stay where they are when the object moves on.</summary>
    public bool InWorld { get; set; }

    /// <summary>Multiplies the fall towards the ground.</summary>
    public float Gravity { get; set; }

    /// <summary>A steady wind, in units a second, along the object's own axes unless <see cref="InWorld"/>.</summary>
    public Vector3 Drift { get; set; }

    /// <summary>The share of its speed that a particle loses in a second.</summary>
    public float Drag { get; set; }

    /// <summary>Radians a second about z.</summary>
    public Varying Spin { get; set; }

    /// <summary>Multiplies the size over the life of a particle.</summary>
    public Curve? SizeOverLife { get; set; }

    /// <summary>Multiplies the colour over the life of a particle.</summary>
    public Gradient? ColorOverLife { get; set; }

    public ParticleForm Form { get; set; }

    /// <summary>How many rays a star has.</summary>
    public int FormPoints { get; set; } = 4;

    /// <summary>How wide a beam, a band or the rays of a star are, as a share of half the size.</summary>
    public float FormWidth { get; set; } = 0.3f;

    /// <summary>Degrees of an arc around the upward axis. Below 0 it is swept the other way.</summary>
    public float FormAngle { get; set; } = 360;

    /// <summary>Points around the middle, from −1 to 1, each of which the middle can see.</summary>
    public Vector2[] FormOutline { get; set; } = [];

    public Color CoreColor { get; set; } = Color.White;

    /// <summary>
    /// How far the head of an arc has come over the life of a particle: from 0 to 1 it runs along the arc, and up to 2 its tail follows.
    /// Without it, the whole arc is seen.
    /// </summary>
    public Curve? SweepOverLife { get; set; }

    public ParticleFacing Facing { get; set; }

    /// <summary>Metres from the camera up to which particles are not seen; they come out over as many again. 0 shows all.</summary>
    public float HiddenNear { get; set; }

    /// <summary>How long a particle that faces its motion is drawn, in seconds of its way.</summary>
    public float Stretch { get; set; } = 0.05f;
}
