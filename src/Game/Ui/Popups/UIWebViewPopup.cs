using System.Numerics;
using Engine.UI;

namespace Game;

/// <summary>The frame around a web page, which this program does not show. Nothing opens it.</summary>
public sealed partial class UIWebViewPopup : UIPopup
{
    [Authored] private Button _closeBtn = null!;

    /// <summary>Pixels to a unit of a canvas that fits its width, its height or something between.</summary>
    public static float GetScale(int width, int height, Vector2 scalerReferenceResolution, float scalerMatchWidthOrHeight) =>
        MathF.Pow(width / scalerReferenceResolution.X, 1 - scalerMatchWidthOrHeight)
        * MathF.Pow(height / scalerReferenceResolution.Y, scalerMatchWidthOrHeight);

    public void OpenWebView(string _url) { }

    public void CloseWebView() { }

    public void OnTapConfirm() => OnTapExit();

    protected override void OnStarted()
    {
        _closeBtn.OnClick.Add(OnTapExit);
    }

    private void OnTapExit() => OnClose(true);
}
