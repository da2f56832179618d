namespace Game;

public partial class FxRoot
{
    /// <summary>Seconds that the present play lasts.</summary>
    public float _lifeTime;
    public bool isInfiniteLoop;

    /// <summary>Lets the particles die out before the pool takes the effect back.</summary>
    public bool smoothDestroy;

    /// <summary>Tells the effect's parts who made it.</summary>
    public void SetFxCaster(SceneObject goCaster) => Unbuilt.Tell();

    /// <summary>Gives the present play its whole time again.</summary>
    public void ResetAge() => Unbuilt.Tell();

    public void Play() => Unbuilt.Tell();

    public void Stop() => Unbuilt.Tell();
}
