using DB.game;
using Engine.UI;
using Game.Tests.Features.Potions;

namespace Game.Tests.Features.Items;

public sealed class UsingTests : PotionHost
{
    private const int Basket = 350009;

    /// <summary>Nobody is asked how many of one.</summary>
    [Theory]
    [InlineData(1, false)]
    [InlineData(2, true)]
    public void What_is_used_up_leaves_no_window_open(int count, bool isAsked)
    {
        var basket = new t_consume_item { item_uid = 9, item_id = Basket, count = count };
        Bag.Add(basket);
        var details = Global.UIManager.OpenUI<UIItemDetailWidget>(false)!;
        details.OpenDetailInfo(basket, true, null, null, UIItemDetailWidget.ItemAnchor.Right);
        details.DoMainDeed(UIItemDetailWidget.ItemAnchor.Right);
        Frames(3);
        if (isAsked) details.Transform.Find("HowMany/Box/Foot/BtnUse")!.Owner.GetComponent<Button>()!.OnClick.Invoke();
        Frames(3);
        Assert.DoesNotContain(basket, Bag);
        Assert.False(Global.UIManager.GetUI<UIItemDetailWidget>() is { Owner.Active: true });
    }
}
