using System.Numerics;
using Engine.UI;

namespace Game;

/// <summary>Puts a box beside a point, towards the middle of the screen, until some time has passed or the player lets go.</summary>
public sealed partial class ToolTipComponent : UIComponent
{
    [Authored] private Rect m_Rect = null!;
    [Authored] private bool touchToClose = true;
    private float _autoCloseTime;
    private Action? _action;
    private long _placedIn;

    private Rect Box => m_Rect.Live() ?? Rect;

    /// <param name="position">In the interface's world, whose middle is the middle of the screen.</param>
    /// <param name="action">Closes the box.</param>
    /// <param name="autoCloseTime">Seconds, or 0 to wait for the player.</param>
    public void ShowToolTip(Vector3 position, Action? action, float autoCloseTime)
    {
        AnchorPosition(position);
        Place(position, action, autoCloseTime);
    }

    /// <inheritdoc cref="ShowToolTip(Vector3, Action, float)"/>
    public void ShowToolTip(Vector3 position, Vector2 pivot, Action? action, float autoCloseTime)
    {
        SetPivot(pivot.X, pivot.Y);
        Place(position, action, autoCloseTime);
    }

    /// <summary>Has the box grow from the point towards the middle of the screen.</summary>
    public void AnchorPosition(Vector3 position) => SetPivot(position.X <= 0 ? 0 : 1, position.Y > 0 ? 1 : 0);

    public void SetPivot(float x, float y) => Box.Pivot = new Vector2(x, y);

    public void HideToolTip() => _action?.Invoke();

    protected override void OnFrame()
    {
        // The touch that asked for the box does not close it.
        if (touchToClose && Clock.FrameNumber > _placedIn && (WasReleased || WheelMovesList)) HideToolTip();
    }

    private static bool WasReleased
    {
        get
        {
            for (var i = 0; i < Input.TouchCount; i++)
                if (Input.GetTouch(i).Phase == TouchPhase.Ended) return true;
            return Input.WentUp(MouseButton.Left);
        }
    }

    /// <summary>What the box stands beside may move away.</summary>
    private static bool WheelMovesList => Input.Wheel != 0 && Host.Current.Pointer.Hovered?.GetComponentInParent<ScrollView>() != null;

    private void Place(Vector3 position, Action? action, float autoCloseTime)
    {
        _action = action;
        _placedIn = Clock.FrameNumber;
        _autoCloseTime = autoCloseTime;
        Owner.SetActive(true);
        Canvas.UpdateAll();
        Box.Position = position;
        // Wherever the point lay, the box stays on its canvas.
        Box.LocalPosition = Box.LocalPosition with { Z = 0 };
        CancelCall(nameof(HideToolTip));
        if (_autoCloseTime > 0) CallLater(nameof(HideToolTip), _autoCloseTime);
    }
}
