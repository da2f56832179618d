using MultiGame;

namespace Service.Tests;

public sealed class ShippedFieldTests : IDisposable
{
    private static readonly string s_content = Path.Combine(AppContext.BaseDirectory, "../../../content");

    private readonly string _data = Directory.CreateTempSubdirectory("service").FullName;

    public void Dispose() => Directory.Delete(_data, recursive: true);

    [Theory]
    [InlineData(1101, new[] { 1, 2, 6 }, new[] { 2001, 2002, 2003, 2004, 2011 })]
    [InlineData(1102, new[] { 7, 9, 12, 13 }, new[] { 2005, 2006, 2007, 2012, 2013 })]
    public void A_field_has_its_monsters_alive_and_an_arrival(int zone, int[] levels, int[] kinds) => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data, "--content", s_content);
        using var hero = await TestClient.Play(service, "a");
        await hero.Enter(zone);
        var monsters = hero.Objects.OfType<NetMonster>().ToArray();
        Assert.Equal(kinds, monsters.Select(monster => monster.tblID).Distinct().Order());
        Assert.Equal(levels, monsters.Select(monster => (int)monster.level).Distinct().Order());
        Assert.All(monsters, monster => Assert.True(monster.HealthPoint > 0));
        Assert.NotEqual(default, hero.Me.position);
    });

    [Fact]
    public void Who_is_new_has_learnt_skills_for_the_automatic_fight() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data, "--content", s_content);
        using var hero = await TestClient.Play(service, "a");
        var chosen = hero.Records.skillAutoSetInfoList.Find(static set => set.type == eSkillAutoSetType.PVE)!.id.Where(static id => id != 0).ToArray();
        Assert.NotEmpty(chosen);
        Assert.All(chosen, id => Assert.Contains(hero.Records.skillList, learnt => learnt.id == id && learnt.level > 0));
    });
}
