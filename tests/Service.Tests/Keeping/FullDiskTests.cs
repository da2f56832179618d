namespace Service.Tests;

[Collection("Main thread")]
public sealed class FullDiskTests : IDisposable
{
    /// <summary>Keeps the data in a folder of 200 KB while the service runs, and takes it out afterwards.</summary>
    private const string SmallDisk = """
        mount -t tmpfs -o size=200k tmpfs "$0" && "$@"; cp -a "$0/." "$0.kept"
        """;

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
        using (var service = new ServiceProcess(["unshare", "-rm", "bash", "-c", SmallDisk, _data], _data))
        {
            for (var i = 0; refusals < 5; i++)
            {
                using var client = await TestClient.SignIn(service, $"player{i}");
                client.LobbyPushes.SystemMessageNotify_Callback__ += (text, _) => notices.Add(text);
                for (var n = 0; n < 5; n++)
                {
                    var made = await client.Lobby.CreateCharacter(eCharacterClassType.Varnoth, $"P{i}N{n}", new DB.game.t_customizing());
                    if (made.ret__ == eSERVER_ERROR.SUCCESS) promised.Add(made.out_character_uid);
                    else refusals++;
                }
            }
        }
        Assert.NotEmpty(promised);
        Assert.Contains(notices, text => text.Contains("full", StringComparison.Ordinal));

        await using var store = Store.Open(_data + ".kept")!;
        Assert.Equal(promised, new Accounts(store).Characters.Select(character => character.Uid).ToHashSet());
    });
}
