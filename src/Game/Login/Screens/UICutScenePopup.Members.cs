namespace Game;

/// <summary>What the player is told after a cut scene.</summary>
public partial class UICutScenePopup : UIWidget
{
    public void Init(int id) => Unbuilt.Tell();
}
