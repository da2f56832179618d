/*
 * Draws one particle shaped as a half circle and checks, by the reach of its corners, which part
 * of the arc shows. Up to a sweep of 1 the head runs from left to right, and from 1 to 2 the tail
 * follows. 0.25 ends 45 degrees in, at -cos 45° = -0.7, and 1.75 begins at 0.7.
 */
using System.Numerics;
using Maths;

namespace Engine.Tests.Drawing;

public sealed class FigureTests : DrawingHost
{
    [Theory]
    [InlineData(0.25f, -1, -0.7f)]
    [InlineData(1.75f, 0.7f, 1)]
    public void The_head_of_a_stroke_runs_ahead_and_its_tail_follows(float sweep, float from, float to)
    {
        var owner = new SceneObject("Stroke");
        // Switched off while it is set up, so that the burst at time 0 already starts with these
        // values.
        owner.SetActive(false);
        var stroke = owner.AddComponent<Particles>();
        (stroke.Form, stroke.FormAngle, stroke.Facing) = (ParticleForm.Arc, 180, ParticleFacing.Rotation);
        (stroke.Rate, stroke.Bursts, stroke.StartSpeed, stroke.ShapeRadius, stroke.StartSize) = (0, [new Burst(0, 1)], 0, 0, 2);
        // The same at both ends, so the particle's age does not matter.
        stroke.SweepOverLife = new Curve((0, sweep), (1, sweep));
        owner.SetActive(true);
        owner.Transform.Position = new Vector3(0, 0, 5);
        Host.Tick();
        var corners = Device.LastList!.Vertices.ConvertAll(corner => corner.Position.X);
        Assert.InRange(corners.Min(), from - 0.1f, from + 0.1f);
        Assert.InRange(corners.Max(), to - 0.1f, to + 0.2f);
    }
}
