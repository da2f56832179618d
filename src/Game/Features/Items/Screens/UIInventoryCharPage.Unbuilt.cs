using DB.game;

namespace Game;

/// <summary>A character, what it wears, and its values.</summary>
public partial class UIInventoryCharPage : UIWidget
{
    /// <summary>Whose character it is.</summary>
    public PCTables? InventoryCharacterTables { get; protected set; }

    /// <param name="data">None for the player's own.</param>
    public virtual void SetCharacterData(PCTables? data) => Unbuilt.Tell();

    /// <summary>Tells about a worn item.</summary>
    public virtual void OpenDetailInfo(ItemSlot slot) => Unbuilt.Tell();

    /// <summary>Shows what has changed against the earlier values of the worn items.</summary>
    public void ChangeStat(float[] preEquipItemOptValue) => Unbuilt.Tell();

    /// <summary>Forgets what was worn, so that the next character's items appear without a sparkle.</summary>
    public void ClearSlotDatas() => Unbuilt.Tell();

    public void SetGuildData(string guild_name, int guild_mark) => Unbuilt.Tell();

    public void RefreshTitle() => Unbuilt.Tell();

    /// <summary>The details of a worn item were closed.</summary>
    public void ReleaseSlot() => Unbuilt.Tell();
}
