/*
 * Lets a player character walk through a small obstacle course. Build prepares the tables, the
 * town HUD and a Meadow, and lays the ground before the character enters. BuildPlace needs nothing
 * but a material and is also used by other exhibits, whose routes rely on its coordinates.
 */
using System.Numerics;
using Engine;
using Gallery.Bodies;
using Gallery.Physics;
using Game;
using Game.Tests.World.Commanders;
using Maths;

namespace Gallery.World;

[Exhibit("stroll", "Walk with W, A, S and D over stairs, a slope and a gap and along walls; the right mouse button turns the camera, the wheel comes nearer")]
internal static class Stroll
{
    private static readonly Color s_stone = new(0.74f, 0.7f, 0.62f), s_brick = new(0.68f, 0.47f, 0.38f), s_grass = new(0.5f, 0.62f, 0.4f);

    public static void Build(Stage stage)
    {
        stage.Camera.Owner.AddComponent<QXCameraMan>();
        Troupe.Gather();
        Townsfolk.Finish(Meadow.ReadTables());
        Global.UIManager.InitLogin();
        Global.UIManager.OpenHUD<UITownHUD>();
        var meadow = new Meadow();
        Global.UIManager.hud!.Init();
        BuildPlace(new Material("Lit"));
        meadow.EnterOwn(eCharacterClassType.Ashvel);
    }

    /// <summary>Stairs up to a terrace, a gap in it, a slope down again, and a corner of walls.</summary>
    public static void BuildPlace(Material material)
    {
        // One unit thick and centred at -0.5, so the walking surface lies at y = 0.
        Solid(new(0, -0.5f, 0), new(60, 1, 60), s_grass);
        // Each block reaches down to the ground and is 0.2 higher than the last: step 0 covers x
        // from 3 to 3.5 with its top at 0.2, step 7 ends at x = 7 with its top at 1.6, flush with
        // the terrace.
        for (var step = 0; step < 8; step++) Solid(new(3.25f + step * 0.5f, 0.1f + step * 0.1f, 4), new(0.5f, 0.2f + step * 0.2f, 4), s_stone);
        Solid(new(9, 0.8f, 4), new(4, 1.6f, 4), s_stone);
        // The first terrace ends at x = 11 and this one starts at 12.2, which leaves a gap of 1.2.
        Solid(new(14.2f, 0.8f, 4), new(4, 1.6f, 4), s_stone);
        // Tilted by 15 degrees, the top runs from about ground level up to about 1.67, close to
        // the terrace's 1.6.
        Solid(new(14.2f, 0.33f, -1.1f), new(4, 1, 6.6f), s_stone, pitch: -15);
        Solid(new(-6, 1.5f, 5), new(0.6f, 3, 10), s_brick, layer: (int)eObjectLayer.Wall);
        // Starts at z = 10, where the other wall ends, and at the same outer x of -6.3, so that
        // the two close the corner.
        Solid(new(-2.5f, 1.5f, 10.3f), new(7.6f, 3, 0.6f), s_brick, layer: (int)eObjectLayer.Wall);

        void Solid(Vector3 center, Vector3 size, Color color, float pitch = 0, int layer = (int)eObjectLayer.Ground) =>
            MotorCourse.Solid(center, size, color, material, new Vector3(pitch, 0, 0), layer);
    }
}
