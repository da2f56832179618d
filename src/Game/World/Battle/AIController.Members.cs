using Game;

namespace AI;

/// <summary>Drives a character without its player.</summary>
public partial class AIController : Component
{
    public void SetAutoControl(eAutoModeType autoMode) => Unbuilt.Tell();

    public void ResetTargetCharacter() => Unbuilt.Tell();

    /// <summary>Lets the character act, or keeps it still.</summary>
    public void SetBehavior(bool isOn) => Unbuilt.Tell();
}
