namespace TBL;

/// <summary>What the rules of table rows ask of the program that runs them. The game fills it at its start.</summary>
public static class TableHost
{
    public static Action<string> Warn { get; set; } = _ => { };
}
