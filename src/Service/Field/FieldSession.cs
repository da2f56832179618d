using System.Numerics;
using DB.game;
using MultiGame;
using TBL.WorldMap;

namespace Service;

/// <summary>A channel as one player in it sees it. Each feature has its operations in a file of its own.</summary>
internal sealed partial class FieldSession : ServerOverride_, ISession
{
    private readonly Player _player;
    private readonly FieldChannel _channel;
    private readonly ObjectPrxHelperBase _offered;

    /// <summary>Comes to where the stage lets players in.</summary>
    public FieldSession(Player player, FieldChannel channel) : this(player, channel, player.Service.World.Levels.Arrival(channel.Stage, 0)) { }

    public FieldSession(Player player, FieldChannel channel, Position place)
    {
        (_player, _channel, Tables) = (player, channel, player.Character.Tables);
        (Position, Heading) = channel.Expect(this, place);
        SceneId = channel.NewSceneId();
        Stats = Stats.Of(Tables);
        if (Tables.hp.value <= 0) Tables.hp.value = Stats.MaxHealth;
        _offered = player.OfferSession(this);
        Proxy = ServerPrxHelper.Cast(_offered)!;
    }

    public ServerPrx Proxy { get; }

    /// <summary>The client, once it has loaded the channel.</summary>
    public ClientCallbackPrx? Client { get; private set; }

    public NetworkSceneId SceneId { get; }

    public Vector3 Position { get; private set; }

    public Stats Stats { get; private set; }

    public bool IsAlive => Tables.hp.value > 0;

    /// <summary>Where the character stands, and where it looks.</summary>
    public Position Place => new(Position, Heading);

    /// <summary>None in a battle.</summary>
    public Zone? Zone => _channel.Stage.Zone;

    private float Heading { get; set; }

    private GameService Service => _player.Service;

    // Kept for the session: a message may still arrive when the player has left the character.
    private PCTables Tables { get; }

    /// <summary>Who comes anew is still there until he has loaded.</summary>
    public bool IsSamePlayerAs(FieldSession other) => _player == other._player;

    public NetPlayer NetPlayer()
    {
        var described = CharacterRecords.Describe(_player.Character, _player.IsGameMaster);
        (described.networkSceneID, described.authority_network_scene_id) = (SceneId, SceneId);
        (described.position, described.radY) = (Position, Heading);
        return described;
    }

    /// <summary>Takes the character out of the channel and remembers where it stood; may be called again.</summary>
    public void Leave()
    {
        _channel.Leave(this);
        _player.Close(this, _offered);
        if (_player.Field != this) return;
        if (Zone is { } zone) World.Place(Tables.recent_play_zone, zone, Place);
        _player.Field = null;
        _player.Account.IsChanged = true;
    }

    protected override void Unwritten(string operation, Action answer, Current current) => Requests.Refuse(operation, answer, current);
}
