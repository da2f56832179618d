using System.Numerics;
using Engine.UI;

namespace Game;

/// <summary>A round pad whose thumb follows the pointer and tells how far from the centre it is, and where.</summary>
public sealed partial class UICircleSlider : UIComponent, IPointerDown, IBeginDrag, IDrag, IEndDrag
{
    [Authored] private Rect? _thumbTransform;

    /// <summary>Hears <see cref="Length"/> and <see cref="Degree"/>.</summary>
    public Action<float, float>? onValueChanged { get; set; }

    public float Radius => Rect.Width / 2;

    /// <summary>0 at the centre, 1 on the rim.</summary>
    public float Length => _thumbTransform ? _thumbTransform.AnchoredPosition.Length() / Radius : 0;

    /// <summary>With the clock from the top, from 0 to below 360.</summary>
    public float Degree
    {
        get
        {
            if (_thumbTransform == null) return 0;
            var place = _thumbTransform.AnchoredPosition;
            if (place.Length() < 1e-15f) return 0;
            var angle = float.RadiansToDegrees(MathF.Acos(Math.Clamp(place.Y / place.Length(), -1, 1)));
            return place.X >= 0 ? angle : 360 - angle;
        }
    }

    public void SetValue(Vector2 dir)
    {
        Place(dir * Radius);
        Tell();
    }

    /// <summary>Places the thumb without telling anyone.</summary>
    public void SetValue(float dirX, float dirY) => Place(new Vector2(dirX, dirY) * Radius);

    public void Reset() => SetValue(Vector2.Zero);

    public void OnPointerDown(PointerEvent pointer) => Follow(pointer);

    public void OnBeginDrag(PointerEvent pointer) => Follow(pointer);

    public void OnDrag(PointerEvent pointer) => Follow(pointer);

    public void OnEndDrag(PointerEvent pointer) => Follow(pointer);

    private void Follow(PointerEvent pointer)
    {
        if (_thumbTransform == null || !Rect.TryToLocal(pointer.Position, pointer.PressCamera, out var local)) return;
        var place = local - Rect.Center - _thumbTransform.Center;
        if (place.Length() > Radius) place = Vector2.Normalize(place) * Radius;
        Place(place);
        Tell();
    }

    private void Place(Vector2 position)
    {
        if (_thumbTransform) _thumbTransform.AnchoredPosition = position;
    }

    private void Tell() => onValueChanged?.Invoke(Length, Degree);
}
