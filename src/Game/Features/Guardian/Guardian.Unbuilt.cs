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

    /// <summary>What it is doing.</summary>
    public enum GuardianState
    {
        None = 0,
        Appear = 1,
        Disappear = 2,
        Idle = 3,
        Follow = 4,
        Skill = 5,
        LevelUp = 6,
        Failed = 7,
    }
}
