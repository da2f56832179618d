/*
 * Opens a costume page, covers it with the pet scene through LookElsewhere, closes that again, and
 * checks that the page below still works. The constructor fills the item table with two items
 * before each test, and a test that needs costumes or recipes sets those rows before it opens its
 * page.
 */
using DB;
using DB.game;
using Engine.UI;
using Game.Tests.Ui;
using OutGame;
using Protocol.Tests.Tables;
using TBL.Costume;
using TBL.ItemTable;

namespace Game.Tests.Features.Costumes;

/// <summary>The shop is a press away from each of these pages, and they have to go on afterwards.</summary>
public sealed class CostumePageTests : UiHost
{
    private const int Coat = 1, Silk = 2;

    public CostumePageTests() => Rows.Set<Item>($"ID={Coat}", $"ID={Silk}");

    [Fact]
    public void What_the_shop_had_can_be_sewn_as_soon_as_one_is_back()
    {
        Rows.Set<Costume>($"ID={Coat}");
        Rows.Set<CostumeMake>($"CostumeMakeID=1 CostumeCategory=Clothes CostumeID={Coat} MaterialID={Silk} Quantity=3");
        var page = Manager.OpenUIScene<UICostumeGachaScene>()!;
        page.SetTab((int)UICostumeGachaScene.CostumeTabType.CostumeMake);
        var sew = page.Transform.Find("Body/Content/Sewing/Work/About/BtnMake")!.GetComponent<Button>()!;
        Assert.False(sew.Interactable);
        // Three is exactly what the recipe asks for. They arrive while the page is covered, so the
        // button can change only if the page counts its material anew.
        LookElsewhere(() => RecordHost.Player.consume_inventory.Add(new t_consume_item { item_id = Silk, count = 3 }));
        Assert.True(sew.Interactable);
    }

    /// <summary>A single thing is shown larger.</summary>
    [Fact]
    public void Many_drawn_things_stay_as_small_as_they_are()
    {
        var page = Manager.OpenUIScene<UICostumeGachaResultPage>()!;
        page.Init(new RewardInfo { consumeItems = [new t_consume_item { item_id = Silk, count = 1 }, new t_consume_item { item_id = Silk, count = 1 }] }, Silk, static _ => { }, static () => { });
        Frames(130);
        LookElsewhere(static () => { });
        // Frames run after the return too, so that things growing only then would be noticed. Two
        // rewards keep this from being the case of a single thing.
        Frames(130);
        Assert.Equal(1, page.Transform.Find("Body/Content/Things")!.GetChild(0).Find("Things")!.LocalScale.X, 0.01f);
    }

    [Fact]
    public void Whoever_was_called_away_while_things_turned_up_can_go_on()
    {
        var page = Manager.OpenUIScene<UICostumeGachaResultPage>()!;
        page.Init(new RewardInfo { consumeItems = [new t_consume_item { item_id = Silk, count = 1 }] }, Silk, static _ => { }, static () => { });
        Frames(10);
        LookElsewhere(static () => { });
        page.OnEvent_BackButton();
        // The variable is never assigned again, so this can turn true only through the engine's
        // own comparison, once the page is gone.
        FramesUntil(() => page == null);
    }

    private static void LookElsewhere(Action meanwhile)
    {
        Manager.OpenUIScene<UIPetScene>();
        meanwhile();
        Manager.CloseScene(false, false);
    }
}
