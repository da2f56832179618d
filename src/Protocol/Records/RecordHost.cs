using DB.game;
using TBL.ItemTable;

namespace DB;

/// <summary>What the rules of records ask of the program that runs them. The game fills it at its start.</summary>
public static class RecordHost
{
    /// <summary>The records of the character in play.</summary>
    public static PCTables Player { get; set; } = PCTables.Create();

    /// <summary>The time of the servers.</summary>
    public static Func<DateTime> Now { get; set; } = () => DateTime.UtcNow;

    /// <summary>Tells the player something: opens the message popup of an id.</summary>
    public static Action<int> OpenMessagePopup { get; set; } = _ => { };

    /// <summary>Describes an item to the player.</summary>
    public static Func<Item, string> ItemDescription { get; set; } = _ => "";
}
