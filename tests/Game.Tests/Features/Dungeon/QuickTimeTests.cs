using Game.Tests.Ui;

namespace Game.Tests.Features.Dungeon;

public sealed class QuickTimeTests : UiHost
{
    /// <summary>What was asked before it began still leads to the shop. Nobody told him then that it was over, and he could not leave.</summary>
    [Fact]
    public void Who_was_in_the_shop_while_all_had_to_press_at_once_fights_on()
    {
        Manager.OpenUIScene<UIQTEScene>(statckDelete: true)!.OnStartQTE(1, NetworkDevice.Now.AddSeconds(5));
        Frames(5);
        Assert.NotNull(Manager.OpenUIScene<UIShopScene>());
        Frames(5);
        Manager.CloseScene(false, false);
        Frames(2);
        Assert.Null(Manager.GetCurScene());
    }
}
