using System.Numerics;
using DB.game;
using MultiGame;

namespace Service;

/// <summary>A channel as one player in it sees it. Each feature has its operations in a file of its own.</summary>
internal sealed partial class FieldSession : ServerOverride_
{
    private readonly Player _player;
    private readonly FieldChannel _channel;
    private readonly ObjectPrxHelperBase _offered;

    public FieldSession(Player player, FieldChannel channel)
    {
        (_player, _channel, Tables) = (player, channel, player.Character.Tables);
        var place = Tables.recent_play_zone;
        (Position, Heading) = (new Vector3(place.pos_x, place.pos_y, place.pos_z), place.rad_y);
        SceneId = channel.NewSceneId();
        Stats = Stats.Of(Tables);
        if (Tables.hp.value <= 0) Tables.hp.value = Stats.MaxHealth;
        _offered = player.Offer(this);
        Proxy = ServerPrxHelper.Cast(_offered)!;
    }

    public ServerPrx Proxy { get; }

    /// <summary>The client, once it has loaded the channel.</summary>
    public ClientCallbackPrx? Client { get; private set; }

    public NetworkSceneId SceneId { get; }

    public Vector3 Position { get; private set; }

    public Stats Stats { get; private set; }

    public bool IsAlive => Tables.hp.value > 0;

    private float Heading { get; set; }

    private GameService Service => _player.Service;

    // Kept for the session: a message may still arrive when the player has left the character.
    private PCTables Tables { get; }

    public NetPlayer NetPlayer() => new()
    {
        networkSceneID = SceneId,
        tblID = (int)Tables.class_type,
        type = eObjectType.PLAYER,
        position = Position,
        radY = Heading,
        localScale = Vector3.One,
        state = IsAlive ? CharacterState.Idle : CharacterState.Dead,
        level = Tables.character.level,
        authority_network_scene_id = SceneId,
        HealthPoint = Tables.hp.value,
        MaxHealthPoint = Stats.MaxHealth,
        name = Tables.name,
        CharacterUID = Tables.character_uid,
        CharacterInfo = new CharacterInfo { TitleID = Tables.character.title_id, BattlePower = Tables.battlePower.value },
        gm_level = (byte)(_player.IsGameMaster ? 1 : 0),
        customizing = Tables.customizing.Sent(),
        equipment = Tables.equipment.Sent(),
        costumeEquipment = Tables.costume_equipment.Sent(),
    };

    /// <summary>Takes the character out of the channel and remembers where it stood; may be called again.</summary>
    public void Leave()
    {
        _channel.Leave(this);
        _player.Withdraw(_offered);
        if (_player.Field != this) return;
        Service.World.Place(Tables.recent_play_zone, _channel.Zone, new Position(Position, Heading));
        _player.Field = null;
        _player.Account.IsChanged = true;
    }

    protected override void Unwritten(string operation, Action answer, Current current) => Requests.Refuse(operation, answer);
}
