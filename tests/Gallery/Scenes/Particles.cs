/*
 * Shows particle emitters at night: a fire with smoke, a burst of sparks, a ring and rain. Build
 * darkens the stage and calls one method per effect. Each of these gets a new emitter from Add,
 * which places and turns its owner, and then sets the values that make the effect. What isn't set
 * stays at the component's default.
 */
using System.Numerics;
using Engine;
using Maths;

namespace Gallery.Scenes;

[Exhibit("particles", "Fire, smoke, sparks, rain and a burst")]
internal static class ParticleEffects
{
    public static void Build(Stage stage)
    {
        var ground = new Material("Lit");
        Stage.Add(Props.Ground(60, 30, new Color(0.33f, 0.37f, 0.42f)), ground, Vector3.Zero);
        stage.TurnToNight();
        Fire(new Vector3(-2.8f, 0, 0));
        Sparks(new Vector3(0.4f, 0.3f, 0));
        Ring(new Vector3(3, 0.1f, 0));
        Rain();
    }

    /// <summary>
    /// Makes an emitter on an object of its own. The turn decides where particles head: -90 degrees
    /// about x sends them up, 90 sends them down.
    /// </summary>
    private static Particles Add(Vector3 place, Vector3 euler)
    {
        var owner = new SceneObject("Particles");
        owner.Transform.Position = place;
        owner.Transform.EulerAngles = euler;
        return owner.AddComponent<Particles>();
    }

    private static void Fire(Vector3 place)
    {
        var flames = Add(place, new Vector3(-90, 0, 0));
        // At 60 a second and lives of at most 1.1 seconds, about 66 flames are alive at once.
        flames.Rate = 60;
        flames.StartLifetime = new Varying(0.6f, 1.1f);
        flames.StartSpeed = new Varying(1.2f, 2);
        flames.StartSize = new Varying(0.5f, 0.9f);
        flames.ShapeRadius = 0.3f;
        flames.ShapeAngle = 8;
        flames.SizeOverLife = new Curve((0, 0.6f), (0.3f, 1), (1, 0.1f));
        flames.ColorOverLife = new Gradient((0, new Color(1, 0.75f, 0.3f, 0.8f)), (0.5f, new Color(1, 0.35f, 0.1f, 0.5f)), (1, new Color(0.5f, 0.1f, 0.05f, 0)));

        var smoke = Add(place + new Vector3(0, 1.2f, 0), new Vector3(-90, 0, 0));
        // A material of its own, since the blend value set next would otherwise change every
        // emitter that shares it. The flames keep the default one.
        smoke.SharedMaterial = new Material("Particle");
        smoke.SharedMaterial.Set("_BlendDst", 10);
        smoke.Rate = 8;
        smoke.StartLifetime = new Varying(2, 3);
        smoke.StartSpeed = 1;
        smoke.StartSize = 0.8f;
        smoke.Drift = new Vector3(0.4f, 0, 0);
        smoke.SizeOverLife = new Curve((0, 0.5f), (1, 2.2f));
        // Smoke starts at alpha 0 and reaches 0.35 after a fifth of its life, so that puffs don't
        // pop into view above the flames.
        smoke.ColorOverLife = new Gradient((0, new Color(0.35f, 0.33f, 0.36f, 0)), (0.2f, new Color(0.35f, 0.33f, 0.36f, 0.35f)), (1, new Color(0.4f, 0.4f, 0.45f, 0)));
        Stage.AddLantern(place + new Vector3(0, 0.8f, 0), 6, new Color(1, 0.55f, 0.25f));
    }

    private static void Sparks(Vector3 place)
    {
        var sparks = Add(place, new Vector3(-90, 0, 0));
        sparks.Duration = 1.2f;
        // With no steady rate, the sparks all come from the burst at time 0. They live 1.1 seconds
        // at most, so a burst has died out before the duration of 1.2 ends.
        sparks.Rate = 0;
        sparks.Bursts = [new Burst(0, new Varying(40, 60))];
        sparks.StartSpeed = new Varying(3, 6);
        sparks.StartLifetime = new Varying(0.5f, 1.1f);
        sparks.StartSize = 0.09f;
        sparks.ShapeRadius = 0.1f;
        sparks.ShapeAngle = 40;
        sparks.Gravity = 1;
        sparks.Facing = ParticleFacing.Motion;
        sparks.ColorOverLife = new Gradient((0, new Color(1, 0.95f, 0.7f)), (1, new Color(1, 0.5f, 0.2f, 0)));
    }

    private static void Ring(Vector3 place)
    {
        var ring = Add(place, new Vector3(-90, 0, 0));
        ring.Rate = 40;
        ring.Shape = ParticleShape.Ring;
        ring.ShapeRadius = 0.9f;
        // Particles get no speed from the shape and move by Drift alone, which keeps the ring's
        // form. At 40 a second for 1.4 seconds, about 56 make up the ring.
        ring.StartSpeed = 0;
        ring.Drift = new Vector3(0, 0, 1);
        ring.StartLifetime = 1.4f;
        ring.StartSize = 0.16f;
        ring.StartColor = new Color(0.4f, 0.8f, 1);
        // The gradient stays white and changes just the alpha, leaving the hue to StartColor.
        ring.ColorOverLife = new Gradient((0, Color.White), (1, Color.White.WithAlpha(0)));
    }

    private static void Rain()
    {
        var rain = Add(new Vector3(0, 9, 0), new Vector3(90, 0, 0));
        // The limit must stay above rate times lifetime, here 1100 * 0.75 = 825, or drops would go
        // missing.
        rain.MaxCount = 1500;
        rain.Rate = 1100;
        rain.Shape = ParticleShape.Box;
        rain.ShapeSize = new Vector3(24, 16, 0.5f);
        // In 0.75 seconds a drop falls 14 * 0.75 = 10.5 units, more than the 9 from the emitter to
        // the ground, so none ends in mid-air. Change speed, lifetime and height together.
        rain.StartSpeed = 14;
        rain.StartLifetime = 0.75f;
        rain.StartSize = 0.022f;
        rain.StartColor = new Color(0.7f, 0.8f, 1, 0.35f);
        rain.Facing = ParticleFacing.Motion;
        rain.SharedMaterial = new Material("Particle");
        rain.SharedMaterial.Set("_Round", 0.6f);
    }
}
