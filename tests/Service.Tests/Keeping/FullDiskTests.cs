/*
 * Runs the service inside a private mount namespace in which its data folder is either a tiny
 * memory disk or read-only, and checks that an answer of success is given only for what is really
 * kept. Each test hands ServiceProcess a command prefix ending in a shell script. The script
 * mounts over the folder and then starts the rest of the command line. The full disk is judged
 * from the copy the script leaves behind, the read-only one from the answers and notices a client
 * gets.
 */
namespace Service.Tests;

public sealed class FullDiskTests : IDisposable
{
    /// <summary>Keeps the data in a folder of 200 KB while the service runs, and takes it out afterwards.</summary>
    private const string SmallDisk = """
        mount -t tmpfs -o size=200k tmpfs "$0" && "$@"; cp -a "$0/." "$0.kept"
        """;

    /// <summary>
    /// A remount can change only what is already a mount point, so the folder is first bound onto
    /// itself. The read-only flag then applies to this folder alone.
    /// </summary>
    private const string ReadOnlyDisk = """
        mount --bind "$0" "$0" && mount -o remount,bind,ro "$0" && "$@"
        """;

    /// <summary>
    /// xUnit makes a new object of the class for each test, so no two tests share a folder.
    /// </summary>
    private readonly string _data = Directory.CreateTempSubdirectory("service").FullName;

    public void Dispose()
    {
        Directory.Delete(_data, recursive: true);
        if (Directory.Exists(_data + ".kept")) Directory.Delete(_data + ".kept", recursive: true);
    }

    [Fact]
    public void Whoever_was_told_of_success_on_a_full_disk_keeps_it() => DispatchLoop.Run(async () =>
    {
        Directory.CreateDirectory(_data + ".kept");
        var promised = new HashSet<CharacterUid>();
        var (refusals, notices) = (0, new List<string>());
        // The -r makes the caller root within the namespace and -m keeps the mounts private to it.
        // In the script, $0 is the data folder and "$@" the service's own command.
        using (var service = new ServiceProcess(["unshare", "-rm", "bash", "-c", SmallDisk, _data], _data))
        {
            // Refusals are looked at only between players, so one who begins at four still tries
            // every class and the count may pass five.
            for (var i = 0; refusals < 5; i++)
            {
                using var client = await TestClient.SignIn(service, $"player{i}");
                client.LobbyPushes.SystemMessageNotify_Callback__ += (text, _) => notices.Add(text);
                foreach (var type in Enum.GetValues<eCharacterClassType>().Where(static type => type != eCharacterClassType.None))
                {
                    var made = await client.Lobby.CreateCharacter(type, $"P{i}{type}", new DB.game.t_customizing());
                    if (made.ret__ == eSERVER_ERROR.SUCCESS) promised.Add(made.out_character_uid);
                    else refusals++;
                }
            }
        }
        // Without this the test would also pass if nothing had ever been saved, since two empty
        // sets are equal.
        Assert.NotEmpty(promised);
        Assert.Contains(notices, text => text.Contains("full", StringComparison.Ordinal));

        await using var store = Store.Open(_data + ".kept")!;
        // Equality works both ways: no promised character is missing, and none that was refused
        // has been kept after all.
        Assert.Equal(promised, new Accounts(store).Characters.Select(character => character.Uid).ToHashSet());
    });

    [Fact]
    public void Whoever_cannot_save_can_play_and_is_told() => DispatchLoop.Run(async () =>
    {
        // The first run has a writable disk, so that the second finds an account with a hero to
        // read.
        using (var service = new ServiceProcess(_data)) (await TestClient.Play(service, "a")).Dispose();
        using (var service = new ServiceProcess(["unshare", "-rm", "bash", "-c", ReadOnlyDisk, _data], _data))
        {
            using var client = await TestClient.SignIn(service, "a");
            var notices = new List<string>();
            client.LobbyPushes.SystemMessageNotify_Callback__ += (text, _) => notices.Add(text);
            var hero = Assert.Single((await client.Lobby.GetCharacterListAsync()).out_character_list.characterList);
            Assert.Equal(eSERVER_ERROR.SUCCESS, (await client.Lobby.SelectCharacterAsync(hero.character_uid, 11, "")).ret__);
            await client.Enter(SmallWorld.Town);
            var ring = Assert.Single(client.Records.equipment);
            Assert.Equal(eSERVER_ERROR.FAILURE, (await client.Field.EquipItemLock(ring.item_uid, true)).ret__);
            Assert.Equal(eSERVER_ERROR.FAILURE, (await client.Lobby.CreateCharacter(eCharacterClassType.Quenlor, "Late", new DB.game.t_customizing())).ret__);
            // The refused lock must not linger in the service's memory either, or the player would
            // see a change that is lost later.
            Assert.False(Assert.Single((await client.Lobby.RefreshCharacter()).out_pc_tables.equipment).is_lock);
            Assert.Contains(notices, text => text.Contains("cannot be written", StringComparison.Ordinal));
        }
    });
}
