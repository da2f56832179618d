/*
 * Tries what changes a character's records: worn and sold items, names, a quest, mail and friends.
 * Each test starts a service on an empty data folder without naming any content, and uses the ids
 * of SmallWorld. A request is awaited and the client's records are read straight after, so the
 * tests also depend on changed rows arriving before the answer. Only what reaches another player
 * is polled for.
 */
using System.Numerics;
using MultiGame;

namespace Service.Tests;

public sealed class RecordTests : IDisposable
{
    private readonly string _data = Directory.CreateTempSubdirectory("service").FullName;

    public void Dispose() => Directory.Delete(_data, recursive: true);

    /// <summary>
    /// Takes the ring off, fails to sell it while it is locked, then unlocks and sells it.
    /// </summary>
    [Fact]
    public void Items_are_worn_and_sold_and_the_rows_arrive_before_the_answer() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data);
        using var hero = await TestClient.Play(service, "a");
        await hero.Enter(SmallWorld.Town);
        var ring = Assert.Single(hero.Records.equipment).item_uid;

        // The list names everything to be worn, so an empty one takes all off and the ring moves
        // to the bag under the same uid.
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.EquipmentItemListAsync([], false)).ret__);
        Assert.Empty(hero.Records.equipment);
        Assert.Equal(ring, Assert.Single(hero.Records.inventory).item_uid);
        Assert.Equal(eSERVER_ERROR.NO_ITEM_UID, (await hero.Field.EquipmentItemListAsync([12345], false)).ret__);

        Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.EquipItemLock(ring, true)).ret__);
        Assert.Equal(eSERVER_ERROR.EQUIPMENT_ITEM_SELL_LIST_FAILURE, (await hero.Field.EquipmentItemSell([ring])).ret__);
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.EquipItemLock(ring, false)).ret__);
        // The same uid twice in one request must pay once. A new hero has 100 gold, as the mail
        // test bears out, so the ring brings 7; paid twice it would be 114.
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.EquipmentItemSell([ring, ring])).ret__);
        Assert.Empty(hero.Records.inventory);
        Assert.Equal(107, hero.Records.GetCostType(eCostType.Gold));
    });

    [Fact]
    public void A_name_costs_a_deed_and_belongs_to_one_character() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data);
        using var hero = await TestClient.Play(service, "a");
        using var friend = await TestClient.Play(service, "b");
        await hero.Enter(SmallWorld.Town);
        await friend.Enter(SmallWorld.Town);
        List<string> seen = [];
        // A leave is noted as an empty string and a join as the name, so that one list holds both
        // in their order.
        friend.FieldPushes.OnLeave_Callback__ += (_, _, _) => seen.Add("");
        friend.FieldPushes.OnJoin_Callback__ += (other, _) => seen.Add(((NetPlayer)other!).name);
        var deed = new OutGame.ItemUIDInfo { item_uid = Assert.Single(hero.Records.consume_inventory).item_uid, item_count = 1 };

        // The friend is called "Hero b", so names that differ only in upper and lower case count
        // as the same.
        Assert.Equal(eSERVER_ERROR.ALREADY_CREATED_CHARACTER, (await hero.Field.UseItemChangeNickName(deed, "hero B")).ret__);
        Assert.Equal(eSERVER_ERROR.FAILURE, (await hero.Field.UseItemChangeNickName(new OutGame.ItemUIDInfo(), "Wick")).ret__);
        // Spaces around the name are cut off. The next rename changes nothing but the case of the
        // hero's own name, which must not count as taken.
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.UseItemChangeNickName(deed, " wick ")).ret__);
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.UseItemChangeNickName(deed, "Wick")).ret__);
        // What is left after two successful renames of one deed each.
        Assert.Equal(("Wick", 3), (hero.Records.name, hero.Records.consume_inventory[0].count));
        Assert.Equal("Wick", (await hero.Lobby.NickNameChangeRequestInfo(hero.Uid)).outAfterName);
        // To others a rename looks like leaving and joining again, so two renames make four
        // entries. They reach the friend on another connection and may come later than the hero's
        // answers.
        await Until.True(() => seen.Count == 4);
        Assert.Equal(["", "wick", "", "Wick"], seen);
    });

    [Fact]
    public void A_quest_ends_when_its_monster_is_dead_and_gives_its_reward_once() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data);
        using var hero = await TestClient.Play(service, "a");
        await hero.Enter(SmallWorld.Field);
        // Works once only: the quest is no longer new afterwards, and a second request fails.
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.QuestGroupAlarmOff(SmallWorld.Quest)).ret__);
        Assert.False(Assert.Single(hero.Records.quest).is_new);
        Assert.Equal(eSERVER_ERROR.FAILURE, (await hero.Field.QuestGroupAlarmOff(SmallWorld.Quest)).ret__);
        Assert.Equal(eSERVER_ERROR.FAILURE, (await hero.Field.RequestQuestTaskCompleteAsync(SmallWorld.Quest)).ret__);

        // Strikes again every 20 ms of real time until the kill is counted, as a single stroke
        // need not be enough.
        while (hero.Records.quest[0].quantity == 0)
        {
            hero.Strike(SmallWorld.MonsterSceneId);
            await Task.Delay(20);
        }
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.RequestQuestTaskCompleteAsync(SmallWorld.Quest)).ret__);
        Assert.Empty(hero.Records.quest);
        // The 100 gold at the start and 30 from the quest. Together with the refusal below this
        // shows that the reward came once.
        Assert.Equal((130, 4), (hero.Records.GetCostType(eCostType.Gold), hero.Records.costume_style.style_exp));
        Assert.Equal(8, Assert.Single(hero.Records.guardianList).id);
        Assert.Equal(5, Assert.Single(hero.Records.title).title_id[0]);
        Assert.Equal(eSERVER_ERROR.QUEST_ALREADY_COMPLETED, (await hero.Field.QuestGroupAccept(SmallWorld.Quest, Vector3.Zero)).ret__);
    });

    [Fact]
    public void Money_goes_by_mail_and_friends_find_each_other() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data);
        using var hero = await TestClient.Play(service, "a");
        using var friend = await TestClient.Play(service, "b");
        await hero.Enter(SmallWorld.Town);
        await friend.Enter(SmallWorld.Town);

        // One more than the 100 the hero owns. The refusal must cost nothing, or 60 would not be
        // left after the 40 sent next.
        Assert.Equal(eSERVER_ERROR.COST_SHORTAGE_GOLD, (await hero.Field.SendMailCost("Hero b", "", "", eCostType.Gold, 101)).ret__);
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.SendMailCost("hero B", "Hello", "", eCostType.Gold, 40)).ret__);
        var mail = Assert.Single((await friend.Field.RefreshMailList()).outMailTables.mail_list);
        Assert.Equal(("Hello", "Hero a"), (mail.title, mail.sender_character_name));
        // The mail is claimed three times, twice within one request, and must pay once: 100 and 40
        // make 140, not 180 or 220.
        await friend.Field.MailRewardList([mail.mail_uid, mail.mail_uid]);
        await friend.Field.MailRewardList([mail.mail_uid]);
        Assert.Equal((60, 140), (hero.Records.GetCostType(eCostType.Gold), friend.Records.GetCostType(eCostType.Gold)));

        Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.FriendInviteName("Hero b")).ret__);
        var accepted = await friend.Field.FriendAcceptApproval(hero.Records.character_uid);
        Assert.Equal("Hero a", Assert.Single(accepted.out_friends.friend_list).friend_character_name);
        // Invited by name the first time and by uid now; both ways have to find the same
        // friendship.
        Assert.Equal(eSERVER_ERROR.INVITE_ALREADY_FRIEND, (await hero.Field.FriendInviteUid(friend.Records.character_uid)).ret__);
    });
}
