using System.Reflection;
using Bench;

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

var report = new Report();
foreach (var (type, name) in subjects)
{
    report.Section(name!);
    type.GetMethod("Run")!.Invoke(null, [report]);
}
return 0;
