/*
 * Runs the random player from the command line, either for hours or for one known list of presses.
 * In play, it starts further processes of itself, plays in its own process meanwhile, and waits
 * for the others at the end. Each turn of the loop takes one seed, plays it, and hands new
 * findings to the report and the shortener. The exit code is 0 after play whatever was found;
 * again gives 0 or 1, and other arguments give 2.
 */
using System.Diagnostics;
using System.Globalization;
using Game.Tests.Wandering;

const string Usage = """
    Wanderer.Tests play [HOURS [PROCESSES [SEED]]]    plays from one beginning after the other, and lists what it finds in artifacts/wanderer.txt
    Wanderer.Tests again BEGINNING SEED 'PRESSES'     does the same again, and tells what is wrong then
    """;
// Seeds lie this far apart so that processes do not repeat each other: from a first seed of 5,
// three processes begin at 5, 100005 and 200005.
const int Stretches = 20, SeedsOfProcess = 100_000;

switch (args)
{
    case ["play", .. var rest]:
        var numbers = Array.ConvertAll(rest, static text => double.Parse(text, CultureInfo.InvariantCulture));
        // Arguments left out count as 0, which means one hour, no further process and seed 0.
        var (hours, processes, first) = (numbers.ElementAtOrDefault(0), (int)numbers.ElementAtOrDefault(1), (int)numbers.ElementAtOrDefault(2));
        // A process has room for one game.
        var others = Enumerable.Range(1, Math.Max(0, processes - 1)).Select(i => Process.Start(Environment.ProcessPath!, ["play", $"{hours}", "1", $"{first + i * SeedsOfProcess}"])).ToArray();
        Play(TimeSpan.FromHours(hours == 0 ? 1 : hours), first);
        foreach (var other in others) other.WaitForExit();
        return 0;
    case ["again", { } beginning, { } seed, { } presses]:
        using (var player = new Wanderer(Beginnings.Find(beginning), int.Parse(seed, CultureInfo.InvariantCulture)))
        {
            var wrong = player.Repeat(Press.ReadAll(presses));
            Console.WriteLine(wrong.Count == 0 ? "All is well." : string.Join('\n', wrong));
            return wrong.Count == 0 ? 0 : 1;
        }
    default:
        Console.WriteLine(Usage);
        return 2;
}

static void Play(TimeSpan time, int seed)
{
    var report = new Report(Path.Combine(AppContext.BaseDirectory, "../../../wanderer.txt"));
    var count = 0;
    for (var watch = Stopwatch.StartNew(); watch.Elapsed < time; seed++)
    {
        var beginning = Beginnings.All[seed % Beginnings.All.Length];
        List<Finding> findings;
        // This game has to be disposed of before the shortener runs, since that starts games of
        // its own in the same process.
        using (var player = new Wanderer(beginning, seed))
        {
            findings = player.Play(Stretches);
            count += player.Count;
        }
        foreach (var finding in findings) Console.WriteLine($"  {finding.Kind}");
        Console.WriteLine($"{watch.Elapsed:h\\:mm\\:ss} {beginning.Name} {seed}: {findings.Count} findings, {count} presses so far");
        // A finding is listed in full first and shortened only when its kind is new, since each
        // try at shortening plays again.
        foreach (var finding in findings)
            if (report.Add(finding)) report.Replace(finding, Shortener.Shorten(finding));
    }
}
