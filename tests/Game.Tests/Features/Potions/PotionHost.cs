using System.Collections;
using DB;
using DB.game;
using Engine.UI;
using Game.Tests.World.Towns;
using MultiGame;
using OutGame;
using Shared;

namespace Game.Tests.Features.Potions;

/// <summary>A player in the shipped town, with a bag of things to drink and a channel that answers as the test says.</summary>
public abstract class PotionHost : TownHost
{
    protected const int Broth = 310001, Bitters = 310002, LampFuel = 320001, SailorsBroth = 320002;

    protected PotionHost() : base(ShippedContent)
    {
        Enter();
        Finish(Connect());
        RecordHost.Player.consume_inventory = [Stack(1, Broth, 7), Stack(2, Broth, 3), Stack(3, Bitters, 1), Stack(4, LampFuel, 5), Stack(5, LampFuel, 3), Stack(6, SailorsBroth, 1)];
    }

    private protected Cellar Channel { get; } = new();

    protected static List<t_consume_item> Bag => RecordHost.Player.consume_inventory;

    protected static T Put<T>(string template) where T : Component =>
        Assets.Load<SceneObject>("UI_New/" + template)!.Copy(Global.UIManager.GetHUD()!.Transform).GetComponentInChildren<T>(includeInactive: true)!;

    /// <summary>Whether a message says so, in a window or over the world.</summary>
    protected static bool Tells(string words) =>
        Scenes.FindComponents<UIMsgPopupBase>().Select(static popup => popup.Owner).Append(Global.UIManager.GetHUD()!.Owner)
            .SelectMany(static place => place.GetComponentsInChildren<TextGraphic>()).Any(text => text.Text.Contains(words));

    protected static t_consume_item Stack(ulong uid, int item, int count) => new() { item_uid = uid, item_id = item, count = count };

    private IEnumerator Connect()
    {
        yield return Global.NetworkDevice.SetGameChannelRoomPrx(Channel, localServer: true);
    }

    /// <summary>Takes what is drunk out of the bag.</summary>
    private protected sealed class Cellar() : LocalMultiGameServerPrx(null, RecordHost.Player, new(), new())
    {
        /// <summary>The stacks that were drunk from.</summary>
        public List<int> Asked { get; } = [];

        /// <summary>None breaks the connection.</summary>
        public eSERVER_ERROR? Answer { get; set; } = eSERVER_ERROR.SUCCESS;

        public List<(int Offer, int Count)> Bought { get; } = [];

        /// <summary>How many of a stack were to be sold.</summary>
        public List<int> Sold { get; } = [];

        public override ValueTask<TwowayResponseObject_ConsumableItemSell__> ConsumableItemSell(ItemUid item_uid, int sell_count)
        {
            Sold.Add(sell_count);
            return new(new TwowayResponseObject_ConsumableItemSell__ { ret__ = eSERVER_ERROR.SUCCESS });
        }

        public override ValueTask<TwowayResponseObject_ShopInstantPurchase__> ShopInstantPurchase(int instantPurchaseID, short quantity)
        {
            Bought.Add((instantPurchaseID, quantity));
            return new(new TwowayResponseObject_ShopInstantPurchase__ { ret__ = eSERVER_ERROR.SUCCESS });
        }

        public override async ValueTask<TwowayResponseObject_ItemUse__> ItemUse(ItemUIDInfo info)
        {
            Asked.Add((int)info.item_uid.Value);
            await Task.Yield();
            if (Answer is not { } answer) throw new IOException("The connection broke.");
            if (answer == eSERVER_ERROR.SUCCESS)
            {
                var stack = Bag.Find(stack => stack.item_uid == info.item_uid)!;
                // The record of a stack that is used up is left empty.
                if ((stack.count -= info.item_count) == 0) stack.item_id = 0;
                Bag.RemoveAll(static stack => stack.count == 0);
            }
            return new() { ret__ = answer };
        }
    }
}
