/*
 * Compares the screen's safe area with the last applied one each frame and sets new anchors only
 * when they differ. The vertical anchors stay at 0 and 1, so top and bottom are not inset.
 */
using System.Drawing;
using System.Numerics;
using Engine.UI;

namespace Game;

/// <summary>Keeps its rectangle clear of what the device's screen hides at its left and right edges.</summary>
public sealed partial class SafeAreaController : UIComponent
{
    private Vector2 _anchorMin;
    private Vector2 _anchorMax = Vector2.One;
    private RectangleF _lastSafeArea;

    public string GetAnchorMin() => $"AnchorMin X : {_anchorMin.X}  AnchorMin Y : {_anchorMin.Y}";

    public string GetAnchorMax() => $"AnchorMax X : {_anchorMax.X}  AnchorMax Y : {_anchorMax.Y}";

    public void UpdateSafeArea(RectangleF safeArea)
    {
        _lastSafeArea = safeArea;
        // On a screen 2000 wide, a safe area from 100 to 1900 gives 0.05 and 0.95.
        _anchorMin = new Vector2(safeArea.X / Screen.Width, 0);
        _anchorMax = new Vector2(safeArea.Right / Screen.Width, 1);
        Rect.SetAnchors(_anchorMin, _anchorMax);
    }

    protected override void OnFrame()
    {
        if (Screen.SafeArea != _lastSafeArea) UpdateSafeArea(Screen.SafeArea);
    }
}
