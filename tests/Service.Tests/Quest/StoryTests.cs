using System.Numerics;
using DB.game;
using MultiGame;
using OutGame;
using TBL;
using TBL.ItemMake;
using TBL.PlayerTable;
using TBL.Quest;
using TBL.WorldMap;
using Xunit.Abstractions;

namespace Service.Tests;

/// <summary>The story as it is shipped, played by somebody who never gets lost, with a clock that does not wait.</summary>
public sealed class StoryTests : IDisposable
{
    private const int GateToPines = 1102, EndOfChapter = 111, Whetstone = 340001, Basket = 350009;

    private static readonly string s_content = Path.Combine(AppContext.BaseDirectory, "../../../content");

    private readonly ITestOutputHelper _output;
    private readonly string _data = Directory.CreateTempSubdirectory("service").FullName;
    private readonly Levels _levels;
    private int _zone;

    public StoryTests(ITestOutputHelper output)
    {
        _output = output;
        Assert.True(GameTables.Load(s_content, "English"));
        _levels = new Levels(s_content, "English");
    }

    public void Dispose()
    {
        TableFiles.Reset();
        Directory.Delete(_data, recursive: true);
    }

    [Fact]
    public void Every_quest_can_be_done_and_the_chapter_ends_at_its_level() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data, "--content", s_content);
        using var hero = await TestClient.Play(service, "master");
        await Enter(hero, hero.Records.recent_play_zone.zone_id);
        await PlayAll(service, hero, eQuestType.Main, last: EndOfChapter);
        Assert.True(hero.Records.ClearQuest(EndOfChapter));
        Assert.InRange(hero.Records.character.level, 7, 12);

        // Who is as strong as the last of it asks for does not take as long.
        await hero.Field.CheatAsync(eCheatType.GetExp, "300000");
        await PlayAll(service, hero, eQuestType.Main);
        Assert.All(QuestGroup.Array_.Where(static quest => quest.QuestType == eQuestType.Main), quest => Assert.True(hero.Records.ClearQuest(quest.QuestID), $"{quest.QuestID}"));

        while (QuestGroup.Array_.FirstOrDefault(quest => quest.QuestType == eQuestType.Sub && !hero.Records.ClearQuest(quest.QuestID)) is { } offered)
        {
            while (hero.Records.character.level < offered.RequireLevel) await Hunt(hero, 2005);
            Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.QuestGroupAccept(offered.QuestID, default)).ret__);
            await PlayAll(service, hero, eQuestType.Sub);
        }
        while (hero.Records.character.level < 12) await Hunt(hero, 2005);
        await PlayAll(service, hero, eQuestType.Event);
        Assert.All(QuestGroup.Array_, quest => Assert.True(hero.Records.ClearQuest(quest.QuestID), $"{quest.QuestID}"));
    });

    /// <summary>Does one quest of a kind after the other, for as long as there is one.</summary>
    private async Task PlayAll(ServiceProcess service, TestClient hero, eQuestType type, int last = int.MaxValue)
    {
        while (hero.Records.quest.Find(quest => quest.tbl_quest?.QuestType == type && quest.id <= last) is { } quest)
        {
            var (id, task) = (quest.id, quest.tbl_questTask!);
            // Nobody gets a reward for what he has not done.
            Assert.NotEqual(eSERVER_ERROR.SUCCESS, (await hero.Field.RequestQuestTaskCompleteAsync(id)).ret__);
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
            Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.RequestQuestTaskCompleteAsync(id)).ret__);
            if (hero.Records.ClearQuest(id)) _output.WriteLine($"Level {hero.Records.character.level} after quest {id}.");

            t_quest? Find() => hero.Records.quest.Find(held => held.id == id);
        }
    }

    private async Task Do(ServiceProcess service, TestClient hero, QuestTask task, int done)
    {
        if (task.TargetZoneID != _zone) await Enter(hero, task.TargetZoneID);
        switch (task.ObjectiveType)
        {
            case eQuestObjectiveTargetType.NPC_Conversation or eQuestObjectiveTargetType.ContentsUIOpen:
                await hero.Field.RequestActionAsync(task.TargetType == eQuestTargetType.UIOpen ? task.ScreenTarget() : task.TargetID, task.ActionType, default);
                break;
            case eQuestObjectiveTargetType.Clear or eQuestObjectiveTargetType.Get_Item:
                await Hunt(hero, task.ObjectiveID[0]);
                break;
            case eQuestObjectiveTargetType.Operate:
                var things = hero.Objects.OfType<NetPropObject>().Where(thing => thing.tblID == task.ObjectiveID[0]).ToArray();
                Assert.NotEmpty(things);
                // What was used up is there again after a while.
                if (done > 0 && done % things.Length == 0) await service.Advance(TimeSpan.FromMinutes(2));
                await hero.Field.RequestActionAsync(things[done % things.Length].networkSceneID, task.ActionType, default);
                break;
            case eQuestObjectiveTargetType.Arrive:
                var place = _levels.PlaceOf(Stage.Of(Zone.Map_[_zone]), task.TargetPos)!.Value;
                hero.Field.Transform(new TransformInfo { network_scene_id = hero.Me.networkSceneID, position = place });
                await Until.True(() => hero.Records.quest.Exists(quest => quest.tbl_questTask == task && quest.IsTaskComplete));
                break;
            case eQuestObjectiveTargetType.DungeonClear:
                await hero.Enter((await hero.Lobby.CreateSingleDungeonChannel(task.ObjectiveID[0])).out_client_prx);
                await new Delver(hero).Fight();
                await hero.Field.LeaveAsync();
                await Enter(hero, _zone);
                break;
            // What the forge takes, the story has given by then.
            case eQuestObjectiveTargetType.ItemEnchant:
                var stones = new ItemUIDInfo { item_uid = hero.Records.consume_inventory.Find(static stack => stack.item_id == Whetstone)!.item_uid, item_count = 1 };
                Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.ItemEnchant(hero.Records.equipment[0].item_uid, [stones], 0, 0)).ret__);
                break;
            case eQuestObjectiveTargetType.ItemMake:
                var recipe = MakeInfo.Array_.First(row => row.CompleteItemID == task.ObjectiveID[0]);
                Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.ItemMake(recipe.ID, 0, 0, 0)).ret__);
                break;
            case eQuestObjectiveTargetType.GuardianEquipment:
                Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.GuardianChange(hero.Records.guardianList[0].guardian_uid)).ret__);
                break;
            case eQuestObjectiveTargetType.GuardianLevelUp:
                var basket = new ItemUIDInfo { item_uid = hero.Records.consume_inventory.Find(static stack => stack.item_id == Basket)!.item_uid, item_count = 1 };
                Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.ItemUse(basket)).ret__);
                Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.GuardianLevelUp(hero.Records.guardianList[0].guardian_uid, [hero.Records.guardianList[1].guardian_uid])).ret__);
                break;
            default:
                Assert.Fail($"Nobody can do task {task.TaskID}.");
                break;
        }
    }

    private async Task Enter(TestClient hero, int zone)
    {
        Assert.True(SharedProcess.IsOpenZone(hero.Records, zone), $"{zone} is shut.");
        if (zone == GateToPines) Assert.True(hero.Records.ClearQuest(103));
        await hero.Enter(_zone = zone);
    }

    /// <summary>Beats a monster of its kind that comes up to the hero.</summary>
    private static async Task Hunt(TestClient hero, int row)
    {
        var monster = (await hero.Field.CreateMonsterAsync(row, 1)).out_monster;
        var experience = hero.Records.exp.value;
        var stroke = AttackInfo.Map_[hero.Records.class_type].PVE_Attack_Info[0];
        while (hero.Records.exp.value == experience)
        {
            await hero.Field.CheatAsync(eCheatType.PercentHP, "100");
            hero.Strike(monster.networkSceneID, stroke);
        }
    }
}
