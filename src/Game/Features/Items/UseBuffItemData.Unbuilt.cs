namespace Game;

/// <summary>A quick place for a potion.</summary>
public partial class UseBuffItemData
{
    /// <summary>The potion is drunk anew whenever its effect ends.</summary>
    public bool IsAuto { get; set; }
}
