/*
 * Writes curve values into the particles' material, read at the share of the maximum start
 * lifetime that has gone by. Begin first waits for the delay, takes lifetime and material and
 * looks the properties up; startDone then lets OnFrame write.
 */
using System.Collections;

namespace Game;

/// <summary>Drives properties of the particles' material, over and over, along the life of a particle.</summary>
[Waiting("For effects; none needs it yet.")]
public sealed partial class ShaderPropertyControl : BaseParticleSystem
{
    public List<ShaderPropertyData> list = [];

    private Material? material;
    private float lifeTime;
    private float time;

    protected override IEnumerator Begin()
    {
        yield return base.Begin();
        if (ps == null) yield break;
        lifeTime = ps.StartLifetime.Max;
        material = ps.Material;
        if (material == null || material.Name.Contains("Default-Material"))
        {
            GiveUp("ShaderPropertyControl - ParticleSystem 컴포넌트에 머티리얼이 링크 되지 않았습니다.");
            yield break;
        }
        foreach (var property in list) property.Init();
        startDone = true;
    }

    protected override void OnEnabled() => time = 0;

    protected override void OnFrame()
    {
        if (!startDone || material == null) return;
        time += Clock.Delta;
        // A lifetime of 0 gives a share of 1, which avoids the division and keeps the curves at
        // their end.
        var share = lifeTime > 0 ? time / lifeTime : 1;
        foreach (var property in list) material.Set(property.PropertyID, property.animCurve.At(share));
        // Starting over comes after the writing, so the end of the curves is still shown.
        if (share >= 1) time = 0;
    }

    protected override void OnDestroyed() => EngineObject.Destroy(material);
}
