using System.Drawing;
using Engine.UI;
using Color = Maths.Color;

namespace Engine;

/// <summary>
/// Graphics without objects, drawn anew each frame above everything: a curtain, a developer's buttons. Call these members only from
/// handlers of <see cref="Draws"/>. Places are pixels from the top left of the screen.
/// </summary>
public static class Gui
{
    private static readonly Color s_face = new(0.16f, 0.18f, 0.25f, 0.85f), s_hovered = new(0.3f, 0.36f, 0.5f, 0.95f);

    /// <summary>Raised once a frame, after cameras and canvases.</summary>
    public static event Action? Draws
    {
        add => Pass.Draws += value;
        remove => Pass.Draws -= value;
    }

    /// <summary>Multiplies all colours until it is set back; each frame begins with white.</summary>
    public static Color Tint
    {
        get => Pass.Tint;
        set => Pass.Tint = value;
    }

    private static GuiPass Pass => Host.Current.Drawing.Gui;

    /// <summary>Stretches a texture over an area; without one the area takes the tint.</summary>
    public static void Picture(RectangleF area, Texture? texture = null) => Pass.AddPicture(area, texture, Color.White);

    public static void Label(RectangleF area, string text, GuiStyle? style = null)
    {
        style ??= GuiStyle.Label;
        if (style.HoverTexture != null && Pass.IsHovered(area)) Picture(area, style.HoverTexture);
        Pass.AddText(area, text, style);
    }

    /// <summary>True in the frame in which the button is pressed.</summary>
    public static bool Button(RectangleF area, string text, GuiStyle? style = null)
    {
        style ??= GuiStyle.Button;
        Pass.AddButton(area);
        var hovered = Pass.IsHovered(area);
        Pass.AddPicture(area, hovered ? style.HoverTexture : null, hovered ? s_hovered : s_face);
        Pass.AddText(area, text, style);
        return hovered && Pass.TakePress();
    }
}
