using System.Collections;
using System.Numerics;
using DB.game;
using Engine;
using Game;
using Maths;
using MultiGame;
using Shared;

namespace Game.Tests.World.Commanders;

/// <summary>A level on a flat meadow, with the shipped tables and bodies, for characters that no server sends.</summary>
internal sealed class Meadow
{
    private const ulong OwnUid = 4711;

    private readonly Newcomers _newcomers = new();

    /// <param name="world">Decides whether the fallen may rise again, and much else.</param>
    public Meadow(eWorldType world = eWorldType.Town)
    {
        // What characters await comes back with a frame. Under its own context the test runner would wait for it, too: after the last frame for ever.
        SynchronizationContext.SetSynchronizationContext(Host.Current.MainThread);
        Global.GameManager.IngameSetting.WorldType = world;
        var ground = new SceneObject("Ground") { Layer = (int)eObjectLayer.Ground }.AddComponent<BoxCollider>();
        (ground.Size, ground.Center) = (new Vector3(60, 1, 60), new Vector3(0, -0.5f, 0));
        var area = Bounds.FromMinMax(new Vector3(-20, -1, -20), new Vector3(20, 4, 20));
        Engine.Scenes.Active.Navigation = NavigationBaker.Bake(area, 0.5f, 1 << (int)eObjectLayer.Ground, 0);
        Level = new SceneObject("Level").AddComponent<Level>();
        // Its own start would ask the servers for what stands here.
        Level.Enabled = false;
        Global.IsInGame = true;
        Level.InitializeManagers();
    }

    public Level Level { get; }

    /// <summary>Reads every table, as the login does.</summary>
    public static IEnumerator ReadTables()
    {
        var tables = new LoginTask_ReadTables();
        tables.Run();
        while (tables.status == LoginTaskStatus.Running) yield return null;
        if (tables.status != LoginTaskStatus.Succeeded) throw new InvalidOperationException("The tables cannot be read.");
    }

    /// <summary>The character of this client's player.</summary>
    public Player EnterOwn(eCharacterClassType type = eCharacterClassType.Varnoth, Vector3 place = default, float yaw = 0, int outfit = 1)
    {
        var peer = PlayerOf(type, place, yaw, outfit);
        peer.CharacterUID = Global.DataManager.GameDataTable.character.character_uid = OwnUid;
        Level.BaseNetworkMgr!.Peers = [peer];
        Level.BaseGameMgr!.CreatePlayerCommander();
        return Level.CommanderMgr!.m_spPlayer.Live() ?? throw new InvalidOperationException("The own character cannot be made.");
    }

    /// <summary>Anybody, as the channel would announce it.</summary>
    public T Enter<T>(NetCharacter peer) where T : Commander
    {
        Level.BaseGameMgr!.OnNetJoinPlayer(peer);
        return Global.ObjectManager.FindByNID<T>(peer.networkSceneID) ?? throw new InvalidOperationException($"{peer.tblID} cannot be made.");
    }

    public NetPlayer PlayerOf(eCharacterClassType type, Vector3 place = default, float yaw = 0, int outfit = 1) => _newcomers.PlayerOf(type, place, yaw, outfit);

    public NetMonster MonsterOf(int row, Vector3 place = default, float yaw = 0) => _newcomers.MonsterOf(row, place, yaw);

    public NetNPC PersonOf(int row, Vector3 place = default, float yaw = 0) => _newcomers.PersonOf(row, place, yaw);
}
