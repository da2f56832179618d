/*
 * Checks the effects that animation events start on a character: how long they live, where they
 * stand and when they are refused. Play builds a Puppet with one event of id 7, and the tests
 * raise it themselves through OnProcessAniEvent, which returns the started effect or null. Effects
 * are pooled instances of one inactive template, so an object may be in use again after its first
 * use has ended.
 */
using System.Numerics;

namespace Game.Tests.World.Motion;

public sealed class AniEventPlayerTests : GameHost
{
    private readonly SceneObject _effect = new("Spark");

    public AniEventPlayerTests()
    {
        _effect.AddComponent<RecycleObject>()._type = RecycleObjectType.SceneObjectInstance;
        _effect.SetActive(false);
        Global.IsInGame = true;
    }

    /// <summary>
    /// The effect goes only if the movement changes and the event ties the two together. Staying in
    /// Idle keeps it, and so does an event without that tie.
    /// </summary>
    [Theory]
    [InlineData(true, false, true)]
    [InlineData(false, true, true)]
    [InlineData(false, false, false)]
    public void AnEffectEndsWithItsMovementWhenItIsToldTo(bool sameMovement, bool livesOut, bool remains)
    {
        var puppet = Play(new AniEvent { eventObject = _effect, destroyWhenAniFinish = !livesOut });
        var spark = puppet.Animation.OnProcessAniEvent(7)!;
        if (!sameMovement) puppet.Animation.PlayAnimState(TextHash.Of("Run"), 0);
        Frames(30);
        Assert.Equal(remains, spark.IsUsing);
    }

    [Fact]
    public void AnEffectThatSomebodyElseUsesByNowIsLeftAlone()
    {
        var puppet = Play(new AniEvent { eventObject = _effect, destroyWhenAniFinish = true });
        var spark = puppet.Animation.OnProcessAniEvent(7)!;
        // Returns the effect to the pool at once, so that the next request gets the very same
        // object. The assertion below makes sure of that, as the test would prove nothing with
        // another one.
        spark.Destroy(isImmediately: true);
        var again = Global.RecycleManager.GetInstance(_effect, parent: null, activate: true);
        Assert.Same(spark, again);
        // The player started this object earlier, but interrupting its movement must not end the
        // use somebody else now makes of it.
        puppet.Animation.InterruptAnimState();
        Assert.True(spark.IsUsing);
    }

    [Fact]
    public void EffectsStandWhereTheEventSays()
    {
        var puppet = Play(new AniEvent { eventObject = _effect, localPosition = new Vector3(0, 0, 2), parentTransformPath = "Arm/Hand", localScale = new Vector3(3) });
        puppet.Body.Transform.Position = new Vector3(10, 0, 0);
        puppet.Body.Transform.EulerAngles = new Vector3(0, 90, 0);
        puppet.Animation.EventObjectScale = new Vector3(0.5f);
        // The named hand hangs elsewhere: it is found all the same.
        new SceneObject("Hand", new SceneObject("Shoulder", puppet.Animator.Transform).Transform).Transform.LocalPosition = new Vector3(0, 1, 0);
        // Needed again because the hand was added after SetUp had already gathered the transforms.
        puppet.Animation.PathToObject();
        var spark = puppet.Animation.OnProcessAniEvent(7)!;
        // The body's turn of 90 degrees takes the offset (0, 0, 2) to (2, 0, 0). With the body at
        // x = 10 and the hand one higher, that makes (12, 1, 0).
        Assert.True(Vector3.Distance(new Vector3(12, 1, 0), spark.TF.Position) < 1e-4f, spark.TF.Position.ToString());
        // The event's scale times the player's: 3 * 0.5 = 1.5.
        Assert.Equal(new Vector3(1.5f), spark.TF.LocalScale);
    }

    [Fact]
    public void RefusedEventsStartNothing()
    {
        // A hit event starts nothing until IsHitting is set. After that one further condition at a
        // time is turned against it, and the check is removed again so that the last refusal comes
        // from CreateEventObjectEnable alone.
        var puppet = Play(new AniEvent { eventObject = _effect, isHitEvent = true });
        Assert.Null(puppet.Animation.OnProcessAniEvent(7));
        puppet.Animation.IsHitting = true;
        Assert.NotNull(puppet.Animation.OnProcessAniEvent(7));
        puppet.Animation.checkAniEvent = _ => false;
        Assert.Null(puppet.Animation.OnProcessAniEvent(7));
        puppet.Animation.checkAniEvent = null;
        puppet.Animation.CreateEventObjectEnable = false;
        Assert.Null(puppet.Animation.OnProcessAniEvent(7));
    }

    /// <summary>
    /// Fills in the fields all tests share. Idle is the first clip and thus the state the puppet
    /// begins in.
    /// </summary>
    private static Puppet Play(AniEvent aniEvent)
    {
        (aniEvent.animationName, aniEvent.eventID, aniEvent.eventFunctionName) = ("Idle", 7, "OnProcessAniEvent");
        // Far into the clip, so that only the tests raise it.
        aniEvent.eventTime = 99;
        return new Puppet(Puppet.Controller([], Puppet.Clip("Idle", 1, loop: true), Puppet.Clip("Run", 1, loop: true)), aniEvent).SetUp();
    }
}
