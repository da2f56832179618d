using System.Numerics;
using Engine.UI;

namespace Engine;

/// <summary>
/// Delivers what the pointer does to the controls under it, at the frame's beginning. An event goes to the nearest object, from the
/// hit one upwards, that has a handler for it, and there to every handler in the order of the components.
/// </summary>
public sealed class PointerSystem
{
    /// <summary>Canvas units that a pressed pointer may tremble before it drags.</summary>
    private const float DragDistance = 10;

    /// <summary>Pixels by which a hand trembles while it clicks.</summary>
    private const float StillDistance = 3;
    private const float UnitsToANotch = 60;

    /// <summary>Seconds after a click in which another one still belongs to it, and how many pixels lie between the two at most.</summary>
    private const double DoubleClickSeconds = 0.25;
    private const float DoubleClickDistance = 6;

    /// <summary>In real seconds since the first picture after the click: while a page loads, hardly any time passes in the game.</summary>
    private const float LongestDoubleClick = 0.5f;

    /// <summary>Seconds from press to press in which a hand clicks on and on.</summary>
    private const double QuickPressSeconds = 0.35;

    private readonly HitFinder _finder = new();
    private readonly PointerEvent _event = new();
    private readonly List<SceneObject> _hovered = [];
    private readonly List<SceneObject> _left = [];
    private SceneObject? _pressed;
    private SceneObject? _clicked;
    private SceneObject? _dragged;
    private SceneObject? _selected;
    private bool _down;

    /// <summary>What the present press was meant for.</summary>
    private SceneObject? _meant;

    /// <summary>What was clicked last; none once that is settled.</summary>
    private (SceneObject? On, Vector2 Place, double Time, long Frame) _lastClick = (null, default, double.NegativeInfinity, 0);

    /// <summary>The real time at which the player could first see what the last click has done.</summary>
    private float _lastClickSeen;

    /// <summary>How many presses have followed each other quickly, here or elsewhere, and when the last one came.</summary>
    private (int Count, double Time) _quickPresses;

    /// <summary>Where and when the hand began that clicks on and on at one place.</summary>
    private (Vector2 Place, double Time) _firstPress;

    /// <summary>False keeps all events back.</summary>
    public bool Enabled { get; set; } = true;

    /// <summary>True while controls hear of the pointer: what happens then, it has brought about.</summary>
    public bool IsDelivering { get; private set; }

    /// <summary>True when the pointer is over a control or anything else that takes taps.</summary>
    public bool IsOverUI => _event.Entered == true;

    /// <summary>What the pointer is over, also where nobody listens; null for nothing.</summary>
    public SceneObject? Hovered => _event.Entered.Live();

    /// <summary>The object that typing goes to; null for none.</summary>
    public SceneObject? Selected
    {
        get => _selected.Live();
        set
        {
            var old = _selected.Live();
            value = value.Live();
            if (ReferenceEquals(old, value)) return;
            _selected = value;
            if (old is not null) Send<IDeselect>(old, static (handler, _) => handler.OnDeselect());
            if (value != null && ReferenceEquals(_selected, value)) Send<ISelect>(value, static (handler, _) => handler.OnSelect());
        }
    }

    /// <summary>Adds the objects under a screen point (pixels from the bottom left) that take taps, topmost first.</summary>
    public void FindHits(Vector2 screen, List<SceneObject> into) => _finder.FindAll(screen, into);

    /// <summary>
    /// The last click has done what it was meant for. If it was the first half of a double click, nothing is left for the second, which would do it
    /// again, or undo it.
    /// </summary>
    public void SettleClick() => _lastClick.On = null;

    /// <summary>
    /// The hand has clicked on and on at one place since before a moment: its last click cannot be meant for what came up there only then. This is for
    /// what nobody may press unread; elsewhere each click counts.
    /// </summary>
    public bool HasClickedOnSince(double moment) => _firstPress.Time < moment && _quickPresses.Count > 1 && Clock.UnscaledTime - _quickPresses.Time < QuickPressSeconds;

    internal void Deliver()
    {
        IsDelivering = true;
        if (Clock.FrameNumber == _lastClick.Frame + 1) _lastClickSeen = Clock.RealTime;
        _event.Delta = Input.MouseDelta;
        _event.Position = Input.MousePosition;
        var down = Enabled && Input.Held(MouseButton.Left);

        Camera? camera = null;
        var hit = Enabled && !Host.Current.Drawing.Gui.TakesPointer() ? _finder.FindFirst(_event.Position, out camera)?.Owner : null;
        _event.Entered = hit;
        _event.Camera = camera;
        Hover(hit);
        if (down && !_down) Press(hit);
        else if (_event.Delta != Vector2.Zero && _down) Move();
        if (!down && _down) Release(hit);
        _down = down;
        _event.Scroll = new Vector2(0, Enabled ? Input.Wheel * UnitsToANotch : 0);
        if (_event.Scroll.Y != 0 && Above<IScroll>(hit) is { } scrolled) Send<IScroll>(scrolled, static (handler, e) => handler.OnScroll(e));
        IsDelivering = false;
    }

    /// <summary>Tells the objects that the pointer left, from the innermost outwards, then those it came to.</summary>
    private void Hover(SceneObject? hit)
    {
        if (_hovered.Count > 0 ? ReferenceEquals(_hovered[0], hit) : hit == null) return;
        _left.Clear();
        _left.AddRange(_hovered);
        _hovered.Clear();
        for (var at = hit.Live()?.Transform; at is not null; at = at.Parent) _hovered.Add(at.Owner);
        foreach (var left in _left)
            if (left && !_hovered.Contains(left)) Send<IPointerExit>(left, static (handler, e) => handler.OnPointerExit(e));
        for (var i = 0; i < _hovered.Count; i++)
            if (!_left.Contains(_hovered[i])) Send<IPointerEnter>(_hovered[i], static (handler, e) => handler.OnPointerEnter(e));
    }

    private void Press(SceneObject? hit)
    {
        _event.PressPosition = _event.Position;
        _event.PressCamera = _event.Camera;
        _event.Pressed = hit;
        _event.MayClick = true;
        _event.Dragging = false;
        _quickPresses = (Clock.UnscaledTime - _quickPresses.Time < QuickPressSeconds ? _quickPresses.Count + 1 : 1, Clock.UnscaledTime);
        if (_quickPresses.Count == 1 || !IsNear(_firstPress.Place)) _firstPress = (_event.Position, Clock.UnscaledTime);
        if (EndsDoubleClick(hit)) return;
        Selected = Above<ISelect>(hit);
        _clicked = Above<IPointerClick>(hit);
        _pressed = _meant = Above<IPointerDown>(hit) ?? _clicked;
        _dragged = Above<IDrag>(hit);
        if (_dragged != null) Send<IBeforeDrag>(_dragged, static (handler, e) => handler.OnBeforeDrag(e));
        if (_pressed != null) Send<IPointerDown>(_pressed, static (handler, e) => handler.OnPointerDown(e));
    }

    private void Move()
    {
        if (!_dragged) return;
        if (!_event.Dragging)
        {
            var far = DragDistance * MathF.Max(1, Screen.Height / 720f);
            if (Vector2.DistanceSquared(_event.Position, _event.PressPosition) < far * far) return;
            _event.Dragging = true;
            Send<IBeginDrag>(_dragged, static (handler, e) => handler.OnBeginDrag(e));
            // Dragging a list must not press what the finger happened to land on.
            if (!ReferenceEquals(_dragged, _pressed)) CancelPress();
        }
        if (_dragged) Send<IDrag>(_dragged, static (handler, e) => handler.OnDrag(e));
    }

    private void CancelPress()
    {
        _event.MayClick = false;
        _clicked = null;
        SendUp();
    }

    /// <summary>
    /// What has come up under the pointer since the first click, nobody has seen yet: a result, a question, the window below. Whoever clicks on and on
    /// means each click, also what puts a result away and presses what lies below.
    /// </summary>
    private bool EndsDoubleClick(SceneObject? hit) =>
        _quickPresses.Count == 2 && Clock.UnscaledTime - _lastClick.Time < DoubleClickSeconds && Clock.RealTime - _lastClickSeen < LongestDoubleClick
        && IsNear(_lastClick.Place)
        && !ReferenceEquals(Above<IPointerDown>(hit) ?? Above<IPointerClick>(hit), _lastClick.On);

    private bool IsNear(Vector2 click) => Vector2.DistanceSquared(_event.Position, click) < DoubleClickDistance * DoubleClickDistance;

    /// <summary>Buttons shrink while they are held, and panels slide away: a still pointer means what it pressed.</summary>
    private bool HasStoodStill => Vector2.DistanceSquared(_event.Position, _event.PressPosition) < StillDistance * StillDistance;

    private void SendUp()
    {
        var pressed = _pressed.Live();
        _pressed = null;
        if (pressed is not null) Send<IPointerUp>(pressed, static (handler, e) => handler.OnPointerUp(e));
    }

    private void Release(SceneObject? hit)
    {
        SendUp();
        if (_clicked && _event.MayClick && (HasStoodStill || ReferenceEquals(Above<IPointerClick>(hit), _clicked)))
        {
            _lastClick = (_meant, _event.Position, Clock.UnscaledTime, Clock.FrameNumber);
            Send<IPointerClick>(_clicked, static (handler, e) => handler.OnPointerClick(e));
        }
        if (_event.Dragging && _dragged) Send<IEndDrag>(_dragged, static (handler, e) => handler.OnEndDrag(e));
        _event.Dragging = false;
        _event.MayClick = false;
        _event.Pressed = _clicked = _dragged = null;
    }

    /// <summary>The nearest object, from this one upwards, with a handler of a kind.</summary>
    private static SceneObject? Above<T>(SceneObject? hit) where T : class
    {
        if (!hit) return null;
        for (var at = hit.Transform; at is not null; at = at.Parent)
            foreach (var component in at.Owner.Components)
                if (component is T && component.ActiveAndEnabled && Hears<T>(component)) return at.Owner;
        return null;
    }

    /// <summary>A trigger without a handler for an event leaves it to the objects above.</summary>
    private static bool Hears<T>(Component component) => component is not PointerTrigger trigger || trigger.Hears<T>();

    private void Send<T>(SceneObject to, Action<T, PointerEvent> call) where T : class
    {
        var components = to.Components;
        for (var i = 0; i < components.Count; i++)
        {
            if (components[i] is not T handler || !components[i].ActiveAndEnabled) continue;
            try
            {
                call(handler, _event);
            }
            catch (Exception error)
            {
                Log.Exception(error, to);
            }
        }
    }
}
