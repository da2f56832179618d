using DB.game;
using Engine.UI;
using Game.Tests.Features.Potions;

namespace Game.Tests.Features.Items;

public sealed class UsingTests : PotionHost
{
    private const int Basket = 350009;

    [Fact]
    public void The_window_that_asks_how_many_to_use_closes_with_the_last()
    {
        var basket = new t_consume_item { item_uid = 9, item_id = Basket, count = 1 };
        Bag.Add(basket);
        var details = Global.UIManager.OpenUI<UIItemDetailWidget>(false)!;
        details.OpenDetailInfo(basket, true, null, null, UIItemDetailWidget.ItemAnchor.Right);
        details.DoMainDeed(UIItemDetailWidget.ItemAnchor.Right);
        Frames(3);
        details.Transform.Find("HowMany/Box/Foot/BtnUse")!.Owner.GetComponent<Button>()!.OnClick.Invoke();
        Frames(3);
        Assert.DoesNotContain(basket, Bag);
        Assert.False(Global.UIManager.GetUI<UIItemDetailWidget>() is { Owner.Active: true });
    }
}
