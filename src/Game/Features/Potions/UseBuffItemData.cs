namespace Game;

/// <summary>What a quick place for buff potions holds.</summary>
public sealed class UseBuffItemData(BuffItemData buffItem)
{
    public BuffItemData BuffItem { get; set; } = buffItem;

    /// <summary>The potion is drunk anew whenever its effect has ended.</summary>
    public bool IsAuto { get; set; }
}
