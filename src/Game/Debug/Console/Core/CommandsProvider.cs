/*
 * Searches classes by reflection for static methods marked with CommandAttribute and builds the
 * table from which RTConsole looks commands up. GetCommands walks the types and lets Name settle a
 * free key for each method before it is added. Nothing is kept between calls, so names are made
 * unique only within one call; RTConsole settles clashes with the built-in ones.
 */
using System.Reflection;
using RTC.Base;
using RTC.Core.Extension;

namespace RTC.Core;

/// <summary>Finds the commands of classes.</summary>
public static class CommandsProvider
{
    private const string Title = "Commands provider";
    private const BindingFlags Own = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>The commands by their names, in the order of their declaration; names given twice are made different.</summary>
    public static Dictionary<string, CommandInfo> GetCommands(RTConsole console, IEnumerable<Type> types)
    {
        var commands = new Dictionary<string, CommandInfo>();
        foreach (var (type, method) in types.Distinct().SelectMany(type => type.GetMethods(Own), ValueTuple.Create))
        {
            if (method.GetCustomAttribute<CommandAttribute>() is not { } about) continue;
            var alias = Name(console, commands, type, method, about);
            // Only a public overload without parameters is found; a name that matches none gives
            // null, and picking the command then calls nothing.
            var picked = string.IsNullOrEmpty(about.SelectedCommandCallbackName) ? null : type.GetMethod(about.SelectedCommandCallbackName, []);
            commands.Add(alias, new CommandInfo(alias, about.Usage, about.Description, method, picked));
        }
        return commands;
    }

    private static string Name(RTConsole console, Dictionary<string, CommandInfo> taken, Type type, MethodInfo method, CommandAttribute about)
    {
        var name = about.Alias?.Trim();
        if (string.IsNullOrEmpty(name))
        {
            name = $"{type.Name}.{method.Name}";
            console.LogInternal(LogTypes.Warning, Title, $"Unnamed command!{Environment.NewLine}Generated alias: {name}");
        }
        if (!taken.ContainsKey(name)) return name;

        // An alias used just as written gets the short class name in front, a trimmed or generated
        // one the full name. A second unnamed overload of Bar in N.Foo finds Foo.Bar taken and
        // becomes N.Foo.Bar, a third N.Foo.Bar2.
        var owner = about.Alias == name ? type.Name : type.FullName;
        var free = $"{owner}.{method.Name}";
        for (var i = 2; taken.ContainsKey(free); i++) free = $"{owner}.{method.Name}{i}";
        console.LogInternal(LogTypes.Warning, Title, $"{name} is already defined and has been replaced with {free}");
        return free;
    }
}
