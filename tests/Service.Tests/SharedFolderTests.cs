/*
 * Starts several service processes, or Premises, on one data folder and checks who serves, who
 * takes over and who counts as a guest. The order in which they are started, left and killed is
 * what each test is about.
 */
using MultiGame;

namespace Service.Tests;

/// <summary>Each client starts a service for its data folder; two clients of one folder play on the same one.</summary>
public sealed class SharedFolderTests : IDisposable
{
    private readonly string _data = Directory.CreateTempSubdirectory("service").FullName;

    public void Dispose() => Directory.Delete(_data, recursive: true);

    [Fact]
    public void Two_clients_of_a_folder_meet_and_the_first_may_leave() => DispatchLoop.Run(async () =>
    {
        var first = new ServiceProcess(_data);
        using var second = new ServiceProcess(_data);
        Assert.Equal(first.ClientInfoUrl, second.ClientInfoUrl);
        using var anna = await TestClient.Play(first, "a");
        using var bert = await TestClient.Play(second, "b");
        await anna.Enter(SmallWorld.Town);
        await bert.Enter(SmallWorld.Town);
        Assert.Equal(["Hero a", "Hero b"], bert.Objects.OfType<NetPlayer>().Select(player => player.name).Order());

        anna.Dispose();
        // The first process started the service, yet Bert, who came by the second, has to be
        // answered after it leaves.
        first.LeaveToOthers();
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await bert.Field.GetMyNetPlayer()).ret__);
        bert.Dispose();
        second.Dispose();
        first.Dispose();
    });

    [Fact]
    public void When_the_service_dies_another_takes_over_at_the_same_address() => DispatchLoop.Run(async () =>
    {
        using var first = new ServiceProcess(_data);
        using var second = new ServiceProcess(_data);
        using var third = new ServiceProcess(_data);
        // Anna's character has to outlast both kills, as the two lists below must still hold it.
        using (var anna = await TestClient.Play(first, "a")) await Task.Delay(1500);
        first.Kill();
        // Taking over needs a moment, so signing in is repeated until it works.
        using var again = await Until.Done(() => TestClient.SignIn(second, "a"));
        Assert.Single((await again.Lobby.GetCharacterListAsync()).out_character_list.characterNameList);
        second.Kill();
        using var last = await Until.Done(() => TestClient.SignIn(third, "a"));
        Assert.Single((await last.Lobby.GetCharacterListAsync()).out_character_list.characterNameList);
    });

    [Fact]
    public void With_the_folder_its_guests_are_gone()
    {
        var folder = Path.Combine(_data, "removed");
        using var host = new Premises(folder);
        using var guest = new Premises(folder);
        Assert.True(host.TryServe());
        Assert.False(guest.TryServe());
        // The guest counts although it does not serve.
        Assert.True(host.HasGuests);
        guest.Dispose();
        // Without its folder the host must answer that nobody is there, and not throw.
        Directory.Delete(folder, recursive: true);
        Assert.False(host.HasGuests);
    }
}
