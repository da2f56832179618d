/*
 * Sends a fixed series of requests from two clients to one service and checks after each that both
 * clients' records equal what the service returns for RefreshCharacter. The requests build on each
 * other, because later ones use the items, letters and invitations that earlier ones brought.
 * Records are compared as text made by Form, which blanks the values that may differ. Answers
 * about letters and friends are merged through Take. Those two sets and the shared records are
 * compared only at the end, with what a client that signs in anew is told.
 */
using DB.game;
using MultiGame;
using ZozivuVIR.StreamExtensions;

namespace Service.Tests;

/// <summary>
/// What a client put together from all that it was told is what the service holds. Every request that changes records has a line
/// here, in an order in which each can succeed.
/// </summary>
public sealed class MirrorTests : IDisposable
{
    /// <summary>
    /// One step of the series, giving back the service's code. Its arguments are read from the
    /// clients' records at the moment of the call, so a step depends on the mirror being right up
    /// to then.
    /// </summary>
    private delegate Task<eSERVER_ERROR> Request(TestClient me, TestClient friend);

    /// <summary>
    /// Most steps pick the first row of a list, so what they need must lie there by then. A ring is
    /// fetched before the sale and another before the trashing, because each uses one up. The cloak
    /// is fetched, worn, taken off and dismantled in turn. An invitation is cancelled and made
    /// again by name, since accepting needs an open one. ArrangeConsumeInventory is the exception
    /// in its result: there the code for nothing left to arrange is the expected one and is turned
    /// into SUCCESS, while any other becomes FAILURE.
    /// </summary>
    private static readonly Request[] s_requests =
    [
        async (me, _) => (await me.Lobby.NextTutorialStep(0)).ret__,
        async (me, _) => (await me.Field.SetForceTutorial(7, true)).ret__,
        async (me, _) => (await me.Field.RegisterContentsPopupHistory(SmallWorld.Announcement)).ret__,
        async (me, _) => (await me.Field.RegisterContentsPopupProgressing(SmallWorld.Announcement + 1)).ret__,
        async (me, _) => (await me.Field.MoveContentsPopupProgressToHistory(SmallWorld.Announcement + 1)).ret__,
        async (me, _) => (await me.Field.EquipItemLock(me.Records.equipment[0].item_uid, true)).ret__,
        async (me, _) => (await me.Field.EquipItemLock(me.Records.equipment[0].item_uid, false)).ret__,
        async (me, _) => (await me.Field.EquipmentItemListAsync([], false)).ret__,
        async (me, _) => (await me.Field.EquipmentItemListAsync([me.Records.inventory[0].item_uid], false)).ret__,
        async (me, _) => (await me.Field.CheatAsync(eCheatType.GetItem, $"{SmallWorld.Ring}")).ret__,
        async (me, _) => (await me.Field.EquipmentItemSell([me.Records.inventory[0].item_uid])).ret__,
        async (me, _) => (await me.Field.CheatAsync(eCheatType.GetItem, $"{SmallWorld.Ring}")).ret__,
        async (me, _) => (await me.Field.EquipmentItemTrash([me.Records.inventory[0].item_uid])).ret__,
        async (me, _) => (await me.Field.CheatAsync(eCheatType.GetExp, "150")).ret__,
        async (me, _) => (await me.Field.CheatAsync(eCheatType.AddBonusCash, "10")).ret__,
        async (me, _) => (await me.Field.RefreshMission()).ret__,
        async (me, _) => (await me.Field.RewardMission(eMissionType.Daily, Chores.Errand, 0)).ret__,
        async (me, _) => (await me.Field.RefreshAttendance()).ret__,
        async (me, _) => (await me.Field.AttendanceReward(0)).ret__,
        async (me, _) => (await me.Field.RequestEventsList()).ret__,
        async (me, _) => (await me.Field.EventAttendanceReward(Festival.IdOf(await me.Field.RequestEventsList(), Festival.Attendance), 11)).ret__,
        async (me, _) => (await me.Lobby.UseCoupon(Festival.Code)).ret__,
        async (me, _) => (await me.Field.ChangeDailyMission(Chores.Hunt)).ret__,
        async (me, _) => (await me.Field.ChangeRepeatMission(Chores.Again)).ret__,
        async (me, _) => (await me.Field.AchievementCompleted([Chores.Levels], true)).ret__,
        async (me, _) => (await me.Field.CheatAsync(eCheatType.PercentHP, "50")).ret__,
        async (me, _) => (await me.Field.ConsumableItemSell(me.Records.consume_inventory[0].item_uid, 1)).ret__,
        async (me, _) => (await me.Field.UseItemChangeNickName(new OutGame.ItemUIDInfo { item_uid = me.Records.consume_inventory[0].item_uid }, "Wick")).ret__,
        async (me, _) => (await me.Field.CheatAsync(eCheatType.GetItem, $"{SmallWorld.Package}")).ret__,
        async (me, _) => (await me.Field.ItemUse(new OutGame.ItemUIDInfo { item_uid = me.Records.consume_inventory.Find(item => item.item_id == SmallWorld.Package)!.item_uid, item_count = 1 })).ret__,
        async (me, _) => (await me.Field.CheatAsync(eCheatType.GetItem, $"{Drinks.Tonic}")).ret__,
        async (me, _) => (await me.Field.ItemUse(new OutGame.ItemUIDInfo { item_uid = me.Records.consume_inventory.Find(item => item.item_id == Drinks.Tonic)!.item_uid, item_count = 1 })).ret__,
        async (me, _) => (await me.Field.UseTransportationPoint(SmallWorld.Field)).ret__,
        async (me, _) => (await me.Field.RecoveryOnceTransportationPoint(SmallWorld.Field)).ret__,
        async (me, _) => (await me.Field.ArrangeConsumeInventory()).ret__ is eSERVER_ERROR.NO_MORE_ARRANGE_INVENTORY ? eSERVER_ERROR.SUCCESS : eSERVER_ERROR.FAILURE,
        async (me, _) => (await me.Field.BuyExpansionInventory(1)).ret__,
        async (me, _) => (await me.Field.ShopInstantPurchase(Goods.Pack, 1)).ret__,
        async (me, _) => (await me.Field.ItemShopBuyItem(eCashShopCategoryType.CostShop, Shelf.Pearls, 1)).ret__,
        async (me, _) => (await me.Field.ItemShopBuyItem(eCashShopCategoryType.CostShop, Shelf.Weekly, 1)).ret__,
        async (me, _) => (await me.Field.ItemShopBuyItem(eCashShopCategoryType.GachaShop, Shelf.Baskets, 1)).ret__,
        async (me, _) => (await me.Field.GuardianChange(me.Records.guardianList[0].guardian_uid)).ret__,
        async (me, _) => (await me.Field.GuardianLock(me.Records.guardianList[1].guardian_uid, true)).ret__,
        async (me, _) => (await me.Field.ItemShopBuyItem(eCashShopCategoryType.MonthlyAmountShop, Shelf.Breakfast, 1)).ret__,
        async (me, _) => (await me.Field.RequestMonthlyAmountItem(Shelf.Breakfast)).ret__,
        async (me, _) => (await me.Field.VIPLevelReward(0)).ret__,
        async (me, _) => (await me.Field.ItemDictionaryReward(SmallWorld.Collection, 0)).ret__,
        async (me, _) => (await me.Field.ItemDictionaryGroupReward(SmallWorld.Collection)).ret__,
        async (me, _) => (await me.Field.ItemDictionaryRewardAll()).ret__,
        async (me, _) => (await me.Field.CheatAsync(eCheatType.GetItem, $"{Goods.Cloak}")).ret__,
        async (me, _) => (await me.Field.EquipCostumeItem(me.Records.costume_inventory[0].item_uid, eWearingCostumeType.Back)).ret__,
        async (me, _) => (await me.Field.UnequipCostumeItem(me.Records.costume_equipment[0].item_uid, eWearingCostumeType.Back)).ret__,
        async (me, _) => (await me.Field.DismantleCostumeItem(me.Records.costume_inventory[0].item_uid)).ret__,
        async (me, _) => (await me.Field.CheatAsync(eCheatType.GetItem, $"{Rosa.Ticket}")).ret__,
        async (me, _) => (await me.Field.BuyCostumeGacha(1, Rosa.Basket)).ret__,
        async (me, _) => (await me.Field.BuyCostumeGachaFree(Rosa.Basket)).ret__,
        async (me, _) => (await me.Field.StyleUpgradeReward(1)).ret__,
        async (me, _) => (await me.Field.GuildCreate(Notary.Emblem, "Wicks", eGuildJoinType.Auto, "")).ret__,
        async (me, _) => (await me.Field.ItemGuildShopOpenSlot(0)).ret__,
        async (me, _) => (await me.Field.ItemGuildShopBuyItem(Notary.Candle)).ret__,
        async (me, _) => (await me.Field.ItemGuildShopRefresh()).ret__,
        async (me, _) => (await me.Field.QuestGroupAlarmOff(SmallWorld.Quest)).ret__,
        async (me, _) => (await me.Field.QuestGroupAbandon(SmallWorld.Quest)).ret__,
        async (me, _) => (await me.Field.QuestGroupAccept(SmallWorld.Quest, default)).ret__,
        async (me, friend) => Take(me.Mails, await me.Field.SendMailCost(friend.Records.name, "a", "b", eCostType.Gold, 5), static reply => (reply.ret__, reply.outMailTables)),
        async (me, friend) => Take(me.Mails, await me.Field.SendMailCost(friend.Records.name, "c", "d", eCostType.Gold, 5), static reply => (reply.ret__, reply.outMailTables)),
        async (_, friend) => Take(friend.Mails, await friend.Field.MailRewardList([friend.Mails.mail_list[0].mail_uid]), static reply => (reply.ret__, reply.outMailTables)),
        async (me, _) => Take(me.Mails, await me.Field.DeleteMailHistoryUids([me.Mails.mail_history[0].mail_uid]), static reply => (reply.ret__, reply.outMailTables)),
        async (me, friend) => Take(me.Friends, await me.Field.FriendInviteUid(friend.Uid), static reply => (reply.ret__, reply.out_friends)),
        async (me, friend) => Take(me.Friends, await me.Field.FriendInviteCancel(friend.Uid), static reply => (reply.ret__, reply.out_friends)),
        async (me, friend) => Take(me.Friends, await me.Field.FriendInviteName(friend.Records.name), static reply => (reply.ret__, reply.out_friends)),
        async (me, friend) => Take(friend.Friends, await friend.Field.FriendAcceptApproval(me.Uid), static reply => (reply.ret__, reply.out_friends)),
    ];

    private readonly string _data = Directory.CreateTempSubdirectory("service").FullName;

    public void Dispose() => Directory.Delete(_data, recursive: true);

    [Fact]
    public void A_client_knows_all_of_its_records_after_every_answer() => DispatchLoop.Run(async () =>
    {
        // The clock starts at a set moment, so steps that depend on the day or on a running event
        // do not depend on when the test is run.
        using var service = new ServiceProcess(_data, "--now", Festival.Monday);
        // Every cheat in the series is asked for by this player; the friend only answers letters
        // and invitations.
        using var me = await TestClient.Play(service, "master");
        using var friend = await TestClient.Play(service, "friend");
        // Both must be in a place before the series starts, because nearly all steps go through
        // Field, the friend's included.
        await me.Enter(SmallWorld.Town);
        await friend.Enter(SmallWorld.Town);
        // The number is put into both sides of each comparison below, so a failure names the step,
        // counted from 0. Step 0 is NextTutorialStep.
        foreach (var (number, request) in s_requests.Index())
        {
            Assert.Equal((number, eSERVER_ERROR.SUCCESS), (number, await request(me, friend)));
            // Both clients are checked after each step, since a request of one can change the
            // other's records as well. A change that the service makes without telling the client
            // shows up here, at the step that caused it.
            foreach (var client in new[] { me, friend }) Assert.Equal((number, Form((await client.Lobby.RefreshCharacter()).out_pc_tables)), (number, Form(client.Records)));
        }
        // Whoever comes back is told everything anew.
        foreach (var (id, earlier) in new[] { ("master", me), ("friend", friend) })
        {
            // The earlier clients are still open at this point, and their sets are what the new
            // client is measured against.
            using var client = await TestClient.SignIn(service, id);
            await client.Lobby.SelectCharacterAsync(earlier.Uid, 11, "");
            // The loop above looks only at the character's own tables, so a mistake in merging
            // letters, friends or shared records comes to light here.
            Assert.Equal((Form(client.Mails), Form(client.Friends), Form(client.Shared)), (Form(earlier.Mails), Form(earlier.Friends), Form(earlier.Shared)));
        }
    });

    /// <summary>
    /// Merges the changes in an answer into the set a client holds and hands on the code. The
    /// caller's function picks both out of the answer, because the answers are of different types
    /// and name their changes differently, outMailTables or out_friends. The steps for the
    /// character's own records do without it.
    /// </summary>
    private static eSERVER_ERROR Take<TReply, TSet>(TSet held, TReply reply, Func<TReply, (eSERVER_ERROR Code, TSet Changes)> read) where TSet : RecordSet<TSet>, new()
    {
        var (code, changes) = read(reply);
        // The merge comes before anyone looks at the code, so the changes of a refused request go
        // in too.
        TestClient.Merge(held, changes);
        return code;
    }

    /// <summary>All but the place, which a client tells the service, and the time played and whether friends are there, which change meanwhile.</summary>
    internal static string Form<T>(T records) where T : RecordSet<T>, new()
    {
        // All that follows works on a copy. The client's own records must stay as they are,
        // because later steps read them and go on merging into them.
        var copy = records.CopyTable()!;
        // Both sides are arranged in the same way, so a difference that arranging evens out does
        // not count as one.
        copy.ArrangeTables();
        if (copy is PCTables tables)
        {
            tables.recent_play_zone.OnDestroy();
            // Only the values are blanked and the row stays, so a row that is missing on one side
            // still makes the texts differ. The same goes for the friends below.
            tables.event_playtime.ForEach(static row => (row.accumulate_second, row.update_date) = (0, default));
        }
        // Sets of other types, such as letters and shared records, pass through with nothing
        // blanked.
        if (copy is DB.game.friend.Friends friends) friends.friend_list.ForEach(static row => (row.is_online, row.friend_last_online_time) = (false, default));
        // Client and service have marked their rows differently on the way here. Giving all of
        // them the same mark leaves only the contents to compare.
        copy.MarkAll(eDirtyFlag.TRANSPORT);
        var writer = new ZozivuVIR.BinaryWriter();
        writer.WriteObject(copy);
        // Text is compared by its contents even inside a tuple, where two byte arrays would be
        // equal only if they were the same object.
        return Convert.ToHexString(writer.Written);
    }
}
