/*
 * Runs the gallery program on a virtual screen and checks that it ends with code 0, logs no error
 * and leaves pictures that show something.
 */
using Play.Driver;

namespace Play.Walks;

public sealed class GalleryWalk
{
    [Fact, Long]
    public void EveryExhibitShowsSomething() => Take("gallery", "--all", "--frames", "30");

    [Fact]
    public void EveryMovementShowsSomething() => Take("movements", "--sheets");

    private static void Take(string name, string option, params string[] more)
    {
        var folder = Path.Combine(Programs.Screenshots, name);
        // Pictures of an earlier run would otherwise pass for new ones.
        if (Directory.Exists(folder)) Directory.Delete(folder, recursive: true);
        Directory.CreateDirectory(folder);

        using var screen = new VirtualScreen();
        using var gallery = Programs.Start("Gallery", screen, [option, folder, .. more]);
        // Reading to the end comes before waiting: a program whose full pipe nobody empties would
        // never exit.
        var log = gallery.StandardError.ReadToEnd();
        gallery.WaitForExit();

        Assert.DoesNotMatch(@"\[(Error|Exception|Assert)\]", log);
        Assert.True(gallery.ExitCode == 0, log);
        var pictures = Directory.GetFiles(folder, "*.png", SearchOption.AllDirectories);
        Assert.NotEmpty(pictures);
        Assert.All(pictures, Picture.AssertShowsSomething);
    }
}
