using System.Runtime.CompilerServices;

namespace Game;

/// <summary>Tells once of each member that is called before its feature exists.</summary>
internal static class Unbuilt
{
    private static readonly HashSet<string> s_told = [];

    public static void Tell([CallerFilePath] string file = "", [CallerMemberName] string member = "")
    {
        var name = $"{Path.GetFileName(file).Split('.')[0]}.{member}";
        if (s_told.Add(name)) Log.Warning($"{name} does nothing yet.");
    }
}
