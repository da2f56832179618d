using System.Numerics;
using Gallery;
using MultiGame;
using Service.Tests;
using ZozivuVIR;

namespace Bench.Playing;

/// <summary>A service for the real program, and players without one who come to see it.</summary>
internal sealed class Visitors : IDisposable
{
    /// <summary>The account that the program signs in with.</summary>
    public const string Player = "wick";

    private const int Count = 59, Columns = 10;

    /// <summary>Who may call monsters, and which: strong enough to last, too weak to fell the player.</summary>
    private const string Caller = "master";

    private const int Monsters = 76, MonsterLevel = 30;

    private static readonly int[] s_kinds = [2001, 2003];

    private readonly DirectoryInfo _data = Directory.CreateTempSubdirectory("scenes-bench");
    private readonly ServiceProcess _service;
    private readonly List<TestClient> _crowd = [];

    /// <summary>Whoever has come so far in the story may go everywhere.</summary>
    private const string NearTheEnd = "121";

    public Visitors() => _service = new ServiceProcess(_data.FullName, "--content", Options.Content, "--quest", NearTheEnd);

    public string Address => _service.ClientInfoUrl;

    /// <summary>Has the player's character, which nobody plays now, go somewhere and stay there.</summary>
    public void MovePlayer(int zone) => DispatchLoop.Run(async () =>
    {
        using var player = await TestClient.SignIn(_service, Player);
        var known = await player.Lobby.GetCharacterListAsync();
        await player.Lobby.SelectCharacterAsync(known.out_last_selected_character_uid, 11, "");
        await player.Enter(zone);
    });

    /// <summary>Fills the place where newcomers arrive.</summary>
    public void Gather(int zone) => DispatchLoop.Run(async () =>
    {
        for (var i = 0; i < Count; i++)
        {
            var visitor = await TestClient.Play(_service, $"v{i}", Gallery.Bodies.Troupe.Classes[i % Gallery.Bodies.Troupe.Classes.Length]);
            _crowd.Add(visitor);
            await visitor.Enter(zone);
            var place = new Vector3((i % Columns - 4.5f) * 1.3f, 0, 9 + i / Columns * 1.8f);
            visitor.Field.Transform(new TransformInfo(visitor.Me.networkSceneID, place, -Vector3.UnitZ, 0));
        }
    });

    /// <summary>Has monsters wait where the player will arrive.</summary>
    public void CallMonsters(int zone) => DispatchLoop.Run(async () =>
    {
        var caller = await TestClient.Play(_service, Caller);
        _crowd.Add(caller);
        await caller.Enter(zone);
        for (var i = 0; i < Monsters; i++) await caller.Field.CreateMonsterAsync(s_kinds[i % s_kinds.Length], MonsterLevel);
    });

    public void Dispose()
    {
        foreach (var visitor in _crowd) visitor.Dispose();
        _service.Dispose();
        _data.Delete(recursive: true);
    }
}
