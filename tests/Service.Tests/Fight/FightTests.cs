/*
 * Plays fights against a running service and reads the outcome from its answers and pushes. Play
 * starts a ServiceProcess, signs in a client as "a", puts it into a zone and hands both to the
 * test. A test has to subscribe to FieldPushes before it acts, since a push that comes earlier is
 * missed. Two clocks matter: Advance moves the service's time, while Task.Delay and Until.True let
 * real time go by so that pushes can arrive. Move and Strike are not awaited, so an awaited
 * CharacterEvade(-1) serves as a barrier where the order counts.
 */
using System.Numerics;
using Maths;
using MultiGame;

namespace Service.Tests.Fight;

public sealed class FightTests : IDisposable
{
    private readonly string _data = Directory.CreateTempSubdirectory("service").FullName;

    public void Dispose() => Directory.Delete(_data, recursive: true);

    [Fact]
    public void A_stroke_counts_once_for_each_of_so_many_within_reach() => Play(async (service, hero) =>
    {
        var hits = HitsSeenBy(hero);
        // Out of seven touches and two strikes three hits may come. The second touch of
        // Arena.Post, the one of the Guard, and those with 7611 and Arena.Push must leave no trace
        // in the list.
        hero.Touch(Arena.Post);
        hero.Touch(Arena.Post);
        hero.Touch(Arena.Post + 10);
        hero.Touch(Arena.Post + 20);
        hero.Touch(Arena.Guard);
        hero.Touch(Arena.Post, attack: 7611);
        hero.Touch(Arena.Post, Arena.Push);
        hero.Strike(Arena.Post + 20);
        hero.Strike(Arena.Post + 20);
        await Until.True(() => hits.Count >= 3);
        Assert.Equal([Arena.Post, Arena.Post + 10, Arena.Post + 20], hits.Select(hit => (int)hit.networkSceneId));
        Assert.All(hits, hit => Assert.InRange(hit.damage, 20, 60));
    });

    [Fact]
    public void Nobody_strikes_faster_than_he_can() => Play(async (service, hero) =>
    {
        var hits = HitsSeenBy(hero);
        for (var i = 0; i < 60; i++) hero.Strike(Arena.Post);
        // The strikes are not awaited, so this call serves as a barrier: once its answer is here,
        // the hits of what went before can be counted. The -1 stands where a true dodge gives the
        // hero's own id.
        await hero.Field.CharacterEvade(-1);
        // So many may come late and all at once.
        Assert.InRange(hits.Count, 8, 20);
        // The two seconds make room for new strokes, and the list is emptied so that the old ones
        // do not count.
        await service.Advance(TimeSpan.FromSeconds(2));
        hits.Clear();
        // The first belongs to the last that did not count.
        for (var i = 0; i < 5; i++) hero.Strike(Arena.Post);
        await Until.True(() => hits.Count == 4);
    });

    [Fact]
    public void A_skill_is_cast_when_it_is_learnt_and_cool_and_then_its_attack_counts() => Play(async (service, hero) =>
    {
        var hits = HitsSeenBy(hero);
        var me = hero.Me.networkSceneID;
        // Skill 201 is refused while 101 is granted a moment later, so what decides is whether it
        // was learnt.
        Assert.Equal(eSERVER_ERROR.FAILURE_IGNORE, (await hero.Field.PlayerDevelopSkill_OnTouchPhaseBegan(me, 201)).ret__);
        var before = DateTime.Now;
        var cast = await hero.Field.PlayerDevelopSkill_OnTouchPhaseBegan(me, 101);
        Assert.Equal(eSERVER_ERROR.SUCCESS, cast.ret__);
        // The cooldown lies between 5 and 6.5 seconds, measured from before the call to after it,
        // as the exact moment of the cast is unknown here.
        Assert.InRange(cast.setCoolTime, before.AddSeconds(5), DateTime.Now.AddSeconds(6.5));
        hero.Strike(Arena.Post);
        hero.Strike(Arena.Post, Arena.Push);
        await Until.True(() => hits.Count == 2);
        // The level of the skill adds as much as the attack has.
        Assert.InRange((float)hits[1].damage / hits[0].damage, 1.5f, 2.6f);
        Assert.Equal(eSERVER_ERROR.FAILURE_IGNORE, (await hero.Field.PlayerDevelopSkill_OnTouchPhaseBegan(me, 101)).ret__);
        await service.Advance(TimeSpan.FromSeconds(6));
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.PlayerDevelopSkill_OnTouchPhaseBegan(me, 101)).ret__);
        // Whoever stands up again has them all ready.
        await service.Ask("fell/Hero a");
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.ReviveUseBonusCash()).ret__);
        // The last cast was moments ago, so without the revival the cooldown would still refuse
        // this.
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.PlayerDevelopSkill_OnTouchPhaseBegan(me, 101)).ret__);
    });

    [Fact]
    public void A_chain_goes_on_link_by_link_and_cools_after_its_last() => Play(async (service, hero) =>
    {
        // Casts one link of chain 111. Links start at 1, and 2 is refused as long as 1 has not
        // opened the chain.
        async Task<eSERVER_ERROR> Call(byte link) => (await hero.Field.PlayerCallSkill_OnTouchPhaseBegan(hero.Me.networkSceneID, 111, link)).ret__;
        Assert.Equal(eSERVER_ERROR.FAILURE_IGNORE, await Call(2));
        Assert.Equal(eSERVER_ERROR.SUCCESS, await Call(1));
        // Too early: the next link opens some time within the 15 seconds that follow.
        Assert.Equal(eSERVER_ERROR.FAILURE_IGNORE, await Call(2));
        await service.Advance(TimeSpan.FromSeconds(15));
        Assert.Equal(eSERVER_ERROR.SUCCESS, await Call(2));
        await service.Advance(TimeSpan.FromSeconds(60));
        // 60 seconds after the last link the chain still cools, at 80 it is ready.
        Assert.Equal(eSERVER_ERROR.FAILURE_IGNORE, await Call(1));
        await service.Advance(TimeSpan.FromSeconds(20));
        Assert.Equal(eSERVER_ERROR.SUCCESS, await Call(1));
        // Nobody went on: the chain is broken, and cools from the end of its time.
        await service.Advance(TimeSpan.FromSeconds(40));
        Assert.Equal(eSERVER_ERROR.FAILURE_IGNORE, await Call(2));
        // At 40 seconds the time for link 2 was over. 72 more make 112 since link 1, enough for
        // that time and the cooldown after it.
        await service.Advance(TimeSpan.FromSeconds(72));
        Assert.Equal(eSERVER_ERROR.SUCCESS, await Call(1));
    });

    /// <summary>
    /// The release answers with the skill that the charge has become: 0 after 2 seconds, 121 after
    /// 15, 122 after 35.
    /// </summary>
    [Theory]
    [InlineData(2, 0)]
    [InlineData(15, 121)]
    [InlineData(35, 122)]
    public void A_charge_is_as_strong_as_it_was_held_long(double seconds, int skill) => Play(async (service, hero) =>
    {
        var me = hero.Me.networkSceneID;
        Assert.Equal(eSERVER_ERROR.FAILURE_IGNORE, (await hero.Field.PlayerChargingSkill_OnTouchPhaseEnded(me, 121)).ret__);
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.PlayerChargingSkill_OnTouchPhaseBegan(me, 121)).ret__);
        await service.Advance(TimeSpan.FromSeconds(seconds));
        Assert.Equal(skill, (await hero.Field.PlayerChargingSkill_OnTouchPhaseEnded(me, 121)).skillId);
    });

    [Fact]
    public void A_provoked_monster_comes_and_hits_who_stands_where_it_strikes() => Play(async (service, hero) =>
    {
        var hits = HitsSeenBy(hero);
        // OnNormalAttack tells that a stroke begins, CharacterDamage that it has landed; the test
        // makes use of the gap between them.
        var strokes = 0;
        hero.FieldPushes.OnNormalAttack_Callback__ += (_, _, _, _, _) => strokes++;
        // Cast before the strike, so that Arena.Taunt counts as its attack.
        await hero.Field.PlayerDevelopSkill_OnTouchPhaseBegan(hero.Me.networkSceneID, 104);
        hero.Strike(Arena.Guard, Arena.Taunt);
        await Until.True(() => strokes > 0);
        // Whoever is gone when the blow lands is not hit.
        Move(hero, new Vector3(1, 0, -8));
        // The second stroke begins after the first has landed, so an empty list now means that the
        // first one missed.
        await Until.True(() => strokes > 1);
        Assert.Empty(hits);
        await Until.True(() => hits.Count > 0);
        Assert.Equal((hero.Me.networkSceneID, Arena.Guard), (hits[0].networkSceneId, (int)hits[0].attackerNetworkSceneId));
    });

    [Fact]
    public void A_push_moves_a_monster_away_and_turns_it_to_its_attacker() => Play(async (service, hero) =>
    {
        var moves = new List<PointToPointTransform>();
        hero.FieldPushes.PointToPointMove_Callback__ += (move, _, _) => moves.Add(move);
        Move(hero, new Vector3(29, 0, 2));
        await hero.Field.PlayerDevelopSkill_OnTouchPhaseBegan(hero.Me.networkSceneID, 101);
        hero.Strike(Arena.Guard, Arena.Push);
        await Until.True(() => moves.Count > 0);
        Assert.InRange(moves[0].ArrivalPosition.X, 33, 37);
        // The hero stands at x = 29, so the monster ends up farther from him. The move is told
        // with its departure beyond its arrival, so the way from one to the other points back at
        // the hero, and the monster faces him.
        Assert.True(moves[0].DeparturePosition.X > moves[0].ArrivalPosition.X);
    });

    [Fact]
    public void A_boss_changes_its_ways_when_half_of_it_is_gone_and_warns_before_it_stuns() => Play(async (service, hero) =>
    {
        var hits = HitsSeenBy(hero);
        // MaxValue and MinValue mean not yet. If no warning came, the difference below would be
        // negative and the test would fail.
        var (phase, warned, stunned) = (0, DateTime.MaxValue, DateTime.MinValue);
        hero.FieldPushes.AIPhaseChanged_Callback__ += (_, index, _) => phase = index;
        // Keeps the time of the first 7625 and leaves it at later ones, as the boss may use it
        // again.
        hero.FieldPushes.OnCharacterUseSkill_Callback__ += (_, skill, time, _) => warned = skill == 7625 && warned == DateTime.MaxValue ? time : warned;
        hero.FieldPushes.OnActiveBuff_Callback__ += (who, buff, _) =>
        {
            // The push tells when the stun ends, so taking off its length gives the moment it
            // began.
            if (who == hero.Me.networkSceneID && buff.activeBuffInfo.type == eActiveBuffType.Stun && stunned == DateTime.MinValue) stunned = buff.endTime - Arena.Stun;
        };
        Move(hero, new Vector3(60, 0, 2));
        while (phase == 0)
        {
            hero.Strike(Arena.Boss);
            await Task.Delay(50);
        }
        await Until.True(() => stunned != DateTime.MinValue);
        Assert.True(stunned - warned > TimeSpan.FromSeconds(0.9));
        Assert.Contains(hits, hit => hit.attackId == 7625 && hit.networkSceneId == hero.Me.networkSceneID);
        // Skill 101 has not been cast in this test, so it is the stun and no cooldown that refuses
        // it.
        var cast = await hero.Field.PlayerDevelopSkill_OnTouchPhaseBegan(hero.Me.networkSceneID, 101);
        Assert.Equal(eSERVER_ERROR.FAILURE_IGNORE, cast.ret__);
    });

    [Fact]
    public void Who_is_stunned_amid_a_skill_staggers_at_once() => Play(async (service, hero) =>
    {
        var (isCasting, staggers) = (false, false);
        hero.FieldPushes.OnCharacterUseSkill_Callback__ += (who, _, _, _) => isCasting |= who == Arena.Ponderer;
        hero.FieldPushes.AnimState_Callback__ += (pose, _) => staggers |= pose.networkSceneId == Arena.Ponderer && pose.stateHash == TextHash.Of("Stun");
        Move(hero, new Vector3(211, 0, 4));
        hero.Strike(Arena.Ponderer);
        await Until.True(() => isCasting);
        // Sent when the skill has begun, so the stun falls into the middle of it.
        hero.Strike(Arena.Ponderer, Arena.Daze);
        await Until.True(() => staggers);
    });

    /// <summary>It hits ahead, and then behind itself without turning.</summary>
    [Fact]
    public void What_follows_a_skill_comes_at_once_and_never_alone() => Play(async (service, hero) =>
    {
        // The hero stands ahead of the Spinner, so 7671 hits him, while its follower 7672 strikes
        // behind and misses.
        var (hits, skills) = (HitsSeenBy(hero), new List<int>());
        hero.FieldPushes.OnCharacterUseSkill_Callback__ += (who, skill, _, _) =>
        {
            if (who == Arena.Spinner) skills.Add(skill);
        };
        Move(hero, new Vector3(179, 0, 2));
        hero.Strike(Arena.Spinner);
        await Until.True(() => skills.Count >= 4);
        // Two rounds in strict turn show that 7672 comes right after 7671 and not on its own.
        Assert.Equal([7671, 7672, 7671, 7672], skills.Take(4));
        Assert.Contains(hits, hit => hit.attackId == 7671);
        Assert.DoesNotContain(hits, hit => hit.attackId == 7672);
    });

    [Fact]
    public void A_boss_calls_others_that_go_when_their_time_is_over() => Play(async (service, hero) =>
    {
        var (phase, called, gone) = (0, new List<NetworkSceneId>(), new List<NetworkSceneId>());
        hero.FieldPushes.AIPhaseChanged_Callback__ += (_, index, _) => phase = index;
        hero.FieldPushes.OnJoin_Callback__ += (other, _) =>
        {
            // Counts monsters of table id 760 that another monster has summoned, so one that
            // merely lives in the zone is passed over.
            if (other is NetMonster { tblID: 760, SummonerType: eObjectType.MONSTER }) called.Add(other.networkSceneID);
        };
        hero.FieldPushes.OnLeave_Callback__ += (id, _, _) => gone.Add(id);
        Move(hero, new Vector3(60, 0, 2));
        while (phase == 0)
        {
            hero.Strike(Arena.Boss);
            await Task.Delay(50);
        }
        await Until.True(() => called.Count == 2);
        // Gives the called up to 100 seconds of service time in steps of five, with 100
        // milliseconds of real time between for the pushes. Take(2) leaves out those that may be
        // called later.
        for (var i = 0; i < 20 && !called.Take(2).All(gone.Contains); i++)
        {
            await service.Advance(TimeSpan.FromSeconds(5));
            await Task.Delay(100);
        }
        Assert.All(called.Take(2), id => Assert.Contains(id, gone));
    });

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_boss_falls_for_who_presses_in_time(bool isQuick) => Play(async (service, hero) =>
    {
        // isWon stays null until the trial ends, so a loss can be told from no answer yet.
        var (isAsked, isSeen, isWon, isWeaker, experience) = (false, false, (bool?)null, false, 0L);
        hero.FieldPushes.OnStartQTE_Callback__ += (_, _, _) => isAsked = true;
        hero.FieldPushes.TouchSignalInQTEBrd_Callback__ += (boss, who, _) => isSeen |= boss == Arena.Examiner && who == hero.Me.networkSceneID;
        hero.FieldPushes.OnEndQTE_Callback__ += (won, _, _) => isWon = won;
        hero.FieldPushes.OnStatBuff_Callback__ += (who, _, _) => isWeaker |= who == Arena.Examiner;
        hero.FieldPushes.QTERewardNotify_Callback__ += (reward, _, _) => experience = reward.addExp;
        Move(hero, new Vector3(151, 0, 4));
        hero.Strike(Arena.Examiner);
        await Until.True(() => isAsked);
        // Without a touch the four seconds run out, and the trial is lost.
        if (isQuick) hero.Field.OnTouchSignalInQTE(Arena.Examiner, hero.Me.networkSceneID);
        else await service.Advance(TimeSpan.FromSeconds(4));
        await Until.True(() => isWon != null);
        Assert.Equal((isQuick, isQuick), (isWon!.Value, isSeen));
        if (isQuick) await Until.True(() => isWeaker && experience == SmallWorld.Experience);
    });

    /// <summary>For two seconds all read how it went, and nobody could step aside.</summary>
    [Fact]
    public void A_boss_strikes_again_when_those_whom_it_has_tried_can_act() => Play(async (service, hero) =>
    {
        var (hits, isAsked, isOver) = (HitsSeenBy(hero), false, false);
        hero.FieldPushes.OnStartQTE_Callback__ += (_, _, _) => isAsked = true;
        hero.FieldPushes.OnEndQTE_Callback__ += (_, _, _) => isOver = true;
        Move(hero, new Vector3(151, 0, 4));
        hero.Strike(Arena.Examiner);
        await Until.True(() => isAsked);
        hero.Field.OnTouchSignalInQTE(Arena.Examiner, hero.Me.networkSceneID);
        await Until.True(() => isOver);
        // The real pauses let the service act and its pushes arrive; the clock goes on by 1.5
        // seconds, short of the two in which nobody can act.
        await Task.Delay(200);
        await service.Advance(TimeSpan.FromSeconds(1.5));
        await Task.Delay(200);
        Assert.DoesNotContain(hits, IsOwn);
        await service.Advance(TimeSpan.FromSeconds(4));
        await Until.True(() => hits.Exists(IsOwn));

        bool IsOwn(CharacterDamageResponseInfo hit) => hit.networkSceneId == hero.Me.networkSceneID;
    });

    /// <summary>
    /// At distance 0 two hits are seen, the hero's own on Arena.Spark and the burst on him; nine
    /// farther back it is just his own.
    /// </summary>
    [Theory]
    [InlineData(0, 2)]
    [InlineData(9, 1)]
    public void What_bursts_when_it_dies_hits_who_has_not_stepped_back(float back, int hitsSeen) => Play(async (service, hero) =>
    {
        var hits = HitsSeenBy(hero);
        Move(hero, new Vector3(121, 0, 4));
        hero.Strike(Arena.Spark);
        await Until.True(() => hits.Count == 1);
        Move(hero, new Vector3(121, 0, 4 + back));
        // Makes sure that the step back is known before the time goes on.
        await hero.Field.CharacterEvade(-1);
        await service.Advance(TimeSpan.FromSeconds(4));
        await Until.True(() => hits.Count >= hitsSeen);
        // Leaves time for a hit too many, which the wait above would not notice.
        await Task.Delay(300);
        Assert.Equal(hitsSeen, hits.Count);
        if (hitsSeen > 1) Assert.InRange(hits[1].damage, 50, 90);
    });

    /// <summary>Clients let flinch who does something of a lower layer: 0 is standing and walking, 1 a stroke.</summary>
    [Theory]
    [InlineData(Arena.Guard, 31, 0)]
    [InlineData(Arena.Boss, 61, 1)]
    [InlineData(Arena.Spinner, 179, 2)]
    public void Small_monsters_break_nothing_off_unless_they_throw(int monster, float x, int layer) => Play(async (_, hero) =>
    {
        var hits = HitsSeenBy(hero);
        Move(hero, new Vector3(x, 0, 3));
        hero.Strike(monster);
        // The hero's own blow is in the list as well, so the hit on him has to be picked out.
        await Until.True(() => hits.Exists(hit => hit.networkSceneId == hero.Me.networkSceneID));
        Assert.Equal(layer, hits.Find(hit => hit.networkSceneId == hero.Me.networkSceneID).attackMotionLayer);
    });

    [Fact]
    public void Who_was_thrown_can_act_before_the_next_throw() => Play(async (service, hero) =>
    {
        var (me, hits) = (hero.Me.networkSceneID, HitsSeenBy(hero));
        Move(hero, new Vector3(179, 0, 2));
        for (var i = 0; i < 2; i++)
        {
            hero.Strike(Arena.Spinner);
            await Until.True(() => hits.Exists(IsThrown));
            var thrown = hits.FindIndex(IsThrown);
            // Waits for the hit after the throw; were it a throw as well, the hero would have had
            // no time to act.
            await Until.True(() => hits.Count > thrown + 1);
            Assert.False(IsThrown(hits[thrown + 1]));
            await service.Advance(TimeSpan.FromSeconds(12));
            hits.Clear();
        }

        // A throw is a hit on the hero that has a knock-back motion.
        bool IsThrown(CharacterDamageResponseInfo hit) => hit.networkSceneId == me && hit.knockback.knockBackMotionType != eKnockBackMotionType.None;
    });

    /// <summary>Its own rushes and throws carry a fight away from where it lives.</summary>
    [Fact]
    public void A_boss_goes_on_with_who_stays_close_to_it_and_lets_others_go() => Play(async (service, hero) =>
    {
        var prey = 0;
        // Takes in what concerns Arena.Rover and leaves prey as it was for others; -1 as target
        // means that it has let go.
        hero.FieldPushes.AggroTarget_Callback__ += (who, whom, _) => prey = who == Arena.Rover ? whom : prey;
        Move(hero, new Vector3(271, 0, 4));
        hero.Strike(Arena.Rover);
        await Until.True(() => prey == hero.Me.networkSceneID);
        Move(hero, new Vector3(271, 0, 13));
        // Real time in which it could let go, before the next line shows that it has not.
        await Task.Delay(500);
        Assert.Equal<int>(hero.Me.networkSceneID, prey);
        Move(hero, new Vector3(271, 0, 30));
        await Until.True(() => prey == -1);
    });

    /// <summary>However near he stands to it then.</summary>
    [Fact]
    public void What_hunts_whoever_comes_lets_go_of_him_beyond_its_grounds() => Play(async (_, hero) =>
    {
        var prey = 0;
        hero.FieldPushes.AggroTarget_Callback__ += (who, whom, _) => prey = who == Arena.Bouncer ? whom : prey;
        // The hero does not strike here: coming to z = 9 is enough to be hunted. At 13 he is let
        // go, where the Rover above still held on.
        Move(hero, new Vector3(301, 0, 9));
        await Until.True(() => prey == hero.Me.networkSceneID);
        await Task.Delay(1000);
        Move(hero, new Vector3(301, 0, 13));
        await Until.True(() => prey == -1);
    });

    [Fact]
    public void Everybody_hears_when_somebody_special_comes_back() => Play(async (service, hero) =>
    {
        var (isDead, isBack) = (false, false);
        hero.FieldPushes.CharacterDeath_Callback__ += (who, _, _) => isDead |= who == Arena.Spark;
        hero.FieldPushes.OnMonsterSpawnBroadCast_Callback__ += (_, who, isAgain, _) => isBack |= who == Arena.Spark && isAgain;
        Move(hero, new Vector3(121, 0, 4));
        hero.Strike(Arena.Spark);
        await Until.True(() => isDead);
        // The return may take up to 100 seconds of service time, passed in steps of five.
        for (var i = 0; i < 20 && !isBack; i++)
        {
            await service.Advance(TimeSpan.FromSeconds(5));
            await Task.Delay(100);
        }
        Assert.True(isBack);
    });

    [Fact]
    public void Who_already_loads_the_next_place_hits_nobody_and_is_not_hit() => Play(async (service, hero) =>
    {
        var hits = HitsSeenBy(hero);
        Move(hero, new Vector3(91, 0, 3));
        await Until.True(() => hits.Count == 1);
        // Health after the first bite is the lower bound at the end; 500 is the full health.
        int left = hits[0].remainHealthPoint;
        // Asks for the town without entering it, so that the ten seconds below fall between the
        // two places.
        var next = await hero.Lobby.JoinZoneChannelAsync(SmallWorld.Town, 0, 0, Position.MinValue, 0);
        hits.Clear();
        for (var i = 0; i < 10; i++)
        {
            hero.Strike(Arena.Brute);
            await service.Advance(TimeSpan.FromSeconds(1));
            await Task.Delay(60);
        }
        // The list holds blows in both directions, so an empty one speaks for both halves of the
        // name.
        Assert.Empty(hits);
        await hero.Enter(next.outClientPrx);
        Assert.InRange(hero.Me.HealthPoint.Value, left, 500);
    });

    /// <summary>
    /// Nobody is hit while his client shows him something, unless it leaves that out and he fights on. Who reads slowly is not bitten for it,
    /// but no talk protects for ever.
    /// </summary>
    [Theory]
    [InlineData(false, false)]
    [InlineData(false, true)]
    [InlineData(true, false)]
    [InlineData(true, true)]
    public void Monsters_wait_for_who_is_shown_a_cut_scene_or_talks(bool talks, bool fightsOn) => Play(async (service, hero) =>
    {
        var hits = HitsSeenBy(hero);
        Move(hero, new Vector3(91, 0, 3));
        await Until.True(() => hits.Count == 1);
        // Naming himself as target is how the client reports a talk; -1 ends it, as in the next
        // test.
        if (talks) hero.Field.CharacterTarget(hero.Me.networkSceneID, hero.Me.networkSceneID);
        // A talk needs no push to begin, so the wait below is for the film alone.
        var isShown = talks;
        hero.FieldPushes.OnLevelDesignOperate_Callback__ += (_, _) => isShown = true;
        await hero.Field.RequestActionAsync(talks ? 0 : Arena.Stage, eObjectActionType.ColliderTrigger, default);
        await Until.True(() => isShown);
        await service.Advance(TimeSpan.FromSeconds(4));
        hits.Clear();
        if (fightsOn)
        {
            // An own stroke ends the protection, and the monster hits him again.
            hero.Strike(Arena.Brute);
            await Until.True(() => hits.Exists(hit => hit.networkSceneId == hero.Me.networkSceneID));
            return;
        }
        // A skill may have left something burning.
        hero.Touch(Arena.Brute, Arena.Push);
        var since = await service.GetNow();
        for (var i = 1; i <= 15; i++)
        {
            // Steps are counted from one fixed moment, so the real time of the pauses does not add
            // up: a talk covers 15 minutes here, a film 13.5 seconds.
            await service.AdvanceTo(since.AddSeconds(i * (talks ? 60 : 0.9)));
            await Task.Delay(60);
        }
        Assert.Empty(hits);
        // By now a talk has lasted over 31 minutes and a film over 22 seconds, and neither
        // protects any longer.
        await service.Advance(talks ? TimeSpan.FromMinutes(16) : TimeSpan.FromSeconds(5));
        await Until.True(() => hits.Count > 0);
        if (talks) return;
        // Once seen, it protects nobody who steps back there.
        await service.Ask("fell/Hero a");
        await hero.Field.ReviveUseBonusCash();
        await hero.Field.RequestActionAsync(Arena.Stage, eObjectActionType.ColliderTrigger, default);
        hits.Clear();
        await service.Advance(TimeSpan.FromSeconds(6));
        for (var i = 0; i < 30 && hits.Count == 0; i++) await Task.Delay(100);
        Assert.NotEmpty(hits);
    });

    /// <summary>Also who has talked so long that no talk protects him any more.</summary>
    [Fact]
    public void Nobody_is_hit_while_the_film_of_a_quest_is_shown() => Play(async (service, hero) =>
    {
        // Strikes in the field until the quest has made progress, since it is to be completed
        // later.
        for (; hero.Records.quest[0].quantity == 0; await Task.Delay(20)) hero.Strike(SmallWorld.MonsterSceneId);
        await hero.Enter(Arena.Zone);
        var (me, hits) = (hero.Me.networkSceneID, HitsSeenBy(hero));
        Move(hero, new Vector3(91, 0, 8));
        hero.Field.CharacterTarget(me, me);
        await hero.Field.CharacterEvade(-1);
        // Thirty minutes use up the protection that a talk gives, so that afterwards it is the
        // film, not the talk, that keeps the hero from harm.
        await service.Advance(TimeSpan.FromMinutes(30));
        hero.Field.CharacterTarget(me, -1);
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.RequestQuestTaskCompleteAsync(SmallWorld.Quest)).ret__);

        Move(hero, new Vector3(91, 0, 3));
        hero.Field.CharacterTarget(me, me);
        await hero.Field.CharacterEvade(-1);
        for (var i = 0; i < 10; i++)
        {
            await service.Advance(TimeSpan.FromSeconds(5));
            await Task.Delay(60);
        }
        Assert.Empty(hits);
        // Ending the talk also ends the film's protection, and the bites come again.
        hero.Field.CharacterTarget(me, -1);
        await Until.True(() => hits.Count > 0);
    }, SmallWorld.Field);

    [Fact]
    public void Dodges_cost_points_that_come_back() => Play(async (service, hero) =>
    {
        var points = new List<int>();
        // Values of 100 and above are left out, so that points filled up again do not count as a
        // dodge.
        hero.FieldPushes.OnCharacterUpdateEvadePoint_Callback__ += (left, _) =>
        {
            if (left < 100) points.Add(left);
        };
        async Task<eSERVER_ERROR> Dodge() => (await hero.Field.CharacterEvade(hero.Me.networkSceneID)).ret__;
        Assert.Equal(eSERVER_ERROR.SUCCESS, await Dodge());
        // The first dodge leaves 40 to 42 points, too few for another at once; five seconds bring
        // back enough.
        Assert.Equal(eSERVER_ERROR.FAILURE_IGNORE, await Dodge());
        await service.Advance(TimeSpan.FromSeconds(5));
        Assert.Equal(eSERVER_ERROR.SUCCESS, await Dodge());
        await Until.True(() => points.Count == 2);
        Assert.InRange(points[0], 40, 42);
    });

    [Fact]
    public void A_blow_misses_who_dodges_when_it_lands() => Play(async (service, hero) =>
    {
        var (me, evaded) = (hero.Me.networkSceneID, false);
        hero.FieldPushes.OnAttackDamageEvasionNotify_Callback__ += (who, _, _) => evaded |= who == me;
        // Dodges as a stroke begins. The answer is dropped, because a push handler has nobody to
        // wait for it.
        hero.FieldPushes.OnNormalAttack_Callback__ += (_, _, _, _, _) => _ = hero.Field.CharacterEvade(me).AsTask();
        Move(hero, new Vector3(61, 0, 3));
        hero.Strike(Arena.Boss);
        // On a slow machine the first dodges may come too late.
        for (var i = 0; i < 10 && !evaded; i++)
        {
            await Task.Delay(2000);
            if (!evaded) await service.Advance(TimeSpan.FromSeconds(12));
        }
        Assert.True(evaded);
    });

    [Fact]
    public void A_buff_counts_until_it_ends() => Play(async (service, hero) =>
    {
        var (most, ends, before) = (new List<int>(), new List<DateTime>(), DateTime.Now);
        hero.FieldPushes.OnCharacterMaxHP_Callback__ += (_, health, _) => most.Add(health);
        hero.FieldPushes.OnStatBuff_Callback__ += (_, buff, _) => ends.Add(buff.endTime);
        await hero.Field.PlayerDevelopSkill_OnTouchPhaseBegan(hero.Me.networkSceneID, 104);
        await Until.True(() => most.Count == 1);
        await service.Advance(TimeSpan.FromSeconds(6));
        await Until.True(() => most.Count == 2);
        Assert.Equal([750, 500], most);
        Assert.True(ends[0] >= before.AddSeconds(5));
        // The end of a buff is pushed as an end time of DateTime.MinValue.
        Assert.Equal(DateTime.MinValue, ends[1]);
    });

    [Fact]
    public void Who_fell_stands_up_again_for_a_price_that_grows_or_with_a_companion() => Play(async (service, hero) =>
    {
        using var friend = await TestClient.Play(service, "b");
        await friend.Enter(Arena.Zone);
        Move(friend, new Vector3(91, 0, 8));
        var (deaths, health, protections) = (0, new List<int>(), 0);
        hero.FieldPushes.CharacterDeath_Callback__ += (who, _, _) => deaths += who == hero.Me.networkSceneID ? 1 : 0;
        hero.FieldPushes.OnCharacterRevive_Callback__ += (who, left, _, _, _, _) => health.Add(left);
        // The year is 1 in DateTime.MinValue, so the push that ends the protection is not counted.
        hero.FieldPushes.OnActiveBuff_Callback__ += (who, buff, _) => protections += who == hero.Me.networkSceneID && buff is { buffId: 1, endTime.Year: > 1 } ? 1 : 0;

        await Fall(1);
        // Lying there he cannot use things; once he is up again the same call succeeds.
        Assert.Equal(eSERVER_ERROR.NO_EXIST_TARGET, await ReachOut());
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.ReviveUseBonusCash()).ret__);
        Assert.Equal(eSERVER_ERROR.SUCCESS, await ReachOut());
        // After the first revival 15 are left, the second takes just these, and the third cannot
        // be paid.
        Assert.Equal(15, hero.Records.GetCostType(eCostType.BonusCash));
        await Fall(2);
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.ReviveUseBonusCash()).ret__);
        Assert.Equal(0, hero.Records.GetCostType(eCostType.BonusCash));
        await Fall(3);
        Assert.Equal(eSERVER_ERROR.COST_SHORTAGE_BONUS_CASH, (await hero.Field.ReviveUseBonusCash()).ret__);

        await hero.Field.CharacterRevivalAreaEnter(friend.Me.networkSceneID, hero.Me.networkSceneID, default);
        await Until.True(() => health.Count == 3 && protections == 3);
        // Who paid stands up with the full 500, whom a friend helped with half of it.
        Assert.Equal([500, 500, 250], health);

        // Whoever does not wait for his helper begins anew, and well.
        await Fall(4);
        // Not awaited yet, so that the hero gets up by himself while the help is under way.
        var help = hero.Field.CharacterRevivalAreaEnter(friend.Me.networkSceneID, hero.Me.networkSceneID, default);
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.CharacterRevive(hero.Me.networkSceneID)).ret__);
        await help;
        await Until.True(() => health.Count == 4);
        Assert.Equal(500, health[3]);

        async Task<eSERVER_ERROR> ReachOut() => (await hero.Field.RequestActionAsync(Arena.BarrelOfBrute, eObjectActionType.PropInteract, default)).ret__;

        // Deaths are counted from the start of the test, so the calls must go up from 1 to 4. He
        // steps to the Brute again, and a second passes in each round until it has killed him.
        async Task Fall(int times)
        {
            await service.Advance(TimeSpan.FromSeconds(8));
            Move(hero, new Vector3(91, 0, 3));
            while (deaths < times)
            {
                await service.Advance(TimeSpan.FromSeconds(1));
                await Task.Delay(60);
            }
        }
    });

    [Theory]
    [InlineData(Arena.Zone, true)]
    [InlineData(Arena.Lonely, false)]
    public void Companions_help_each_other_up_where_the_place_allows_it(int zone, bool isAllowed) => Play(async (service, hero) =>
    {
        using var friend = await TestClient.Play(service, "b");
        await friend.Enter(zone);
        Move(friend, new Vector3(91, 0, 8));
        Move(hero, new Vector3(91, 0, 3));
        var (isDead, isHelped, isBrokenOff) = (false, false, false);
        hero.FieldPushes.CharacterDeath_Callback__ += (who, _, _) => isDead |= who == hero.Me.networkSceneID;
        hero.FieldPushes.OnCharacterRevive_Callback__ += (_, _, _, _, _, _) => isHelped = true;
        hero.FieldPushes.CharacterRevivalReset_Callback__ += (_, _, seconds, _) => isBrokenOff |= seconds < 0;
        for (; !isDead; await Task.Delay(60)) await service.Advance(TimeSpan.FromSeconds(1));
        await hero.Field.CharacterRevivalAreaEnter(friend.Me.networkSceneID, hero.Me.networkSceneID, default);
        await service.Advance(TimeSpan.FromSeconds(2));
        // Where help is forbidden there is nothing to wait for; the next call then serves as the
        // barrier after which a wrong revival would show.
        await Until.True(() => isHelped || !isAllowed);
        await hero.Field.CharacterEvade(-1);
        Assert.Equal((isAllowed, false), (isHelped, isBrokenOff));
    }, zone);

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void When_a_helper_leaves_another_one_beside_him_goes_on(bool leavesZone) => Play(async (service, hero) =>
    {
        using var friend = await TestClient.Play(service, "b");
        using var other = await TestClient.Play(service, "c");
        await friend.Enter(Arena.Zone);
        await other.Enter(Arena.Zone);
        var (isHelped, isBrokenOff) = (false, false);
        hero.FieldPushes.OnCharacterRevive_Callback__ += (_, _, _, _, _, _) => isHelped = true;
        hero.FieldPushes.CharacterRevivalReset_Callback__ += (_, _, seconds, _) => isBrokenOff |= seconds < 0;
        await service.Ask("fell/Hero a");
        // The friend comes first and the other second, so it is the first helper's leaving that
        // the break reports.
        foreach (var helper in (TestClient[])[friend, other]) await hero.Field.CharacterRevivalAreaEnter(helper.Me.networkSceneID, hero.Me.networkSceneID, default);
        // Whoever is gone cannot be seen stepping away.
        if (leavesZone) await friend.Field.LeaveAsync();
        else await hero.Field.CharacterRevivalAreaLeave(friend.Me.networkSceneID, hero.Me.networkSceneID, default);
        await hero.Field.CharacterEvade(-1);
        Assert.True(isBrokenOff);
        await service.Advance(TimeSpan.FromSeconds(2));
        await Until.True(() => isHelped);
    });

    [Fact]
    public void Who_falls_in_a_fight_with_a_boss_keeps_his_part_in_it() => Play(async (service, hero) =>
    {
        using var friend = await TestClient.Play(service, "master");
        await friend.Enter(Arena.Zone);
        var (struck, isFound) = (0L, false);
        hero.FieldPushes.OnDropReward_Callback__ += (monster, _, _, _) => isFound |= monster == 762;
        // Adds up the hero's own share of the damage, which has to reach 1000 before he falls.
        hero.FieldPushes.CharacterDamage_Callback__ += (hit, _) => struck += hit.attackerNetworkSceneId == hero.Me.networkSceneID ? (int)hit.damage : 0;
        Move(hero, new Vector3(60, 0, 2));
        Move(friend, new Vector3(61, 0, 4));
        friend.Strike(Arena.Boss);
        for (; struck < 1000; await Task.Delay(20)) hero.Strike(Arena.Boss);
        await service.Ask("fell/Hero a");
        // The condition itself does the fighting: at each look the friend heals himself and
        // strikes, until the hero gets the push of the boss's drop though he has fallen.
        await Until.True(() =>
        {
            friend.Field.CheatAsync(eCheatType.PercentHP, "100");
            friend.Strike(Arena.Boss);
            return isFound;
        });
    });

    [Fact]
    public void Who_leaves_where_he_lies_comes_back_where_one_arrives() => Play(async (service, hero) =>
    {
        Move(hero, new Vector3(31, 0, 30));
        await service.Ask("fell/Hero a");
        using var again = await TestClient.SignIn(service, "a");
        await again.Lobby.SelectCharacterAsync(hero.Uid, 11, "");
        await again.Enter(Arena.Zone);
        // Near (1, 0, 2), where one arrives, and not at (31, 0, 30), where he fell.
        Assert.InRange(Vector3.Distance(again.Me.position, new Vector3(1, 0, 2)), 0, 3);

        Move(again, new Vector3(31, 0, 30));
        await again.Enter((await again.Lobby.CreateStoryDungeonChannel(SmallWorld.Dungeon, 0)).out_client_prx);
        Assert.Equal(new Vector3(31, 0, 30), again.Me.position);
        await service.Ask("fell/Hero a");
        await again.Enter(Arena.Zone);
        Assert.InRange(Vector3.Distance(again.Me.position, new Vector3(1, 0, 2)), 0, 3);
    });

    /// <summary>
    /// Call it before the blow, since earlier pushes are not caught. The list takes in blows on
    /// monsters and heroes alike and goes on filling, so tests clear it or search in it.
    /// </summary>
    private static List<CharacterDamageResponseInfo> HitsSeenBy(TestClient client)
    {
        var hits = new List<CharacterDamageResponseInfo>();
        client.FieldPushes.CharacterDamage_Callback__ += (hit, _) => hits.Add(hit);
        return hits;
    }

    /// <summary>
    /// Tells the service the new place and waits for nothing; an awaited call behind it makes sure
    /// that it has arrived.
    /// </summary>
    private static void Move(TestClient hero, Vector3 place) => hero.Field.Transform(new TransformInfo(hero.Me.networkSceneID, place, default, 0));

    /// <summary>
    /// The service gets no --now here, and the tests that compare its times with DateTime.Now rely
    /// on that. The zone is Arena.Zone unless a test names another.
    /// </summary>
    private void Play(Func<ServiceProcess, TestClient, Task> play, int zone = Arena.Zone) => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data);
        using var hero = await TestClient.Play(service, "a");
        await hero.Enter(zone);
        await play(service, hero);
    });
}
