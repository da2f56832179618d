namespace Game;

/// <summary>Lists what a developer can call into the world.</summary>
public partial class UIMonsterSpawnPopup : UIWidget
{
    /// <param name="isMonster">Monsters, or else things.</param>
    public void Init(bool isMonster) => Unbuilt.Tell();
}
