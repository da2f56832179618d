using System.Numerics;

namespace Game;

// The stick under a finger, which may have a second one beside it.
public partial class TouchStickWidget
{
    /// <summary>A knob that is held at the edge of the screen goes on pushing.</summary>
    [Authored] private bool _useScreenBoundInertiaOffset = true;

    /// <summary>How wide the edge is.</summary>
    [Authored] private float _screenBoundThreshold = 30;

    // Units in a second, while the knob is at the edge and afterwards.
    [Authored] private float _screenBoundInertiaSpeed = 150;
    [Authored] private float _scrrenBoundInertiaRestoreSpeed = 200;

    private Vector2 _stickTouchInertiaOffset;

    /// <summary>The finger on the stick.</summary>
    public Vector2 StickTouchPosition { get; private set; }

    /// <summary>In pixels.</summary>
    public Vector2 StickTouchPositionRaw { get; private set; }

    /// <summary>Another finger is down, too.</summary>
    public bool IsTwoTouchState { get; private set; }

    public Vector2 SecondStickTouchPosition { get; private set; }

    public Vector2 SecondStickTouchPositionRaw { get; private set; }

    public float TwoTouchDistance { get; private set; }

    /// <summary>Its change in the last frame.</summary>
    public float TwoTouchDistanceDelta { get; private set; }

    private void FollowTouch()
    {
        var isHeld = IsPressingTouchStick && touchStick;
        if (isHeld) FollowFinger(touchStick!);
        FollowSecondFinger(isHeld && Input.TouchCount > 1);
        if (IsPressingTouchStick && _useScreenBoundInertiaOffset && touchStick && PushAtEdge(PlaceOf(touchStick))) return;
        _stickTouchInertiaOffset = Vectors.Towards(_stickTouchInertiaOffset, Vector2.Zero, _scrrenBoundInertiaRestoreSpeed * Clock.Delta);
    }

    private void FollowFinger(Engine.UI.Image knob)
    {
        StickTouchPositionRaw = NearestFinger(StickTouchPosition).Position;
        StickTouchPosition = ToCanvas(StickTouchPositionRaw);
        var drawn = StickTouchPosition - _stickPivotPosition;
        var reach = MaxDragRad * _touchStikcBaseHeightSize * _canvas!.ScaleFactor;
        _stickOffset = drawn.Length() > reach ? Vector2.Normalize(drawn) * reach : drawn;
        Place(knob, _stickPivotPosition + _stickOffset);
        rotateImageObj.Transform.LocalEulerAngles = new Vector3(0, 0, DegreesOf(drawn));
    }

    private void FollowSecondFinger(bool isThere)
    {
        var distance = 0f;
        if (isThere)
        {
            SecondStickTouchPositionRaw = SecondFinger().Position;
            SecondStickTouchPosition = ToCanvas(SecondStickTouchPositionRaw);
            distance = Vector2.Distance(StickTouchPosition, SecondStickTouchPosition);
        }
        TwoTouchDistanceDelta = isThere && IsTwoTouchState ? distance - TwoTouchDistance : 0;
        TwoTouchDistance = distance;
        IsTwoTouchState = isThere;
    }

    private bool PushAtEdge(Vector2 knob)
    {
        var push = new Vector2(EdgeAt(knob.X, canvasRect!.Width), EdgeAt(knob.Y, canvasRect.Height));
        _stickTouchInertiaOffset += push * _screenBoundInertiaSpeed * Clock.Delta;
        return push != Vector2.Zero;
    }

    /// <summary>−1 at the first edge, 1 at the last, 0 between.</summary>
    private int EdgeAt(float place, float length) => place < _screenBoundThreshold ? -1 : place > length - _screenBoundThreshold ? 1 : 0;

    /// <summary>Fingers have no names that last, so the one counts that is nearest to where the finger was. The mouse stands in for one.</summary>
    private Touch NearestFinger(Vector2 before) => Input.TouchCount == 0
        ? new Touch(0, Input.MousePosition, default, TouchPhase.Moved)
        : Input.GetTouch(IndexOfNearest(before, except: -1));

    private Touch SecondFinger() => Input.GetTouch(IndexOfNearest(StickTouchPosition, except: IndexOfNearest(StickTouchPosition, except: -1)));

    private int IndexOfNearest(Vector2 place, int except)
    {
        var (found, best) = (0, float.MaxValue);
        for (var i = 0; i < Input.TouchCount; i++)
        {
            var distance = Vector2.Distance(ToCanvas(Input.GetTouch(i).Position), place);
            if (i != except && distance < best) (found, best) = (i, distance);
        }
        return found;
    }

    /// <summary>Against the clock from straight up.</summary>
    private static float DegreesOf(Vector2 direction) => MathF.Atan2(-direction.X, direction.Y) * 180 / MathF.PI;
}
