using System.Collections;

namespace Game;

/// <summary>Base of what acts on the particles of its own object once their delay is over.</summary>
public abstract partial class BaseParticleSystem : Component
{
    protected Particles? ps;

    /// <summary>Everything is ready for the frames to come.</summary>
    protected bool startDone;

    protected override void OnStarted() => StartRoutine(Begin());

    /// <summary>Waits for the particles' delay. Without particles the object is switched off, which ends the routine.</summary>
    protected virtual IEnumerator Begin()
    {
        ps = GetComponent<Particles>();
        if (ps == null) GiveUp("ParticleSystem 컴포넌트가 존재 하지 않습니다.");
        else if (ps.StartDelay is { Kind: VaryingKind.Constant, Max: > 0 and var delay }) yield return Wait.Seconds(delay);
    }

    protected void GiveUp(string reason)
    {
        Log.Error(reason);
        Owner.SetActive(false);
    }
}
