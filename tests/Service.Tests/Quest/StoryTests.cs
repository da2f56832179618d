/*
 * Plays the quests of the content folder against a service process that each playing test starts
 * for itself, and judges by the records the client holds. PlayAll takes a held quest of one kind,
 * has Do carry out its current task step by step until the records call it complete, then hands it
 * in and looks again. Do picks the deed by the task's objective type and leans on Hunt, Sell,
 * Find, Befriend and Teach for what a deed needs. The field _zone remembers where Enter last sent
 * the hero, so a deed that takes him elsewhere has to end with Enter. The tables are loaded in the
 * constructor, before a test reads them, and reset in Dispose.
 */
using System.Numerics;
using DB.game;
using MultiGame;
using OutGame;
using TBL;
using TBL.Guardian;
using TBL.ItemGemSocket;
using TBL.ItemMake;
using TBL.PlayerTable;
using TBL.Quest;
using TBL.WorldMap;
using Xunit.Abstractions;

namespace Service.Tests;

/// <summary>The story as it is shipped, played by somebody who never gets lost, with a clock that does not wait.</summary>
public sealed class StoryTests : IDisposable
{
    /// <summary>
    /// A zone, a quest, two consumable items and a guardian, by their ids in the content tables.
    /// EnoughRoom counts free places in the bag: with 9 left Do and PlayAll sell first, with 10
    /// they do not.
    /// </summary>
    private const int GateToPines = 1102, EndOfChapter = 111, Whetstone = 340001, Basket = 350016, LittleWick = 301, EnoughRoom = 10;

    /// <summary>Nobody strikes faster, and nobody has to wait for it.</summary>
    private static readonly TimeSpan s_stroke = TimeSpan.FromSeconds(0.34);

    /// <summary>
    /// Three folders above the one the tests run from. The service gets the same path through
    /// --content, so both sides read the same tables; a build output at another depth fails in the
    /// constructor.
    /// </summary>
    private static readonly string s_content = Path.Combine(AppContext.BaseDirectory, "../../../content");

    private readonly ITestOutputHelper _output;
    private readonly string _data = Directory.CreateTempSubdirectory("service").FullName;
    private readonly Levels _levels;
    /// <summary>
    /// The zone last given to Enter, and 0 before that, so the first Do of a test travels unless
    /// the test has entered the zone itself. Entering a dungeon through hero.Enter leaves it
    /// unchanged.
    /// </summary>
    private int _zone;

    public StoryTests(ITestOutputHelper output)
    {
        _output = output;
        // The tests read static tables such as QuestGroup.Array_ themselves, so these have to be
        // loaded in this process too, not just in the service.
        Assert.True(GameTables.Load(s_content, "English"));
        _levels = new Levels(s_content, "English");
    }

    public void Dispose()
    {
        // The tables are reached through static members and would outlive this object, so they are
        // put back for whatever runs next in the process.
        TableFiles.Reset();
        Directory.Delete(_data, recursive: true);
    }

    /// <summary>
    /// Goes through the main quests up to the end of the chapter at the hero's own pace, then the
    /// rest of them with experience given to him, then the sub quests and last the event quests.
    /// The order matters: the level range is checked before the cheat, which would spoil it.
    /// </summary>
    [Fact]
    public void Every_quest_can_be_done_and_the_chapter_ends_at_its_level() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data, "--content", s_content);
        using var hero = await TestClient.Play(service, "master");
        await Enter(hero, hero.Records.recent_play_zone.zone_id);
        await PlayAll(service, hero, eQuestType.Main, last: EndOfChapter);
        Assert.True(hero.Records.ClearQuest(EndOfChapter));
        // Both ends count, so 7 and 12 pass. Changed rewards or monster experience in the content
        // show up here first.
        Assert.InRange(hero.Records.character.level, 7, 12);

        // Who is as strong as the last of it asks for does not take as long.
        await hero.Field.CheatAsync(eCheatType.GetExp, "300000");
        await PlayAll(service, hero, eQuestType.Main);
        Assert.All(QuestGroup.Array_.Where(static quest => quest.QuestType == eQuestType.Main), quest => Assert.True(hero.Records.ClearQuest(quest.QuestID), $"{quest.QuestID}"));

        // Sub quests have to be accepted by hand, and only from their required level on, so the
        // hero hunts until he has it. The search starts anew after PlayAll, which also plays sub
        // quests that came into the records meanwhile.
        while (QuestGroup.Array_.FirstOrDefault(quest => quest.QuestType == eQuestType.Sub && !hero.Records.ClearQuest(quest.QuestID)) is { } offered)
        {
            while (hero.Records.character.level < offered.RequireLevel) await Hunt(service, hero, 2005);
            Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.QuestGroupAccept(offered.QuestID, default)).ret__);
            await PlayAll(service, hero, eQuestType.Sub);
        }
        while (hero.Records.character.level < 12) await Hunt(service, hero, 2005);
        // No event quest is accepted here. They have to be in the records by themselves at level
        // 12, or PlayAll returns at once and the check of all quests below fails.
        await PlayAll(service, hero, eQuestType.Event);
        Assert.All(QuestGroup.Array_, quest => Assert.True(hero.Records.ClearQuest(quest.QuestID), $"{quest.QuestID}"));
    });

    /// <summary>
    /// Changes the guardian before the quest asks for it and later enchants one where the task is a
    /// level up; both have to count. The calls follow the order of the tasks in quest 104, so a
    /// task added to that quest in the content breaks this.
    /// </summary>
    [Fact]
    public void Whatever_one_does_with_the_first_guardians_the_story_goes_on() => DispatchLoop.Run(async () =>
    {
        const int quest = 104;
        using var service = new ServiceProcess(_data, "--content", s_content, "--quest", $"{quest}");
        using var hero = await TestClient.Play(service, "early");
        var visit = hero.Records.quest[0].tbl_questTask!;
        await Enter(hero, visit.TargetZoneID);
        // Assert.Single also holds the precondition that the hero owns just one guardian at this
        // point.
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.GuardianChange(Assert.Single(hero.Records.guardianList).guardian_uid)).ret__);
        await Do(service, hero, visit, 0);
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.RequestQuestTaskCompleteAsync(quest)).ret__);
        // The task has only just begun and is complete already, because the change of guardian
        // came before it.
        Assert.True(hero.Records.quest.Find(static held => held.id == quest) is { IsTaskComplete: true, tbl_questTask.ObjectiveType: eQuestObjectiveTargetType.GuardianEquipment });

        // The only one to spare may teach instead of bringing what it has seen.
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.RequestQuestTaskCompleteAsync(quest)).ret__);
        await Do(service, hero, hero.Records.quest.Find(static held => held.id == quest)!.tbl_questTask!, 0);
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.RequestQuestTaskCompleteAsync(quest)).ret__);
        var basket = hero.Records.consume_inventory.Find(static stack => stack.item_id == Basket)!.item_uid;
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.ItemUse(new ItemUIDInfo { item_uid = basket, item_count = 1 })).ret__);
        // Using the basket has added a second guardian at index 1; it is given up to teach the one
        // at index 0.
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.GuardianEnchant(hero.Records.guardianList[0].guardian_uid, [hero.Records.guardianList[1].guardian_uid])).ret__);
        Assert.True(hero.Records.quest.Find(static held => held.id == quest) is { IsTaskComplete: true, tbl_questTask.ObjectiveType: eQuestObjectiveTargetType.GuardianLevelUp });
    });

    [Fact]
    public void Who_is_asked_to_try_a_duel_and_wins_it_need_not_win_another() => DispatchLoop.Run(async () =>
    {
        const int fairFight = 213;
        using var service = new ServiceProcess(_data, "--content", s_content, "--quest", $"{fairFight}");
        using var hero = await TestClient.Play(service, "master");
        await Enter(hero, hero.Records.recent_play_zone.zone_id);
        await (await Duellist.Challenge(hero, (await hero.Field.GetPVPCrimsonBattleRelativeRankings()).out_pvp_ranking[0].character_uid)).Defeat();
        // The index counts from 0, so this is the second task. Nothing here asks for a completion,
        // so the one duel has to take the quest past the first task and fulfil the second.
        Assert.True(hero.Records.quest[0] is { IsTaskComplete: true, task_index: 1 });
    });

    /// <summary>It goes on with a talk, which the end of a battle would cut off.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_story_goes_on_by_itself_as_soon_as_the_character_has_its_level_and_is_out_of_battle(bool isInBattle) => DispatchLoop.Run(async () =>
    {
        const int properly = 119, sayUp = 120, belfry = 201;
        using var service = new ServiceProcess(_data, "--content", s_content, "--quest", $"{properly}");
        using var hero = await TestClient.Play(service, "master");
        await Enter(hero, hero.Records.recent_play_zone.zone_id);
        // Without a last quest this ends when no main quest is held any more, which is after 119,
        // as 120 waits for a higher level.
        await PlayAll(service, hero, eQuestType.Main);
        Assert.True(hero.Records.ClearQuest(properly));
        Assert.DoesNotContain(hero.Records.quest, static quest => quest.id == sayUp);
        // Goes through hero.Enter and not through Enter of this class, because the dungeon is a
        // channel of its own and no zone to remember.
        if (isInBattle) await hero.Enter((await hero.Lobby.CreateSingleDungeonChannel(belfry)).out_client_prx);
        await hero.Field.CheatAsync(eCheatType.GetExp, "5000");
        if (isInBattle)
        {
            // Five seconds on the service's clock give the quest time to turn up wrongly; without
            // them its absence would prove nothing.
            await service.Advance(TimeSpan.FromSeconds(5));
            Assert.DoesNotContain(hero.Records.quest, static quest => quest.id == sayUp);
            await Enter(hero, hero.Records.recent_play_zone.zone_id);
            await service.Advance(TimeSpan.FromSeconds(5));
            await Until.True(() => hero.Records.quest.Exists(static quest => quest.id == sayUp));
        }
        // Out of battle nothing is waited for: the quest has to be in the records by the time the
        // cheat is answered.
        Assert.Contains(hero.Records.quest, static quest => quest.id == sayUp);
    });

    /// <summary>
    /// Beats the monster while quest 103 is still at its first task. The later task to beat it has
    /// to be complete as soon as it begins.
    /// </summary>
    [Fact]
    public void Who_has_beaten_somebody_before_he_is_asked_to_need_not_do_it_again() => DispatchLoop.Run(async () =>
    {
        const int quest = 103, flats = 1101, oldPincer = 2004;
        using var service = new ServiceProcess(_data, "--content", s_content, "--quest", $"{quest}");
        using var hero = await TestClient.Play(service, "master");
        await Enter(hero, flats);
        await Hunt(service, hero, oldPincer);
        // Asks for the words to be used in place of conversation 104, given what the hero has
        // already done. They have to differ from 104 and exist in the conversation table, or there
        // would be nothing to say.
        var other = EarlierHunt.WordsFor(hero.Records, 104);
        Assert.True(other != 104 && Array.Exists(TBL.Quest.Conversation.Array_, line => line.GroupID == other), "Who sends him there should know.");
        await Do(service, hero, hero.Records.quest[0].tbl_questTask!, 0);
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.RequestQuestTaskCompleteAsync(quest)).ret__);
        Assert.True(hero.Records.quest[0] is { IsTaskComplete: true, tbl_questTask.ObjectiveType: eQuestObjectiveTargetType.Clear });
    });

    /// <summary>
    /// Fills the bag just before the last task is handed in. The refusal must leave the quest open,
    /// so that the same request succeeds once there is room and the belt arrives.
    /// </summary>
    [Fact]
    public void Whose_bag_is_full_hands_in_after_a_visit_to_the_smith() => DispatchLoop.Run(async () =>
    {
        const int quest = 102, weapon = 1010101, belt = 1000301;
        using var service = new ServiceProcess(_data, "--content", s_content, "--quest", $"{quest}");
        using var hero = await TestClient.Play(service, "master");
        // Hands in the task at index 0 and no other. The loop therefore ends with a later task
        // complete but not handed in, which is the state the full bag is tried on. The bag is
        // filled only afterwards, since Do would sell its contents.
        while (hero.Records.quest.Find(static held => held.id == quest) is { } held && (!held.IsTaskComplete || held.task_index == 0))
        {
            if (held.IsTaskComplete) Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.RequestQuestTaskCompleteAsync(quest)).ret__);
            else await Do(service, hero, held.tbl_questTask!, held.quantity);
        }
        while (RoomOf(hero) > 0) await Find(hero, weapon);
        Assert.Equal(eSERVER_ERROR.INVENTORY_FULL, (await hero.Field.RequestQuestTaskCompleteAsync(quest)).ret__);
        Assert.False(hero.Records.ClearQuest(quest));
        await Sell(hero);
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.RequestQuestTaskCompleteAsync(quest)).ret__);
        Assert.True(hero.Records.ClearQuest(quest));
        Assert.Contains(hero.Records.inventory, static piece => piece.item_id == belt);
    });

    /// <summary>
    /// Needs no service, as it compares tables only. It follows each level that announces something
    /// to its popups and on to the contents they stand for, and keeps those locked by level. A
    /// popup shown at level 5 for contents with a lock value of 6 would fail.
    /// </summary>
    [Fact]
    public void What_a_level_announces_opens_with_it() => Assert.All(
        from level in TBL.PlayerLevelTable.Character.Array_
        where level.ContentsPopupGroup > 0
        from popup in TBL.ContentsPopup.ContentsPopupGroup.Map_[level.ContentsPopupGroup].ContentsPopupID
        let contents = TBL.ContentsTable.Contents.Map_[TBL.ContentsPopup.ContentsPopup.Map_[popup].ContentsTableID]
        where contents.ContentsLockType == "Level"
        select (contents.ContentsLockValue, Level: (int)level.Level), static opened => Assert.Equal(opened.ContentsLockValue, opened.Level));

    /// <summary>Does one quest of a kind after the other, for as long as there is one.</summary>
    private async Task PlayAll(ServiceProcess service, TestClient hero, eQuestType type, int last = int.MaxValue)
    {
        // The quest is looked up anew each round, since handing in a task either moves the quest
        // on or ends it and may bring the next. A quest of three tasks takes three rounds. Those
        // above last stay untouched, as do those without a table row.
        while (hero.Records.quest.Find(quest => quest.tbl_quest?.QuestType == type && quest.id <= last) is { } quest)
        {
            var (id, task) = (quest.id, quest.tbl_questTask!);
            // Nobody gets a reward for what he has not done.
            Assert.NotEqual(eSERVER_ERROR.SUCCESS, (await hero.Field.RequestQuestTaskCompleteAsync(id)).ret__);
            // The client merely claims to have beaten or reached something. Such a claim must not
            // count, so the quantity has to stay 0.
            if (task.ActionType is eObjectActionType.Clear or eObjectActionType.Arrive)
            {
                await hero.Field.RequestActionAsync(task.TargetID, task.ActionType, default);
                Assert.Equal(0, Find()!.quantity);
            }
            if (task.TargetType == eQuestTargetType.UIOpen)
            {
                // Somebody else's screen.
                await hero.Field.RequestActionAsync(task.ScreenTarget() - 1, task.ActionType, default);
                Assert.Equal(0, Find()!.quantity);
            }
            while (Find()?.IsTaskComplete != true) await Do(service, hero, task, Find()!.quantity);
            // A reward may need places in the bag, and with none left the request is answered with
            // INVENTORY_FULL instead of success.
            if (RoomOf(hero) < EnoughRoom) await Sell(hero);
            Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.RequestQuestTaskCompleteAsync(id)).ret__);
            // True only after the last task of the quest, so a quest of several tasks is written
            // out once.
            if (hero.Records.ClearQuest(id)) _output.WriteLine($"Level {hero.Records.character.level} after quest {id}.");

            // Reads the records again at each call, because the quantity changes with every step
            // and the entry is gone once the quest is done. Within PlayAll it hides the static
            // method of the same name, which hands out items.
            t_quest? Find() => hero.Records.quest.Find(held => held.id == id);
        }
    }

    /// <summary>
    /// Carries out one step of a task and never hands it in; the caller repeats it until the task
    /// is complete. The parameter done is the quantity reached so far, which picks the next thing
    /// to operate and the next floor to climb.
    /// </summary>
    private async Task Do(ServiceProcess service, TestClient hero, QuestTask task, int done)
    {
        if (RoomOf(hero) < EnoughRoom) await Sell(hero);
        if (task.TargetZoneID != _zone) await Enter(hero, task.TargetZoneID);
        switch (task.ObjectiveType)
        {
            case eQuestObjectiveTargetType.NPC_Conversation or eQuestObjectiveTargetType.ContentsUIOpen:
                // A task about a screen names it through ScreenTarget, any other through TargetID.
                // PlayAll tries the number next to it first and expects that not to count.
                await hero.Field.RequestActionAsync(task.TargetType == eQuestTargetType.UIOpen ? task.ScreenTarget() : task.TargetID, task.ActionType, default);
                break;
            case eQuestObjectiveTargetType.Clear or eQuestObjectiveTargetType.Get_Item:
                // Beats one monster only. If the task wants more, or the item did not come with
                // this one, PlayAll calls again.
                await Hunt(service, hero, task.ObjectiveID[0]);
                break;
            case eQuestObjectiveTargetType.Operate:
                var things = hero.Objects.OfType<NetPropObject>().Where(thing => thing.tblID == task.ObjectiveID[0]).ToArray();
                Assert.NotEmpty(things);
                // Goes round the things in turn, so that one just used is left alone as long as
                // possible: with 3 of them and 4 done, 4 % 3 takes the one at index 1.
                var thing = things[done % things.Length];
                hero.Field.Transform(new TransformInfo { network_scene_id = hero.Me.networkSceneID, position = thing.position });
                await hero.Field.RequestActionAsync(thing.networkSceneID, task.ActionType, default);
                var used = hero.Records.quest.Find(quest => quest.tbl_questTask == task)!.quantity;
                // One use may add one at most. Adding none is allowed, since the thing may still
                // be used up from an earlier round.
                Assert.InRange(used, done, done + 1);
                // What was used up is there again after a while.
                if (used == done) await service.Advance(TimeSpan.FromMinutes(1));
                break;
            case eQuestObjectiveTargetType.Arrive:
                var place = _levels.PlaceOf(Stage.Of(Zone.Map_[_zone]), task.TargetPos)!.Value;
                // No request follows: being at the place has to be enough for the service. A move
                // has no answer to wait for, hence the polling on the next line.
                hero.Field.Transform(new TransformInfo { network_scene_id = hero.Me.networkSceneID, position = place });
                await Until.True(() => hero.Records.quest.Exists(quest => quest.tbl_questTask == task && quest.IsTaskComplete));
                break;
            case eQuestObjectiveTargetType.DungeonClear:
                // The dungeon is entered past _zone, which still names the zone the hero came
                // from, so Enter can bring him back there after the fight.
                await hero.Enter((await hero.Lobby.CreateSingleDungeonChannel(task.ObjectiveID[0])).out_client_prx);
                await new Delver(hero).Fight(service, pause: 1);
                await hero.Field.LeaveAsync();
                await Enter(hero, _zone);
                break;
            // What the forge takes, the story has given by then.
            case eQuestObjectiveTargetType.ItemEnchant:
                var stones = new ItemUIDInfo { item_uid = hero.Records.consume_inventory.Find(static stack => stack.item_id == Whetstone)!.item_uid, item_count = 1 };
                Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.ItemEnchant(hero.Records.equipment[0].item_uid, [stones], 0, 0)).ret__);
                break;
            case eQuestObjectiveTargetType.ItemMake:
                // Takes the first recipe that yields the wanted item. Materials and gold have to
                // be there already, as nothing is fetched for it.
                var recipe = MakeInfo.Array_.First(row => row.CompleteItemID == task.ObjectiveID[0]);
                Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.ItemMake(recipe.ID, 0, 0, 0)).ret__);
                break;
            case eQuestObjectiveTargetType.GuardianEquipment:
                Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.GuardianChange(hero.Records.guardianList[0].guardian_uid)).ret__);
                break;
            case eQuestObjectiveTargetType.GuardianLevelUp:
                // The basket holds a guardian, which then stands at index 1 and is used up for the
                // one at index 0. This relies on the hero owning just one before.
                var basket = new ItemUIDInfo { item_uid = hero.Records.consume_inventory.Find(static stack => stack.item_id == Basket)!.item_uid, item_count = 1 };
                Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.ItemUse(basket)).ret__);
                // Nobody has to give up a good one for the story.
                Assert.Equal(eGuardianGradeType.Common, hero.Records.guardianList[1].tblGuardian!.GuardianGrade);
                Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.GuardianLevelUp(hero.Records.guardianList[0].guardian_uid, [hero.Records.guardianList[1].guardian_uid])).ret__);
                break;
            case eQuestObjectiveTargetType.ItemOptionOpen:
                // Feeds pieces to the worn weapon until its experience reaches what the first line
                // needs, and only then opens the line. Each round takes the first piece in the
                // bag, or gets another of the weapon's own kind if the bag is empty.
                var weapon = hero.Records.equipment[0];
                while (weapon.option_open_exp < weapon.tblOpenExpInfo!.OpenNeedEXP[0])
                    Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.ItemOptionOpenExp(weapon.item_uid, [hero.Records.inventory.FirstOrDefault()?.item_uid ?? await Find(hero, weapon.item_id)])).ret__);
                Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.ItemOptionLineOpen(weapon.item_uid)).ret__);
                break;
            case eQuestObjectiveTargetType.ItemGemEquip:
                // Needs a piece whose first socket is empty and a gem of that socket's colour.
                // Sell keeps the last piece with a socket, and the search from the end looks there
                // first.
                var pierced = hero.Records.inventory.FindLast(static held => held.IsEmptySocket(0))!;
                var stone = GemsOf(hero).First(gem => gem.Row.ColorType == pierced.GetSocketColorType(0)).Stack;
                Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.ItemGemSocketEquipment(pierced.item_uid, 0, stone.item_uid)).ret__);
                break;
            case eQuestObjectiveTargetType.ItemGemCompose:
                // A gem with a material quantity of 0 cannot be composed and is passed over. Of
                // the others, one stack alone has to hold enough: if 3 are needed, two stacks of 2
                // do not do.
                var (alike, gems) = GemsOf(hero).First(static gem => gem.Row.ComposeMaterialQuantity > 0 && gem.Stack.count >= gem.Row.ComposeMaterialQuantity);
                Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.ItemGemCompose([new ItemUIDInfo { item_uid = gems.item_uid, item_count = alike.ComposeMaterialQuantity }])).ret__);
                break;
            case eQuestObjectiveTargetType.ItemGemSocketChange:
                Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.ItemGemSocketTypeChange(hero.Records.inventory.Find(static held => held.IsExistsSocket())!.item_uid)).ret__);
                break;
            case eQuestObjectiveTargetType.GuardianEquipCount:
                // The guardian already equipped would be no change, so another one is taken, or a
                // new one made if there is none.
                var next = hero.Records.guardianList.Find(guardian => guardian.guardian_uid != hero.Records.guardianInfo.equip_guardian_uid)?.guardian_uid ?? await Befriend(hero);
                Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.GuardianChange(next)).ret__);
                break;
            case eQuestObjectiveTargetType.GuardianEnchant:
                await Teach(hero, await Befriend(hero));
                break;
            case eQuestObjectiveTargetType.GuardianGradeUp:
                // The guardian is looked up by its uid in each round, because teaching changes the
                // list and its place there may shift. At enchant level 5 the loop ends and the
                // materials of the first grade row are fetched one by one, so a count of 3 means 3
                // calls.
                var grown = await Befriend(hero);
                while (hero.Records.guardianList.Find(guardian => guardian.guardian_uid == grown)!.EnchantLevel < 5) await Teach(hero, grown);
                foreach (var (id, count) in GradeUp.Array_[0].MaterialContentsUseLinkID.Zip(GradeUp.Array_[0].Count))
                    for (var i = 0; i < count; i++) await Find(hero, id);
                Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.GuardianGradeUp(grown)).ret__);
                break;
            case eQuestObjectiveTargetType.Velmarch:
                // Goes on where the last step ended: with 2 of 5 floors done it starts at floor 3
                // and climbs 3.
                await new Climber(service, hero).ClimbVelmarch((short)(done + 1), floors: task.ObjectiveQuantity - done);
                await Enter(hero, _zone);
                break;
            case eQuestObjectiveTargetType.ChallengeTower:
                await new Climber(service, hero).ClimbTower(levels: task.ObjectiveQuantity);
                await Enter(hero, _zone);
                break;
            case eQuestObjectiveTargetType.PvpEntrance or eQuestObjectiveTargetType.PvP_Total_Kill_Quantity or eQuestObjectiveTargetType.PvP_ClassType_Kill_Quantity:
                // Whoever beats the next above him meets others the next time.
                var around = (await hero.Field.GetPVPCrimsonBattleRelativeRankings()).out_pvp_ranking;
                var own = around.FindIndex(row => row.character_uid == hero.Uid);
                // Prefers somebody of a class the task asks for. Failing that, it takes the
                // neighbour above in the ranking, or the one below for who stands first: own index
                // 3 gives 2, and 0 gives 1.
                var opponent = around.Find(row => task.ObjectiveID.Contains((int)row.class_type) && row.character_uid != hero.Uid) ?? around[own > 0 ? own - 1 : own + 1];
                await (await Duellist.Challenge(hero, opponent.character_uid, service)).Defeat();
                await service.Advance(TimeSpan.FromDays(1));
                await Enter(hero, _zone);
                break;
            default:
                // An objective type that new content brings in ends here with the id of its task,
                // instead of leaving PlayAll in an endless loop.
                Assert.Fail($"Nobody can do task {task.TaskID}.");
                break;
        }
    }

    private static int RoomOf(TestClient hero) => hero.Records.character.MaxInventoryCount - hero.Records.UsedRoom;

    /// <summary>Gives the smith whatever he takes, but for the last piece with a socket: a quest may ask for one.</summary>
    private static async Task Sell(TestClient hero)
    {
        var kept = hero.Records.inventory.FindLast(static piece => piece.IsExistsSocket());
        // Pieces the tables do not let one sell stay in the bag, so the room gained may be smaller
        // than the number of pieces. With no socketed piece kept is null and holds nothing back.
        var spare = hero.Records.inventory.Where(piece => piece != kept && piece.GetIsSell()).Select(static piece => piece.item_uid);
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.EquipmentItemSell([.. spare])).ret__);
    }

    private async Task Enter(TestClient hero, int zone)
    {
        // A quest that sends the hero to a zone he may not enter yet is an error in the content,
        // and this is where it shows.
        Assert.True(SharedProcess.IsOpenZone(hero.Records, zone), $"{zone} is shut.");
        if (zone == GateToPines) Assert.True(hero.Records.ClearQuest(103));
        await hero.Enter(_zone = zone);
    }

    /// <summary>
    /// Pairs each stack of gems with its table row; other consumables have no row in GemInfo and
    /// drop out. Callers take the first that suits them, which throws if there is none.
    /// </summary>
    private static IEnumerable<(GemInfo Row, t_consume_item Stack)> GemsOf(TestClient hero) =>
        hero.Records.consume_inventory.Where(static stack => GemInfo.Map_.ContainsKey(stack.item_id)).Select(static stack => (GemInfo.Map_[stack.item_id], stack));

    /// <summary>What turns up sooner or later.</summary>
    private static async Task<ItemUid> Find(TestClient hero, int item)
    {
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.CheatAsync(eCheatType.GetItem, $"{item}")).ret__);
        // The item may be a consumable or a piece of equipment, so both lists are searched, from
        // the end, where new rows stand. The rows have to be in the records before the cheat is
        // answered, or the last lookup finds nothing.
        return hero.Records.consume_inventory.FindLast(held => held.item_id == item)?.item_uid ?? hero.Records.inventory.FindLast(held => held.item_id == item)!.item_uid;
    }

    private static async Task<GuardianUid> Befriend(TestClient hero)
    {
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.CheatAsync(eCheatType.GuardianCreate, $"{LittleWick}")).ret__);
        // Relies on a new guardian being added at the end of the list, and on its row arriving
        // before the answer.
        return hero.Records.guardianList[^1].guardian_uid;
    }

    /// <summary>
    /// Makes a new guardian for each lesson, so none the hero already owns is given up.
    /// </summary>
    private static async Task Teach(TestClient hero, GuardianUid pupil) =>
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.GuardianEnchant(pupil, [await Befriend(hero)])).ret__);

    /// <summary>Goes up to a monster of its kind, and beats it.</summary>
    private static async Task Hunt(ServiceProcess service, TestClient hero, int row)
    {
        // Takes a rise in experience as the sign that the monster is dead. It must therefore be
        // one that gives some, and the hero one who can still gain it, or the loop does not end.
        var monster = (await hero.Field.CreateMonsterAsync(row, 1)).out_monster;
        hero.Field.Transform(new TransformInfo { network_scene_id = hero.Me.networkSceneID, position = monster.position });
        var experience = hero.Records.exp.value;
        var stroke = AttackInfo.Map_[hero.Records.class_type].PVE_Attack_Info[0];
        while (hero.Records.exp.value == experience)
        {
            // Filled up before each stroke, so that a monster too strong for the hero cannot kill
            // him and the hunt depends on patience alone.
            await hero.Field.CheatAsync(eCheatType.PercentHP, "100");
            hero.Strike(monster.networkSceneID, stroke);
            await service.Advance(s_stroke);
        }
    }
}
