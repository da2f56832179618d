/*
 * Leads one running program from the title through the making of a character into the world, once
 * for each number of threads, and measures the scenes on the way. Look waits for a scene and has
 * Tell measure it at rest and, in the world, turning. ComeBackTo starts the program again with the
 * character moved elsewhere. The words of the command line choose what is measured, but the clicks
 * up to Lantern Quay are made in any case, since later scenes need the character.
 */
using Play.Driver;

namespace Bench.Playing;

/// <summary>
/// What a picture costs a player without a graphics card: the real program, drawn in software by two threads and by all. In the world the
/// camera rests first and then turns, which costs far more. Machines differ: compare with the title of the same run.
/// </summary>
[Bench("scenes")]
internal static class ScenesBench
{
    private const int Pictures = 60;
    /// <summary>
    /// What shows that the world stands; Look also takes it as the mark of a scene in which to turn
    /// the camera.
    /// </summary>
    private const string World = "Stick";
    private const int LanternQuay = 1001, UpperTown = 1002, SaltFlats = 1101, Cinderpines = 1102, Noonrain = 1104, HighShallows = 1105;

    /// <summary>The scenes and numbers of threads that the command line names behind the subject; all of them when it names none.</summary>
    private static readonly string[] s_wanted = [.. Environment.GetCommandLineArgs().SkipWhile(word => word != "scenes").Skip(1)];

    public static void Run(Report report)
    {
        // A number among the words limits the threads, and without one both counts are measured:
        // "scenes rain 2" measures the rain with two threads alone.
        foreach (var threads in (ReadOnlySpan<int>)[2, Environment.ProcessorCount])
            if (!s_wanted.Any(word => int.TryParse(word, out _)) || s_wanted.Contains($"{threads}")) Measure(report, threads);
    }

    /// <summary>
    /// Numbers alone leave every scene wanted. A name of several words has to come as one argument,
    /// such as "open bag".
    /// </summary>
    private static bool IsWanted(string scene) => s_wanted.All(word => int.TryParse(word, out _)) || s_wanted.Contains(scene);

    private static void Measure(Report report, int threads)
    {
        report.Line($"{threads} drawing threads:");
        // Has to be set before the program starts, which takes its environment from here.
        Environment.SetEnvironmentVariable(Programs.DrawingThreads, $"{threads}");
        // Declared before the game and so disposed after it: the service outlasts the program that
        // uses it.
        using var crowd = new Visitors();
        using var game = new RunningGame(options: ["--server", crowd.Address]);
        Look("title", "BtnStart");
        game.Click("Placeholder");
        game.Type(Visitors.Player);
        game.Click("BtnStart");
        game.Click("BtnRight");
        Look("choice of class", "BtnNext");
        game.Click("BtnNext");
        Look("choice of looks", "BtnCreate");
        game.Click("BtnCreate");
        game.WaitUntilItStands("BtnDice");
        game.Type("wick");
        game.Click("BtnRight");
        game.Click("BtnSkip");
        Look("Lantern Quay", World);
        if (IsWanted("open bag"))
        {
            game.Press("b");
            Look("open bag", "Bag");
            game.Press("Escape");
        }
        if (IsWanted("rain"))
        {
            game.ChangeWeather("Rain");
            game.Wait(seconds: 10);
            Look("rain", World);
        }
        ComeBackTo(UpperTown, "Upper Town");
        ComeBackTo(SaltFlats, "Salt Flats");
        ComeBackTo(Cinderpines, "Cinderpines");
        ComeBackTo(Noonrain, "Noonrain");
        ComeBackTo(HighShallows, "High Shallows");
        // The crowded scenes come last, after the same places were measured without a crowd, since
        // the visitors stay until the end.
        if (IsWanted("76 monsters")) crowd.CallMonsters(SaltFlats);
        ComeBackTo(SaltFlats, "76 monsters");
        if (IsWanted("60 players")) crowd.Gather(LanternQuay);
        ComeBackTo(LanternQuay, "60 players");

        // Whoever left the game somewhere finds himself there again.
        void ComeBackTo(int zone, string name)
        {
            if (!IsWanted(name)) return;
            // The move signs in with the program's own account, so it is handed to StartAgain
            // instead of being made while the program plays.
            game.StartAgain(() => crowd.MovePlayer(zone));
            game.Click("BtnStart");
            game.Click("BtnEnter");
            game.Click("Enter the world");
            Look(name, World);
        }

        void Look(string name, string sign)
        {
            // Waits even for a scene that nobody wants, because the clicks that follow need its
            // screen.
            game.WaitUntilItStands(sign);
            if (!IsWanted(name)) return;
            if (name == "76 monsters") game.Press("z");
            game.Wait(seconds: 4);
            Tell(name, () => game.WaitFrames(Pictures));
            game.Save($"scenes-{name.Replace(' ', '-').ToLowerInvariant()}");
            if (sign == World) Tell(name + ", turning", () => game.LookAround(Pictures));
        }

        void Tell(string name, Action play)
        {
            // Throws away the costs gathered so far, so that only the frames of this play are
            // counted.
            game.TakeCosts();
            var work = game.Work;
            play();
            work = game.Work - work;
            var frames = game.TakeCosts().OrderBy(frame => frame.Whole).ToArray();
            var median = frames[frames.Length / 2];
            // Time, driver, draws and triangles belong to the one median frame, while the work is
            // the mean over all frames. A median of 40 ms gives 1000 / 40 = 25 pictures a second.
            report.Line(FormattableString.Invariant(
                $"{name,-23} {median.Whole,6:F1} ms, of them {median.Driver,6:F1} driver, {work.TotalMilliseconds / frames.Length,6:F1} work of all cores: {1000 / median.Whole,5:F1} pictures a second, {median.Draws,4} draws, {median.Triangles,7} triangles"));
        }
    }
}
