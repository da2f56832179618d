/*
 * Builds a Level with its managers for network tests and puts characters into it by hand. The
 * constructor sets the global game settings, initialises the managers and adds the own player;
 * tests then call Add for everyone else. Since the settings are global, a second instance
 * overwrites those of the first.
 */
using MultiGame;

namespace Game.Tests.Net;

/// <summary>A level with its managers and without a scene around it, in which characters stand without bodies of their own.</summary>
internal sealed class SmallLevel
{
    public const int OwnId = 1;

    public SmallLevel(eWorldType world, int zone, int ownId = OwnId)
    {
        Global.IsInGame = true;
        (Global.GameManager.IngameSetting.WorldType, Global.GameManager.IngameSetting.IngameID) = (world, zone);
        Level = new SceneObject("Level").AddComponent<Level>();
        // It shall not begin by itself.
        Level.Enabled = false;
        Level.InitializeManagers();
        Own = Add<Player>(ownId, new NetPlayer(), "Player");
    }

    public Level Level { get; }

    public Player Own { get; }

    public BaseNetworkManager Network => Level.BaseNetworkMgr!;

    /// <summary>
    /// The id given here overwrites the one in the record, and the character keeps that record as
    /// its _peerInfo. Registration comes last, so nobody finds a character by id before its stats,
    /// body and network state exist.
    /// </summary>
    public T Add<T>(int id, NetCharacter record, string name = "") where T : Commander, new()
    {
        record.networkSceneID = id;
        var character = new SceneObject(name).AddComponent<T>();
        (character._networkSceneID, character._name, character._peerInfo) = (id, name, record);
        character.Stat.Init(character);
        character._actorObject = new SceneObject("Body").AddComponent<ActorObject>();
        character._actorObject._animationModule = character._actorObject.Owner.AddComponent<CharacterAnimation>();
        character.NetworkSceneObject = character.Owner.AddComponent<NetworkSceneObject>();
        character.NetworkSceneObject.Initialize(character);
        character.NetworkSceneObject.InitializeState(NetworkSceneType.Transform);
        Global.ObjectManager.Register(character);
        Level.CommanderMgr!.Add(EPlayerKind.Our, character);
        return character;
    }
}
