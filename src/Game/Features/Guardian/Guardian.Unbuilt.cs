namespace Game;

/// <summary>The guardian that walks beside a player.</summary>
public partial class Guardian : Component
{
    /// <summary>Lets the guardian go.</summary>
    /// <param name="disappear">It says goodbye first.</param>
    public void Release(bool disappear) => Unbuilt.Tell();

    public QXActorAnimEvent? actorAnim;

    /// <summary>Shows a new level and new enchantments.</summary>
    public void UpdateInfo(int _level, byte[] _enchantLevels) => Unbuilt.Tell();
}
