using System.Runtime.CompilerServices;

namespace Game;

/// <summary>Tells once of each member that is called before its feature exists.</summary>
internal static class Unbuilt
{
    private static readonly HashSet<(string, string)> s_told = [];

    public static void Tell([CallerFilePath] string file = "", [CallerMemberName] string member = "")
    {
        if (s_told.Add((file, member))) Log.Warning($"{Path.GetFileName(file).Split('.')[0]}.{member} does nothing yet.");
    }
}
