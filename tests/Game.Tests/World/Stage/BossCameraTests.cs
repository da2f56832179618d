/*
 * Checks how the raid camera frames the own character and a boss. Frame builds the meadow, both
 * bodies and the camera rig, hands their transforms to QXRaidBossCamera and runs one frame; the
 * tests then measure the rig in world units or the bodies in the picture. The boss stands along z
 * from the character, so behind the character means a smaller z.
 */
using System.Numerics;
using Engine.Tests.Physics;
using Game.Tests.World.Commanders;

namespace Game.Tests.World.Stage;

public sealed class BossCameraTests : CharacterHost
{
    private const int TideCrab = 2001;

    [Fact]
    public void The_camera_stands_behind_the_character_looks_at_the_boss_and_steps_back_for_a_while()
    {
        var (own, boss, rig, camera) = Frame(new Vector3(0, 0, 20));
        var from = own.GetPosition();
        // One frame after the start the camera is already in its place, without gliding there.
        AssertAt(11, 5.3f);
        // A product above 0.97 means that the view misses the boss by less than about 14 degrees.
        Assert.True(Vector3.Dot(Vector3.Transform(Vector3.UnitZ, rig.Transform.WorldRotation), (boss.GetPosition() - rig.Transform.Position).Unit()) > 0.97f);

        // The extra 6 turns a distance of 11 into 17 and lifts the camera from 5.3 to 7.1. It is
        // fully there after 100 frames and gone again after 340.
        camera.SetBossExtraDistance(6, 0.1f, 2);
        Frames(100);
        AssertAt(17, 7.1f);
        Frames(240);
        AssertAt(11, 5.3f);

        void AssertAt(float away, float height)
        {
            Assert.Equal(away, from.Z - rig.Transform.Position.Z, 0.1f);
            Assert.Equal(height, rig.Transform.Position.Y, 0.1f);
        }
    }

    [Fact]
    public void Both_are_in_the_picture_when_the_character_has_its_back_to_a_wall()
    {
        var (own, boss, rig, _) = Frame(new Vector3(0, 0, 3));
        // The wall is 2 thick with its middle 2 behind the character, so its face is 1 away and
        // the usual 11 are impossible. At a height of 14 it also reaches far above the camera.
        Course.Box(own.GetPosition() + new Vector3(0, 7, -2), new Vector3(40, 14, 2), Course.Wall);
        Frames(60);
        var eye = rig.GetComponent<Camera>()!;
        Assert.InRange(eye.Transform.EulerAngles.X, 10, 65);
        foreach (var body in (Commander[])[own, boss])
        {
            // Taken one unit above the feet. Both bodies must stay out of the upper and lower
            // tenth of the picture, at a depth between 4 and 20.
            var place = eye.WorldToScreen(body.GetPosition() + Vector3.UnitY);
            Assert.InRange(place.Y / eye.PixelHeight, 0.1f, 0.9f);
            Assert.InRange(place.Z, 4, 20);
        }
    }

    private (Commander Own, Monster Boss, SceneObject Rig, QXRaidBossCamera Camera) Frame(Vector3 bossPlace)
    {
        var meadow = new Meadow(eWorldType.Raid);
        var own = meadow.EnterOwn();
        var boss = meadow.Enter<Monster>(meadow.MonsterOf(TideCrab, bossPlace));
        var rig = new SceneObject("Camera");
        rig.AddComponent<Camera>();
        var camera = new QXRaidBossCamera(rig.AddComponent<QXCameraMan>());
        camera.SetFocusTransform(own.Transform, boss.Transform);
        Frames(1);
        return (own, boss, rig, camera);
    }
}
