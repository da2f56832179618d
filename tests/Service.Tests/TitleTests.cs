/*
 * Runs a service of its own on a fresh data folder and lets one player win, wear and lose titles.
 * Titles are given through the service's text requests and worn through the game client. The clock
 * is moved by hand, so days pass in seconds. What the service pushes arrives later than the
 * answer, so such values are waited for.
 */
namespace Service.Tests;

public sealed class TitleTests : IDisposable
{
    private static readonly string s_content = Path.Combine(AppContext.BaseDirectory, "../../../content");

    private readonly string _data = Directory.CreateTempSubdirectory("service").FullName;

    public void Dispose() => Directory.Delete(_data, recursive: true);

    /// <summary>Title 3 lasts a day.</summary>
    [Fact]
    public void Only_a_title_that_one_has_is_worn() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data, "--content", s_content, "--test");
        using var hero = await TestClient.Play(service, "a");
        await hero.Enter(1001);
        Assert.Equal(eSERVER_ERROR.NO_HAVE_TITLE_ID, (await hero.Field.SetTitle(3)).ret__);
        await service.Ask($"title/{hero.Records.name}/3");
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.SetTitle(3)).ret__);
        Assert.Equal(eSERVER_ERROR.SAME_SELECTED_TITLE_ID, (await hero.Field.SetTitle(3)).ret__);
        Assert.Equal(3, hero.Records.character.title_id);
        // Title 0 takes the worn one off; without that, the next request would meet
        // SAME_SELECTED_TITLE_ID again.
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.SetTitle(0)).ret__);
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.SetTitle(3)).ret__);

        // Given again shortly before its end, it lasts another day.
        await service.Advance(TimeSpan.FromHours(23));
        await service.Ask($"title/{hero.Records.name}/3");
        await service.Advance(TimeSpan.FromHours(2));
        // Now 25 hours after the first gift, so only the second can still make the title valid.
        await hero.Field.SetTitle(0);
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.SetTitle(3)).ret__);
        // This makes 50 hours since the first gift and 27 since the second, past two whole days.
        await service.Advance(TimeSpan.FromHours(25));
        // What is over is taken off.
        await Until.True(() => hero.Records.character.title_id == 0);
        Assert.Equal(eSERVER_ERROR.NO_HAVE_TITLE_ID, (await hero.Field.SetTitle(3)).ret__);
    });

    /// <summary>Title 311 gives health for a day.</summary>
    [Fact]
    public void Whoever_loses_a_title_hears_how_strong_he_is_without_it() => DispatchLoop.Run(async () =>
    {
        // Starting at noon, 23 hours lead past midnight to 11:00, and the next two past the
        // title's end at noon. So the change of day and the loss come apart.
        using var service = new ServiceProcess(_data, "--content", s_content, "--test", "--now", "2026-12-01 12:00");
        using var hero = await TestClient.Play(service, "a");
        await hero.Enter(1001);
        var before = hero.Records.battlePower.value;
        await service.Ask($"title/{hero.Records.name}/311");
        await Until.True(() => hero.Records.battlePower.value > before);
        await service.Advance(TimeSpan.FromHours(23));
        // The new day changes records of its own.
        await Task.Delay(TimeSpan.FromSeconds(2));
        await service.Advance(TimeSpan.FromHours(2));
        // A letter changes other records, and tells nothing of it.
        await service.Ask($"letters/{hero.Records.name}/1");
        await Until.True(() => hero.Records.battlePower.value == before);
    });
}
