using System.Numerics;

namespace Game.Tests.World.Battle;

/// <summary>The attack key, from the finger to what is told of the hits.</summary>
public sealed class StrokeTests : PlayHost
{
    private const int SaltFlats = 1101, TideCrab = 2001, Sexton = 2010;

    [Theory]
    [InlineData(eCharacterClassType.Varnoth, 1.8f)]
    [InlineData(eCharacterClassType.Kesso, 1.8f)]
    [InlineData(eCharacterClassType.Tovira, 2.5f)]
    [InlineData(eCharacterClassType.Quenlor, 11)]
    [InlineData(eCharacterClassType.Ashvel, 8)]
    [InlineData(eCharacterClassType.Nimsa, 9)]
    public void Who_holds_the_key_strikes_its_chain_until_it_is_let_go(eCharacterClassType type, float reach)
    {
        Begin(eWorldType.HuntingField, SaltFlats, type);
        var (before, behind) = (Put(reach), Put(-reach));
        List<int> hits = [];
        var slowest = 1f;
        Window.Press(Key.Space);
        for (var i = 0; i < 200; i++)
        {
            var last = before.Battle.oldDamage;
            Frames(1);
            if (before.Battle.oldDamage is { } hit && hit != last) hits.Add(hit.AttackID);
            slowest = MathF.Min(slowest, Player.AnimatorSpeed);
        }
        Window.Release(Key.Space);
        var first = (int)type + 1;
        Assert.Equal([first, first + 1, first + 2, first], hits.Take(4));
        Assert.Null(behind.Battle.oldDamage);
        // A heavy blade sticks for a moment.
        Assert.Equal(reach < 3, slowest < 0.3f);

        Frames(90);
        var place = Place;
        Hold(Key.S, 20);
        Assert.True(Vector2.Distance(place, Place) > 0.5f, "The feet are still held.");
        Assert.DoesNotContain(Logged, entry => entry.Kind is LogKind.Exception or LogKind.Error);
    }

    /// <summary>A tap is enough, and nobody walks up to who is far away.</summary>
    [Theory]
    [InlineData(eCharacterClassType.Varnoth, 5, true)]
    [InlineData(eCharacterClassType.Kesso, 9, true)]
    [InlineData(eCharacterClassType.Nimsa, 14, true)]
    [InlineData(eCharacterClassType.Varnoth, 14, false)]
    public void Who_strikes_at_somebody_a_few_steps_away_goes_there_first(eCharacterClassType type, float away, bool isNear)
    {
        Begin(eWorldType.HuntingField, SaltFlats, type);
        var crab = Put(away);
        Frames(5);
        Hold(Key.Space, 2);
        Frames(150);
        Assert.Equal(isNear, crab.Battle.oldDamage is not null);
        Assert.Equal((false, false), (Player.Movement.LockMovement, Player.PlayerController!.IsPressingAttackButton));
        if (!isNear) Assert.True(Place.Y < 2);
    }

    /// <summary>Somebody great is not woken by a finger that stays on the key, but who fights already is gone after.</summary>
    [Theory]
    [InlineData(TideCrab, false, true)]
    [InlineData(Sexton, false, false)]
    [InlineData(Sexton, true, true)]
    public void Who_keeps_the_key_down_goes_to_whom_he_aims_at(int row, bool isFighting, bool isReached)
    {
        Begin(eWorldType.HuntingField, SaltFlats);
        var foe = Put(14, row);
        if (isFighting) foe.SetTargetCharacter(Player, lookAt: false, attachedFx: false);
        Frames(5);
        Hold(Key.Space, 240);
        Assert.Equal(isReached, foe.Battle.oldDamage is not null);
    }

    [Fact]
    public void Who_goes_on_striking_after_a_victory_wakes_nobody_great()
    {
        Begin(eWorldType.HuntingField, SaltFlats);
        var (crab, sexton) = (Put(2), Put(6.5f, Sexton));
        sexton.SetPositionAndRotation(new Vector3(6.5f, 0, 0), Quaternion.Identity);
        Frames(5);
        Window.Press(Key.Space);
        FramesUntil(() => crab.Battle.oldDamage is not null);
        crab.Battle.IsTargetPossible = false;
        crab.SetPositionAndRotation(new Vector3(40, 0, 0), Quaternion.Identity);
        Frames(180);
        Window.Release(Key.Space);
        Assert.Null(sexton.Battle.oldDamage);
        Frames(60);
        Hold(Key.Space, 120);
        Assert.NotNull(sexton.Battle.oldDamage);
    }

    [Theory]
    [InlineData(Key.Space)]
    [InlineData(Key.W)]
    public void Who_keeps_a_key_down_stands_still_while_a_boss_makes_its_entrance(Key key)
    {
        Begin(eWorldType.HuntingField, SaltFlats);
        Window.Press(key);
        Frames(10);
        Assert.True(Player.Battle.IsAttackMotionState || Place.Y > 0.3f);
        Global.StartRoutine(CutSceneTimeline.DefaultCutScene(Sexton, new Vector3(0, 0, 30), Quaternion.Identity, null));
        Frames(60);
        var place = Place;
        for (var i = 0; i < 120; i++)
        {
            Frames(1);
            Assert.False(Player.Battle.IsAttackMotionState, $"Strikes in frame {i}.");
        }
        Assert.True(CutSceneTimeline.IsInFilm);
        Assert.Equal(place, Place);
    }

    /// <summary>He goes on at once where the player steers him, and strikes nobody on the way.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_has_second_thoughts_on_the_way_to_a_far_foe_is_free(bool isSteering)
    {
        Begin(eWorldType.HuntingField, SaltFlats);
        Put(14);
        Frames(5);
        Window.Press(Key.Space);
        FramesUntil(() => Place.Y > 3);
        if (isSteering) Window.Press(Key.S);
        else Window.Release(Key.Space);
        var from = Place.Y;
        for (var i = 0; i < 60; i++)
        {
            Frames(1);
            Assert.False(Player.Battle.IsAttackMotionState, $"Strikes in frame {i}.");
        }
        Assert.InRange(Place.Y - from, isSteering ? -20 : -0.5f, isSteering ? -2 : 0.5f);
    }

    [Fact]
    public void Nobody_runs_against_the_wall_behind_which_his_target_stands()
    {
        Begin(eWorldType.HuntingField, SaltFlats);
        var wall = new SceneObject("Wall") { Layer = (int)eObjectLayer.Wall };
        wall.AddComponent<BoxCollider>().Size = new Vector3(8, 4, 0.2f);
        wall.Transform.Position = new Vector3(0, 1, 3);
        Put(6);
        Frames(5);
        Hold(Key.Space, 30);
        Assert.True(Place.Y < 0.8f, $"He has run to {Place.Y}.");
    }

    [Fact]
    public void Who_is_bitten_turns_from_a_far_target_to_who_bites()
    {
        Begin(eWorldType.HuntingField, SaltFlats);
        var far = Put(12);
        Frames(5);
        Window.Press(Key.Space);
        Frames(10);
        Assert.True(far == Player.TargetCharacter);
        var biter = Put(-2);
        biter.SetTargetCharacter(Player, lookAt: false, attachedFx: false);
        Frames(90);
        Window.Release(Key.Space);
        Assert.True(biter == Player.TargetCharacter);
        Assert.NotNull(biter.Battle.oldDamage);
    }

    /// <summary>Also when somebody else comes nearer, and when the player strikes anew.</summary>
    [Fact]
    public void Who_fights_somebody_goes_on_with_him()
    {
        Begin(eWorldType.HuntingField, SaltFlats);
        var first = Put(2);
        Frames(5);
        Hold(Key.Space, 20);
        var nearer = Put(-1);
        Frames(40);
        Hold(Key.Space, 60);
        Assert.True(first == Player.TargetCharacter);

        // Whoever turns his back on him means somebody else.
        Frames(60);
        Window.Press(Key.S);
        Frames(20);
        Hold(Key.Space, 20);
        Window.Release(Key.S);
        Assert.True(nearer == Player.TargetCharacter);
    }

    /// <summary>A request lets go of all buttons, and who listens to somebody does not strike.</summary>
    [Fact]
    public void The_finger_on_the_key_strikes_on_as_soon_as_it_may()
    {
        Begin(eWorldType.HuntingField, SaltFlats);
        var crab = Put(1.8f);
        Window.Press(Key.Space);
        Frames(60);
        Assert.True(StrikesWithin(60));
        Global.UIManager.OnNetworkCommunicationProgress(true, false);
        Frames(2);
        Global.UIManager.OnNetworkCommunicationProgress(false, false);
        Frames(60);
        Assert.True(StrikesWithin(60));
        Player.PlayerController!.IsEnableInput = false;
        Frames(60);
        Assert.False(StrikesWithin(60));
        Player.PlayerController.IsEnableInput = true;
        Frames(60);
        Assert.True(StrikesWithin(60));
        Window.Release(Key.Space);
        Frames(60);
        Assert.False(StrikesWithin(60));

        bool StrikesWithin(int frames)
        {
            var last = crab.Battle.oldDamage;
            Frames(frames);
            return crab.Battle.oldDamage != last;
        }
    }

    [Fact]
    public void The_press_that_takes_an_announcement_away_strikes_nobody()
    {
        Begin(eWorldType.HuntingField, SaltFlats);
        var crab = Put(1.8f);
        Global.UIManager.OpenUI<UIContentsNotiPopup>(false)!.Init(TBL.ContentsPopup.ContentsPopup.Map_[1]);
        Frames(60);
        Hold(Key.Space, 2);
        Frames(60);
        Assert.Null(Global.UIManager.GetUI<UIContentsNotiPopup>());
        Assert.Null(crab.Battle.oldDamage);
        Hold(Key.Space, 2);
        Frames(60);
        Assert.NotNull(crab.Battle.oldDamage);
    }

    /// <summary>One guardian for each great form.</summary>
    [Theory]
    [InlineData(305)]
    [InlineData(315)]
    [InlineData(325)]
    [InlineData(395)]
    [InlineData(445)]
    public void Who_has_borrowed_a_great_form_strikes_as_it_does(int guardian)
    {
        Begin(eWorldType.HuntingField, SaltFlats);
        var before = Put(4.5f);
        var now = NetworkDevice.Now;
        Player.GuardianUseActiveSkill(guardian, now.AddSeconds(60), now.AddSeconds(30), useAttack: true);
        Frames(60);
        List<int> hits = [];
        Window.Press(Key.Space);
        for (var i = 0; i < 320; i++)
        {
            var last = before.Battle.oldDamage;
            Frames(1);
            if (before.Battle.oldDamage is { } hit && hit != last) hits.Add(hit.AttackID);
        }
        Window.Release(Key.Space);
        var form = TBL.GuardianTransform.GuardianTransform.Map_[TBL.Guardian.Guardian.Map_[guardian].GuardianTransformID];
        Assert.Equal(form.AttackID, hits.Take(form.AttackID.Length));
    }

    private Monster Put(float ahead, int row = TideCrab) => Meadow.Enter<Monster>(Meadow.MonsterOf(row, new Vector3(0, 0, ahead)));
}
