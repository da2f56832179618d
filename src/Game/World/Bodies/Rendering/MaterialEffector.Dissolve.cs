/*
 * Runs two timed effects over all materials of a part: death, which dissolves it after a delay,
 * and fade-in, which plays the same pattern backwards. Each is a routine that calls BeginDissolve,
 * then Dissolve once a frame with a share between 0 and 1, then EndDissolve. Its routine field is
 * set while it runs and null otherwise, which is how Stop knows whether there is anything to undo.
 */
using System.Collections;
using System.Numerics;

namespace Game;

// Burns a part away, or lets it appear, along a cut-out pattern.
public partial class MaterialEffector
{
    private const float deathEffectDelay = 3;
    private const float deathEffectDuration = 2;
    private const float deathEffectMaxShrink = 10;
    private const float FadeInDuration = 0.3f;

    private static readonly PropertyId ShrinkID = "_Shrink";
    private static readonly PropertyId s_dissolve = "_Dissolve", s_cutout = "_DissolveCutoutTex", s_burn = "_DissolveColor";
    private static readonly PropertyId s_burnIntensity = "_DissolveColorIntensity", s_burnThickness = "_DissolveColorThickness";

    /// <summary>
    /// Static, so all effectors use one texture; BeginDissolve loads it when it is missing or gone.
    /// </summary>
    private static Texture? deathEffectCutoutTex;

    private Routine? deathEffectCorooutine;
    private Routine? fadeInCoroutine;

    /// <summary>
    /// The shrink that a part goes back to when a dissolve ends; 0 when there is no live source for
    /// it.
    /// </summary>
    private float RestingShrink => _shrinkofCharacter.Live()?.Effective ?? 0;

    /// <summary>Lets the part burn away after a while.</summary>
    public void StartDeathEffect()
    {
        StopDeathEffect();
        deathEffectCorooutine = StartRoutine(Die());
    }

    public void StopDeathEffect() => Stop(ref deathEffectCorooutine);

    /// <summary>Lets the part appear out of sparks.</summary>
    public void StartFadeIn()
    {
        StopFadeIn();
        fadeInCoroutine = StartRoutine(Appear());
    }

    public void StopFadeIn() => Stop(ref fadeInCoroutine);

    private IEnumerator Die()
    {
        yield return Wait.Seconds(deathEffectDelay);
        BeginDissolve(new Color(1, 0, 0), thickness: 0.1f);
        for (var t = 0f; t < deathEffectDuration; t += Clock.Delta)
        {
            // One second in, the share is 0.5 and the shrink 5.
            Dissolve(t / deathEffectDuration);
            yield return null;
        }
        EndDissolve();
        deathEffectCorooutine = null;
    }

    private IEnumerator Appear()
    {
        BeginDissolve(new Color(1, 235 / 255f, 4 / 255f), thickness: 0.5f);
        for (var elapsed = 0f; elapsed < FadeInDuration; elapsed += Clock.Delta)
        {
            // Falls from 1 towards 0: after 0.075 seconds the share is 0.75 and the shrink 7.5.
            Dissolve(1 - elapsed / FadeInDuration);
            yield return null;
        }
        EndDissolve();
        fadeInCoroutine = null;
    }

    /// <summary>
    /// A routine stopped midway doesn't reach its own EndDissolve, so it is called here. When the
    /// field is null the materials stay untouched.
    /// </summary>
    private void Stop(ref Routine? dissolve)
    {
        if (dissolve is null) return;
        dissolve.Stop();
        dissolve = null;
        EndDissolve();
    }

    private void BeginDissolve(Color burn, float thickness)
    {
        deathEffectCutoutTex = deathEffectCutoutTex.Live() ?? Assets.Load<Texture>("LookUpTables/Death_Cutout");
        // The pattern is tiled four times each way below, which needs a texture that repeats.
        if (deathEffectCutoutTex) deathEffectCutoutTex.Repeats = true;
        if (Renderer) Renderer.CastsShadows = false;
        foreach (var material in Materials)
        {
            if (!material) continue;
            material.SetKeyword("DISSOLVE_ON", true);
            // One blend keyword goes on and the other off, so that only the additive one is in
            // force.
            material.SetKeyword("DISSOLVE_COLOR_BLEND_ADDITIVE", true);
            material.SetKeyword("DISSOLVE_COLOR_BLEND_MULTIPLY", false);
            material.Set(s_cutout, deathEffectCutoutTex);
            material.SetTiling(s_cutout, new Vector2(4));
            material.Set(s_burn, burn);
            material.Set(s_burnIntensity, 4);
            material.Set(s_burnThickness, thickness);
        }
    }

    /// <summary>
    /// Drives cut-out and shrink together, so that share 1 means the full shrink of 10.
    /// </summary>
    private void Dissolve(float share)
    {
        foreach (var material in Materials)
            if (material) material.Set(s_dissolve, share);
        Shrink(share * deathEffectMaxShrink);
    }

    private void EndDissolve()
    {
        if (Renderer) Renderer.CastsShadows = true;
        foreach (var material in Materials)
            if (material) material.SetKeyword("DISSOLVE_ON", false);
        // Dissolve has overwritten the shrink, so the resting value must be put back.
        Shrink(RestingShrink);
    }

    private void Shrink(float value)
    {
        foreach (var material in Materials)
            if (material) material.Set(ShrinkID, value);
    }
}
