/*
 * Tests composing, awakening, changing and exploring of guardians. Most tests go through Play,
 * which starts the service and signs in an owner; Hatch then adds guardians by a command to the
 * service and waits until the client knows them. Refused requests are tried along with valid ones,
 * and at the end AssertMirrored often checks that the client's records still agree with the
 * service. The last test needs no service and goes through the loaded tables alone.
 */
using DB.game;
using OutGame;
using Service.Tests.Forge;
using GuardianRow = TBL.Guardian.Guardian;

namespace Service.Tests.Guardian;

/// <summary>Guardians that become others, and those that explore, with the shipped rows.</summary>
public sealed class JoiningTests : IDisposable
{
    /// <summary>
    /// Commands to the service address the character by name; this one belongs to the id "master",
    /// the default of Smith.Begin.
    /// </summary>
    private const string Name = "Hero master";
    private const int Wick = 301, Moth = 311, RareWick = 303, UniqueMoth = 315, SingedWick = 330003, Iron = 330005, Bronze = 330006;

    private readonly string _data = Directory.CreateTempSubdirectory("service").FullName;

    public void Dispose() => Directory.Delete(_data, recursive: true);

    [Fact]
    public void Four_become_one_and_nobody_else_is_gone() => Play(async (service, owner) =>
    {
        // Nine guardians: two groups of four, and all[8] left over to explore and to survive the
        // composing.
        for (var i = 0; i < 9; i++) await Hatch(service, owner, i % 2 == 0 ? Wick : Moth);
        var all = owner.Records.guardianList.ConvertAll(static guardian => guardian.guardian_uid);
        // Named twice, or of somebody else: nothing happens, not even to the first group.
        foreach (var wrong in (GuardianUid[])[all[0], 12345])
            Assert.NotEqual(eSERVER_ERROR.SUCCESS, (await owner.Field.GuardianCompose([Group(all[0], all[1], all[2], all[3]), Group(all[4], all[5], all[6], wrong)])).ret__);
        // Whoever explores cannot be used up: the group below is refused because of all[8] alone,
        // as its other three are free.
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await owner.Field.GuardianExplorationStart(all[8], 1)).ret__);
        Assert.NotEqual(eSERVER_ERROR.SUCCESS, (await owner.Field.GuardianCompose([Group(all[5], all[6], all[7], all[8])])).ret__);
        // After three refusals the same guardians are there in the same order.
        Assert.Equal(all, owner.Records.guardianList.Select(static guardian => guardian.guardian_uid));

        var answer = await owner.Field.GuardianCompose([Group(all[0], all[1], all[2], all[3]), Group(all[4], all[5], all[6], all[7])]);
        Assert.Equal(eSERVER_ERROR.SUCCESS, answer.ret__);
        // Eight are used up and two come in, which leaves three. Those who stay keep their place,
        // and the new ones follow in the order of the answer.
        Assert.Equal([all[8], .. answer.results], owner.Records.guardianList.Select(static guardian => guardian.guardian_uid));
        await owner.AssertMirrored();
    });

    [Fact]
    public void Whoever_awakens_is_of_the_next_grade_and_keeps_its_experience() => Play(async (service, owner) =>
    {
        await Hatch(service, owner, Wick, learned: 7, level: 10);
        var (wick, experience) = (owner.Records.guardianList[0].guardian_uid, owner.Records.guardianList[0].accumulatedExp);
        // Neither gold nor materials have been handed out yet, and the answer names the gold.
        Assert.Equal(eSERVER_ERROR.COST_SHORTAGE_GOLD, (await owner.Field.GuardianGradeUp(wick)).ret__);
        await owner.GetMoney(10_000);
        await owner.Get(SingedWick, 10);
        await owner.Get(Iron, 5);
        // Taken after the cheats, so that the difference below is the price alone.
        var gold = owner.Gold;
        var answer = await owner.Field.GuardianGradeUp(wick);
        Assert.Equal((eSERVER_ERROR.SUCCESS, true), (answer.ret__, answer.outResult));
        var awakened = Assert.Single(owner.Records.guardianList);
        // The new guardian has a new uid, which the answer names. It was hatched with 7 learned
        // and comes out with an EnchantLevel of 3.
        Assert.Equal((answer.outResultGuardianUID, eGuardianGradeType.UnCommon, 3), (awakened.guardian_uid, awakened.grade, awakened.EnchantLevel));
        Assert.Equal(experience, awakened.accumulatedExp);
        // The awakening takes all 10 and all 5 of the materials, and 2000 of the gold.
        Assert.Equal((0, 0, gold - 2000), (owner.Count(SingedWick), owner.Count(Iron), owner.Gold));
        // It has to learn again before it can awaken once more.
        Assert.NotEqual(eSERVER_ERROR.SUCCESS, (await owner.Field.GuardianGradeUp(awakened.guardian_uid)).ret__);
        await owner.AssertMirrored();
    });

    [Fact]
    public void Whoever_changes_is_somebody_else_of_the_same_grade() => Play(async (service, owner) =>
    {
        await Hatch(service, owner, RareWick, learned: 4);
        await owner.GetMoney(50_000);
        // Has to last for all five rounds: 30 pieces allow 6 for each, and the 50,000 gold allow
        // 10,000.
        await owner.Get(Bronze, 30);
        for (var i = 0; i < 5; i++)
        {
            var before = owner.Records.guardianList[0];
            var (id, uid) = (before.id, before.guardian_uid);
            Assert.Equal(eSERVER_ERROR.SUCCESS, (await owner.Field.GuardianRandomChange(uid)).ret__);
            // Single proves that the old guardian was replaced and not joined by a new one.
            var after = Assert.Single(owner.Records.guardianList);
            Assert.NotEqual((id, uid), (after.id, after.guardian_uid));
            // Unlike awakening, a change keeps what was learned: 4 before, 4 after each round.
            Assert.Equal((eGuardianGradeType.Rare, 4), (after.grade, after.EnchantLevel));
        }
        await owner.AssertMirrored();
    });

    [Fact]
    public void Explorers_bring_something_back_once_and_only_in_time() => Play(async (service, owner) =>
    {
        // Hatched one after another, so the places in the list are known: the moth at 0, the
        // others at 1 to 3.
        foreach (var id in (int[])[UniqueMoth, Wick, Wick, Wick]) await Hatch(service, owner, id);
        var (moth, other) = (owner.Records.guardianList[0], owner.Records.guardianList[1].guardian_uid);
        var companion = owner.Records.guardianList[2].guardian_uid;
        await owner.Field.GuardianChange(companion);
        // The companion at the character's side cannot be sent away.
        Assert.NotEqual(eSERVER_ERROR.SUCCESS, (await owner.Field.GuardianExplorationStart(companion, 1)).ret__);
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await owner.Field.GuardianExplorationStart(moth.guardian_uid, 1)).ret__);
        // Neither a second one to the same place, nor the same one to another, nor where the story has not led yet.
        Assert.NotEqual(eSERVER_ERROR.SUCCESS, (await owner.Field.GuardianExplorationStart(other, 1)).ret__);
        Assert.NotEqual(eSERVER_ERROR.SUCCESS, (await owner.Field.GuardianExplorationStart(moth.guardian_uid, 2)).ret__);
        Assert.NotEqual(eSERVER_ERROR.SUCCESS, (await owner.Field.GuardianExplorationStart(other, 3)).ret__);
        // Refused because the time is not over yet.
        Assert.NotEqual(eSERVER_ERROR.SUCCESS, (await owner.Field.GuardianExplorationCompleted(moth.guardian_uid)).ret__);

        // Enough for the first place, where the moth went; the clock of the service is moved, so
        // nothing waits.
        await service.Advance(TimeSpan.FromMinutes(31));
        var gold = owner.Gold;
        // Who is back is not called back.
        Assert.Equal(eSERVER_ERROR.GUARDIAN_EXPLORATION_CANCEL_FAILURE_2_1, (await owner.Field.GuardianExplorationCancel(moth.guardian_uid)).ret__);
        var answer = await owner.Field.GuardianExplorationCompleted(moth.guardian_uid);
        Assert.Equal(eSERVER_ERROR.SUCCESS, answer.ret__);
        // The reward is already in the purse when the answer arrives, and the answer lists it as
        // its one cost entry.
        Assert.Equal(owner.Gold - gold, Assert.Single(answer.outRewardInfo.costList).value);
        Assert.NotEmpty(answer.outRewardInfo.consumeItems);
        // The same exploration does not pay twice.
        Assert.NotEqual(eSERVER_ERROR.SUCCESS, (await owner.Field.GuardianExplorationCompleted(moth.guardian_uid)).ret__);

        // Who is called back brings nothing.
        gold = owner.Gold;
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await owner.Field.GuardianExplorationStart(other, 1)).ret__);
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await owner.Field.GuardianExplorationCancel(other)).ret__);
        Assert.NotEqual(eSERVER_ERROR.SUCCESS, (await owner.Field.GuardianExplorationCompleted(other)).ret__);
        Assert.DoesNotContain(owner.Records.guardianList, static guardian => guardian.isExploring);
        // Neither starting nor calling back has cost or earned any gold.
        Assert.Equal(gold, owner.Gold);
        await owner.AssertMirrored();
    });

    [Fact]
    public void Who_lacks_room_for_some_of_the_finds_draws_none_of_them() => DispatchLoop.Run(async () =>
    {
        const int FirstOfFinds = 330004;
        // Starts without Play, as the second place needs a character whose story has come further.
        using var service = new ServiceProcess(_data, "--content", Smith.Content, "--quest", "109");
        using var owner = await Smith.Begin(service);
        await Hatch(service, owner, UniqueMoth, level: 5);
        var moth = owner.Records.guardianList[^1].guardian_uid;
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await owner.Field.GuardianExplorationStart(moth, 2)).ret__);
        await service.Advance(TimeSpan.FromHours(2));
        // One of the finds already has a stack in the bag, so more of it can be added even when no
        // place is free.
        await owner.Get(FirstOfFinds);
        await owner.FillBag();
        // FillBag left no place free; this sale makes exactly one, enough for some of the finds
        // but not for all.
        await owner.Field.EquipmentItemSell([owner.Records.inventory[^1].item_uid]);
        // Finds are drawn by chance, so a single refusal could be luck. Twenty in a row show that
        // the answer does not depend on the draw, and that trying again does not use up the
        // reward.
        for (var time = 0; time < 20; time++) Assert.Equal(eSERVER_ERROR.INVENTORY_FULL, (await owner.Field.GuardianExplorationCompleted(moth)).ret__);
        // With a second free place everything fits, and the refused exploration can still be
        // completed.
        await owner.Field.EquipmentItemSell([owner.Records.inventory[^1].item_uid]);
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await owner.Field.GuardianExplorationCompleted(moth)).ret__);
    });

    /// <summary>Every grade can be reached, and a draw of a grade brings nobody of another one.</summary>
    [Fact]
    public void Each_awakening_and_change_leads_to_the_right_grade()
    {
        Assert.True(GameTables.Load(Smith.Content, "English"));
        // Reads the rows directly and covers every outcome, where playing would show one draw at a
        // time. A row with BaseGrade 2, for example, may lead to grade 3 and to no other.
        Assert.All(TBL.Guardian.GradeUp.Array_, static row => Assert.All(Outcomes(row.GuardianRandomGroupID), guardian => Assert.Equal(row.BaseGrade + 1, guardian.GuardianGrade)));
        // The grade has to stay, and each outcome has to be marked as open to changes.
        Assert.All(TBL.Guardian.Change.Array_, static row => Assert.All(Outcomes(row.GuardianRandomGroupID), guardian => Assert.Equal((row.BaseGrade, true), (guardian.GuardianGrade, guardian.UseChange))));
        Assert.All(TBL.Guardian.GuardianCompose.Array_, static row => Assert.NotEmpty(Outcomes(row.GuardianRandomGroupID)));
    }

    /// <summary>
    /// Resolves a random group to the guardians it can bring, leaving the chances aside.
    /// </summary>
    private static IEnumerable<GuardianRow> Outcomes(int group) => TBL.Guardian.GuardianRandomList.FindGuardianRandomInfo(group).guardianRandomList.Select(static chance => chance.Guardian);

    private static GuardianComposeInfo Group(GuardianUid first, GuardianUid second, GuardianUid third, GuardianUid fourth) =>
        new() { GuardianUID_01 = first, GuardianUID_02 = second, GuardianUID_03 = third, GuardianUID_04 = fourth };

    private static async Task Hatch(ServiceProcess service, Smith owner, int id, int learned = 0, int level = 1)
    {
        // The command goes to the service and not through the client, so the client learns of the
        // guardian by push. Waiting for the list to grow also keeps it in the order of the calls,
        // on which the tests rely.
        var count = owner.Records.guardianList.Count;
        await service.Ask($"guardian/{Name}/{id}/{learned}/{level}");
        await Until.True(() => owner.Records.guardianList.Count > count);
    }

    private void Play(Func<ServiceProcess, Smith, Task> play) => DispatchLoop.Run(async () =>
    {
        // Declared before the owner and so disposed after it: the client leaves while the service
        // still runs.
        using var service = Smith.Start(_data);
        using var owner = await Smith.Begin(service);
        await play(service, owner);
    });
}
