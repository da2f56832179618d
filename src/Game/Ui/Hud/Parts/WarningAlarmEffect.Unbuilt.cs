namespace Game;

/// <summary>Warns the player whose character is close to falling.</summary>
[Authored]
public partial class WarningAlarmEffect
{
    public void Init(Transform parent) => Unbuilt.Tell();

    /// <param name="hpRatio">0 to 1.</param>
    public void Update(float hpRatio) => Unbuilt.Tell();
}
