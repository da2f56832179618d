namespace Game;

/// <summary>Tells somebody who has died how to grow stronger.</summary>
public partial class UICharGrowthPopup : Component
{
    /// <summary>From now on <see cref="Open"/> may show it.</summary>
    public void InitOpen() => Unbuilt.Tell();

    public void Open() => Unbuilt.Tell();
}
