namespace Game;

/// <summary>What the character wears and carries.</summary>
public partial class UIInventoryEquipPage : UIScene
{
    public void RefreshInventory(bool isReset) => Unbuilt.Tell();

    /// <summary>The tab in front, as the dots know it.</summary>
    public GameNotificationManager.GameNotificationInvenTabType GetOpenTabType() => Unbuilt.Answer(GameNotificationManager.GameNotificationInvenTabType.None);

    /// <summary>Shows what has changed against the earlier values of the worn items.</summary>
    public void ChangeStat(float[] preEquipItemOptValue) => Unbuilt.Tell();
}
