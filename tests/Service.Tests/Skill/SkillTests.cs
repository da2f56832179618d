/*
 * Checks on the shipped content how skills are learnt, forgotten and chosen for the automatic
 * fight. Both tests send requests through the hero's field and then read his records, where
 * points, gold, skills and sets must agree with the answers. The steps of the first test depend on
 * their order, since each one uses the level, the gold or the skills that the last one left.
 */
namespace Service.Tests.Skill;

/// <summary>With the shipped rows: a Varnoth knows 101, which opens 102 and that 103; his passive 151 is known, too.</summary>
public sealed class SkillTests : IDisposable
{
    private const int ScrollOfForgetting = 350005;

    private static readonly string s_content = Path.Combine(AppContext.BaseDirectory, "../../../content");

    private readonly string _data = Directory.CreateTempSubdirectory("service").FullName;

    public void Dispose() => Directory.Delete(_data, recursive: true);

    [Fact]
    public void A_level_takes_points_and_gold_and_what_opens_it() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data, "--content", s_content);
        using var hero = await TestClient.Play(service, "master");
        await hero.Enter(1001);
        Assert.Equal([101], hero.Records.skillList.Select(static learnt => learnt.id));
        // Nothing can be raised at the start, not even 101, which he knows. The id stands on both
        // sides so that a failure names it.
        foreach (var refused in new[] { 101, 102, 103, 201, 0 }) Assert.Equal((refused, eSERVER_ERROR.FAILURE), (refused, (await hero.Field.SkillEnchant(refused)).ret__));
        Assert.Equal(eSERVER_ERROR.FAILURE, (await hero.Field.PassiveEnchant(251)).ret__);

        while (hero.Records.character.level < 6) await hero.Field.CheatAsync(MultiGame.eCheatType.GetExp, "100");
        // The level is reached, but 102 is still missing. After 102 is learnt, the same request
        // fails for want of gold instead.
        Assert.Equal(eSERVER_ERROR.FAILURE, (await hero.Field.SkillEnchant(103)).ret__);
        var gold = hero.Records.GetCostType(eCostType.Gold);
        // 102 goes first and needs only 101, which he knows from the start.
        foreach (var skill in new[] { 102, 101 }) Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.SkillEnchant(skill)).ret__);
        // One point for each of the two, and 500 gold for both together.
        Assert.Equal((2, gold - 500), (hero.Records.skillPoint.use_point, hero.Records.GetCostType(eCostType.Gold)));
        Assert.Equal([(101, 2), (102, 1)], hero.Records.skillList.Select(static learnt => (learnt.id, (int)learnt.level)).Order());
        // A newly learnt skill enters each set by itself; places with 0 are empty.
        Assert.All(hero.Records.skillAutoSetInfoList, static set => Assert.Equal([101, 102], set.id.Where(static id => id != 0)));
        // It is open now, but there is nothing left to pay with.
        Assert.Equal(eSERVER_ERROR.COST_SHORTAGE_GOLD, (await hero.Field.SkillEnchant(103)).ret__);
        // The refused request took no point and taught nothing.
        Assert.Equal((2, 2), (hero.Records.skillPoint.use_point, hero.Records.skillList.Count));

        // What took no points is known for good.
        await hero.Field.CheatAsync(MultiGame.eCheatType.AddGold, "1000");
        // Comes after the gift of gold, as he had just run short of it.
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.PassiveEnchant(152)).ret__);
        await hero.Field.CheatAsync(MultiGame.eCheatType.GetItem, $"{ScrollOfForgetting}");
        // An item is used by the uid of its stack, not by its item id.
        var scroll = hero.Records.consume_inventory.Find(static stack => stack.item_id == ScrollOfForgetting)!.item_uid;
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.ItemUse(new OutGame.ItemUIDInfo { item_uid = scroll, item_count = 1 })).ret__);
        Assert.Equal(0, hero.Records.skillPoint.use_point);
        Assert.DoesNotContain(hero.Records.consume_inventory, static stack => stack.item_id == ScrollOfForgetting);
        // 102, which had cost a point, is forgotten; 101 and both passives stay. Skills are listed
        // before passives, which gives this order.
        Assert.Equal([101, 151, 152], hero.Records.skillList.Select(static learnt => learnt.id).Concat(hero.Records.passiveList.Select(static learnt => learnt.id)));
    });

    [Fact]
    public void Only_learnt_skills_find_their_places_in_the_automatic_fight() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data, "--content", s_content, "--level", "10");
        using var hero = await TestClient.Play(service, "a");
        await hero.Enter(1001);
        // All cases run on one hero, so the lists read below are the last accepted ones. The
        // skills are joined to text so that a failure shows them.
        foreach (var (type, skills, answer) in ((eSkillAutoSetType, List<int>, eSERVER_ERROR)[])
        [
            (eSkillAutoSetType.PVE, [101, 105], eSERVER_ERROR.FAILURE),
            (eSkillAutoSetType.PVE, [101, 102, 103], eSERVER_ERROR.FAILURE),
            (eSkillAutoSetType.None, [101], eSERVER_ERROR.FAILURE),
            (eSkillAutoSetType.PVE, [104, 104], eSERVER_ERROR.SUCCESS),
            (eSkillAutoSetType.PVP, [], eSERVER_ERROR.SUCCESS),
        ]) Assert.Equal((type, string.Join(' ', skills), answer), (type, string.Join(' ', skills), (await hero.Field.SkillAutoSetInfoSave(type, skills)).ret__));
        // The same skill may fill two places.
        Assert.Equal([104, 104], Chosen(eSkillAutoSetType.PVE));
        Assert.Empty(Chosen(eSkillAutoSetType.PVP));

        // Single throws when a type has no set or more than one.
        IEnumerable<int> Chosen(eSkillAutoSetType type) => hero.Records.skillAutoSetInfoList.Single(set => set.type == type).id.Where(static id => id != 0);
    });
}
