/*
 * Runs the gallery from the command line. The options are tried in a fixed order and the first
 * that applies wins: the list, contact sheets, effect sheets, a picture of each exhibit, or else
 * browsing in a window. Show gives every exhibit a fresh host and returns a step, by which the
 * browsing loop moves on or ends. The exit code is 1 for bad options or an unknown scene,
 * otherwise 0.
 */
using Engine;
using Engine.Backend;
using Engine.Backend.Raylib;
using Game;
using Gallery;
using Gallery.Bodies;
using Gallery.World;

var options = Options.Read(args);
if (options == null)
{
    Console.Error.WriteLine(Options.Usage);
    return 1;
}

var exhibits = Exhibit.FindAll();
if (options.List)
{
    foreach (var exhibit in exhibits) Console.WriteLine($"{exhibit.Name,-24} {exhibit.About}");
    return 0;
}

if (options.Sheets != null)
{
    ContactSheets.Take(options.Sheets);
    return 0;
}

if (options.Effects != null)
{
    EffectSheets.Take(options.Effects, options.Only);
    return 0;
}

// Without a name the first exhibit is shown; FindIndex gives -1 for an unknown one, which is
// caught below.
var shown = options.Scene == null ? 0 : Array.FindIndex(exhibits, exhibit => exhibit.Name == options.Scene);
if (shown < 0)
{
    Console.Error.WriteLine($"The gallery has no scene \"{options.Scene}\"; --list names all.");
    return 1;
}

using var window = new RaylibWindow("Gallery", options.Width, options.Height);
if (options.All != null)
{
    // A copy of the options gives each exhibit its own file name, and the step that Show returns
    // is not used.
    foreach (var exhibit in exhibits) Show(exhibit, window, options with { Screenshot = Path.Combine(options.All, exhibit.Name + ".png") });
    return 0;
}
while (!window.CloseRequested)
{
    var step = Show(exhibits[shown], window, options);
    if (step == 0) break;
    // Adding the length keeps the remainder from going negative: with 10 exhibits, back from 0 is
    // (0 - 1 + 10) % 10 = 9.
    shown = (shown + step + exhibits.Length) % exhibits.Length;
}
return 0;

// Runs a scene until the player leaves it: 1 for the next one, -1 for the one before, 0 to end.
static int Show(Exhibit exhibit, RaylibWindow window, Options options)
{
    window.Title = $"{exhibit.Name}: {exhibit.About}";
    using var graphics = new RaylibGraphics(window);
    // Nobody sees what comes before a picture.
    var sparing = options is { Screenshot: not null, Every: 0 } ? new SparingGraphics(graphics) : null;
    // Disposal runs in reverse, so the host goes before the graphics it draws with.
    using var host = new Host(new HostSettings { Window = window, Graphics = sparing ?? (IGraphics)graphics, ContentFolder = Options.Content });
    using var sound = options.Screenshot == null ? new RaylibAudio(host.Audio.Voices) : null;
    exhibit.Build(new Stage());
    // A picture takes at least two frames: 0 or 1 becomes 2, while 5 stays 5. With neither a count
    // nor a picture the scene runs on without end.
    var last = options.Frames > 0 || options.Screenshot != null ? Math.Max(options.Frames, 2) : int.MaxValue;
    for (var frame = 1; frame <= last && !window.CloseRequested; frame++)
    {
        // The file is set before the tick that draws the frame. In a film the last frame goes to
        // the plain name even when its number fits: with Every 10 and 30 frames, 10 and 20 are
        // numbered and 30 is not.
        if (frame == last)
        {
            window.Screenshot = options.Screenshot;
            sparing?.DrawNow();
        }
        // A film, as pictures with the number of their frame.
        else if (options is { Every: > 0, Screenshot: { } file } && frame % options.Every == 0)
            window.Screenshot = Path.ChangeExtension(file, $"{frame:0000}.png");
        // A picture need not wait for the pace at which people look.
        if (options.Screenshot != null) host.Tick();
        else host.Run(1);
        if (window.IsDown(Key.Right)) return 1;
        if (window.IsDown(Key.Left)) return -1;
    }
    // The window was closed or the last frame is done; the browsing loop ends on 0.
    return 0;
}
