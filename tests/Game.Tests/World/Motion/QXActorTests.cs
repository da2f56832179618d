/*
 * Checks how QXActor plays, queues and blends animation states and whom it tells. The constructor
 * gives one model an animator and the actor; tests start states through SetAnimatoion or Play and
 * let frames pass. Callbacks write to _told, so the order of events can be compared.
 */
namespace Game.Tests.World.Motion;

public sealed class QXActorTests : GameHost
{
    private static readonly int s_idle = TextHash.Of("Idle");
    private static readonly int s_skill = TextHash.Of("Skill");

    private readonly QXActor _actor;
    private readonly Animator _animator;
    private readonly List<string> _told = [];

    public QXActorTests()
    {
        var model = new SceneObject("Guardian");
        _animator = model.AddComponent<Animator>();
        // Rest comes first, so the animator begins in a state the actor was never asked to play.
        _animator.Controller = Puppet.Controller([], Puppet.Clip("Rest", 1), Puppet.Clip("Idle", 1, loop: true), Puppet.Clip("Skill", 1));
        _actor = model.AddComponent<QXActor>();
    }

    [Fact]
    public void AWaitingStateFadesInAsTheOneBeforeEnds()
    {
        // A queued state waits for the one before it to end. Nothing was played, so it does not
        // start even after 90 frames.
        Queue(s_skill);
        Frames(90);
        Assert.Equal(0, _actor.PlayStateHash);

        // Drops the Skill queued above; otherwise it would wait behind Idle along with the new
        // one.
        _actor.SetAnimatoion(s_idle, QXActor.AnimationBlendType.ClearQueueBlend, 0, null, null);
        _actor.SetAnimatoion(s_idle, QXActor.AnimationBlendType.Play, 0, null, () => _told.Add("idle ends"));
        Queue(s_skill);
        while (_actor.PlayStateHash == s_idle)
        {
            Assert.Empty(_told);
            Host.Tick();
        }
        Assert.Equal(["idle ends", "skill starts"], _told);
        // The blend of 0.2 begins that long before Idle's one second is over, near 0.8. The
        // animator still reports Idle as current at this moment.
        Assert.InRange(_animator.CurrentState().NormalizedTime, 0.75f, 0.85f);
    }

    [Fact]
    public void ListenersHearOfTheChangesThatConcernThem()
    {
        // Zeros stand for any state, while the listener below hears only a change from Idle to
        // Skill.
        _actor.AddOnChangeAnimationEvent((now, _, _) => _told.Add(now == s_idle ? "any: idle" : "any: skill"), 0, 0);
        _actor.AddOnChangeAnimationEvent((_, _, blend) => _told.Add($"skill by {blend}"), s_skill, s_idle);
        _actor.Play(s_idle, blend: false, 0);
        // Playing the state that already runs is no change, so nobody is told a second time.
        _actor.Play(s_idle, blend: false, 0);
        _actor.Play(s_skill, blend: true, 0.1f);
        Assert.Equal(["any: idle", "any: skill", "skill by Blend"], _told);
    }

    [Fact]
    public void AHeldActorWaitsWithAllThatFollows()
    {
        _actor.SetAnimatoion(s_idle, QXActor.AnimationBlendType.Play, 0, null, null);
        Queue(s_skill);
        _actor.SetEnable(false);
        // Two seconds, twice the length of Idle: had the actor not been held, the queued Skill
        // would have started.
        Frames(120);
        Assert.Equal(s_idle, _actor.PlayStateHash);
        _actor.SetEnable(true);
        Frames(120);
        Assert.Equal(s_skill, _actor.PlayStateHash);
    }

    private void Queue(int state) =>
        _actor.SetAnimatoion(state, QXActor.AnimationBlendType.AddQueueBlend, 0.2f, () => _told.Add("skill starts"), null);
}
