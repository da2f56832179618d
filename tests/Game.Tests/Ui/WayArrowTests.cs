/*
 * Checks that the arrow of the hunting field's HUD turns towards the way point on the screen. The
 * player, the camera and the HUD are set up once; then the way point is moved around the player,
 * with one frame each time for the arrow to follow.
 */
using System.Numerics;
using Engine.UI;
using Game.Tests.World.Commanders;

namespace Game.Tests.Ui;

public sealed class WayArrowTests : CharacterHost
{
    [Fact]
    public void The_arrow_of_a_field_points_to_the_way_point_as_the_camera_sees_it()
    {
        Global.UIManager.OpenHUD<UIHuntFieldHUD>();
        var meadow = new Meadow();
        var (player, game) = (meadow.EnterOwn(), meadow.Level.BaseGameMgr!);
        if (game.PlayerController == null) game.PlayerController = player.Owner.AddComponent<BasePlayerController>();
        var camera = Camera.Main.Live() ?? new SceneObject("Camera").AddComponent<Camera>();
        camera.IsMain = true;
        // The camera is tilted but not turned sideways, so world Z is up on the screen and X is
        // right, which lets the ground direction serve as the expected one.
        camera.Transform.EulerAngles = new Vector3(35, 0, 0);
        var arrow = Global.UIManager.FindChildHUD<ArrowNavi>(eHUDName.ArrowNavi)!;
        Frames(2);
        // No way point has been set yet, so the arrow is not drawn.
        Assert.False(arrow.GetComponent<Image>()!.Enabled);

        // The directions have length 1, as has the arrow's up vector, so the two can be compared
        // directly; (-0.6, 0.8) covers a slanted one.
        foreach (var way in (Vector2[])[Vector2.UnitY, Vector2.UnitX, -Vector2.UnitY, new(-0.6f, 0.8f)])
        {
            game.WayPointPos = player.Transform.Position + new Vector3(way.X, 0, way.Y) * 10;
            Frames(1);
            Assert.True(arrow.GetComponent<Image>()!.Enabled);
            Assert.True(Vector3.Distance(new Vector3(way, 0), arrow.Transform.Up) < 0.01f, $"{arrow.Transform.Up} does not point to {way}.");
        }
    }
}
