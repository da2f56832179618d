using DB;
using DB.game.guild;
using LevelDesign;
using MultiGame;
using TBL.GuildTable;

namespace Service;

/// <summary>
/// The fight for a mine. Attackers carry lampstone out, defenders strike them down, and who first has enough has won. It goes on without
/// players, who may come and go, and when the service has stopped meanwhile. People without a player fill up the weaker side.
/// </summary>
internal sealed class MineWar : Mine
{
    private const int LeastFighters = 3, EliteWorth = 4;
    private const float Failing = 0.25f;

    /// <summary>Clients still build their pages when they tell that they have loaded.</summary>
    private static readonly TimeSpan s_settling = TimeSpan.FromSeconds(2), s_muster = TimeSpan.FromSeconds(5), s_early = TimeSpan.FromSeconds(1);

    private readonly MineWarInfo _rules = MineMatches.Rules!;
    private readonly GuildZone _zone;
    private readonly MineSide _attack, _defence;

    /// <summary>A guild with players, which has no other fight on the same day.</summary>
    private readonly GuildUid _id;
    private readonly DateTime _opening;

    /// <summary>Who has not come by then gives up. A fight can begin long after the mine has opened.</summary>
    private readonly DateTime _startsUntil;
    private readonly Dictionary<FieldSession, DateTime> _fallen = [];
    private readonly List<Monster> _elites = [];
    private readonly HashSet<Monster> _failing = [];
    private DateTime _nextMuster;
    private DateTime? _out;

    /// <param name="before">How it stood when the service stopped; null for a new one.</param>
    public MineWar(FieldChannel channel, GameService service, GuildZone zone, GuildTables defender, GuildTables attacker, KeptMineWar? before = null) : base(channel, service, defender)
    {
        _zone = zone;
        _opening = before?.opening ?? MineMatches.Opening(service.Now);
        _startsUntil = (service.Now > _opening ? service.Now : _opening).AddSeconds(_rules.StartSurrenWaitTime);
        _attack = new MineSide(attacker, eTeamType.Red, _rules.GoalMineral) { Gathered = before?.attackers_lampstone ?? 0, Absent = AbsentOf(isAttacker: true) };
        _defence = new MineSide(defender, eTeamType.Blue, _rules.GoalMineral) { Gathered = before?.defenders_lampstone ?? 0, Absent = AbsentOf(isAttacker: false) };
        _id = before?.guild_uid ?? (MineMatches.IsInvented(attacker) ? defender : attacker).info.guild_uid;
        foreach (var side in Sides)
        {
            // Those without a player are always there in time.
            side.HasStarted = MineMatches.IsInvented(side.Guild);
            SetElite(side);
        }

        List<KeptMineFighter> AbsentOf(bool isAttacker) => before?.fighters.FindAll(fighter => fighter.is_attacker == isAttacker) ?? [];
    }

    public override bool GoesOn => _out == null || Channel.HasMembers;

    /// <summary>The attackers, then the defenders.</summary>
    public IReadOnlyList<MineSide> Sides => [_attack, _defence];

    protected override int Growth => 1;

    public override void Enter(FieldSession visitor)
    {
        if (_out != null)
        {
            // Who was still on the way when it ended has missed everything.
            Channel.Timetable.Add(RecordHost.Now() + s_settling, () =>
            {
                if (Channel.Members.Contains(visitor)) visitor.Client!.OnLevelDesignOperate(WayOut());
            });
            return;
        }
        var side = SideOf(visitor.Hero);
        side.ScoreOf(visitor.Hero);
        Service.Do(Keep);
        if (!side.HasStarted)
        {
            side.HasStarted = true;
            Channel.Tell(client => client.OnGuildMineWarTeamStart(side.Team));
        }
        if (side.GivesUp is { } end)
        {
            side.GivesUp = null;
            var left = (int)(end - RecordHost.Now()).TotalSeconds;
            Channel.Tell(client => client.OnGuildMineWarPlayerZeroSurrenWaitTimeStop(side.Team, left));
        }
        Muster();
        Channel.Timetable.Add(RecordHost.Now() + s_settling, () =>
        {
            if (!Channel.Members.Contains(visitor)) return;
            // Nobody pays for what befell him on the way.
            visitor.Hero.Heal(visitor.Hero.MaxHealth, visitor.Hero, eHealType.LevelDesign);
            var opponent = (side == _attack ? _defence : _attack).Guild.info;
            visitor.Client!.OnGuildMineWarJoin(
                Describe(), new GuildMineWarOpponentGuildInfo { guildUid = opponent.guild_uid, guildMark = opponent.guild_mark, guildName = opponent.guild_name }, Describe(_attack), Describe(_defence));
            foreach (var deserted in Sides)
                if (deserted.GivesUp is { } givesUp) visitor.Client.OnGuildMineWarPlayerZeroSurrenWaitTimeStart(deserted.Team, Math.Max(0, (int)(givesUp - RecordHost.Now()).TotalSeconds));
            var news = side.ScoreOf(visitor.Hero).Describe();
            Channel.Tell(client => client.OnGuildMineWarPlayerBattleInfo(news), except: visitor);
        });
    }

    public override void Leave(FieldSession visitor)
    {
        base.Leave(visitor);
        _fallen.Remove(visitor);
        var side = SideOf(visitor.Hero);
        // Whom the service itself sends away as it stops has a right to come back.
        if (Service.HasEnded) return;
        side.Dismiss(visitor.SceneId);
        if (_out == null) Service.Do(Keep);
        if (_out != null || MineMatches.IsInvented(side.Guild) || Channel.Members.Any(member => member != visitor && member.Hero.Team == side.Team)) return;
        var patience = Math.Max(_rules.PlayerZeroSurrenWaitTime - side.Desertions++ * _rules.PlayerZeroSurrenPenaltyTime, 0);
        side.GivesUp = RecordHost.Now().AddSeconds(patience);
        Channel.Tell(client => client.OnGuildMineWarPlayerZeroSurrenWaitTimeStart(side.Team, patience), except: visitor);
    }

    public override void Step(DateTime now)
    {
        base.Step(now);
        if (_out is { } end)
        {
            if (now >= end) LeadOut();
            return;
        }
        if (now >= _nextMuster) Muster();
        foreach (var elite in _elites) Watch(elite);
        if (_attack.Remaining == 0 || _defence.Remaining == 0) End(_attack.Remaining == 0 ? _attack : _defence);
        else if (Sides.FirstOrDefault(side => now >= side.GivesUp || !side.HasStarted && now >= _startsUntil) is { } given) End(given == _attack ? _defence : _attack, isSurrender: true);
        else if (now >= _opening.AddSeconds(_rules.PlayTime)) End(_attack.Gathered == _defence.Gathered ? null : _attack.Gathered > _defence.Gathered ? _attack : _defence);
    }

    public override void Fell(Fighter fallen, Fighter by)
    {
        if (fallen is Hero hero) _fallen[hero.Session] = RecordHost.Now();
        if (_out != null || by == fallen || by.Team == fallen.Team || by is Monster) return;
        var side = SideOf(by);
        if (fallen is not Monster) side.ScoreOf(by).Win();
        Gain(by, fallen is Monster ? _rules.KillGetMineral * EliteWorth : _rules.KillGetMineral, eGuildUpdateType.MineWarPlayerKillGetMineralUpdate);
    }

    /// <summary>Free after a while, where one came in; at once for who pays.</summary>
    public override Rising? RisingOf(FieldSession fallen, bool isPaid)
    {
        if (_out != null) return null;
        if (isPaid) return new Rising(null, _rules.CashRevive);
        var since = RecordHost.Now() - _fallen.GetValueOrDefault(fallen);
        return since >= TimeSpan.FromSeconds(_rules.RespawnTime) - s_early ? new Rising(PlaceOf(fallen.Hero.Team), 0) : null;
    }

    /// <summary>Nobody changes sides in the middle of it.</summary>
    protected override bool IsAtHome(FieldSession member, GuildUid guild) => guild == SideOf(member.Hero).Guild.info.guild_uid;

    protected override void Dug(Fighter by, NetPropObject thing, int amount)
    {
        // Defenders guard what is theirs anyway.
        if (_out == null && by.Team == _attack.Team) Gain(by, amount, eGuildUpdateType.MineWarMiningGetMineralUpdate);
    }

    private MineSide SideOf(Fighter fighter) => fighter.Team == _attack.Team ? _attack : _defence;

    private Position PlaceOf(eTeamType team) => Service.World.Levels.Arrival(Channel.Stage, team == _attack.Team ? 1 : 0);

    private void Gain(Fighter by, int amount, eGuildUpdateType what)
    {
        var side = SideOf(by);
        var score = side.ScoreOf(by);
        score.Gain(amount);
        side.Gathered += amount;
        var (news, left) = (score.Describe(), side.Remaining);
        Channel.Tell(client => client.OnGuildMineWarTeamRemainMineral(side.Team, left));
        Channel.Tell(client => client.OnGuildMineWarPlayerBattleInfo(news));
        Service.Do(deed =>
        {
            if (score.Player is { } player) Earn(deed, side.Guild, player, amount, what, side == _attack ? eGuildActivitiesType.OpponentGuildMine : eGuildActivitiesType.MyGuildMine);
            Keep(deed);
        });
    }

    /// <summary>Notes how it stands.</summary>
    private void Keep(Deed deed)
    {
        if (deed.Touch(Service.MineWars, _id.Value) is not { } war) deed.Add(Service.MineWars, _id.Value, war = new KeptMineWar { guild_uid = _id });
        (war.attacker_uid, war.defender_uid, war.opening) = (_attack.Guild.info.guild_uid, _defence.Guild.info.guild_uid, _opening);
        (war.attackers_lampstone, war.defenders_lampstone) = (_attack.Gathered, _defence.Gathered);
        war.fighters = [.. Sides.SelectMany(static side => side.NoteAll())];
    }

    /// <summary>Both sides have as many fighters. A guild of players gets help only as long as one of them is there.</summary>
    private void Muster()
    {
        _nextMuster = RecordHost.Now() + s_muster;
        // Nobody begins while all players are still on the way.
        if (Sides.Any(static side => !side.HasStarted) && !Sides.Any(static side => side.HasStarted && !MineMatches.IsInvented(side.Guild))) return;
        var players = Channel.Members.ToArray();
        var most = Math.Max(LeastFighters, Math.Max(players.Count(IsAttacker), players.Count(member => !IsAttacker(member))));
        foreach (var side in Sides)
        {
            var present = players.Count(member => member.Hero.Team == side.Team);
            var wanted = side.HasStarted && side.GivesUp == null ? most - present : 0;
            while (side.StandIns.Count > wanted)
            {
                var gone = side.StandIns[^1];
                side.StandIns.RemoveAt(side.StandIns.Count - 1);
                side.Scores.RemoveAll(score => score.SceneId == gone.SceneId);
                Channel.Remove(gone);
            }
            while (side.StandIns.Count < wanted && Recruit(side, players) is { } recruit)
            {
                side.StandIns.Add(recruit);
                Channel.Add(recruit);
                side.ScoreOf(recruit);
                var news = side.ScoreOf(recruit).Describe();
                Channel.Tell(client => client.OnGuildMineWarPlayerBattleInfo(news));
            }
        }

        bool IsAttacker(FieldSession member) => member.Hero.Team == _attack.Team;
    }

    /// <summary>Somebody who is about as strong as the players; the guild's own people come first.</summary>
    private StandIn? Recruit(MineSide side, FieldSession[] players)
    {
        var power = players.Length == 0 ? side.Guild.AveragePower : players.Average(static member => Stats.Of(member.Player.Character.Tables).Power);
        var busy = Sides.SelectMany(static side => side.StandIns).Select(static standIn => standIn.Who).ToHashSet();
        var who = Service.People.All.Where(person => !busy.Contains(person)).MinBy(person => Math.Abs(Stats.Of(person.Tables).Power - power) - (side.Guild.Member(person.Uid) != null ? power / 5 : 0));
        return who == null ? null : new StandIn(Channel, who, side.Team, PlaceOf(side.Team), TimeSpan.FromSeconds(_rules.RespawnTime), side == _attack ? new Digger(Channel) : new Guard(Channel, PlaceOf(_attack.Team).position));
    }

    /// <summary>The elite that the guild has chosen stands before its own gate.</summary>
    private void SetElite(MineSide side)
    {
        var chosen = (side == _attack ? side.Guild.guild_mine_attack_elite_position_info : side.Guild.guild_mine_defense_elite_position_info)?.elite_position_list.FirstOrDefault() ?? 0;
        var level = chosen > 0 ? GuildElites.LevelOf(side.Guild, chosen) : null;
        // Guilds that no player leads have somebody from the mine itself.
        if (level == null && !side.Guild.IsLedByPlayer) level = Array.Find(EliteLevel.Array_, static row => row.EliteGrade == 1);
        if (level == null || !TBL.MonsterTable.Monster.Map_.TryGetValue(level.MonsterID, out var row) || Channel.Level?._summonSpawnPoints is not { Length: > 1 } places) return;
        var place = places[side == _attack ? 1 : 0];
        var spawn = new LDSpawnObject { _networkSceneID = Channel.NewSceneId(), _objectType = eObjectType.MONSTER, _tblID = row.Monster_ID, _position = place.Position, _radY = place.radY };
        var elite = new Monster(Channel, spawn, row, (short)level.MonsterLevel, TimeSpan.FromSeconds(60)) { Team = side.Team };
        _elites.Add(elite);
        Channel.Add(elite);
    }

    /// <summary>Both sides hear when an elite is about to fall, and its own may still come to its help.</summary>
    private void Watch(Monster elite)
    {
        if (!elite.IsAlive || elite.Health >= elite.MaxHealth * Failing) _failing.Remove(elite);
        else if (_failing.Add(elite)) elite.Buffs.Receive(_rules.EliteMoribundBuffGroupID, elite);
    }

    private GuildMineWarBattleInfo Describe()
    {
        var wait = Math.Max(0, (int)(_startsUntil - RecordHost.Now()).TotalSeconds);
        return new GuildMineWarBattleInfo
        {
            attackerRemainMineral = _attack.Remaining,
            attackerStart = _attack.HasStarted,
            attackerSurrenWaitRemainTime = _attack.HasStarted ? 0 : wait,
            defenseRemainMineral = _defence.Remaining,
            defenseStart = _defence.HasStarted,
            defenseSurrenWaitRemainTime = _defence.HasStarted ? 0 : wait,
        };
    }

    private static List<GuildMineWarPlayerBattleInfo> Describe(MineSide side) => [.. side.Scores.Select(static score => score.Describe())];

    /// <param name="winner">Null when both have as much.</param>
    private void End(MineSide? winner, bool isSurrender = false)
    {
        _out = RecordHost.Now().AddSeconds(_rules.EndtoOutTime);
        var best = winner?.Scores.OrderByDescending(static score => score.Lampstone).ThenByDescending(static score => score.Victories).FirstOrDefault(static score => score.Lampstone > 0);
        Service.Do(Pay);
        var (battle, attackers, defenders) = (Describe(), DescribeEnd(_attack), DescribeEnd(_defence));
        Channel.Tell(client => client.OnGuildMineWarEnd(winner?.Team ?? eTeamType.NONE, best?.SceneId ?? -1, isSurrender, battle, attackers, defenders));
        foreach (var standIn in Sides.SelectMany(static side => side.StandIns)) standIn.Rest();

        // Everybody's at once, so that nothing is paid twice or by halves.
        void Pay(Deed deed)
        {
            foreach (var side in Sides)
            {
                // One push for all members; each sees his own share in the result.
                MineMatches.Close(deed, side.Guild);
                foreach (var score in side.Scores)
                    if (score.Player is { } player) Reward(player, side, FinalOf(side, score) - score.Lampstone);
                // Whom the stop of the service has cut off.
                foreach (var missing in side.Absent)
                    if (missing is not KeptMineDeserter && Service.Accounts.FindCharacter(missing.character_uid) is { } player) Reward(player, side, ShareOf(side));
            }
            deed.Remove(Service.MineWars, _id.Value);

            void Reward(Character player, MineSide side, int amount) =>
                Earn(deed, side.Guild, player, amount, eGuildUpdateType.MineMatchingUpdate, eGuildActivitiesType.GuildMatchEntry);
        }

        int ShareOf(MineSide side) => (int)(side.Gathered * _rules.GetMineralRatio) + (side == winner ? _rules.BasicMineral : 0);

        int FinalOf(MineSide side, MineScore score) => (score.Lampstone + ShareOf(side)) * (score == best ? 2 : 1);

        List<GuildMineWarPlayerBattleInfo> DescribeEnd(MineSide side) =>
            [.. side.Scores.OrderByDescending(static score => score.Lampstone).Select(score => score.Describe(FinalOf(side, score)))];
    }

    /// <summary>Whoever is still there is brought to his guildhall.</summary>
    private void LeadOut()
    {
        _out = DateTime.MaxValue;
        Channel.Tell(client => client.OnLevelDesignOperate(WayOut()));
    }

    private LDOperateLoadScene WayOut() =>
        new() { _worldType = eWorldType.Guild, _zoneID = Array.Find(GuildZone.Array_, static zone => zone.ZoneType == eGuildZoneType.Agit)?.ID ?? _zone.ID, _targetWarpGateID = 1 };
}
