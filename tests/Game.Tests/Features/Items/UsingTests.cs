/*
 * Drives the item detail window through its question of how many to use or sell, and checks what
 * becomes of the stack. Each test opens the window for a stack in the bag, presses buttons found
 * by their path, and lets frames pass so that the answer can arrive. The outcome is read from Bag,
 * from what the player is told, or from Channel.Sold.
 */
using DB.game;
using Engine.UI;
using Game.Tests.Features.Potions;

namespace Game.Tests.Features.Items;

public sealed class UsingTests : PotionHost
{
    private const int Basket = 350009, Pouch = 350012;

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
        // The window may be gone or merely inactive; the pattern accepts both.
        Assert.False(Global.UIManager.GetUI<UIItemDetailWidget>() is { Owner.Active: true });
    }

    /// <summary>
    /// Ten pouches with room for three lead to a question about three, and without room to a
    /// refusal. A null text means that the stack is used up without a word, which also holds for a
    /// single pouch in a full bag.
    /// </summary>
    [Theory]
    [InlineData(10, 3, "Open 3?")]
    [InlineData(10, 0, "Your bag is full.")]
    [InlineData(10, 10, null)]
    [InlineData(1, 0, null)]
    public void As_many_pouches_are_opened_as_there_is_room_for(int count, int room, string? said)
    {
        var pouches = new t_consume_item { item_uid = 9, item_id = Pouch, count = count };
        Bag.Add(pouches);
        // Equipment fills the bag until just the given room is left: with a limit of 100 and room
        // for 3 it would stop at 97. The uids count up from the size of the inventory and so stay
        // distinct.
        var player = DB.RecordHost.Player;
        while (player.UsedRoom < player.character.MaxInventoryCount - room) player.inventory.Add(new t_equip_item { item_id = 1010101, item_uid = (ulong)(100 + player.inventory.Count) });
        var details = Global.UIManager.OpenUI<UIItemDetailWidget>(false)!;
        details.OpenDetailInfo(pouches, true, null, null, UIItemDetailWidget.ItemAnchor.Right);
        details.DoMainDeed(UIItemDetailWidget.ItemAnchor.Right);
        Frames(3);
        details.Transform.Find("HowMany/Box/Foot/BtnUse")!.Owner.GetComponent<Button>()!.OnClick.Invoke();
        Frames(3);
        Assert.Equal(said is not null, Bag.Contains(pouches));
        if (said is not null) Assert.True(Tells(said));
    }

    /// <summary>The character drinks by himself.</summary>
    [Fact]
    public void Who_sells_all_of_a_stack_sells_what_is_left_of_it()
    {
        var broth = Bag[0];
        var details = Global.UIManager.OpenUI<UIItemDetailWidget>(false)!;
        details.OpenSellConsumeItem(broth);
        Frames(2);
        details.Transform.Find("HowMany/Box/Content/Count/BtnMax")!.Owner.GetComponent<Button>()!.OnClick.Invoke();
        // The stack shrinks after the maximum was chosen and before the sale is confirmed. The
        // sale must name the 5 that are left, not the number chosen earlier.
        broth.count = 5;
        details.Transform.Find("HowMany/Box/Foot/BtnSell")!.Owner.GetComponent<Button>()!.OnClick.Invoke();
        Frames(2);
        Assert.Equal([5], Channel.Sold);
    }
}
