/*
 * Sets up a town with a fixed clock, known purses and empty bags, and connects the client to a
 * server proxy that runs in the same process. Shop tests act through the client, and the requests
 * end in CounterProxy, which writes down what was asked and answers with success. Tests then
 * compare those records, the player's tables and the text on screen. Where an override touches the
 * player's tables, it does so because the client reads them afterwards.
 */
using System.Collections;
using DB;
using DB.account;
using DB.game;
using DB.game.mail;
using Engine.UI;
using Game.Tests.World.Towns;
using MultiGame;
using OutGame;
using Shared;

namespace Game.Tests.Features.Shop;

/// <summary>A player in the shipped town, with a full purse and a counter that sells whatever is asked for.</summary>
public abstract class ShopHost : TownHost
{
    /// <summary>
    /// The town is built from the shipped content, so the product ids and texts that tests name
    /// must exist there.
    /// </summary>
    protected ShopHost() : base(ShippedContent)
    {
        Enter();
        NetworkDevice.SetNow(new DateTime(2031, 5, 14, 12, 0, 0));
        IEnumerator Connect()
        {
            // From here on the client's room requests reach Counter. A test that closes this
            // connection puts the player in the state of having no server.
            yield return Global.NetworkDevice.SetGameChannelRoomPrx(Counter, localServer: true);
        }
        Finish(Connect());
        foreach (var type in Enum.GetValues<eCostType>()) Have(type, 10_000);
        // Empty lists keep room checks and reward counts independent of what the player record
        // started with.
        Player.consume_inventory = [];
        Player.inventory = [];
        Player.guardianList = [];
    }

    /// <summary>
    /// The initializer runs before the base constructor, so RecordHost.Player must already be
    /// readable at that point.
    /// </summary>
    private protected CounterProxy Counter { get; } = new();

    protected static PCTables Player => RecordHost.Player;

    /// <summary>
    /// Joins the texts of all message popups found, so a test can search for a few words without
    /// knowing which popup shows them.
    /// </summary>
    protected static string Told => string.Join('\n', Scenes.FindComponents<UIMsgPopupBase>().SelectMany(static popup => popup.Owner.GetComponentsInChildren<TextGraphic>()).Select(static text => text.Text));

    protected static void Have(eCostType type, int value)
    {
        // The old entries of this type go first, so exactly one remains and the purse holds value,
        // not a sum.
        Player.cost.RemoveAll(cost => cost.type == type);
        Player.cost.Add(new t_cost { type = type, value = value });
    }

    /// <summary>
    /// Invokes the button directly, without a pointer, so it works even when something lies above
    /// it. First throws if no button of that name can be pressed, which makes a disabled button
    /// fail the test. Use Hand where covering matters.
    /// </summary>
    protected static void Press(Component below, string button) =>
        below.Owner.GetComponentsInChildren<Button>().First(found => found.Name == button && found.IsInteractable).OnClick.Invoke();

    /// <summary>
    /// Requests that are not overridden here fall through to LocalMultiGameServerPrx.
    /// </summary>
    private protected sealed class CounterProxy() : LocalMultiGameServerPrx(null, RecordHost.Player, new(), new())
    {
        public List<(eCashShopCategoryType Category, int Product, int Pieces)> Sold { get; } = [];

        public List<int> Paid { get; } = [];

        public List<MailUid> Taken { get; } = [];

        public List<(string To, string Text, int Value)> Sent { get; } = [];

        public List<t_event_manage_info> Events { get; } = [];

        public List<int> DaysClaimed { get; } = [];

        public List<CharacterUid> Unfriended { get; } = [];

        public int ErrandsBought { get; private set; }

        public override ValueTask<TwowayResponseObject_ItemShopBuyItem__> ItemShopBuyItem(eCashShopCategoryType category, int shopIndex, int wantBuyCount)
        {
            Sold.Add((category, shopIndex, wantBuyCount));
            // A product that is not a GachaShop row has no draws, so its reward list is empty. One
            // with ten draws yields ten stacks of 10, whatever wantBuyCount says.
            var draws = (TBL.Shop.ShopOffer.FindRow(category, shopIndex) as TBL.Shop.GachaShop)?.GeneralGachaCount ?? 0;
            return new(new TwowayResponseObject_ItemShopBuyItem__
            {
                ret__ = eSERVER_ERROR.SUCCESS,
                out_reward_info = new RewardInfo { consumeItems = [.. Enumerable.Range(0, draws).Select(static _ => new t_consume_item { item_id = 330001, count = 10 })] },
                shopGuardianGachaInfo = new ShopGuardianGachaInfo(),
            });
        }

        public override ValueTask<TwowayResponseObject_RequestMonthlyAmountItem__> RequestMonthlyAmountItem(int shopIndex)
        {
            Paid.Add(shopIndex);
            // The claim is dated today, without a time, since the client works out from this date
            // whether today's share was taken. A player without this subscription makes the call
            // throw.
            Player.monthly_amount_list.Find(held => held.monthly_amount_shop_id == shopIndex)!.last_provide_date = NetworkDevice.Now.Date;
            return new(new TwowayResponseObject_RequestMonthlyAmountItem__ { ret__ = eSERVER_ERROR.SUCCESS });
        }

        public override async ValueTask<TwowayResponseObject_RequestEventsList__> RequestEventsList()
        {
            // The yield makes the answer come later than the call, so the client has to cope with
            // waiting.
            await Task.Yield();
            return new TwowayResponseObject_RequestEventsList__ { ret__ = eSERVER_ERROR.SUCCESS, event_list = [.. Events] };
        }

        public override async ValueTask<TwowayResponseObject_AttendanceReward__> AttendanceReward(int slotIndex)
        {
            // The claim is written down at once, but is_reward changes only after the yield. A
            // test that sees the day recorded may still have to wait for the reward flag.
            DaysClaimed.Add(slotIndex);
            await Task.Yield();
            Player.attendance.is_reward = true;
            return new TwowayResponseObject_AttendanceReward__ { ret__ = eSERVER_ERROR.SUCCESS };
        }

        public override async ValueTask<TwowayResponseObject_RefreshAttendance__> RefreshAttendance()
        {
            await Task.Yield();
            return new TwowayResponseObject_RefreshAttendance__ { ret__ = eSERVER_ERROR.SUCCESS };
        }

        public override ValueTask<TwowayResponseObject_MailRewardList__> MailRewardList(MailUid[]? mailUidArray)
        {
            // The uids are required: a null array throws here.
            Taken.AddRange(mailUidArray!);
            return new(new TwowayResponseObject_MailRewardList__ { ret__ = eSERVER_ERROR.SUCCESS, outRewardInfo = new RewardInfo(), outMailTables = MailTables.Create() });
        }

        /// <summary>
        /// Answers with the table the client already holds, so a refresh changes no mail.
        /// </summary>
        public override ValueTask<TwowayResponseObject_RefreshMailList__> RefreshMailList() =>
            new(new TwowayResponseObject_RefreshMailList__ { ret__ = eSERVER_ERROR.SUCCESS, outMailTables = Global.DataManager.MailTable });

        public override ValueTask<TwowayResponseObject_FriendCancel__> FriendCancel(CharacterUid friend_character_uid)
        {
            Unfriended.Add(friend_character_uid);
            return new(new TwowayResponseObject_FriendCancel__ { ret__ = eSERVER_ERROR.SUCCESS, out_friends = DB.game.friend.Friends.Create() });
        }

        public override ValueTask<TwowayResponseObject_PvEDailyDungeonRechargeEnterance__> PvEDailyDungeonRechargeEnterance()
        {
            ErrandsBought++;
            return new(new TwowayResponseObject_PvEDailyDungeonRechargeEnterance__ { ret__ = eSERVER_ERROR.SUCCESS });
        }

        public override ValueTask<TwowayResponseObject_SendMailCost__> SendMailCost(string targetCharacterName, string title, string message, eCostType costType, int value)
        {
            // The title and the cost type are not kept, so tests can check only receiver, text and
            // value.
            Sent.Add((targetCharacterName, message, value));
            return new(new TwowayResponseObject_SendMailCost__ { ret__ = eSERVER_ERROR.SUCCESS, outMailTables = MailTables.Create() });
        }
    }
}
