using System.Drawing;

namespace Game;

public sealed partial class LogManager
{
    /// <summary>The place of the menu's next button.</summary>
    public RectangleF GetNextButtonRect(ref RectangleF buttonRect, ref int buttonPosition, bool forceMoveColumn) => Unbuilt.Answer(buttonRect);
}
