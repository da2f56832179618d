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

    private int _lastId;

    /// <param name="world">Decides whether the fallen may rise again, and much else.</param>
    public Meadow(eWorldType world = eWorldType.Town)
    {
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

    public NetPlayer PlayerOf(eCharacterClassType type, Vector3 place = default, float yaw = 0, int outfit = 1)
    {
        // Items and looks of a class are numbered by its place.
        var first = (int)type;
        return Fill(new NetPlayer
        {
            type = eObjectType.PLAYER,
            name = type.ToString(),
            CharacterUID = (ulong)first + 1,
            CharacterInfo = new CharacterInfo(),
            GuardianInfo = new GuardianInfo(),
            GuardianLastActiveInfo = new GuardianLastActiveInfo(),
            GuardianCoolTimeInfoList = [],
            customizing = new t_customizing
            {
                hair = first + 10 + outfit,
                hair_color = first + 201 + outfit,
                skin_color = first + 101 + outfit,
                head_blend_shape_weight = [.. Enumerable.Repeat(50, 8)],
            },
            equipment = [new t_equip_item { item_id = 1_000_100 + first + outfit }, new t_equip_item { item_id = 1_000_200 + first + outfit }],
            costumeEquipment = [],
        }, first, place, yaw);
    }

    public NetMonster MonsterOf(int row, Vector3 place = default, float yaw = 0) =>
        Fill(new NetMonster { type = eObjectType.MONSTER, SpawnPosition = place }, row, place, yaw);

    public NetNPC PersonOf(int row, Vector3 place = default, float yaw = 0) =>
        Fill(new NetNPC { type = eObjectType.NPC }, row, place, yaw);

    private T Fill<T>(T peer, int row, Vector3 place, float yaw) where T : NetCharacter
    {
        peer.networkSceneID = ++_lastId;
        (peer.tblID, peer.position, peer.radY) = (row, place, yaw * Rotation.Radians);
        (peer.state, peer.level, peer.authority_network_scene_id) = (CharacterState.Idle, 1, -1);
        peer.HealthPoint = peer.MaxHealthPoint = 100;
        peer.anim_state = CharacterAnimatorHash.Idle;
        return peer;
    }
}
