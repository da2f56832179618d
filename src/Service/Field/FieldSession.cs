using System.Numerics;
using DB;
using DB.game;
using MultiGame;
using TBL.WorldMap;

namespace Service;

/// <summary>A channel as one player in it sees it. Each feature has its operations in a file of its own.</summary>
internal sealed partial class FieldSession : ServerOverride_, ISession
{
    private static readonly TimeSpan s_keepPeriod = TimeSpan.FromSeconds(10), s_longestJourney = TimeSpan.FromSeconds(30);

    private readonly Player _player;
    private readonly FieldChannel _channel;
    private readonly ObjectPrxHelperBase _offered;

    /// <summary>He comes from another place. Known only now: clients leave the last channel before they come into the next.</summary>
    private readonly bool _isJourney;
    private DateTime _nextKept;
    private (Vector3 Position, float Heading, HealthPoint Health) _kept;
    private short _level;
    private short _title;
    private string _name;
    private int _power;
    private DateTime _awayUntil;

    /// <summary>Comes to where the stage lets players in.</summary>
    public FieldSession(Player player, FieldChannel channel) : this(player, channel, player.Service.World.Levels.Arrival(channel.Stage, 0)) { }

    public FieldSession(Player player, FieldChannel channel, Position place)
    {
        (_player, _channel, Tables) = (player, channel, player.Character.Tables);
        (Position, Heading) = channel.Expect(this, place);
        SceneId = channel.NewSceneId();
        (Hero, _level, _title, _power) = (new Hero(this, channel, Tables), Tables.character.level, Tables.character.title_id, Tables.battlePower.value);
        _name = Me.Name;
        _isJourney = player.Field is { } last && last._channel.Stage != channel.Stage;
        // In a battle everybody sees whom he fights.
        IsInvisible = player.Field is { IsInvisible: true } && !IsInMatch;
        player.Field?.SetOut();
        // Other buffs stay behind, who fell somewhere else stands up here, and a match begins with all one's health.
        ResumeTonics();
        ResumeGreeting();
        if (IsInMatch || Tables.hp.value <= 0 || Tables.hp.value > Hero.MaxHealth) Tables.hp.value = Hero.MaxHealth;
        _offered = player.OfferSession(this);
        Proxy = ServerPrxHelper.Cast(_offered)!;
    }

    public Player Player => _player;

    public ServerPrx Proxy { get; }

    /// <summary>The client, once it has loaded the channel.</summary>
    public ClientCallbackPrx? Client { get; private set; }

    public NetworkSceneId SceneId { get; }

    public Vector3 Position { get; private set; }

    /// <summary>The character as it fights.</summary>
    public Hero Hero { get; }

    public bool IsAlive => Hero.IsAlive;

    /// <summary>He plays a battle that has an end.</summary>
    public bool IsInMatch => _channel.Match != null;

    /// <summary>He is alone in the scene of a zone, for a part of the story.</summary>
    public bool IsInStory => _channel.Stage.IsStory;

    /// <summary>Where the character stands, and where it looks.</summary>
    public Position Place => new(Position, Heading);

    /// <summary>Where the character comes back to. Whoever has fallen begins anew where one arrives.</summary>
    public Position PlaceToReturn => IsAlive ? Place : Entrance;

    /// <summary>The client already loads the next place: here the character neither hits nor is hit.</summary>
    public bool IsAway => RecordHost.Now() < _awayUntil;

    /// <summary>None in a battle.</summary>
    public Zone? Zone => _channel.Stage.Zone;

    private float Heading { get; set; }

    private GameService Service => _player.Service;

    private Character Me => _player.Character;

    // Kept for the session: a message may still arrive when the player has left the character.
    private PCTables Tables { get; }

    /// <summary>Who comes anew is still there until he has loaded.</summary>
    public bool IsSamePlayerAs(FieldSession other) => _player == other._player;

    public NetPlayer NetPlayer()
    {
        var described = CharacterRecords.Describe(_player.Character, _player.IsGameMaster);
        (described.networkSceneID, described.authority_network_scene_id) = (SceneId, SceneId);
        (described.position, described.radY, described.anim_state) = (Position, Heading, _animation);
        (described.team_type, described.battle_order) = (Hero.Team, Hero.Order);
        (described.MaxHealthPoint, described.EvadePoint) = (Hero.MaxHealth, Hero.EvadePoints);
        (described.statBuffList, described.activeBuffList) = (Hero.Buffs.StatBuffs, Hero.Buffs.ActiveBuffs);
        return described;
    }

    /// <summary>Lets the channel see what became of the character.</summary>
    public void Show(PCTables changes)
    {
        Hero.Recount();
        if (changes.equipment.Count > 0)
        {
            var worn = Tables.equipment.Sent();
            _channel.Tell(client => client.OnUpdateChangeEquipment(SceneId, worn), except: this);
        }
        if (changes.costume_equipment.Count > 0)
        {
            var worn = Tables.costume_equipment.Sent();
            _channel.Tell(client => client.OnUpdateChangeCostumeEquipment(SceneId, worn), except: this);
        }
        var isOther = (Tables.battlePower.value, Tables.character.level) != (_power, _level);
        if (Tables.battlePower.value != _power)
        {
            _power = Tables.battlePower.value;
            _channel.Tell(client => client.OnUpdateBattlePower(SceneId, _power), except: this);
        }
        if (changes.title.Count > 0) _nextTitleEnd = default;
        if (Tables.character.title_id != _title)
        {
            _title = Tables.character.title_id;
            _channel.Tell(client => client.OnUpdateChangeTitle(SceneId, _title));
        }
        if (Me.Name != _name && !IsInMatch) ShowName();
        if (Tables.character.level != _level)
        {
            _level = Tables.character.level;
            // As the player's own program has it.
            Hero.Heal(Hero.MaxHealth, Hero, Shared.eHealType.AutoRecovery);
            _channel.Tell(client => client.OnOtherCharacterLevelUp(SceneId, _level), except: this);
        }
        if (!isOther) return;
        Friendships.TellNews(Service, Me);
        _player.Do(static deed => deed.Mine.ShowInGuild(eGuildUpdateType.MemberLevelUp));
    }

    /// <summary>Lets the channel see to which guild the character belongs now.</summary>
    public void ShowGuild()
    {
        var badge = CharacterRecords.DescribeGuild(Me);
        _channel.Tell(client => client.OnUpdateGuildInfo(SceneId, badge), except: this);
    }

    /// <summary>
    /// No push tells a name alone, so the others see the character go and come at once. In a battle, which a player who goes has lost, they
    /// read it afterwards.
    /// </summary>
    private void ShowName()
    {
        _name = Me.Name;
        if (IsInvisible) return;
        _channel.Tell(client => client.OnLeave(SceneId, true), except: this);
        _channel.Tell(client => client.OnJoin(NetPlayer()), except: this);
    }

    /// <summary>Has health and place kept from time to time, if they have changed.</summary>
    public void Remember(DateTime now)
    {
        _player.FollowEvents(now);
        if (Hand.HasWalletNews(Tables, now)) _player.Do(static deed => deed.Mine.EndWalletsWork());
        if (now < _nextKept || _kept == (Position, Heading, Tables.hp.value)) return;
        (_nextKept, _kept) = (now + s_keepPeriod, (Position, Heading, Tables.hp.value));
        NotePlace();
        _player.KeepHealthAndPlace();
    }

    /// <summary>Takes the character out of the channel and remembers where it stood; may be called again.</summary>
    public void Leave()
    {
        _channel.Leave(this);
        _player.Close(this, _offered);
        if (_player.Field != this) return;
        if (IsInMatch) Hero.Recover();
        NotePlace();
        _player.Field = null;
        _player.KeepHealthAndPlace();
    }

    /// <summary>Stands somewhere else from one moment to the next.</summary>
    public void Stand(Position place) => (Position, Heading) = (place.position, place.radY);

    /// <summary>Who has set out for another zone belongs there already, even if he never comes to load it.</summary>
    private void NotePlace()
    {
        if (Zone is { } zone && Tables.recent_play_zone.zone_id == zone.ZoneID) World.Place(Tables.recent_play_zone, zone, PlaceToReturn);
    }

    /// <summary>The client is told the way to somewhere else, and goes at once.</summary>
    public void SetOut()
    {
        // Whoever has fallen stands up there, and nothing would tell any more that he lay here.
        Stand(PlaceToReturn);
        _awayUntil = RecordHost.Now() + s_longestJourney;
    }

    /// <summary>He does not go after all.</summary>
    public void Stay() => _awayUntil = default;

    protected override void Unwritten(string operation, Action answer, Current current) => Requests.Refuse(operation, answer, current);
}
