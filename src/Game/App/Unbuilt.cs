using System.Runtime.CompilerServices;

namespace Game;

/// <summary>Tells once of each member that is called before its feature exists.</summary>
internal static class Unbuilt
{
    private static readonly HashSet<(string, string)> s_told = [];

    public static void Tell([CallerFilePath] string file = "", [CallerMemberName] string member = "") => Tell(file, member, "does nothing yet");

    /// <summary>For a member that must return something: nobody shall take the made-up answer for a real one.</summary>
    public static T Answer<T>(T answer, [CallerFilePath] string file = "", [CallerMemberName] string member = "")
    {
        Tell(file, member, "has a made-up answer until it is built");
        return answer;
    }

    private static void Tell(string file, string member, string what)
    {
        if (s_told.Add((file, member))) Log.Warning($"{Path.GetFileName(file).Split('.')[0]}.{member} {what}.");
    }
}
