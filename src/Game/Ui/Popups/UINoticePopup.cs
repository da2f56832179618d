using System.Drawing;
using System.Numerics;
using Engine.UI;

namespace Game;

/// <summary>The notice board of the quick menu.</summary>
public sealed partial class UINoticePopup : UIPopup
{
    /// <summary>What the board's frame takes of a page at the left and below, in pixels.</summary>
    private static readonly Vector2 s_frame = new(70, 50);

    [Authored] private Button _btnClose = null!;

    public void StartWebView() { }

    /// <summary>Where an element lies on the screen, in pixels from the lower left.</summary>
    public RectangleF GetScreenCoordinates(Rect uiElement)
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        uiElement.GetWorldCorners(corners);
        var from = Rect.ToScreen(corners[0], Global.UIManager.GetUICamera());
        var size = Rect.ToScreen(corners[2], Global.UIManager.GetUICamera()) - from;
        return new RectangleF(from.X + s_frame.X, from.Y + s_frame.Y, size.X, size.Y);
    }

    protected override void OnStarted()
    {
        _btnClose.OnClick.Set(OnTapClose);
    }

    private void OnTapClose() => OnClose(false);
}
