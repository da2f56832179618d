namespace Game;

public partial class FxRoot : Component
{
    /// <summary>Seconds that the present play lasts.</summary>
    public float _lifeTime;
    public bool isInfiniteLoop;

    /// <summary>Lets the particles die out before the pool takes the effect back.</summary>
    public bool smoothDestroy;

    public void StopParticleSystem(bool clear)
    {
        foreach (var particles in Owner.GetComponentsInChildren<Particles>()) particles.Stop(clear, withChildren: false);
    }

    public bool IsAllParticleSystemCleared() => Owner.GetComponentsInChildren<Particles>().TrueForAll(particles => particles.Count == 0);

    /// <summary>Tells the effect's parts who made it.</summary>
    public void SetFxCaster(SceneObject goCaster) => Unbuilt.Tell();

    /// <summary>Gives the present play its whole time again.</summary>
    public void ResetAge() => Unbuilt.Tell();

    public void Play() => Unbuilt.Tell();

    public void Stop() => Unbuilt.Tell();
}
