/*
 * Tests the behaviour of monsters from the whole down to the single step. One test lets a
 * monster's own tree run in the field, one ticks selectors and sequences by hand with steps that
 * count their calls, and one binds real tasks to a commander and ticks them singly. The last needs
 * no monster in the scene: it strikes through the local field server and listens to its callbacks.
 * Driven gives a monster to the player's authority, and Finish plays a task to its end.
 */
using System.Numerics;
using AI;
using MultiGame;

namespace Game.Tests.World.Battle;

/// <summary>Monsters that this client drives, by the steps of their trees.</summary>
public sealed class TreeTests : PlayHost
{
    private const int SaltFlats = 1101, TideCrab = 2001, TideCrabStroke = 20011;

    [Fact]
    public void Where_no_service_drives_it_a_monster_strolls_hunts_strikes_and_falls()
    {
        var channel = new Blows();
        // The channel is set before the field begins, so that the monster's blows are told to this
        // one.
        Await(Global.NetworkDevice.SetGameChannelRoomPrx(channel, localServer: true));
        Begin(eWorldType.HuntingField, SaltFlats);
        Level.BaseGameMgr!.IsChannelLoadingComplete = true;
        var crab = Driven(new Vector3(0, 0, 14));
        var home = crab.TF.Position;
        var farthest = 0f;
        for (var i = 0; i < 300; i++)
        {
            Frames(1);
            // Keeps the greatest distance, as a stroll may well end near where it began.
            farthest = MathF.Max(farthest, Vector3.Distance(home, crab.TF.Position));
        }
        Assert.InRange(farthest, 0.5f, 8);
        Assert.Null(crab.TargetCharacter);

        crab.SetPosition(new Vector3(0, 0, 6));
        // It minds nobody until it is hurt.
        crab.Battle.HealthPoint -= 1;
        // Struck is 0 until the first blow is heard; the 600 frames only bound the wait.
        for (var i = 0; i < 600 && channel.Struck == 0; i++) Frames(1);
        Assert.True(channel.Struck == TideCrabStroke, $"It stands at {crab.TF.Position}, {crab.GetDistanceCommander(Player)} from {crab.TargetCharacter}; strikes: {crab.Battle.IsAttackMotionState}.");
        Assert.Same(Player, crab.TargetCharacter);
        Assert.InRange(crab.GetDistanceCommander(Player), 0, 3);

        crab.Battle.Die(Player.NetworkSceneId);
        var place = crab.TF.Position;
        // A tree that went on after death would move the body or raise the melee flag during these
        // frames.
        Frames(60);
        Assert.InRange(Vector3.Distance(place, crab.TF.Position), 0, 0.3f);
        Assert.False(crab.Anim!.GetAnimatorBool(CharacterAnimatorHash.MeleeAttack));
    }

    [Fact]
    public void Steps_follow_each_other_and_more_important_ones_take_over()
    {
        // The selector tries the sequence first and falls back to rest. Calm is the gate of the
        // sequence: with its Failure, neither ready nor work is reached.
        var (calm, ready, work, rest) = (new Question { Answers = BehaviorStatus.Failure }, new Step(), new Step(), new Step { Comes = BehaviorStatus.Running });
        work.Comes = BehaviorStatus.Running;
        var tree = new BehaviorSelector { Tasks = [new BehaviorSequence { Tasks = [calm, ready, work] }, rest] };
        for (var i = 0; i < 3; i++) Assert.Equal(BehaviorStatus.Running, tree.Tick());
        // Rest stays Running, so it begins once and is updated in all three ticks.
        Assert.Equal((0, 1, 3), (work.Begun, rest.Begun, rest.Updates));

        calm.Answers = BehaviorStatus.Success;
        tree.Tick();
        tree.Tick();
        // Once calm agrees, the first tick interrupts rest, passes ready and starts work; the
        // second only updates work. Ready is not begun again, although calm is asked anew.
        Assert.Equal((1, 1, 1, 2), (rest.Interrupted, ready.Begun, work.Begun, work.Updates));

        calm.Answers = BehaviorStatus.Failure;
        tree.Tick();
        // The gate closes while work is still running, so work is interrupted and rest begins a
        // second time.
        Assert.Equal((1, 2), (work.Interrupted, rest.Begun));

        // Ready succeeds in one tick, so each tick is one round: the first of two still answers
        // Running, the second Success. The order of the two calls matters.
        var repeat = new BehaviorRepeat { Tasks = [ready], Times = 2 };
        Assert.Equal([BehaviorStatus.Running, BehaviorStatus.Success], [repeat.Tick(), repeat.Tick()]);
    }

    [Fact]
    public void Steps_end_as_they_should()
    {
        Begin(eWorldType.HuntingField, -1);
        var crab = Driven(new Vector3(0, 0, 6));
        // The monster's own tree is turned off, or it would move the crab between the ticks made
        // by hand.
        crab.GetComponentInChildren<BehaviorTree>()!.Enabled = false;
        var variables = new SharedVariables();
        // Binds a task to the controller of its commander and to one shared set of variables,
        // through which tasks can hand values to each other.
        T Of<T>(Commander whom, T task) where T : BehaviorTask
        {
            task.Bind(whom.AiController!, variables);
            return task;
        }

        Assert.Equal(BehaviorStatus.Failure, Of(crab, new AIExecuteSkill()).Tick());
        Assert.Equal(BehaviorStatus.Success, Of(crab, new AIExecuteSkill { IsEnableUseSkill = true }).Tick());

        crab.SetTargetCharacter(Player, false, false);
        crab.Battle.IsChanneling = true;
        // The same task is ticked twice: it waits while the crab is channeling and succeeds as
        // soon as that ends.
        var wait = Of(crab, new AIExecuteSkill { IsEnableUseSkill = true, forceWaitTime = 100 });
        Assert.Equal(BehaviorStatus.Running, wait.Tick());
        crab.Battle.IsChanneling = false;
        Assert.Equal(BehaviorStatus.Success, wait.Tick());

        // With no range to wander in, the task succeeds at once, whatever its moving time.
        crab.Battle.WanderRange = 0;
        Assert.Equal(BehaviorStatus.Success, Of(crab, new AIRoaming { movingTime = 5 }).Tick());
        crab.Battle.WanderRange = 10;
        var roaming = Of(crab, new AIRoaming { movingTime = 0.5f });
        Assert.Equal(BehaviorStatus.Running, roaming.Tick());
        Finish(roaming);

        // With auto battle off the player must not be led, so the trace fails even though he has a
        // target.
        Global.GameManager.IngameSetting.AutoBattleMode = eAutoModeType.None;
        Player.SetTargetCharacter(crab, false, false);
        Assert.Equal(BehaviorStatus.Failure, Of(Player, new AITrace()).Tick());

        Level.BaseGameMgr!.WayPointPos = new Vector3(4, 0, 0);
        // Stores the way point under the name "way"; the walk below reads it by the same name.
        Assert.Equal(BehaviorStatus.Success, Of(Player, new AICheckNaviPoint { WayPointPos = new SharedVector3 { Name = "way" } }).Tick());
        var walk = Of(Player, new AIMoveToNaviPath { destPos = new SharedVector3 { Name = "way" }, keppDistance = 0.5f });
        Finish(walk);
        // The walk may stop half a unit short, so 0.7 around the goal leaves a little room for the
        // last step.
        Assert.InRange(Vector2.Distance(Place, new Vector2(4, 0)), 0, 0.7f);
    }

    [Fact]
    public void Offline_fields_have_monsters_that_can_be_beaten()
    {
        Begin(eWorldType.HuntingField, SaltFlats);
        var client = new ClientCallbackOverride_();
        var field = new LocalHuntingFieldServerPrx(client, SaltFlats, Global.DataManager.GameDataTable, new(), new());
        var own = field.GetMyNetPlayer().Result.outMyNetPlayer;
        own.HealthPoint = 5;
        var monster = field.LoadingCompletedAsync(null!).Result.outNetworkObjects.OfType<NetMonster>().First();
        Assert.Equal(own.networkSceneID, monster.authority_network_scene_id);

        var (hits, fallen) = (new List<CharacterDamageResponseInfo>(), new List<int>());
        client.CharacterDamage_Callback__ += (hit, _) => hits.Add(hit);
        client.CharacterDeath_Callback__ += (id, _, _) => fallen.Add(id);
        // Repeats the same request until a death is told; the limit of 1000 only keeps a monster
        // that cannot fall from hanging the test.
        for (var i = 0; i < 1000 && fallen.Count == 0; i++)
            field.CharacterDamage(new CharacterDamageRequestInfo { networkSceneId = monster.networkSceneID, attackerNetworkSceneId = own.networkSceneID });
        Assert.Equal([(int)monster.networkSceneID], fallen);
        Assert.Equal(0, (int)hits[^1].remainHealthPoint);

        var other = field.LoadingCompletedAsync(null!).Result.outNetworkObjects.OfType<NetMonster>().Last();
        // Twenty blows against 5 points of health must leave 1, so an offline monster hurts the
        // player but does not fell him.
        for (var i = 0; i < 20; i++) field.NormalAttack(other.networkSceneID, own.networkSceneID, 0);
        Assert.Equal(1, (int)hits[^1].remainHealthPoint);
        Assert.Single(fallen);
    }

    private void Finish(BehaviorTask task)
    {
        // Ticks first and plays a frame only while the task runs. A task that ends at its first
        // tick leaves 0 and one that never ends leaves 601, so both fail the range.
        var frames = 0;
        while (task.Tick() == BehaviorStatus.Running && frames++ < 600) Frames(1);
        Assert.InRange(frames, 1, 599);
    }

    private Monster Driven(Vector3 place)
    {
        var peer = Meadow.MonsterOf(TideCrab, place);
        // Set before the monster enters, so that it is under the player's authority from its first
        // frame.
        peer.authority_network_scene_id = Player.NetworkSceneId;
        return Meadow.Enter<Monster>(peer);
    }

    /// <summary>Hears who strikes.</summary>
    private sealed class Blows() : LocalMultiGameServerPrx(null, Global.DataManager.GameDataTable, new(), new())
    {
        public int Struck { get; private set; }

        /// <summary>
        /// Keeps only the latest attack number; a later blow overwrites it.
        /// </summary>
        public override void NormalAttack(NetworkSceneId attacker, NetworkSceneId target, int attackId) => Struck = attackId;
    }

    private sealed class Question : BehaviorCondition
    {
        /// <summary>
        /// Read at each update, so a test can change the answer between two ticks.
        /// </summary>
        public BehaviorStatus Answers;

        public override BehaviorStatus OnUpdate() => Answers;
    }

    private sealed class Step : BehaviorTask
    {
        public int Begun, Updates, Interrupted;
        public BehaviorStatus Comes = BehaviorStatus.Success;

        public override void OnStart() => Begun++;

        public override BehaviorStatus OnUpdate()
        {
            Updates++;
            return Comes;
        }

        protected override void OnInterrupted() => Interrupted++;
    }
}
