/*
 * Brings a character into the world from a server record. OnCreate checks the record, spawns the
 * body through SpawnBody, sets up controller and modules, registers the character with the level
 * and subscribes it to server events. OnStarted relies on that work, because it starts the state
 * manager and the modules that OnCreate prepared. A record of the wrong kind or a missing body
 * makes OnCreate return false, before any listener is attached or the level knows the character.
 */
using DB;
using MultiGame;

namespace Game;

// From what the server says of a character to one that stands in the world.
public partial class Commander
{
    /// <summary>Kinds of characters fill in first what only they know: <see cref="_pathID"/>, names and table values.</summary>
    public override bool OnCreate(IObjectInfo info)
    {
        if (!base.OnCreate(info) || info is not NetworkObjInfo { _networkInfo: NetCharacter peer }) return false;
        _peerInfo = peer;
        Stat.Init(this);
        stateMgr.InitManager(this);
        // The result is null when the commander table has no row for the record or the spawn
        // yields nothing. Everything below needs a body, so creation stops here with Loaded still
        // unset.
        _actorObject = SpawnBody(peer);
        if (_actorObject == null) return false;

        InitActorObject();
        InitializeCharacterController();
        SetupCharacter();
        SettingModule();
        PlayerControlInfo = GetComponent<PlayerControlInfo>();
        // Modules wake only after body, controller and PlayerControlInfo are in place, so their
        // Awake can read them.
        foreach (var module in CharacterModules) module.Awake();
        if (IsMercenary) HireCharacter = QXCommanderManager.GetRoomLeader();
        // Destroy takes this entry out again. Without a level the character is not registered, yet
        // creation goes on.
        Level.Instance.Live()?.CommanderMgr.Live()?.Add(Stat.Kind, this);
        CreateIngameHudUI();
        InitLinkSceneObject();
        ResetMotionStates();
        // The listeners are attached one line below, so a death that came before arrival is
        // applied here directly.
        if (peer.HealthPoint == 0) ArriveDead(peer);
        Listen();
        if (Part is { } part) part.UpdateRenderCuller = true;
        // Whoever is not the own character may look a little coarser.
        _actorObject.SetLODBias(IsOwn(peer) ? 0 : 1);
        // Set last, so that a true value means each step above went through.
        Loaded = true;
        return true;
    }

    public virtual void InitPlayerController(PlayerController pc) => PlayerController = pc;

    protected override void OnCreated()
    {
        base.OnCreated();
        // The component may be missing. The movement methods test this field and then place the
        // character through the base class instead.
        CommanderController = GetComponent<CommanderCharacterController>();
        if (CommanderController) CommanderController.owner = this;
    }

    protected override void OnStarted()
    {
        stateMgr.Start();
        foreach (var module in CharacterModules) module.Start();
        UpdateGameObjectLayer();
    }

    /// <summary>Whether the record is that of the character in play.</summary>
    protected static bool IsOwn(NetCharacter peer) =>
        peer is NetPlayer player && player.CharacterUID == RecordHost.Player.character_uid;

    private ActorObject? SpawnBody(NetCharacter peer)
    {
        if (Utility.GetCommanderPath(peer.type, peer.tblID) is not { } row) return null;
        // A missing level compares as null == true, which is false, so the town controller is
        // taken.
        var controller = Level.Instance.Live()?.IsInBattle == true ? row.InGameControllerPath : row.TownGameControllerPath;
        var layer = _objectType switch
        {
            eObjectType.PLAYER => eObjectLayer.Friend,
            eObjectType.MERCENARY => eObjectLayer.Mercenaries,
            _ => eObjectLayer.Enemy,
        };
        // Players are dressed from their record and mercenaries from their table row. Anyone else,
        // and a mercenary without a row, gets null looks, which turns useOptimize on below.
        var player = peer as NetPlayer;
        var looks = player is not null
            ? new CharacterAppearanceInfo((eCharacterClassType)player.tblID, player.equipment, player.costumeEquipment, player.customizing)
            : peer is NetMercenary && TBL.Mercenary.Mercenary.Map_.TryGetValue(peer.tblID, out var hired) ? CharacterAppearanceInfo.OfMercenary(hired) : null;
        // Parts of the own character load before the call goes on, those of others asynchronously.
        return Global.CharacterManager.SpawnActorObject(
            NetworkSceneId, _objectType, layer, _pathID, looks, controller, useOptimize: looks is null, partsLoadAsync: !IsOwn(peer));
    }

    private void ArriveDead(NetCharacter peer)
    {
        // The argument stands where OnSetState passes the attacker's id; the record names no
        // attacker.
        Battle.Die(-1);
        if (peer.state == CharacterState.Dead) peer.anim_state = CharacterAnimatorHash.Corpse;
    }
}
