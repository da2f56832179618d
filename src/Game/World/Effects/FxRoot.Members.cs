namespace Game;

public partial class FxRoot
{
    /// <summary>Seconds that the present play lasts.</summary>
    public float _lifeTime;
    public bool isInfiniteLoop;

    /// <summary>Lets the particles die out before the pool takes the effect back.</summary>
    public bool smoothDestroy;

    public void StopParticleSystem(bool clear) => Unbuilt.Tell();

    public bool IsAllParticleSystemCleared() => true;
}
