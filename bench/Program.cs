using System.Diagnostics;
using System.Reflection;
using Bench;
using Play.Driver;

RunningGame.DrawsAll = true;
var subjects = Assembly.GetExecutingAssembly().GetTypes()
    .Select(type => (type, name: type.GetCustomAttribute<BenchAttribute>()?.Name))
    .Where(subject => subject.name != null && (args.Length == 0 || args.Contains(subject.name)))
    .OrderBy(subject => subject.name, StringComparer.Ordinal)
    .ToArray();
if (subjects.Length == 0)
{
    Console.Error.WriteLine("No benchmark has this name.");
    return 1;
}

if (subjects is [var only])
{
    var report = new Report();
    report.Section(only.name!);
    only.type.GetMethod("Run")!.Invoke(null, [report]);
    // A part answers the subject that has started it, not the report.
    return report.HasMeasured || Apart.Part != null ? 0 : 1;
}

// Each in a process of its own, so that no figure holds the memory or the warm code of another subject.
var failures = 0;
foreach (var (_, name) in subjects)
{
    using var process = Process.Start(Environment.ProcessPath!, [name!]);
    process.WaitForExit();
    if (process.ExitCode != 0) failures++;
    Console.WriteLine();
}
return failures;
