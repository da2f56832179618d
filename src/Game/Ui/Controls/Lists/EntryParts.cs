using Engine.UI;

namespace Game;

/// <summary>For rows without a class of their own: reaches what stands in them by its name.</summary>
public static class EntryParts
{
    /// <summary>Shows or hides a part of an entry, if it has the part.</summary>
    public static void ShowPart(this Transform entry, string name, bool isShown) =>
        Utility.FindChildByName(entry, name).Show(isShown);

    /// <summary>Writes on a part of an entry.</summary>
    public static void WritePart(this Transform entry, string name, string text)
    {
        if (Utility.FindChildByName<TextGraphic>(entry, name) is { } label) label.Text = text;
    }

    public static void ColorPart(this Transform entry, string name, Color color)
    {
        if (Utility.FindChildByName<Graphic>(entry, name) is { } graphic) graphic.Color = color;
    }

    public static void IconPart(this Transform entry, string name, Sprite? icon)
    {
        if (Utility.FindChildByName<Image>(entry, name) is { } image) image.Sprite = icon;
    }

    /// <summary>Gives an entry's button its one action.</summary>
    public static void OnClickPart(this Transform entry, string name, Action onClick)
    {
        if (Utility.FindChildByName<Button>(entry, name) is { } button) button.OnClick.Set(onClick);
    }
}
