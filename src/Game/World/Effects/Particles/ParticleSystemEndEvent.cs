/*
 * Gathers the particle systems of the object and its children when enabled, checks them each
 * frame, and switches off or destroys the object, as the two flags say, once none is alive.
 */
namespace Game;

/// <summary>Ends its object as soon as none of its particles live.</summary>
[Waiting("For effects; none needs it yet.")]
public sealed partial class ParticleSystemEndEvent : Component
{
    public bool autoDiable = true;
    public bool autoDestroy;

    private readonly List<Particles> particles = [];

    protected override void OnEnabled() => Owner.GetComponentsInChildren(particles);

    protected override void OnFrame()
    {
        // A destroyed system counts as finished, and an empty list ends the object at once.
        foreach (var system in particles)
            if (system.Live() is { Alive: true }) return;
        End();
    }

    protected override void OnDisabled()
    {
        particles.Clear();
        End();
    }

    private void End()
    {
        if (autoDiable) Owner.SetActive(false);
        if (autoDestroy) EngineObject.Destroy(Owner);
    }
}
