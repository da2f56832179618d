namespace Game;

public partial class BattleGameManager
{
    /// <summary>Has the camera look at somebody, while the player only watches.</summary>
    public void CameraTarget(Commander target) => Unbuilt.Tell();
}
