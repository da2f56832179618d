namespace Game;

/// <summary>What <see cref="QuickBuffPotionManager"/> knows of the character in play.</summary>
internal sealed class BuffPotionPlaces
{
    /// <summary>What the character carries, by item.</summary>
    public List<BuffItemData> Carried = [];

    /// <summary>None before the page over the world has begun.</summary>
    public UseBuffItemData?[]? Places;
    public readonly List<CoolBuffItemData> Cooling = [];

    /// <summary>Potions of which the server was asked and whose effect has not wholly arrived.</summary>
    public readonly List<int> Awaited = [];

    /// <summary>The row of places is open.</summary>
    public bool IsOpen;

    /// <summary>The page over the world shows the places.</summary>
    public bool IsShown;

    /// <summary>Buffs of the character are being watched.</summary>
    public bool IsWatching;

    public bool IsEditing;

    // What is chosen in the editor.
    public int ChosenPlace = -1;
    public int ChosenItem;

    public Action? Refreshed;
    public Action? PlaceReleased;
    public Action<bool, int, int>? ItemChosen;
}
