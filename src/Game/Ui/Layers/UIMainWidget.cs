using System.Collections;
using System.Numerics;
using Engine.UI;

namespace Game;

/// <summary>The canvas with one panel for each layer, and the picture that darkens all of them.</summary>
public partial class UIMainWidget : Component
{
    /// <summary>The layer of objects that belong to the interface.</summary>
    internal const int InterfaceLayer = 5;

    private static readonly EUILayer[] s_layers =
        [EUILayer.HUD, EUILayer.Scene, EUILayer.Widgets, EUILayer.Popup, EUILayer.Notices, EUILayer.Tutorial];

    /// <summary>By <see cref="EUILayer"/>; the first place is empty.</summary>
    public Rect?[] ChildPanel { get; } = new Rect?[(int)EUILayer.Max];

    public Canvas canvas { get; private set; } = null!;

    public Rect canvasRect => canvas.Rect;

    private Image _fadeImage = null!;
    private Routine? _fadeRoutine;

    public float fadeAlpha { get; private set; }

    public void Init(Camera camera)
    {
        canvas = new SceneObject("Canvas", Transform) { Layer = InterfaceLayer }.AddComponent<Canvas>();
        canvas.Camera = camera;
        canvas.Owner.AddComponent<CanvasScaler>().Reference = new Vector2(1280, 720);
        canvas.Owner.AddComponent<HitTester>();

        var safeArea = MakePanel("SafeArea", canvas.Rect);
        safeArea.Owner.AddComponent<SafeAreaController>();
        if (Assets.Load<SceneObject>("UI/Effect/cameraFX") is { } effect) effect.Copy(safeArea);
        foreach (var layer in s_layers) ChildPanel[(int)layer] = MakePanel(layer.ToString(), safeArea);
        MakeFade();
    }

    public Rect? GetParentLayer(EUILayer InLayer) => ChildPanel[(int)InLayer].Live();

    /// <summary>Darkens the picture to an alpha of 1, or lightens it to less.</summary>
    public virtual void Fade(float targetAlpha, float fadeDuration, Action? fadeAction)
    {
        StopRoutine(_fadeRoutine);
        _fadeRoutine = StartRoutine(FadeInternal(targetAlpha, fadeDuration, fadeAction));
    }

    /// <inheritdoc cref="Fade"/>
    public IEnumerator FadeInternal(float targetAlpha, float fadeDuration, Action? fadeAction)
    {
        _fadeImage.Enabled = true;
        var start = targetAlpha == 1 ? 0f : 1f;
        if (start == targetAlpha) yield return null;
        for (var timer = 0f; start != targetAlpha && timer <= fadeDuration; timer += Clock.Delta)
        {
            Show(fadeDuration > 0 ? float.Lerp(start, targetAlpha, timer / fadeDuration) : targetAlpha);
            yield return null;
        }
        fadeAlpha = targetAlpha;
        fadeAction?.Invoke();
    }

    public void FadeOff()
    {
        Show(0);
        _fadeImage.Enabled = false;
    }

    /// <summary>The sides of a screen in its smallest whole numbers, as a ratio to the second.</summary>
    public static (float X, float Y) GetAspectRatio(int x, int y)
    {
        for (var k = 1; ; k++)
        {
            var scaled = MathF.Round((float)x / y * k, 2);
            if (scaled == MathF.Round(scaled)) return (scaled, k);
        }
    }

    protected override void OnCreated() => Owner.Layer = InterfaceLayer;

    private static Rect MakePanel(string name, Transform parent)
    {
        var panel = new SceneObject(name, parent) { Layer = InterfaceLayer };
        return panel.AddComponent<Rect>().Stretch();
    }

    /// <summary>Lies above every panel and swallows taps while it is seen.</summary>
    private void MakeFade()
    {
        var fade = MakePanel("Package", canvas.Rect);
        _fadeImage = fade.Owner.AddComponent<Image>();
        fade.Owner.AddComponent<Button>();
        FadeOff();
    }

    private void Show(float alpha)
    {
        fadeAlpha = alpha;
        _fadeImage.Color = new Color(0, 0, 0, alpha);
    }
}
