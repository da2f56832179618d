/*
 * Drives the follow camera in a running level and judges it by its distance to the player, its
 * pitch and where things land on the screen. The constructor enters a town, so a test that wants
 * another world calls End before Begin. Most tests let the camera settle for some frames, change
 * the input or put a box behind the player, and then measure again. Boxes are given by centre and
 * size, and tests that add a wall destroy it themselves.
 */
using System.Numerics;
using Engine.Tests.Physics;

namespace Game.Tests.World;

public sealed class FollowCameraTests : PlayHost
{
    public FollowCameraTests() => Begin(eWorldType.Town, 1);

    private float Distance => Vector3.Distance(Rig.Transform.Position, Follower.GetTargetAnchorPosition(0));

    private float Pitch => Rig.Transform.EulerAngles.X;

    [Fact]
    public void The_player_turns_it_within_limits_that_each_preset_remembers()
    {
        // Inputs far beyond the range show the clamping: a positive wheel brings the camera
        // nearer, and a negative pitch input raises it.
        var limits = QXCameraSetting.GetDefaultSetting<QXCameraSettingOrbit>();
        Turn(100, 0, -500);
        Assert.Equal((limits.orbitMinDistance, limits.maxLatitude), (MathF.Round(Distance, 2), MathF.Round(Pitch, 2)));
        Turn(-100, 0, 500);
        Assert.Equal((limits.orbitMaxDistance, limits.minLatitude), (MathF.Round(Distance, 2), MathF.Round(Pitch, 2)));

        // A small turn away from the limits gives a view that can be told apart from one that was
        // merely clamped.
        Turn(2, 0, -7);
        var chosen = (Distance, Pitch);
        Follower.ChangeCameraFreesetMode();
        Frames(1);
        Assert.NotEqual(chosen, (Distance, Pitch));
        // The presets form a ring of three: one change has been made above, and two more lead back
        // to the first, which must still hold the chosen view.
        Follower.ChangeCameraFreesetMode();
        Follower.ChangeCameraFreesetMode();
        Frames(1);
        Assert.Equal(chosen.Distance, Distance, 0.01f);
        Assert.Equal(chosen.Pitch, Pitch, 0.01f);

        // So does the next level, also after a look through somebody else's eyes.
        Turn(-1, 0, 3);
        chosen = (Distance, Pitch);
        // Saving comes before the custom setting on purpose, so the next level must bring back the
        // chosen view and not the borrowed 15 and 5.
        Follower.SaveCameraSetting();
        Follower.SetCustomSetting(15, 15, 5, 5);
        End();
        Begin(eWorldType.Town, 1);
        Frames(60);
        Assert.Equal(chosen.Distance, Distance, 0.01f);
        Assert.Equal(chosen.Pitch, Pitch, 0.01f);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_has_fallen_and_is_up_again_sees_as_he_chose_also_in_the_next_place(bool watchesFriend)
    {
        End();
        Begin(eWorldType.Dungeon, 1);
        // A second living player gives the dead one somebody to watch. SetViewMode returns whether
        // he is being watched.
        Meadow.Enter<Player>(Meadow.PlayerOf(eCharacterClassType.Kesso, new Vector3(8, 0, 0))).Battle.HealthPoint = 50;
        Turn(2, 0, -7);
        var chosen = (Distance, Pitch);
        var game = Level.GetGameMgr<BattleGameManager>()!;
        Player.Battle.Die(-1);
        Frames(30);
        Assert.Equal(watchesFriend, game.SetViewMode(watchesFriend));
        Frames(30);
        game.OnNetPlayerRevive(Player.NetworkSceneId, CharacterState.Idle, 60, false, default, 0);
        // The first pass measures after the revival, the second in a newly entered dungeon, so the
        // view must survive both the death and the change of level.
        for (var place = 0; place < 2; place++)
        {
            Frames(90);
            Assert.Equal(chosen.Distance, Distance, 0.05f);
            Assert.Equal(chosen.Pitch, Pitch, 0.05f);
            End();
            Begin(eWorldType.Dungeon, 1);
        }
    }

    [Fact]
    public void It_looks_at_the_chest_of_every_body()
    {
        // The anchor is measured from the feet, on a new body and again on a reused one, where
        // values left from the first use could put it wrong.
        for (var body = 0; body < 2; body++)
        {
            Assert.InRange(Follower.GetTargetAnchorPosition(0).Y - Player.TF.Position.Y, 0.8f, 1.2f);
            // The next one comes from the pool.
            End();
            Begin(eWorldType.Town, 1);
        }
    }

    [Fact]
    public void It_is_never_inside_somebody_who_leans_against_a_wall()
    {
        Frames(30);
        // The box reaches from z = -2.5 to -0.5, so it fills the space just behind the player
        // where the camera would like to be. The distance is checked in each frame because a
        // single one spent inside the body would be visible.
        var wall = Course.Box(new Vector3(0, 5, -1.5f), new Vector3(20, 10, 2), Course.Wall);
        for (var i = 0; i < 60; i++)
        {
            Frames(1);
            Assert.InRange(Distance, 1.5f, 20);
        }
        EngineObject.Destroy(wall.Owner);
    }

    [Theory]
    [InlineData(Course.Wall, 10, 65)]
    [InlineData(Course.Ground, 3, 72)]
    public void Who_leans_against_a_wall_or_hill_is_seen_whole_and_not_from_above(int layer, float height, float steepest)
    {
        Frames(30);
        // The near face is at z = -0.35, and half the height as centre puts the foot on the
        // ground. With no room behind, the camera has to climb; the steepest angle allowed is 65
        // degrees for the high wall and 72 for the low hill.
        var wall = Course.Box(new Vector3(0, height / 2, -2.35f), new Vector3(20, height, 4), layer);
        Frames(60);
        Assert.InRange(Distance, 3, 20);
        Assert.InRange(Pitch, 10, steepest + 0.5f);
        var place = Rig.Camera!.WorldToScreen(Follower.GetTargetAnchorPosition(0));
        // The distance and pitch alone could be right while the camera looks elsewhere, so the
        // anchor must also lie well within the picture.
        Assert.InRange(place.Y / Rig.Camera.PixelHeight, 0.1f, 0.9f);
        EngineObject.Destroy(wall.Owner);
    }

    /// <summary>From above one would see neither him nor the ground that he marks.</summary>
    [Theory]
    [InlineData(2010, 2.5f, true)]
    [InlineData(2001, 0.8f, true)]
    [InlineData(2001, 0.8f, false)]
    public void Who_fights_with_a_wall_behind_him_sees_his_foe_whole(int row, float height, bool strikesBack)
    {
        var foe = Meadow.Enter<Monster>(Meadow.MonsterOf(row, new Vector3(0, 0, 4)));
        // Either one having the other as target counts as a fight, so the view must open up even
        // before the player strikes back.
        if (strikesBack) Player.SetTargetCharacter(foe, lookAt: false, attachedFx: false);
        else foe.SetTargetCharacter(Player, lookAt: false, attachedFx: false);
        Frames(30);
        var wall = Course.Box(new Vector3(0, 5, -2.35f), new Vector3(20, 10, 4), Course.Wall);
        Frames(90);
        // The same wall allows a distance of 3 when nobody fights; here at least 8 is needed to
        // get both the foe's feet and the top of his height into the picture.
        Assert.InRange(Distance, 8, 20);
        foreach (var part in (float[])[0, height])
        {
            var place = Rig.Camera!.WorldToScreen(foe.GetPosition() + new Vector3(0, part, 0));
            Assert.InRange(place.Y / Rig.Camera.PixelHeight, 0.05f, 0.95f);
        }
        EngineObject.Destroy(wall.Owner);
    }

    [Fact]
    public void It_never_looks_through_a_wall_and_comes_back_softly()
    {
        Frames(30);
        var free = Distance;
        var wall = Course.Box(new Vector3(0, 5, -4), new Vector3(20, 10, 0.4f), Course.Wall);
        Frames(1);
        // The box is 0.4 thick around z = -4, so its near face is at -3.8. One frame must be
        // enough to get in front of it, whereas the way back is slow: still over 1 short after a
        // frame, and complete after 90.
        Assert.True(Rig.Transform.Position.Z > -3.8f, "The camera is behind the wall.");
        EngineObject.Destroy(wall.Owner);
        Frames(1);
        Assert.InRange(Distance, 1, free - 1);
        Frames(90);
        Assert.Equal(free, Distance, 0.05f);
    }

    [Fact]
    public void Stairs_do_not_shake_the_picture()
    {
        // Step n stands on the ground and is 0.2 * (n + 1) high, so twelve of them climb to 2.4
        // over 6 units.
        for (var step = 0; step < 12; step++) Course.Box(new Vector3(0, 0.1f + step * 0.1f, 2 + step * 0.5f), new Vector3(6, 0.2f + step * 0.2f, 0.5f));
        Window.Press(Key.W);
        var (before, speed, jolt) = (Rig.Transform.Position.Y, 0f, 0f);
        for (var i = 0; i < 120; i++)
        {
            Frames(1);
            var moved = Rig.Transform.Position.Y - before;
            // The jolt is the change of speed from one frame to the next, not the speed itself: a
            // steady climb gives 0, while a camera that copied each stair would show a spike.
            jolt = MathF.Max(jolt, MathF.Abs(moved - speed));
            (before, speed) = (Rig.Transform.Position.Y, moved);
        }
        Assert.True(before > 5, "The character does not climb.");
        Assert.InRange(jolt, 0, 0.04f);
    }

    /// <summary>Each blow is a step, and a picture costs far less while the camera stands.</summary>
    [Fact]
    public void In_the_low_quality_the_view_rests_while_the_hero_fights_on_the_spot_and_goes_softly_where_he_goes()
    {
        const int Crab = 2001;
        DrawQuality.Index = 0;
        Player.SetTargetCharacter(Meadow.Enter<Monster>(Meadow.MonsterOf(Crab, new Vector3(0, 0, 3))), lookAt: false, attachedFx: false);
        Frames(30);
        var resting = Rig.Transform.Position;
        for (var i = 0; i < 60; i++)
        {
            // The cosine moves the hero to and fro by about 0.4 around his spot. The camera must
            // not follow at all, hence the exact comparison.
            Step(new Vector3(0, 0, MathF.Cos(i * 0.2f) * 0.08f));
            Assert.Equal(resting, Rig.Transform.Position);
        }

        var (before, speed, jolt) = (resting, Vector3.Zero, 0f);
        for (var i = 0; i < 150; i++)
        {
            // Half a sine wave speeds him up to 0.08 a frame and slows him down again, some 4.6
            // units in all. Then he stands for 60 frames so the camera can catch up.
            Step(new Vector3(i < 90 ? MathF.Sin(i * MathF.PI / 90) * 0.08f : 0, 0, 0));
            var moved = Rig.Transform.Position - before;
            jolt = MathF.Max(jolt, Vector3.Distance(moved, speed));
            (before, speed) = (Rig.Transform.Position, moved);
        }
        // The lower bound proves that the camera moved at all; one that stayed at rest would have
        // a jolt of 0.
        Assert.InRange(jolt, 0.001f, 0.03f);
        Assert.InRange(Rig.Camera!.WorldToScreen(Follower.GetTargetAnchorPosition(0)).X / Rig.Camera.PixelWidth, 0.4f, 0.6f);

        DrawQuality.Index = 1;
        Frames(30);
        resting = Rig.Transform.Position;
        // In the higher quality there is no rest: a single step of 0.1 must already move the
        // camera.
        Step(new Vector3(0, 0, 0.1f));
        Assert.NotEqual(resting, Rig.Transform.Position);

        void Step(Vector3 way)
        {
            Player.TF.Position += way;
            Frames(1);
        }
    }

    /// <summary>It would stand straight above his head, since the ground is in its way everywhere else.</summary>
    [Fact]
    public void Who_has_fallen_and_is_up_again_is_not_looked_at_on_the_ground()
    {
        const float Frame = 1 / 60f, Lying = 0.2f, Standing = 1;
        var (rest, seen) = (new CameraRest(), Vector3.Zero);
        // Sixty rounds at height 0.2 let the view come to rest on the lying body. He then rises at
        // 1 unit a second, stands at height 1 after 48 rounds and stays there for the remaining
        // ones. A rest that was never given up would leave the view at 0.2.
        for (var i = -60; i < 120; i++) seen = rest.Follow(new Vector3(0, Math.Clamp(Lying + i * Frame, Lying, Standing), 0), mayRest: true, Frame);
        Assert.InRange(seen.Y, 0.65f, 1);
    }

    [Fact]
    public void After_a_cut_scene_the_world_is_seen_again()
    {
        var film = CutSceneCamera.Make("Film", null);
        Frames(3);
        // The cut scene's camera takes over by switching the rig's camera off, so removing it has
        // to switch that one on again.
        Assert.False(Rig.Camera!.Enabled);
        EngineObject.Destroy(film.Owner);
        Frames(1);
        Assert.True(Rig.Camera.Enabled);
    }

    private void Turn(float wheel, float yaw, float pitch)
    {
        // The frame is needed because Distance and Pitch read the rig, which takes up the input
        // only when it is updated.
        Follower.UpdateInputForLevelDesign(wheel, yaw, pitch);
        Frames(1);
    }
}
