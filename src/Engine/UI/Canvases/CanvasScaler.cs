using System.Numerics;

namespace Engine.UI;

/// <summary>Scales its canvas with the screen, so that at least the reference resolution always fits.</summary>
public sealed partial class CanvasScaler : UIComponent
{
    private Vector2 _reference = new(1280, 720);

    public Vector2 Reference
    {
        get => _reference;
        set
        {
            _reference = value;
            Follow();
        }
    }

    /// <summary>Pixels to a canvas unit.</summary>
    public float Factor => FactorFor(new Vector2(Screen.Width, Screen.Height));

    internal float FactorFor(Vector2 pixels) => MathF.Max(0.01f, MathF.Min(pixels.X / _reference.X, pixels.Y / _reference.Y));

    protected override void OnEnabled() => Follow();

    protected override void OnDisabled() => Follow();

    private void Follow() => GetComponent<Canvas>()?.FitScreen();
}
