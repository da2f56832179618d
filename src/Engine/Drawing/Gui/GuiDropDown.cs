using System.Drawing;

namespace Engine;

/// <summary>A button that opens a list of entries below it and keeps the chosen one.</summary>
public sealed class GuiDropDown(RectangleF area, IReadOnlyList<string> entries, GuiStyle? buttonStyle = null, GuiStyle? listStyle = null)
{
    private bool _open;

    public RectangleF Area { get; set; } = area;

    public int Selected { get; set; }

    /// <summary>Draws the control and answers the chosen entry's number.</summary>
    public int Draw()
    {
        var entry = Area;
        for (var i = 0; i < entries.Count && _open; i++)
        {
            entry.Y += Area.Height;
            if (!Gui.Button(entry, entries[i], listStyle)) continue;
            Selected = i;
            _open = false;
        }
        var shown = Selected >= 0 && Selected < entries.Count ? entries[Selected] : "";
        if (Gui.Button(Area, shown, buttonStyle)) _open = !_open;
        return Selected;
    }
}
