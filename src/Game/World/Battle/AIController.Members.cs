using Game;

namespace AI;

/// <summary>Drives a character without its player.</summary>
public partial class AIController : Component
{
    public void SetAutoControl(eAutoModeType autoMode) => Unbuilt.Tell();
}
