using RTC.Core;
using RTC.Core.Extension;

namespace Game;

/// <summary>The type of lines with which the game's commands answer.</summary>
public static class ConsoleLogTypes
{
    public const string None = "None";

    public static void LogType(RTConsole console, string type, string title) => console.Log(type, title, "");
}
