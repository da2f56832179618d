/*
 * Checks that names from the shipped tables fit the small text fields that show them, in English
 * and in Korean. s_places pairs a template and the path of its name field with a function that
 * yields the names to try. The test copies each template, writes one name after another into the
 * field and measures it after a layout pass. What does not fit is collected and reported together
 * at the end.
 */
using Engine.UI;
using Game.Tests.Ui;
using Game.Tests.World.Commanders;
using TBL.GuildShop;
using TBL.ItemTable;
using UIExtension;

namespace Game.Tests.Features.Items;

public sealed class ItemNameTests : UiHost
{
    /// <summary>Small places in which the tables' own names stand, and which names.</summary>
    private static readonly (string Template, string Path, Func<IEnumerable<Goods>> Things)[] s_places =
    [
        ("Blocks/RewardSlot", "Name", static () => [.. Items(), .. TBL.Title.TitleTable.Array_.Select(Goods.Of), .. TBL.Guardian.Guardian.Array_.Select(Goods.Of)]),
        ("Items/DropLine", "Name", static () => Items()),
        ("Items/DropOffer", "Texts/Name", static () => Items(eItemGroupType.Equipment)),
        ("Forge/QuickMoveTip", "Head/Texts/Name", static () => Items(eItemGroupType.Consume)),
        ("Guild/Shop/Parcel", "Known/Name", static () => GuildShopItem.Array_.Select(static offer => Goods.Of(Item.Map_[offer.ID]))),
    ];

    [Theory]
    [InlineData(DeviceLanguage.English)]
    [InlineData(DeviceLanguage.Korean)]
    public void There_is_room_for_every_name(DeviceLanguage language)
    {
        Global.DataManager.Language = language;
        // The language is set before the tables are opened. The functions in s_places read the
        // tables only when called in the loop below, so they see the ones opened here.
        Data.GameTables.Open(ShippedContent, FramesUntil, language);
        Finish(Meadow.ReadTables());
        var cut = new List<string>();
        foreach (var (template, path, things) in s_places)
        {
            var place = Assets.Load<SceneObject>("UI_New/" + template)!.Copy(Manager.RootObject!.Transform);
            place.SetActive(true);
            var name = place.Transform.Find(path)!.GetComponent<TextGraphic>()!;
            // Parts between the name and the template's root may be inactive, so each is switched
            // on for the layout to measure the field.
            for (var part = name.Transform; part != place.Transform; part = part!.Parent) part!.Owner.SetActive(true);
            foreach (var thing in things())
            {
                name.Text = thing.Name;
                Host.Layout.Rebuild((Rect)place.Transform);
                // A wrapping field is judged by height, another by width, with one unit of
                // tolerance: in a width of 200, a name of 200.6 passes and one of 201.5 is cut.
                if (name.Wrap ? name.PreferredHeight > name.Rect.Height + 1 : name.PreferredWidth > name.Rect.Width + 1) cut.Add($"{template}: {name.PreferredWidth} {name.Text}");
            }
            place.SetActive(false);
        }
        Assert.True(cut.Count == 0, string.Join('\n', cut));
    }

    /// <summary>
    /// Without a group the whole item table is taken.
    /// </summary>
    private static IEnumerable<Goods> Items(eItemGroupType? group = null) => Item.Array_.Where(item => group == null || item.ItemGroupType == group).Select(Goods.Of);
}
