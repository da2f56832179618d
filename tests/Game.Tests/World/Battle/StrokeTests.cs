/*
 * Plays the attack key frame by frame and reads the outcome from the crabs. Most of the tests
 * begin a hunting field, put crabs on the Z axis, press or hold a key and let frames pass. A hit
 * shows as a change of a crab's oldDamage, so a test that looks for new strokes notes the old
 * value first. Other tests put something in the way, such as a film, a request, a conversation or
 * an announcement, and check that strokes stop or come back.
 */
using System.Numerics;

namespace Game.Tests.World.Battle;

/// <summary>The attack key, from the finger to what is told of the hits.</summary>
public sealed class StrokeTests : PlayHost
{
    private const int SaltFlats = 1101, TideCrab = 2001;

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
        // The second crab stands as far behind as the first stands ahead, so it would show a
        // stroke that reaches all around.
        var (before, behind) = (Put(reach), Put(-reach));
        List<int> hits = [];
        var slowest = 1f;
        Window.Press(Key.Space);
        for (var i = 0; i < 200; i++)
        {
            var last = before.Battle.oldDamage;
            Frames(1);
            // The damage is compared with the one from before the frame, so a blow that stays
            // recorded over many frames is counted once.
            if (before.Battle.oldDamage is { } hit && hit != last) hits.Add(hit.AttackID);
            // Keeps the lowest speed seen. The three classes with a reach under 3 must fall below
            // 0.3 at some time, the others must not.
            slowest = MathF.Min(slowest, Player.AnimatorSpeed);
        }
        Window.Release(Key.Space);
        var first = (int)type + 1;
        // The attack numbers follow from the class value: a value of 100 would expect 101, 102,
        // 103 and then 101 again, as the chain starts over. Later hits are ignored.
        Assert.Equal([first, first + 1, first + 2, first], hits.Take(4));
        Assert.Null(behind.Battle.oldDamage);
        // A heavy blade sticks for a moment.
        Assert.Equal(reach < 3, slowest < 0.3f);

        Frames(90);
        var place = Place;
        // With the attack key released and 90 frames gone, walking must work again; half a unit
        // within 20 frames is enough to show it.
        Hold(Key.S, 20);
        Assert.True(Vector2.Distance(place, Place) > 0.5f, "The feet are still held.");
        Assert.DoesNotContain(Logged, entry => entry.Kind is LogKind.Exception or LogKind.Error);
    }

    [Theory]
    [InlineData(Key.Space)]
    [InlineData(Key.W)]
    public void Who_keeps_a_key_down_stands_still_while_a_boss_makes_its_entrance(Key key)
    {
        const int Sexton = 2010;
        Begin(eWorldType.HuntingField, SaltFlats);
        Window.Press(key);
        Frames(10);
        // Shows that the key has taken effect, by a stroke or by a step. Otherwise the stillness
        // checked below would prove nothing.
        Assert.True(Player.Battle.IsAttackMotionState || Place.Y > 0.3f);
        Global.StartRoutine(CutSceneTimeline.DefaultCutScene(Sexton, new Vector3(0, 0, 30), Quaternion.Identity, null));
        Frames(60);
        // Noted only after 60 frames of the film, which leaves time for a stroke or step under way
        // to end.
        var place = Place;
        for (var i = 0; i < 120; i++)
        {
            Frames(1);
            Assert.False(Player.Battle.IsAttackMotionState, $"Strikes in frame {i}.");
        }
        // The film must still be running here, or the frames above would not have tested it to the
        // end.
        Assert.True(CutSceneTimeline.IsInFilm);
        Assert.Equal(place, Place);
    }

    /// <summary>Strokes that follow each other stay with their target; a new press takes whoever is nearer, unless the player keeps to one.</summary>
    [Theory]
    [InlineData(eTargetLockType.Free, true)]
    [InlineData(eTargetLockType.LockOn, false)]
    public void Each_press_aims_at_whoever_is_nearest_then(eTargetLockType mode, bool isTaken)
    {
        Begin(eWorldType.HuntingField, SaltFlats);
        Global.Instance.playerGlobalInfo.TargetLockType = mode;
        var first = Put(2);
        Frames(5);
        Window.Press(Key.Space);
        Frames(20);
        // The second crab comes nearer while the key is still down, so the running chain has a
        // reason to switch and must not.
        var nearer = Put(1.5f);
        Frames(60);
        Assert.True(first == Player.TargetCharacter);
        Window.Release(Key.Space);
        Frames(60);
        // This is a new press. With Free it takes the crab at 1.5, with LockOn it stays with the
        // one at 2.
        Hold(Key.Space, 20);
        Assert.True((isTaken ? nearer : first) == Player.TargetCharacter);
    }

    /// <summary>A request lets go of all buttons, and who listens to somebody does not strike.</summary>
    [Fact]
    public void The_finger_on_the_key_strikes_on_as_soon_as_it_may()
    {
        Begin(eWorldType.HuntingField, SaltFlats);
        var crab = Put(1.8f);
        // Pressed once and released only near the end, so the strokes that come back in between
        // need no second press.
        Window.Press(Key.Space);
        Frames(60);
        Assert.True(StrikesWithin(60));
        Global.UIManager.OnNetworkCommunicationProgress(true, false);
        Frames(2);
        Global.UIManager.OnNetworkCommunicationProgress(false, false);
        Frames(60);
        Assert.True(StrikesWithin(60));
        Player.PlayerController!.IsEnableInput = false;
        // These frames let a stroke that has already begun run out, so that it is not taken for a
        // new one by the next check.
        Frames(60);
        Assert.False(StrikesWithin(60));
        Player.PlayerController.IsEnableInput = true;
        Frames(60);
        Assert.True(StrikesWithin(60));
        Window.Release(Key.Space);
        Frames(60);
        Assert.False(StrikesWithin(60));

        // Plays the given frames itself and tells whether the crab's damage changed from beginning
        // to end.
        bool StrikesWithin(int frames)
        {
            var last = crab.Battle.oldDamage;
            Frames(frames);
            return crab.Battle.oldDamage != last;
        }
    }

    [Fact]
    public void Who_has_his_finger_on_the_button_strikes_nobody_while_somebody_speaks()
    {
        const int Chandler = 1005;
        Begin(eWorldType.HuntingField, SaltFlats);
        var crab = Put(1.8f);
        ((PlayerController)Player.PlayerController!).OnPressAttackAButton();
        Frames(60);
        // A hit before the conversation shows that the button works; without it the comparison at
        // the end could hold between two nulls.
        Assert.NotNull(crab.Battle.oldDamage);
        Global.QuestManager.OpenConversationBox(Chandler, null);
        Frames(60);
        var last = crab.Battle.oldDamage;
        Frames(120);
        Assert.Equal(last, crab.Battle.oldDamage);
    }

    /// <summary>He lowers his weapon for it.</summary>
    [Fact]
    public void Who_has_spoken_to_somebody_beside_him_strikes_at_once()
    {
        const int Chandler = 1005;
        Begin(eWorldType.HuntingField, SaltFlats);
        var chandler = Meadow.PersonOf(Chandler, new Vector3(0, 0, 2));
        chandler.networkSceneID = Chandler;
        Meadow.Enter<NonPlayer>(chandler);
        Global.QuestManager.OpenConversationBox(Chandler, null);
        Frames(60);
        var box = Global.UIManager.GetUI<UIConversationBox>()!;
        Assert.NotNull(box.Partner);
        box.OnComplete();
        // The crab enters only after the conversation is completed, so its damage can come from
        // nothing earlier.
        var crab = Put(1.8f);
        Frames(5);
        Hold(Key.Space, 40);
        Assert.NotNull(crab.Battle.oldDamage);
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
        // The same short press as before now strikes, which shows that the first one was used up
        // by the announcement and was not merely too short.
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
        // The guardian's row leads to the row of its form, whose attack numbers are the expected
        // chain in order.
        var form = TBL.GuardianTransform.GuardianTransform.Map_[TBL.Guardian.Guardian.Map_[guardian].GuardianTransformID];
        // Compares as many hits as the form has attacks; fewer hits within the 320 frames fail the
        // test.
        Assert.Equal(form.AttackID, hits.Take(form.AttackID.Length));
    }

    private Monster Put(float ahead) => Meadow.Enter<Monster>(Meadow.MonsterOf(TideCrab, new Vector3(0, 0, ahead)));
}
