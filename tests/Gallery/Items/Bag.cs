using Engine;
using Gallery.Widgets;
using Game;

namespace Gallery.Items;

/// <summary>The bag, for exhibits that do something with it.</summary>
internal static class Bag
{
    public static UIInventoryEquipPage Open(Stage stage)
    {
        var ui = Client.Start(stage);
        Client.Read<TBL.PlayerTable.Loader>();
        Client.Read<TBL.ConstTable.Loader>();
        SampleBag.Open(ui);
        var bag = ui.GetUI<UIInventoryEquipPage>()!;
        bag.RefreshInventory(true);
        // The rows come one by one.
        for (var frame = 0; frame < 10; frame++) Host.Current.Tick();
        return bag;
    }
}
