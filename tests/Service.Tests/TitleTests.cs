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
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.SetTitle(0)).ret__);
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.SetTitle(3)).ret__);

        // Given again shortly before its end, it lasts another day.
        await service.Advance(TimeSpan.FromHours(23));
        await service.Ask($"title/{hero.Records.name}/3");
        await service.Advance(TimeSpan.FromHours(2));
        await hero.Field.SetTitle(0);
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.SetTitle(3)).ret__);
        await service.Advance(TimeSpan.FromHours(25));
        // What is over is taken off.
        await Until.True(() => hero.Records.character.title_id == 0);
        Assert.Equal(eSERVER_ERROR.NO_HAVE_TITLE_ID, (await hero.Field.SetTitle(3)).ret__);
    });
}
