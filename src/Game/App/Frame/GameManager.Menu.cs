/*
 * Draws up to two buttons, each in the next place LogManager gives; without a Setting the first is
 * skipped and takes no place.
 */
using System.Drawing;

namespace Game;

public sealed partial class GameManager
{
    /// <summary>Adds this manager's buttons to the developers' menu.</summary>
    public void OnDrawLogMenuGUI(ref RectangleF buttonRect, ref int buttonPosition)
    {
        if (Setting && Gui.Button(Global.LogManager.GetNextButtonRect(ref buttonRect, ref buttonPosition, false), "Unlock All\nGame Contents"))
            Setting.OnUnlockAllGameContents.Invoke();
        if (!Gui.Button(Global.LogManager.GetNextButtonRect(ref buttonRect, ref buttonPosition, false), "Unload\nUnused Assets")) return;
        Assets.FreeUnused();
        GC.Collect();
    }
}
