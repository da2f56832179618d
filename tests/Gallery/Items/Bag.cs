using Gallery.Widgets;
using Game;

namespace Gallery.Items;

[Exhibit("inventory", "What a character carries")]
internal static class Bag
{
    public static UIInventoryEquipPage Open(Stage stage, int pieces = 60)
    {
        var ui = Client.Start(stage);
        Client.Read<TBL.PlayerTable.Loader>();
        Client.Read<TBL.ConstTable.Loader>();
        Belongings.Give(pieces);
        return ui.OpenUI<UIInventoryEquipPage>(false)!;
    }

    public static void Build(Stage stage) => Open(stage);
}
