/*
 * Finds a sprite, either the given one or an icon that UIManager knows by name, and puts it on an
 * Image or, as its texture, on a RawImage. Most setters do nothing when the target is missing or
 * no picture is found, so the old picture stays; ShowSprite is the one that clears it. Colours and
 * alpha go through helpers shared by both kinds of image.
 */
using Engine.UI;
using Game;

namespace UIExtension;

/// <summary>Gives images their sprites and colours. An image without a sprite is switched off, so that it draws no white box.</summary>
public static class ImageExtension
{
    private const float FadeSeconds = 0.5f;

    /// <summary>Shows exactly this; without a sprite, nothing.</summary>
    public static void ShowSprite(this Image image, Sprite? sprite)
    {
        image.Sprite = sprite;
        image.Enabled = sprite;
    }

    /// <summary>Without a sprite, the icon that is named after the image's object.</summary>
    public static void SetSprite(this Image? target, Sprite? sprite)
    {
        if (target == null) return;
        // The given sprite comes first, then the icon with the object's name. If there is neither,
        // picture and Enabled both stay as they were.
        sprite = sprite.Live() ?? Icon(target.Name);
        if (sprite == null) return;
        target.Sprite = sprite;
        target.EnableImage();
    }

    public static void SetSprite(this Image? target, string? path)
    {
        // The icon is looked up before anything changes, so an unknown name does not fall back on
        // the object's name.
        if (target && Icon(path) is { } icon) target.SetSprite(icon);
    }

    /// <summary>Without a sprite, the icon that is named after the image's object and the state.</summary>
    public static void SetSprite(this Image? target, Sprite? sprite, bool isOn)
    {
        if (target == null) return;
        // For an object named "Tab" this asks for "Tab_On" or "Tab_Off". Unlike the version
        // without a state, it leaves Enabled alone, so an image that is switched off stays off.
        sprite = sprite.Live() ?? Icon(target.Name + (isOn ? "_On" : "_Off"));
        if (sprite) target.Sprite = sprite;
    }

    public static void SetSprite(this RawImage? target, Sprite? sprite)
    {
        // There is no fallback on the object's name here: without a sprite nothing changes.
        if (target == null || sprite == null) return;
        target.Texture = sprite.Texture;
        target.EnableImage();
    }

    public static void SetSprite(this RawImage? target, string? path) => target.SetSprite(Icon(path));

    public static void EnableImage(this Image? target)
    {
        if (target) target.Enabled = target.Sprite;
    }

    public static void EnableImage(this RawImage? target)
    {
        if (target) target.Enabled = target.Texture;
    }

    public static void SetColor(this Image? target, Color targetColor, bool crossfade) => Paint(target, targetColor, crossfade);

    public static void SetColor(this RawImage? target, Color targetColor, bool crossfade) => Paint(target, targetColor, crossfade);

    public static void SetAlpha(this Image? target, float alpha) => Fade(target, alpha);

    public static void SetAlpha(this RawImage? target, float alpha) => Fade(target, alpha);

    public static bool IsNull(this Image? image, bool log) => IsMissing(image, log, "Image not found.");

    public static bool IsNull(this Sprite? sprite, bool log) => IsMissing(sprite, log, "Sprite not found.");

    /// <summary>
    /// Gives null for an empty name and while there is no UIManager, which the callers treat as no
    /// icon found.
    /// </summary>
    private static Sprite? Icon(string? name) => string.IsNullOrEmpty(name) ? null : Global.UIManager?.GetIconSprite(name, true);

    /// <summary>
    /// With crossfade the colour is reached over half a second, otherwise at once.
    /// </summary>
    private static void Paint(Graphic? target, Color color, bool crossfade)
    {
        if (target == null) return;
        if (crossfade) target.CrossFade(color, FadeSeconds);
        else target.Color = color;
    }

    private static void Fade(Graphic? target, float alpha)
    {
        // Red, green and blue stay; only the alpha is replaced.
        if (target) target.Color = target.Color.WithAlpha(alpha);
    }

    private static bool IsMissing(EngineObject? value, bool log, string message)
    {
        if (value) return false;
        if (log) Log.Error(message);
        return true;
    }
}
