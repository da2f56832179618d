namespace Game;

/// <summary>Stands in for somebody who acts on a stage while its place is active.</summary>
public abstract partial class StagePresenter : Component
{
    private const float FadeSeconds = 0.2f;

    protected ActorObject? Actor { get; private set; }

    /// <param name="mark">Where the movement begins; none for where the last one ended.</param>
    public virtual void Play(string state, Transform? mark = null)
    {
        if (Actor == null) return;
        if (mark) Actor.Transform.SetPositionAndRotation(mark.Position, mark.WorldRotation);
        Actor._animationModule.Live()?.BaseAnimator.Live()?.FadeInSeconds(TextHash.Of(state), mark ? 0 : FadeSeconds, normalizedTime: 0);
    }

    protected abstract ActorObject? Enter();

    protected override void OnEnabled()
    {
        Actor = Enter();
        if (Actor == null) return;
        Actor.Transform.SetParent(Transform, keepWorld: false);
        StageActor.Return(Actor);
    }

    protected override void OnDisabled()
    {
        if (Actor) Global.ObjectManager.Destroy(Actor, true);
        Actor = null;
    }
}
