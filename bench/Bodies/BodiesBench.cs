using Engine;
using Maths;

namespace Bench.Bodies;

/// <summary>A crowd of 200 animated characters, of which the camera sees 100: states, poses, skinning and the draw list of one frame.</summary>
[Bench("bodies")]
internal static class BodiesBench
{
    private const int Characters = 200;
    private const double HalfFrame = 1000 / 60.0 / 2;

    public static void Run(Report report)
    {
        using var host = new Host(new HostSettings());
        var camera = new SceneObject("Camera").AddComponent<Camera>();
        camera.IsMain = true;
        camera.Far = 200;
        var crowd = Enumerable.Range(0, Characters).Select(Mannequin.Make).ToArray();
        host.Tick();
        report.Line($"{crowd.Count(one => one.Parts.Any(part => part.Visible))} of {Characters} are seen, {Mannequin.BoneCount} bones and {Mannequin.VertexCount} vertices each");

        var frame = 0;
        var ours = report.Time("a frame of the crowd", () =>
        {
            // Every second, all begin to walk or to stand, so that cross-fades are part of it.
            if (++frame % 60 == 0)
                foreach (var one in crowd) one.Animator.SetBool(Mannequin.Walks, frame / 60 % 2 == 0);
            host.Tick();
        });
        report.Line($"promised under {HalfFrame:F2} ms: {(ours.Milliseconds < HalfFrame ? "holds" : "MISSED")}");
        var naive = report.Time("the same bones and vertices, done plainly", () =>
        {
            for (var i = 0; i < crowd.Length; i++) PlainBody.Animate(crowd[i], frame++ / 60f, skin: i % 2 == 0);
        });
        report.Line($"{naive.Milliseconds / ours.Milliseconds:F1} times as fast as the plain form");
    }
}
