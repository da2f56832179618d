namespace Game;

/// <summary>The developer console.</summary>
public static class RTConsole
{
    public static void Execute(string command) => Unbuilt.Tell();
}
