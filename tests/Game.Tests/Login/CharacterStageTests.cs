/*
 * Puts a bare body with a single head bone on the character selection's stage and checks how the
 * camera travels and how the head turns after it. The constructor builds both; each test hands the
 * body to the stage before frames run.
 */
using System.Numerics;

namespace Game.Tests.Login;

public class CharacterStageTests : ScreenHost
{
    private readonly UICharacterSelectPlayerSlot _stage;
    private readonly ActorObject _body;
    private readonly Transform _head;

    public CharacterStageTests()
    {
        _stage = Assets.Load<SceneObject>("UI_New/Character/SelectStage")!.Copy().GetComponent<UICharacterSelectPlayerSlot>()!;
        _body = new SceneObject("Body").AddComponent<ActorObject>();
        _head = new SceneObject("Bip001 Head", _body.Transform).Transform;
        // As high as the camera in the head's test, so that the head has to turn sideways only.
        _head.LocalPosition = new Vector3(0, 1.5f, 0);
    }

    private Transform Camera => _stage.Owner.GetComponentInChildren<Camera>()!.Transform;

    [Fact]
    public void The_camera_goes_back_in_half_a_second_and_turns_on_the_way()
    {
        _stage.SetActorObject(eCharacterClassType.Varnoth, _body);
        _stage.PlayZoomInImmediate();
        Frames(2);
        var near = Camera.Position.Z;
        _stage.PlayZoomOut();
        Frames(15);
        var middle = Camera.Position.Z;
        // Turns back while still on the way out; twenty frames are enough to reach the near
        // position again. Near means a greater Z.
        _stage.PlayZoomIn();
        Frames(20);
        Assert.Equal(near, Camera.Position.Z, 0.01f);
        _stage.PlayZoomOut();
        Frames(32);
        Assert.True(Camera.Position.Z < middle && middle < near);
    }

    [Theory]
    [InlineData(30, 30)]
    [InlineData(-35, -35)]
    [InlineData(50, 0)]
    public void The_head_follows_the_camera_as_far_as_a_neck_allows(float angle, float expected)
    {
        _stage.SetActorObject(eCharacterClassType.Varnoth, _body);
        // Otherwise it could write over the pose that the loop sets.
        _stage.Owner.GetComponentInChildren<Animator>()!.Enabled = false;
        // A face looks along its bone's upper axis.
        var rest = Rotation.FromEuler(90, 0);
        for (var i = 0; i < 60; i++)
        {
            // The pose is set back each frame, so a turn cannot build on the last one. At 30
            // degrees the camera stands at about X 2 and Z 3.46.
            _body.Transform.SetPositionAndRotation(Vector3.Zero, Quaternion.Identity);
            _head.LocalRotation = rest;
            Camera.Position = Vector3.Transform(new Vector3(0, 1.5f, 4), Rotation.FromEuler(0, angle));
            Host.Tick();
        }
        // The head's direction seen from above. At 50 degrees it looks straight ahead again
        // instead of stopping at the furthest turn.
        Assert.Equal(expected, float.RadiansToDegrees(MathF.Atan2(_head.Up.X, _head.Up.Z)), 1f);
    }
}
