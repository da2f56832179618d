/*
 * Checks the widget that tells of picked-up things: lines for stacks, and a card that offers
 * equipment stronger than what is worn. Each test hands items to the widget with the own player's
 * scene id, lets frames pass, and reads the active cards back through Shown and Read. The
 * equipment tests write the shared RecordHost.Player first, since an offer is measured against the
 * worn piece held there. The number of frames between steps decides which line or fade is seen.
 */
using DB;
using DB.game;
using Engine.UI;
using Game.Tests.World.Towns;
using ZozivuVIR;

namespace Game.Tests.Features.Items;

public sealed class DropTests : TownHost
{
    private const int Broth = 310001, Bitters = 310002, Ember = 360002, OldSword = 1010101, Sword = 1010102, BestSword = 1010103;

    public DropTests() : base(ShippedContent)
    {
        Enter();
        Frames(1);
    }

    private static UIItemDropWidget Drops => Global.UIManager.FindChildHUD<UIItemDropWidget>(eHUDName.ItemDrop)!;

    /// <summary>
    /// The lines come in the order of the child objects, so the expected lists below also check
    /// where a new line is put.
    /// </summary>
    private static List<string> Lines => [.. Shown("Lines").Select(Read)];

    [Fact]
    public void What_is_picked_up_is_told_line_by_line_and_soon_forgotten()
    {
        // The two stacks of broth are told as one, 12 + 18 = 30. After the first frame only that
        // line stands; the bitters follow within twelve more and come before it, and a count of
        // one is not written.
        Drops.SetConsumeItemData([Stack(Broth, 12), Stack(Bitters, 1), Stack(Broth, 18)], Own.NetworkSceneId);
        Frames(1);
        Assert.Equal(["Fish Broth 30"], Lines);
        Frames(12);
        Assert.Equal(["Harbour Bitters", "Fish Broth 30"], Lines);
        // Six embers in one call and one in each of six more calls are more than the widget may
        // show: after 60 frames between three and five lines stand, and 240 frames later none.
        Drops.SetConsumeItemData([.. Enumerable.Range(0, 6).Select(static _ => Stack(Ember, 1))], Own.NetworkSceneId);
        for (var i = 0; i < 6; i++) Drops.SetConsumeItemData([Stack(Ember, 1)], Own.NetworkSceneId);
        Frames(60);
        Assert.InRange(Lines.Count, 3, 5);
        Frames(60 * 4);
        Assert.Empty(Lines);
    }

    [Fact]
    public void What_makes_stronger_is_offered_until_something_better_is_worn()
    {
        var player = RecordHost.Player;
        (player.character.class_type, player.character.level) = (eCharacterClassType.Varnoth, 20);
        // The old sword is worn and also lies in the bag. Having no gain over itself, the bag's
        // copy is told as a plain line instead of being offered.
        player.equipment = [Piece(1, OldSword)];
        player.inventory = [Piece(2, Sword), Piece(3, BestSword), Piece(4, OldSword)];
        Drops.SetEquipItemData(player.inventory, Own.NetworkSceneId);
        Frames(2);
        // The gain is the battle power of the offered piece less that of the worn one. The first
        // stronger piece in the bag is offered first, not the strongest.
        var gain = Utility.CalculateBattlePower([player.inventory[0]]) - Utility.CalculateBattlePower(player.equipment);
        Assert.Equal($"Tollkeeper's Sword {gain:n0}", Read(Shown("").Single(static card => card.Name == "Offer")));
        Assert.Equal(["Dented Harbour Sword"], Lines);

        // The better of the two is worn from the bag: the first offer is withdrawn, the second has nothing to offer any more.
        (player.equipment, player.inventory) = ([player.inventory[1]], [player.inventory[0], player.inventory[2]]);
        // The records were changed directly, so the event has to tell the widget to look at its
        // offers again.
        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.UpdateInventory);
        Frames(30);
        Assert.DoesNotContain(Shown(""), static card => card.Name == "Offer");
        Assert.Equal(2, Lines.Count);
    }

    [Fact]
    public void What_was_sold_is_offered_no_more()
    {
        var player = RecordHost.Player;
        (player.character.class_type, player.character.level) = (eCharacterClassType.Varnoth, 20);
        (player.equipment, player.inventory) = ([Piece(1, OldSword)], [Piece(2, Sword)]);
        Drops.SetEquipItemData(player.inventory, Own.NetworkSceneId);
        Frames(2);
        // A sale arrives as a table of changes: a copy of the row flagged DELETE. Assigning it to
        // GameDataTable takes the row out of the player's bag.
        var changes = PCTables.Create();
        changes.inventory.Add(player.inventory[0].CopyTable()!);
        changes.inventory[0].eflag = eDirtyFlag.DELETE;
        Global.DataManager.GameDataTable = changes;
        Frames(30);
        Assert.Empty(player.inventory);
        Assert.DoesNotContain(Shown(""), static card => card.Name == "Offer");
    }

    [Fact]
    public void Who_presses_while_an_offer_fades_has_not_come_too_late()
    {
        var player = RecordHost.Player;
        (player.character.class_type, player.character.level) = (eCharacterClassType.Varnoth, 20);
        (player.equipment, player.inventory) = ([Piece(1, OldSword)], [Piece(2, Sword)]);
        Drops.SetEquipItemData(player.inventory, Own.NetworkSceneId);
        Frames(2);
        var offer = Shown("").Single(static card => card.Name == "Offer");
        // Goes frame by frame to stop at the very start of the fade; the limit keeps the loop from
        // running forever if no fade begins.
        for (var i = 0; i < 3600 && !offer.desolve; i++) Frames(1);
        Assert.True(offer is { desolve: true, IsOffered: true });
        // Disappear is called on the card itself and ends the offer at once, unlike the fade
        // above, during which IsOffered stays true.
        offer.SetData(new DropItem(2, Sword, 1, 0, eWearingEquipmentType.Weapon), 60, 1, null);
        offer.Disappear();
        Assert.False(offer.IsOffered);
    }

    /// <summary>
    /// The item id serves as uid too, so two stacks of one item also share their uid.
    /// </summary>
    private static t_consume_item Stack(int item, int count) => new() { item_uid = (ulong)item, item_id = item, count = count };

    private static t_equip_item Piece(ulong uid, int item) =>
        new() { item_uid = uid, item_id = item, gem_socket_type = new eItemGemColorType[2], gem_socket_item_id = new int[2], option_open_value_id = new int[3] };

    /// <summary>
    /// An empty path means the widget itself. OfType drops the nulls that come from children
    /// without a QuickChangeItem.
    /// </summary>
    private static IEnumerable<QuickChangeItem> Shown(string below) =>
        (below.Length > 0 ? Drops.Transform.Find(below)! : Drops.Transform).Children.Select(static child => child.Owner.GetComponent<QuickChangeItem>()).OfType<QuickChangeItem>().Where(static card => card.Owner.Active);

    /// <summary>Its texts but for what the button says.</summary>
    private static string Read(QuickChangeItem card) => string.Join(' ', card.Owner.GetComponentsInChildren<TextGraphic>()
        .Where(static text => text.Name is "Name" or "Count" or "Gain").Select(static text => text.Text));
}
