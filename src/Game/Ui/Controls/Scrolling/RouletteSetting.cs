namespace Game;

/// <summary>How the roulette of the guardians turns and comes to rest.</summary>
public sealed partial class RouletteSetting : DataAsset
{
    /// <summary>The least way of a spin.</summary>
    public float totalHeight = 10000;
    public float itemHeight = 100;
    public float speedPerSceond = 800;

    /// <summary>One of them is drawn for each spin.</summary>
    public List<DecelerationSetting> settings = [];

    /// <summary>The last part of a spin.</summary>
    [Authored]
    public sealed partial class DecelerationSetting
    {
        public Curve animCurve = Curve.Linear;
        public float remainHeight;
        public float duration;
    }
}
