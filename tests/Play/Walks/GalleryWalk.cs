using Play.Driver;

namespace Play.Walks;

public sealed class GalleryWalk
{
    [Fact]
    public void EveryGallerySceneDrawsSomethingAndLogsNoError()
    {
        var folder = Path.Combine(Programs.Screenshots, "gallery");
        if (Directory.Exists(folder)) Directory.Delete(folder, recursive: true);
        Directory.CreateDirectory(folder);

        using var screen = new VirtualScreen();
        using var gallery = Programs.Start("Gallery", screen, ["--all", folder, "--frames", "30"]);
        var log = gallery.StandardError.ReadToEnd();
        gallery.WaitForExit();

        Assert.DoesNotMatch(@"\[(Error|Exception|Assert)\]", log);
        Assert.True(gallery.ExitCode == 0, log);
        Assert.NotEmpty(Directory.GetFiles(folder));
        Assert.All(Directory.GetFiles(folder), Picture.AssertShowsSomething);
    }
}
