namespace Game;

public partial class Guardian
{
    public QXActorAnimEvent? actorAnim;

    /// <summary>Shows a new level and new enchantments.</summary>
    public void UpdateInfo(int _level, byte[] _enchantLevels) => Unbuilt.Tell();
}
