using System.Numerics;
using Engine.Tweens;
using Engine.UI;

namespace Game;

/// <summary>A panel that slides off the screen over one of its edges, and back.</summary>
[Waiting("For screens; none needs it yet.")]
public sealed partial class SlidingUI : UIComponent
{
    /// <summary>How far beyond the edge a hidden panel lies, as a share of the canvas.</summary>
    public static float Overshoot = 0.1f;

    public Direction slideToScreenEdge;
    public float animDuration = 0.3f;
    public bool visibleOnStart = true;

    /// <summary>Waits before it shows, for what makes room to have gone.</summary>
    public bool delayedShow = true;

    private bool isVisible;
    private Vector2 visiblePos;
    private Vector2 offScreenPos;

    public enum Direction
    {
        Up = 0,
        Down = 1,
        Left = 2,
        Right = 3,
    }

    public bool GetVisible() => isVisible;

    /// <summary>Takes the present place for the visible one.</summary>
    public void ResetSliding()
    {
        visiblePos = Rect.AnchoredPosition;
        isVisible = !visibleOnStart;
        SetDirection(slideToScreenEdge);
        SetVisible(visibleOnStart, isAnimated: false);
    }

    public void SetDirection(Direction direction)
    {
        if (NearestCanvas is not { } canvas) return;
        Span<Vector3> corners = stackalloc Vector3[4];
        Rect.GetWorldCorners(corners);
        var min = canvas.Rect.ToLocal(corners[0]);
        var max = canvas.Rect.ToLocal(corners[2]);
        var beyond = canvas.Rect.Size * (Overshoot + 0.5f);
        offScreenPos = visiblePos + direction switch
        {
            Direction.Up => new Vector2(0, beyond.Y - min.Y),
            Direction.Down => new Vector2(0, -beyond.Y - max.Y),
            Direction.Left => new Vector2(-beyond.X - max.X, 0),
            _ => new Vector2(beyond.X - min.X, 0),
        };
    }

    public void SetVisible(bool onoff, bool isAnimated)
    {
        if (onoff == isVisible) return;
        isVisible = onoff;
        var tween = TweenAnchoredPosition.Begin(Rect, isAnimated ? animDuration : 0, onoff ? visiblePos : offScreenPos);
        if (!isAnimated) return;
        tween.Ease = onoff ? Ease.OutExpo : Ease.InExpo;
        if (!onoff || !delayedShow) return;
        tween.Delay = animDuration;
        tween.Rewind();
        tween.ShowStart();
    }

    protected override void OnStarted() => ResetSliding();
}
