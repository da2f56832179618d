namespace Game;

/// <summary>The root of an effect: plays all its parts together.</summary>
public partial class FxRoot : Component
{
    public void StopParticleSystem(bool clear)
    {
        foreach (var particles in Owner.GetComponentsInChildren<Particles>()) particles.Stop(clear, withChildren: false);
    }

    public bool IsAllParticleSystemCleared() => Owner.GetComponentsInChildren<Particles>().TrueForAll(particles => particles.Count == 0);
}
