/*
 * Turns the live particles into triangles whenever the renderer is collected. Collect rebuilds the
 * one list, _squares, from the first Count entries of _live and queues it with a material. Build
 * writes squares itself and leaves the other forms to BuildFigures. Both take a particle's half
 * size, colour and side vectors from the helpers here, so a change to those shows in all forms.
 */
using System.Numerics;
using System.Runtime.InteropServices;
using Engine.Backend;
using Maths;

namespace Engine;

public sealed partial class Particles
{
    private const int ByItsRest = 10;

    private static readonly Material s_plain = new("Particle");

    /// <summary>Covers what is behind, or a figure would have no colour by day.</summary>
    private static readonly Material s_figure = MakeFigureMaterial();

    private readonly DrawList _squares = new();

    internal override void Collect(DrawQueue queue, View view, float distance, LightPick lights)
    {
        if (Count == 0) return;
        Build(view);
        // The object's own first material wins; only without one does the form choose between the
        // two shared ones.
        ref var item = ref queue.Add(SharedMaterials.Length > 0 ? MaterialOf(0) : Form == ParticleForm.Square ? s_plain : s_figure, distance, Order);
        item.List = _squares;
        item.Lights = lights;
    }

    protected override void OnDestroyed() => Host.Current.Settings.Graphics.Forget(_squares);

    private static Material MakeFigureMaterial()
    {
        var material = new Material("Particle");
        material.Set("_BlendDst", ByItsRest);
        return material;
    }

    private void Build(View view)
    {
        _squares.Clear();
        if (Form != ParticleForm.Square)
        {
            BuildFigures(view);
            return;
        }
        // SetCount does not fill the new entries, so the loop must write each of them. The spans
        // are taken afterwards, because growing a list can replace the array beneath it.
        CollectionsMarshal.SetCount(_squares.Vertices, Count * 4);
        CollectionsMarshal.SetCount(_squares.Indices, Count * 6);
        _squares.Commands.Add(new DrawCommand(0, Count * 6));
        var vertices = CollectionsMarshal.AsSpan(_squares.Vertices);
        var indices = CollectionsMarshal.AsSpan(_squares.Indices);
        var toWorld = InWorld ? Matrix4x4.Identity : Transform.WorldMatrix;
        var scale = InWorld ? 1 : Transform.WorldScale.X;
        for (var i = 0; i < Count; i++)
        {
            ref readonly var particle = ref _live[i];
            var half = HalfSizeOf(particle) * scale;
            var middle = Vector3.Transform(particle.Position, toWorld);
            var color = SeenFrom(view, middle, ColorOf(particle)).ToBytes();
            var (right, up) = Sides(particle, view, toWorld);
            right *= half;
            up *= half;
            // Particle 2 owns corners 8 to 11 and indices 12 to 17: triangles 8, 9, 10 and 8, 10,
            // 11, which share a diagonal.
            var first = i * 4;
            vertices[first] = new DrawVertex(middle - right - up, new Vector2(0, 1), color);
            vertices[first + 1] = new DrawVertex(middle - right + up, new Vector2(0, 0), color);
            vertices[first + 2] = new DrawVertex(middle + right + up, new Vector2(1, 0), color);
            vertices[first + 3] = new DrawVertex(middle + right - up, new Vector2(1, 1), color);
            var corners = indices.Slice(i * 6, 6);
            (corners[0], corners[1], corners[2]) = (first, first + 1, first + 2);
            (corners[3], corners[4], corners[5]) = (first, first + 2, first + 3);
        }
    }

    /// <summary>
    /// With HiddenNear at 2, a particle 2 away has no opacity, one 3 away has half, and from 4 on
    /// it has all of its own.
    /// </summary>
    private Color SeenFrom(View view, Vector3 place, Color color) =>
        HiddenNear <= 0 ? color : color with { A = color.A * Math.Clamp(Vector3.Distance(view.Eye, place) / HiddenNear - 1, 0, 1) };

    private float HalfSizeOf(in Particle particle) => particle.Size * 0.5f * (SizeOverLife?.At(particle.Age / particle.Life) ?? 1);

    private Color ColorOf(in Particle particle) => ColorOverLife == null ? StartColor : StartColor * ColorOverLife.At(particle.Age / particle.Life);

    /// <summary>The two sides of a particle's square, each of length 1 unless it is drawn out.</summary>
    private (Vector3 Right, Vector3 Up) Sides(in Particle particle, View view, in Matrix4x4 toWorld)
    {
        switch (Facing)
        {
            case ParticleFacing.Motion:
                var way = Vector3.TransformNormal(particle.Velocity + Drift, toWorld);
                // The inner product lies along the view's axis. Crossing the way with it gives a
                // side at right angles to both, which turns the flat of the square to the camera.
                var across = Vector3.Cross(way, Vector3.Cross(view.Right, view.Up)).Unit();
                // The caller multiplies by half the size, so the division cancels out: size 1,
                // speed 10 and Stretch 0.05 give a side of 1.5, halved to 0.75 each way. The lower
                // limit keeps a size of 0 from dividing by zero.
                return (across, way * (Stretch / MathF.Max(particle.Size, 0.001f)) + way.Unit());
            case ParticleFacing.Ground:
                return Turn(Vector3.UnitX, Vector3.UnitZ, particle.Rotation.Z);
            case ParticleFacing.Rotation:
                var turn = Quaternion.CreateFromYawPitchRoll(particle.Rotation.Y, particle.Rotation.X, particle.Rotation.Z);
                // The particle's own turn is applied first, then the object's. In the world, the
                // rotation already counts from the world's axes.
                if (!InWorld) turn = Transform.WorldRotation * turn;
                return (Vector3.Transform(Vector3.UnitX, turn), Vector3.Transform(Vector3.UnitY, turn));
            default:
                return Turn(view.Right, view.Up, particle.Rotation.Z);
        }
    }

    /// <summary>
    /// Turns both sides within their plane and keeps their lengths: after a quarter turn, right has
    /// become up, and up has become the opposite of right.
    /// </summary>
    private static (Vector3 Right, Vector3 Up) Turn(Vector3 right, Vector3 up, float radians)
    {
        if (radians == 0) return (right, up);
        var (sin, cos) = MathF.SinCos(radians);
        return (right * cos + up * sin, up * cos - right * sin);
    }
}
