/*
 * Builds each particle as a mesh of coloured corners instead of a textured square. BuildFigures
 * makes a Figure per particle, in whose coordinates 1 is half the particle's size along either
 * side, and the form picks the method that fills it. Triangles refer to corners by their place in
 * the shared list, so the order of adding matters: AddFan wants a middle and then its ring,
 * AddRing wants two equal rings in a row, and JoinRows wants two equal rows at the end of the
 * list.
 */
using System.Numerics;
using Engine.Backend;
using Maths;

namespace Engine;

// Particles that are figures of light instead of squares.
public sealed partial class Particles
{
    private const float DegreesOfSegment = 12;
    /// <summary>
    /// The ring of core colour lies at this share of the way to the outer ring; between the two,
    /// the core's colour passes into the edge's.
    /// </summary>
    private const float CoreOfStar = 0.4f;
    private const float CoreOfOutline = 0.7f;

    private void BuildFigures(View view)
    {
        var toWorld = InWorld ? Matrix4x4.Identity : Transform.WorldMatrix;
        var scale = InWorld ? 1 : Transform.WorldScale.X;
        for (var i = 0; i < Count; i++)
        {
            ref readonly var particle = ref _live[i];
            var half = HalfSizeOf(particle) * scale;
            var (right, up) = Sides(particle, view, toWorld);
            var figure = new Figure(
                _squares, Vector3.Transform(particle.Position, toWorld), right * half, up * half, ColorOf(particle), CoreColor);
            switch (Form)
            {
                case ParticleForm.Star:
                    AddStar(figure);
                    break;
                case ParticleForm.Arc:
                    // Without a curve, −1 asks AddArc for the whole arc.
                    AddArc(figure, SweepOverLife?.At(particle.Age / particle.Life) ?? -1);
                    break;
                case ParticleForm.Beam:
                    AddBeam(figure);
                    break;
                default:
                    AddOutline(figure);
                    break;
            }
        }
        // Added last, because the number of indices depends on the form, and an arc may add none.
        _squares.Commands.Add(new DrawCommand(0, _squares.Indices.Count));
    }

    private void AddStar(in Figure figure)
    {
        // Tips and notches alternate, so 4 rays need 8 corners, 45 degrees apart, with the first
        // tip pointing up. The list then holds the middle, 8 inner corners and 8 outer ones.
        var corners = Math.Max(FormPoints, 2) * 2;
        var first = figure.Next;
        figure.AddCore(0, 0);
        for (var ring = 0; ring < 2; ring++)
        {
            for (var i = 0; i < corners; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / corners);
                var isTip = i % 2 == 0;
                var far = isTip ? 1 : FormWidth;
                if (ring == 0) figure.AddCore(sin * far * CoreOfStar, cos * far * CoreOfStar);
                else figure.AddEdge(sin * far, cos * far, isTip ? 0.6f : 0.95f);
            }
        }
        AddFan(figure, first, corners);
        AddRing(figure, first + 1, corners);
    }

    private void AddOutline(in Figure figure)
    {
        var first = figure.Next;
        figure.AddCore(0, 0);
        foreach (var point in FormOutline) figure.AddCore(point.X * CoreOfOutline, point.Y * CoreOfOutline);
        // A second pass, not the same one: AddRing finds a point's outer corner exactly
        // FormOutline.Length places after its inner one.
        foreach (var point in FormOutline) figure.AddEdge(point.X, point.Y, 1);
        AddFan(figure, first, FormOutline.Length);
        AddRing(figure, first + 1, FormOutline.Length);
    }

    private static void AddFan(in Figure figure, int middle, int corners)
    {
        // The remainder closes the fan: of 8 corners, the last triangle joins the eighth to the
        // first.
        for (var i = 0; i < corners; i++) figure.AddTriangle(middle, middle + 1 + i, middle + 1 + (i + 1) % corners);
    }

    /// <summary>Between a ring of corners and the one that was added after it.</summary>
    private static void AddRing(in Figure figure, int first, int corners)
    {
        for (var i = 0; i < corners; i++)
        {
            var (a, b) = (first + i, first + (i + 1) % corners);
            figure.AddTriangle(a, a + corners, b + corners);
            figure.AddTriangle(a, b + corners, b);
        }
    }

    /// <param name="sweep">Where the head is; below 0 the whole arc is seen.</param>
    private void AddArc(in Figure figure, float sweep)
    {
        // A sweep of 0.5 shows the first half of the arc, 1.5 the second half. At 0 and at 2 head
        // and tail meet, and nothing is drawn.
        var (tail, head) = sweep < 0 ? (0f, 1f) : (Math.Clamp(sweep - 1, 0, 1), Math.Clamp(sweep, 0, 1));
        if (head - tail < 0.001f) return;
        // A closed ring keeps one width and full opacity all round, or a seam would show where its
        // ends meet.
        var isRing = MathF.Abs(FormAngle) >= 360 && sweep < 0;
        // A full ring gets 30 segments. A 90 degree arc that is half swept covers 45 degrees and
        // gets 3, which is also the least.
        var segments = Math.Max((int)(MathF.Abs(FormAngle) * (head - tail) / DegreesOfSegment), 3);
        for (var i = 0; i <= segments; i++)
        {
            var along = (float)i / segments;
            // Taking off 0.5 centres the arc on the upward axis: 90 degrees run from −45 to 45. A
            // negative FormAngle swaps the two ends.
            var (sin, cos) = MathF.SinCos((tail + (head - tail) * along - 0.5f) * FormAngle * Rotation.Radians);
            // A stroke begins as a hair, and is widest shortly before its head.
            var width = FormWidth * (isRing ? 1 : MathF.Sqrt(along) * (1 - MathF.Pow(along, 8)));
            // A swept stroke brightens from 0.15 at its tail to 1 at its head.
            var opacity = isRing || sweep < 0 ? 1 : 0.15f + 0.85f * along;
            // Five corners go from the rim inwards: clear, bright, core, dimmer, clear.
            // JoinRows(5) relies on that number, and the first row has none before it to join.
            figure.AddEdge(sin, cos, 0);
            Across(figure, sin, cos, width * 0.16f, 0.9f * opacity, false);
            Across(figure, sin, cos, width * 0.34f, opacity, true);
            Across(figure, sin, cos, width * 0.55f, 0.6f * opacity, false);
            Across(figure, sin, cos, width, 0, false);
            if (i > 0) figure.JoinRows(5);
        }
    }

    /// <summary>
    /// The way inwards is a share of the radius: with a width of 0.3, the core corner at 0.34 of it
    /// stands at about 0.9.
    /// </summary>
    private static void Across(in Figure figure, float sin, float cos, float inwards, float opacity, bool isCore)
    {
        if (isCore) figure.AddCore(sin * (1 - inwards), cos * (1 - inwards), opacity);
        else figure.AddEdge(sin * (1 - inwards), cos * (1 - inwards), opacity);
    }

    private void AddBeam(in Figure figure)
    {
        for (var i = 0; i < 4; i++)
        {
            // Only the two inner rows are lit, so the beam fades over the lowest 0.2 and the upper
            // 0.5 of its length.
            var y = i switch { 0 => -1, 1 => -0.8f, 2 => 0.5f, _ => 1f };
            var opacity = i is 1 or 2 ? 1 : 0f;
            // Across the beam, light falls from the core in the middle to 0.8 half way out and to
            // nothing at FormWidth.
            figure.AddEdge(-FormWidth, y, 0);
            figure.AddEdge(-FormWidth * 0.5f, y, 0.8f * opacity);
            figure.AddCore(0, y, opacity);
            figure.AddEdge(FormWidth * 0.5f, y, 0.8f * opacity);
            figure.AddEdge(FormWidth, y, 0);
            if (i > 0) figure.JoinRows(5);
        }
    }
}
