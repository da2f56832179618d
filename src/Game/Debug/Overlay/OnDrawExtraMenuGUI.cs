using System.Drawing;

namespace Game;

/// <summary>Draws more buttons, the first one at this place.</summary>
public delegate void OnDrawExtraMenuGUI(ref RectangleF buttonRect, ref int buttonPosition);
