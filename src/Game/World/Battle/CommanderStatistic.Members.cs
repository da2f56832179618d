namespace Game;

/// <summary>Counts what a character does in a battle.</summary>
public partial class CommanderStatistic : Component;
