using System.Diagnostics;
using System.Globalization;
using System.Text.Json;
using System.Text.RegularExpressions;

namespace Play.Driver;

/// <summary>
/// The real program on a screen of its own, played as a person does: look, point, click, type. An error in its log fails the test.
/// </summary>
internal sealed partial class RunningGame : IDisposable
{
    private const string WindowTitle = "Lanternreach";

    private static readonly string[] s_sparing = ["--sparing"];
    /// <summary>Looks at the game, each of which takes a frame or more: a minute, or as much longer as a busy machine needs.</summary>
    private const int MostLooks = 900;

    private const double SecondsToLook = 0.3;

    /// <summary>Pixels by which something moves that stands.</summary>
    private const int Tremble = 3;

    private static readonly TimeSpan s_patience = TimeSpan.FromMinutes(3);
    private readonly VirtualScreen _screen;
    private readonly string _data = Directory.CreateTempSubdirectory("lanternreach-play-").FullName;
    private readonly string[] _options;
    private readonly string _locale;
    private readonly bool _drawsAll;
    private (int X, int Y) _grasped;
    private Process _program;

    public RunningGame(int width = 1280, int height = 720, params string[] options) : this(hasLessons: false, hasNotices: false, width, height, options) { }

    private RunningGame(bool hasLessons, bool hasNotices, int width, int height, string[] options, string language = "", string locale = "en_US", bool drawsAll = false)
    {
        _locale = locale;
        _drawsAll = drawsAll || DrawsAll;
        _screen = new VirtualScreen(width, height);
        _options = options;
        WritePreferences(hasLessons, hasNotices, language);
        _program = Start();
    }

    /// <summary>Somebody plays for the first time and is led by the hand.</summary>
    public static RunningGame ForNewcomer() => new(hasLessons: true, hasNotices: false, 1280, 720, []);

    /// <summary>Somebody plays for the first time, and sees each picture.</summary>
    public static RunningGame AsAtHome() => new(hasLessons: true, hasNotices: true, 1280, 720, [], drawsAll: true);

    /// <summary>Somebody is told what is going on as he comes in to play.</summary>
    public static RunningGame WithNotices(params string[] options) => new(hasLessons: false, hasNotices: true, 1280, 720, options);

    /// <summary>Somebody reads Korean, on a small screen.</summary>
    public static RunningGame InKorean(params string[] options)
    {
        var game = new RunningGame(hasLessons: false, hasNotices: false, 1024, 600, options, "Korean");
        game.WaitFor("BtnStart");
        game.FillScreen();
        return game;
    }

    /// <summary>Somebody plays on a machine that is set up for Korea, in the language that he has chosen.</summary>
    public static RunningGame InKorea(string language) => new(hasLessons: false, hasNotices: false, 1280, 720, [], language, "ko_KR");

    /// <summary>For who measures what pictures cost. Tests only need them when they save one.</summary>
    public static bool DrawsAll { get; set; }

    public string DataFolder => _data;

    /// <summary>What the program has cost all cores together.</summary>
    public TimeSpan Work
    {
        get
        {
            _program.Refresh();
            return _program.TotalProcessorTime;
        }
    }

    public void FillScreen()
    {
        _screen.FillWith(WindowTitle);
        Ask("frames 3");
    }

    /// <summary>Waits until something bears the name or shows the text, and tells where: pixels from the top left.</summary>
    public (int X, int Y) WaitFor(string text)
    {
        for (var looks = 0; looks < MostLooks; looks++)
        {
            if (Find(text) is { } place) return place;
            Thread.Sleep(50);
        }
        throw Missing($"\"{text}\" did not appear.");
    }

    /// <summary>
    /// Waits for what shows only for a moment, and may do so while the test waits for something else: another player's program, or the end of
    /// what brings it about.
    /// </summary>
    public void WaitForPassing(string text, Action cause)
    {
        Ask("await " + text);
        cause();
        WaitUntil(() => Ask("came " + text) == "yes");
    }

    /// <summary>Waits until it is on the screen and has stopped moving.</summary>
    public (int X, int Y) WaitUntilItStands(string text)
    {
        var before = WaitFor(text);
        for (var looks = 0; looks < MostLooks; looks++)
        {
            Ask("frames 3");
            var place = WaitFor(text);
            if (place == before && _screen.Holds(place.X, place.Y)) return place;
            before = place;
        }
        throw Missing($"\"{text}\" did not come to rest on the screen.");
    }

    /// <summary>For what a player watches: seconds of the game's time.</summary>
    public void Wait(double seconds) => Ask(FormattableString.Invariant($"seconds {seconds}"));

    public void Click(string text)
    {
        Grasp(text, PointerButton.Left);
        LetGo(PointerButton.Left);
    }

    /// <summary>For what is no object that could be found.</summary>
    public void ClickAt(int x, int y)
    {
        _screen.MovePointer(x, y);
        WaitFrames(2);
        AwaitAnswer();
        _screen.PressButton(true);
        WaitFrames(2);
        LetGo(PointerButton.Left);
    }

    /// <summary>Points, presses, lets go and moves on, all between two pictures.</summary>
    public void Flick(string text)
    {
        var (x, y) = Reach(text);
        _screen.ClickInPassing(x, y);
    }

    /// <param name="key">"Return", "Escape", "a".</param>
    public void Press(string key)
    {
        AwaitAnswer();
        // What has just come up would take this for the second half of a double press.
        if (key is "Return" or "Escape") Wait(SecondsToLook);
        _screen.PressKey(key, true);
        Ask("frames 2");
        _screen.PressKey(key, false);
        Ask("frames 2");
    }

    /// <summary>Types letters, digits, blanks and slashes.</summary>
    public void Type(string text)
    {
        foreach (var letter in text) Press(letter switch { ' ' => "space", '/' => "slash", _ => letter.ToString() });
    }

    /// <summary>Keeps what the player sees as artifacts/screenshots/NAME.png.</summary>
    public void Save(string name)
    {
        // Walks that go the same way for a while keep pictures of the same names at the same time.
        var file = Path.Combine(_data, name + ".png");
        Ask("save " + file);
        Picture.AssertShowsSomething(file);
        File.Move(file, Path.Combine(Programs.Screenshots, name + ".png"), overwrite: true);
    }

    public void WaitFrames(int count) => Ask($"frames {count}");

    /// <summary>How many objects the game has, hidden ones too.</summary>
    public int CountObjects() => int.Parse(Ask("objects"), CultureInfo.InvariantCulture);

    /// <summary>What each frame has cost since this was last asked.</summary>
    public FrameCost[] TakeCosts() => JsonSerializer.Deserialize<FrameCost[]>(Ask("costs"))!;

    /// <summary>Closes the window as a player does and checks that the program ended well.</summary>
    /// <param name="expectsErrors">For a walk through faults, which may well stand in the log.</param>
    public void Close(bool expectsErrors = false)
    {
        _screen.CloseWindow(WindowTitle);
        AssertEnds(expectsErrors);
    }

    /// <summary>Clicks what ends the program, which then answers no more.</summary>
    public void QuitWith(string text)
    {
        Grasp(text, PointerButton.Left);
        _screen.PressButton(false);
        AssertEnds(expectsErrors: false);
    }

    /// <summary>Presses a key that ends the program, which then answers no more.</summary>
    public void QuitWithKey(string key)
    {
        Wait(SecondsToLook);
        _screen.PressKey(key, true);
        AssertEnds(expectsErrors: false);
    }

    /// <summary>Closes the game and starts it again, with all that it has saved.</summary>
    public void StartAgain(Action? meanwhile = null)
    {
        Close();
        _program.Dispose();
        meanwhile?.Invoke();
        _program = Start();
    }

    /// <summary>Breaks off without a word, with all that it has started.</summary>
    public void Kill()
    {
        if (!_program.HasExited) _program.Kill(entireProcessTree: true);
        _program.WaitForExit();
    }

    /// <summary>Starts again after it has broken off, with all that it had saved.</summary>
    public void ComeBack()
    {
        _program.Dispose();
        _program = Start();
    }

    public void Dispose()
    {
        Kill();
        _program.Dispose();
        _screen.Dispose();
        Directory.Delete(_data, recursive: true);
    }

    /// <summary>
    /// Lessons and notices keep one from doing anything else. So does the screen that rests while its player waits for another, which a busy machine
    /// lets him do for minutes.
    /// </summary>
    /// <param name="language">That of the system unless it is named.</param>
    private void WritePreferences(bool hasLessons, bool hasNotices, string language)
    {
        const int Never = 3;
        var (lessons, notices) = (hasLessons ? 1 : 0, hasNotices ? 1 : 0);
        var values = $"\"GamePlay_Lessons\": {lessons}, \"GamePlay_Opening\": {lessons}, \"GamePlay_EventNotices\": {notices}, \"GamePlay_BatterySavingMode\": {Never}";
        File.WriteAllText(Path.Combine(_data, "preferences.json"), $"{{ \"Ints\": {{ {values} }}, \"Floats\": {{}}, \"Texts\": {{ \"__CurrentLanguage__\": \"{language}\" }} }}");
    }

    private (int X, int Y)? Find(string text) => ReadPlace(Ask("find " + text));

    private static (int X, int Y)? ReadPlace(string answer) =>
        answer.Split(' ') is [var x, var y] && int.TryParse(x, CultureInfo.InvariantCulture, out var left) && int.TryParse(y, CultureInfo.InvariantCulture, out var top) ? (left, top) : null;

    /// <summary>
    /// Waits until something stands still with the pointer on it and a press there reaches it: whatever is pressed while a window opens over it,
    /// or before the service has answered, is lost. The game halts until it is asked again.
    /// </summary>
    private (int X, int Y) Reach(string text)
    {
        var (answer, before) = ("none", ((int X, int Y)?)null);
        for (var looks = 0; looks < MostLooks; looks++)
        {
            answer = Ask("reach " + text);
            var place = ReadPlace(answer);
            if (place is { } there && _screen.Holds(there.X, there.Y))
            {
                if (before is { } last && Math.Abs(there.X - last.X) <= Tremble && Math.Abs(there.Y - last.Y) <= Tremble) return last;
                _screen.MovePointer(there.X, there.Y);
            }
            before = place;
            WaitFrames(3);
        }
        throw Missing(answer == "none" ? $"\"{text}\" did not appear." : $"\"{text}\" cannot be pressed: {answer}.");
    }

    private (int X, int Y) Grasp(string text, PointerButton button)
    {
        var place = Reach(text);
        // What has just come up where somebody clicked would take this for the second half of a double click.
        if (Math.Abs(place.X - _grasped.X) + Math.Abs(place.Y - _grasped.Y) < 5)
        {
            Wait(SecondsToLook);
            place = Reach(text);
        }
        _grasped = place;
        _screen.PressButton(true, button);
        Ask("frames 2");
        return place;
    }

    /// <summary>Keys that are pressed before the service has answered are lost, too. The game halts until it is asked again.</summary>
    private void AwaitAnswer() => Ask("answer");

    private void LetGo(PointerButton button)
    {
        _screen.PressButton(false, button);
        Ask("frames 2");
    }

    private Process Start() =>
        Programs.Start("Client", _screen, ["--content", Programs.Content, "--data", _data, "--inspect", .. _drawsAll ? [] : s_sparing, .. _options], talks: true, _locale);

    private void AssertEnds(bool expectsErrors)
    {
        Assert.True(_program.WaitForExit(s_patience), "The program does not end.");
        Assert.Equal(0, _program.ExitCode);
        var log = Log();
        Assert.False(Regex.IsMatch(log, expectsErrors ? @"\[(Exception|Assert)\]" : @"\[(Error|Exception|Assert)\]"), log);
    }

    private string Ask(string question)
    {
        _program.StandardInput.WriteLine(question);
        return _program.StandardOutput.ReadLine() ?? throw new InvalidOperationException($"The program ended before its time.{Log()}");
    }

    /// <summary>Leaves a picture, since what stands there instead tells more than any log.</summary>
    private TimeoutException Missing(string message)
    {
        var picture = $"missing-{Path.GetFileName(_data)}.png";
        Ask($"save {Path.Combine(Programs.Screenshots, picture)}");
        return new($"{message} ({picture}){Log()}");
    }

    private string Log()
    {
        // Whoever shares another's folder is the second there.
        var folder = Array.IndexOf(_options, "--data") is >= 0 and var at ? Path.Combine(_options[at + 1], "window-2") : _data;
        var file = Path.Combine(folder, "log.txt");
        return File.Exists(file) ? $"\n{File.ReadAllText(file)}" : "";
    }
}
