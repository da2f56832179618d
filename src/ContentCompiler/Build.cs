using System.Reflection;

namespace ContentCompiler;

/// <summary>Compiles a content folder into a store folder; only what changed since the last time is compiled.</summary>
public static class Build
{
    /// <summary>Returns all problems in order of files and lines. What compiled is saved whatever went wrong elsewhere.</summary>
    public static IReadOnlyList<Problem> Run(string contentFolder, string storeFolder) => Run(contentFolder, storeFolder, ProgramVersion.Current);

    internal static IReadOnlyList<Problem> Run(string contentFolder, string storeFolder, ProgramVersion program)
    {
        Directory.CreateDirectory(storeFolder);
        var digests = new SourceDigests(storeFolder);
        var folder = new ContentFolder(contentFolder, digests);
        var store = new ContentStore(storeFolder, program);
        var problems = new List<Problem>();

        var jobs = SideBySide.Make(Plan(folder, problems).Where(job => !store.Holds(job, folder)), job => job.Run(store.KeptBy(job)));
        store.Save(jobs);
        problems.AddRange(jobs.SelectMany(job => job.Problems));
        problems.AddRange(store.Finish());
        digests.Save();
        // Several jobs may stumble over the same line.
        return [.. problems.Distinct().OrderBy(problem => problem.File, StringComparer.Ordinal).ThenBy(problem => problem.Line)];
    }

    private static IEnumerable<ContentJob> Plan(ContentFolder folder, List<Problem> problems)
    {
        var steps = FindSteps();
        foreach (var kind in folder.Files.GroupBy(file => steps.FirstOrDefault(step => file.Path.EndsWith(step.Ending, StringComparison.OrdinalIgnoreCase)).Step))
        {
            if (kind.Key is { } step)
                foreach (var job in step.Plan(folder, kind)) yield return job;
            else
                problems.AddRange(kind.Select(file => new Problem(file.Path, 0, false, "No step compiles files of this kind.")));
        }
    }

    /// <summary>The longest endings first, so that ".model.xml" goes before ".xml".</summary>
    private static (string Ending, ContentStep Step)[] FindSteps() =>
    [
        .. from type in typeof(Build).Assembly.GetTypes()
        let endings = type.GetCustomAttributes<ContentStepAttribute>().Select(attribute => attribute.Ending).ToArray()
        where endings.Length > 0
        let step = (ContentStep)Activator.CreateInstance(type)!
        from ending in endings
        orderby ending.Length descending
        select (ending, step),
    ];
}
