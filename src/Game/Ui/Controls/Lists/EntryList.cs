using Engine.UI;

namespace Game;

/// <summary>Fills short lists whose entries stand ready below a container; the first is the pattern for those that are missing.</summary>
public static class EntryList
{
    /// <param name="draw">Hears the entry, the item and its place.</param>
    public static void Fill<T>(Transform? container, IReadOnlyList<T> items, Action<Transform, T, int> draw)
    {
        if (container == null || container.ChildCount == 0) return;
        for (var i = 0; i < items.Count; i++)
        {
            var entry = i < container.ChildCount ? container.GetChild(i) : container.GetChild(0).Owner.Copy(container).Transform;
            entry.Owner.SetActive(true);
            draw(entry, items[i], i);
        }
        for (var i = items.Count; i < container.ChildCount; i++) container.GetChild(i).Owner.SetActive(false);
    }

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
