/*
 * Lists the shop's banners and serves their pictures, both from the table s_all. All makes one
 * Banner per entry and language, with an image_url under Path, and Answer later gives out the
 * picture when that address is requested.
 */
using OutGame;

namespace Service;

/// <summary>The pictures on which the shop recommends something, from those of the content.</summary>
internal sealed class Banners : IWebHandler
{
    private const int Korean = 23, English = 10;

    /// <summary>
    /// The position here becomes the index that both languages of a banner share: three entries
    /// make six banners, numbered 0 to 2. The tab's name is sent as the link.
    /// </summary>
    private static readonly (string Picture, eCashShopCategoryType Tab, Notice Text)[] s_all =
    [
        ("OwnWill", eCashShopCategoryType.GachaShop, new Notice("Somebody small would like to come along.", "작은 누군가가 따라오고 싶어 합니다.")),
        ("FreeHands", eCashShopCategoryType.MonthlyAmountShop, new Notice("Ninety-one lamps. One could burn in your name.", "등불 아흔한 개. 하나는 당신의 이름으로 켤 수 있습니다.")),
        ("Breakwater", eCashShopCategoryType.HonorPointShop, new Notice("Honour does not wash off. It can be spent.", "명예는 씻겨 나가지 않습니다. 쓸 수는 있습니다.")),
    ];

    /// <summary>
    /// This name hides System.IO.Path inside the class, so calls to that one are written in full.
    /// </summary>
    public static string Path => "/banners/";

    public static WebAnswer? Answer(GameService service, WebRequest request)
    {
        var name = System.IO.Path.GetFileNameWithoutExtension(request.Rest);
        // The name must match the table, case included, before it becomes part of a file path.
        if (!Array.Exists(s_all, banner => banner.Picture == name)) return null;
        var file = System.IO.Path.Combine(service.Options.Content, "pictures", name.ToLowerInvariant() + ".jpg");
        return File.Exists(file) ? new WebAnswer(File.ReadAllBytes(file), "image/jpeg") : null;
    }

    /// <param name="server">The address of the web services.</param>
    public static List<Banner> All(string server) =>
    [
        .. s_all.Index().SelectMany(entry => new[] { (English, entry.Item.Text.English), (Korean, entry.Item.Text.Korean) }.Select(said => new Banner
        {
            index = entry.Index,
            language = said.Item1,
            image_url = $"{server}{Path}{entry.Item.Picture}.jpg",
            link_url = entry.Item.Tab.ToString(),
            text = said.Item2,
        })),
    ];
}
