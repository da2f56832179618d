/*
 * Shows controls that are drawn by code on each pass instead of being kept as objects. Build
 * registers one callback, and what must last between passes lives in the variables it captures. A
 * button both draws itself and tells whether it was pressed.
 */
using System.Drawing;
using Engine;
using Engine.UI;
using Color = Maths.Color;

namespace Gallery.Scenes;

[Exhibit("immediate-gui", "Labels, buttons, a drop-down list and a curtain, drawn anew each frame")]
internal static class ImmediateGui
{
    public static void Build(Stage stage)
    {
        Stage.Add(Props.Ground(40, 20, new Color(0.5f, 0.55f, 0.5f)), new Material("Lit"), default);
        Stage.Add(Props.Tree(), new Material("Lit"), default);
        var presses = 0;
        var curtain = false;
        // Made once outside the callback, so whatever the list keeps between passes is not lost.
        var list = new GuiDropDown(new RectangleF(1050, 130, 200, 34), ["Everything", "Warnings", "Errors"]);
        var styled = new GuiStyle { FontSize = 22, Color = new Color(1, 0.85f, 0.5f), Alignment = Alignment.UpperLeft, Padding = new Padding(12) };
        Gui.Draws += () =>
        {
            if (curtain)
            {
                // The tint stays in force for later drawing, so it is set back to white before the
                // label and buttons.
                Gui.Tint = Color.Black.WithAlpha(0.6f);
                Gui.Picture(new RectangleF(0, 0, Screen.Width, Screen.Height));
                Gui.Tint = Color.White;
            }
            Gui.Label(new RectangleF(10, 10, 600, 80), $"{Screen.Width} x {Screen.Height}\nPressed {presses} times", styled);
            // The label is already drawn by now, so a press shows in its count on the next pass.
            if (Gui.Button(new RectangleF(1050, 10, 200, 50), "Press here")) presses++;
            if (Gui.Button(new RectangleF(1050, 70, 200, 50), "Curtain\non and off")) curtain = !curtain;
            list.Draw();
        };
    }
}
