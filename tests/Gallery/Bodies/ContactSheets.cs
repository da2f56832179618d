/*
 * Writes one PNG for every clip of every listed body, in a folder named after the body. Eight
 * copies stand in a row before a flat camera, each frozen at another moment of the same clip. One
 * window serves all bodies, while graphics, host and stage are made anew for each.
 */
using System.Numerics;
using Engine;
using Engine.Backend.Raylib;
using Maths;

namespace Gallery.Bodies;

/// <summary>Takes one picture of every movement of every body: eight moments side by side.</summary>
internal static class ContactSheets
{
    private const int Moments = 8;
    private static readonly int s_state = TextHash.Of("Shown");

    public static void Take(string folder)
    {
        using var window = new RaylibWindow("Gallery", 1600, 260);
        // Of the town one whose hands are free and one who holds something: the others move as these two do.
        foreach (var path in (string[])[.. Wardrobe.Players, "Models/People/Hob", "Models/People/Maud", .. Wardrobe.Monsters, .. Wardrobe.Guardians]) Take(path, folder, window);
    }

    private static void Take(string path, string folder, RaylibWindow window)
    {
        using var graphics = new RaylibGraphics(window);
        using var host = new Host(new HostSettings { Window = window, Graphics = graphics, ContentFolder = Options.Content });
        var stage = new Stage();
        var bodies = Enumerable.Range(0, Moments).Select(_ => Wardrobe.Dress(path, Vector3.Zero, yaw: 125)).ToArray();
        // A body without an animator or controller is skipped before its folder is made.
        if (bodies[0].Live()?.GetComponent<Animator>() is not { Controller: { } controller } first) return;

        var bounds = first.Owner.GetComponentsInChildren<SkinnedMeshRenderer>().Select(part => Bounds.Around(part.Mesh!.Vertices)).Aggregate((all, part) => all.Including(part));
        // Leaves room around the body for movements that reach beyond its resting shape, whether
        // it is tall or wide.
        var height = MathF.Max(bounds.Size.Y * 1.5f, MathF.Max(bounds.Size.X, bounds.Size.Z) * 1.3f);
        // The view is 1600 / 260 times as wide as high, and each copy gets an eighth of it: a
        // height of 2 gives 12.3 across and 1.54 for each.
        var apart = height * 1600 / 260 / Moments;
        for (var i = 0; i < Moments; i++) bodies[i]!.Transform.Position = new Vector3((i - (Moments - 1) / 2f) * apart, 0, 0);
        (stage.Camera.Orthographic, stage.Camera.OrthographicSize) = (true, height / 2);
        stage.Camera.Transform.Position = new Vector3(0, bounds.Center.Y + 2, -12);
        stage.Camera.Transform.LookAt(new Vector3(0, bounds.Center.Y, 0));

        var into = Path.Combine(folder, Path.GetFileName(path));
        Directory.CreateDirectory(into);
        foreach (var clip in controller.Clips)
        {
            // A controller with this one clip as its only state, so no transition can lead away
            // from it.
            var shown = new AnimationController([], [new AnimationLayer(new AnimationMachine("Base") { States = [new AnimationState("Shown") { Clips = [clip] }] })]);
            for (var i = 0; i < Moments; i++)
            {
                var animator = bodies[i]!.GetComponent<Animator>()!;
                (animator.Controller, animator.Speed) = (shown, 0);
                // A loop ends where it begins, so its moments are eighths from 0 to 7/8. Other
                // clips are cut into sevenths, so that the eighth copy shows the very end.
                animator.Play(s_state, 0, i / (clip.Loop ? Moments : Moments - 1f));
            }
            // The first tick brings the bodies into the new pose; only then is the picture asked
            // for, and the second tick takes it.
            host.Tick();
            window.Screenshot = Path.Combine(into, clip.Name + ".png");
            host.Tick();
        }
    }
}
