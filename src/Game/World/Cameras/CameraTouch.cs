using System.Numerics;
using Engine.UI;

namespace Game;

/// <summary>
/// Up to two fingers, or the mouse, that went down on the world and turn the camera from then on, wherever they go. A short tap is
/// told to <see cref="onClickEvent"/>.
/// </summary>
public sealed class CameraTouch
{
    public Vector2 FirstTouchPos;
    public Vector2 SecondTouchPos;

    /// <summary>True while the first finger, or the mouse, is down.</summary>
    public bool OnTouch;
    public bool IsSecondTouch;

    /// <summary>Movements in the last frame.</summary>
    public Vector2 FirstTouchDelta;
    public Vector2 SecondTouchDelta;
    public float TwoTouchDistance;

    /// <summary>Positive while the fingers spread.</summary>
    public float TwoTouchDeltaDistance;
    public Vector2 PointerDownPos;

    /// <summary>The longest press, in seconds, and the longest way, in pixels, of a tap.</summary>
    public float ClickTime = 0.4f;
    public float ClickRange = 5;

    private double _onClickTime;

    public event CameraClickEvent? onClickEvent;

    /// <summary>Forgets all fingers; whoever takes the stick begins so.</summary>
    public void Init()
    {
        OnTouch = false;
        FirstTouchPos = FirstTouchDelta = PointerDownPos = Vector2.Zero;
        ForgetSecond();
    }

    public void Start(CameraTouchControl component) => OnTouch = IsSecondTouch = false;

    public void OnPointerDown(PointerEvent eventData) => OnPointerDown(eventData.Position);

    /// <summary>A click while the right button turns the view is no second finger.</summary>
    public void OnPointerDown(Vector2 position)
    {
        if (!OnTouch)
        {
            OnTouch = true;
            FirstTouchPos = PointerDownPos = position;
            FirstTouchDelta = Vector2.Zero;
            _onClickTime = Clock.GameTime;
        }
        else if (!IsSecondTouch && !Input.Held(MouseButton.Right))
        {
            IsSecondTouch = true;
            SecondTouchPos = position;
            SecondTouchDelta = Vector2.Zero;
            TwoTouchDeltaDistance = 0;
            TwoTouchDistance = Vector2.Distance(FirstTouchPos, SecondTouchPos);
        }
    }

    public void Update()
    {
        if (OnTouch) UpdateTouch();
    }

    public void UpdateTouch()
    {
        if (Input.TouchCount == 0 || Input.Held(MouseButton.Right)) FollowMouse();
        else FollowFingers();
    }

    public void OnTouchEnd(Vector2 pos)
    {
        var tapped = Vector2.Distance(pos, PointerDownPos) < ClickRange && Clock.GameTime - _onClickTime < ClickTime;
        OnTouch = IsSecondTouch = false;
        if (tapped) onClickEvent?.Invoke(pos);
    }

    private void FollowMouse()
    {
        if (!Input.Held(MouseButton.Left) && !Input.Held(MouseButton.Right)) OnTouchEnd(Input.MousePosition);
        else Move(Input.MousePosition, SecondTouchPos);
    }

    private void FollowFingers()
    {
        var first = Nearest(FirstTouchPos);
        var second = Nearest(SecondTouchPos);
        if (IsSecondTouch && second.Phase == TouchPhase.Ended) ForgetSecond();
        if (first.Phase == TouchPhase.Ended)
        {
            if (!IsSecondTouch)
            {
                OnTouchEnd(first.Position);
                return;
            }
            (FirstTouchPos, FirstTouchDelta) = (SecondTouchPos, SecondTouchDelta);
            first = second;
            ForgetSecond();
        }
        Move(first.Position, second.Position);
    }

    private void Move(Vector2 first, Vector2 second)
    {
        FirstTouchDelta = first - FirstTouchPos;
        FirstTouchPos = first;
        if (!IsSecondTouch) return;
        SecondTouchDelta = second - SecondTouchPos;
        SecondTouchPos = second;
        var distance = Vector2.Distance(first, second);
        TwoTouchDeltaDistance = distance - TwoTouchDistance;
        TwoTouchDistance = distance;
    }

    private void ForgetSecond()
    {
        IsSecondTouch = false;
        SecondTouchPos = SecondTouchDelta = Vector2.Zero;
        TwoTouchDistance = TwoTouchDeltaDistance = 0;
    }

    /// <summary>Fingers have no names that last, so the one counts that is nearest to where the finger was.</summary>
    private static Touch Nearest(Vector2 before)
    {
        var found = Input.GetTouch(0);
        for (var i = 1; i < Input.TouchCount; i++)
        {
            var touch = Input.GetTouch(i);
            if (AwayFrom(before, touch) < AwayFrom(before, found)) found = touch;
        }
        return found;
    }

    private static float AwayFrom(Vector2 before, Touch touch) => Vector2.DistanceSquared(before + touch.Delta, touch.Position);
}
