/*
 * Counts the plays of a system that does not loop and starts it again each time its duration has
 * passed, until LoopCount is reached. OnFrame does nothing until Begin has waited out the delay
 * and accepted the settings.
 */
using System.Collections;

namespace Game;

/// <summary>Plays particles that do not loop a few times in a row.</summary>
[Waiting("For effects; none needs it yet.")]
public sealed partial class ParticleSystemLimitLoop : BaseParticleSystem
{
    public int LoopCount;

    private int loopCurCount;
    private float loopTime;

    protected override IEnumerator Begin()
    {
        yield return base.Begin();
        if (ps == null) yield break;
        if (LoopCount < 1) GiveUp("ParticleSystemLimitLoop - Loop Count 0이면 ParticleSystemLimitLoop 컴포넌트는 동작하지 않습니다.");
        else if (ps.Loops) GiveUp("ParticleSystemLimitLoop - Loop Count 1 이상이면 Particle Sytem 컴포넌트 Looping을 False해야 합니다.");
        else
        {
            // The first play is counted without a call of Play, so a LoopCount of 3 leads to two
            // calls.
            loopCurCount++;
            startDone = true;
        }
    }

    protected override void OnFrame()
    {
        if (!startDone || ps == null) return;
        loopTime += Clock.Delta;
        if (ps.Duration > loopTime || loopCurCount >= LoopCount) return;
        loopCurCount++;
        ps.Play();
        loopTime = 0;
    }
}
