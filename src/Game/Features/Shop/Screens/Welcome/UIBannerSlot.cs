using System.Drawing;
using Engine.UI;
using OutGame;

namespace Game;

/// <summary>A picture from the web with words on it. It waits with a mark until the picture is there.</summary>
public sealed partial class UIBannerSlot : Component
{
    [Authored] private RawImage imgBanner = null!;
    [Authored] private SceneObject objLoding = null!;
    [Authored] private TextGraphic _text = null!;
    [Authored] private Button btnBannerClick = null!;

    private Banner banner;

    public void SetData(Banner data, Action<string> open)
    {
        banner = data;
        _text.Text = data.text;
        imgBanner.Show(false);
        objLoding.SetActive(true);
        btnBannerClick.OnClick.Set(() => open(data.link_url));
        if (IsOnTheWeb(data.image_url)) WebTextureLoader.LoadImage(data.image_url, OnLoadComplete);
        else objLoding.SetActive(false);
    }

    /// <summary>Brings the picture of a banner that comes later, which then need not wait for it.</summary>
    public static void Prepare(Banner data)
    {
        if (IsOnTheWeb(data.image_url)) WebTextureLoader.LoadImage(data.image_url, null);
    }

    private static bool IsOnTheWeb(string address) => Uri.TryCreate(address, UriKind.Absolute, out var uri) && (uri.Scheme == Uri.UriSchemeHttp || uri.Scheme == Uri.UriSchemeHttps);

    /// <summary>Pictures are known by the name of their file, wherever they come from.</summary>
    private static string FileOf(string address) => address[(address.LastIndexOf('/') + 1)..];

    private void OnLoadComplete(WebTexture webTexture)
    {
        if (!this || FileOf(webTexture.url) != FileOf(banner.image_url)) return;
        objLoding.SetActive(false);
        if (webTexture is not { IsLoaded: true, texture: { } picture }) return;
        imgBanner.Texture = picture;
        // A band across the lower part, where things stand.
        var height = Math.Min(1, imgBanner.Rect.Height / imgBanner.Rect.Width * picture.Width / picture.Height);
        imgBanner.Part = new RectangleF(0, 0.18f * (1 - height), 1, height);
        imgBanner.Show(true);
    }
}
