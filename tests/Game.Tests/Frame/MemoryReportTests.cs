/*
 * Loads three generated pictures and checks what ShowMemoryInfo logs as errors: the largest
 * things, a separator, then the total by type. Sizes count four bytes a pixel, so 800 x 200 gives
 * 640000 bytes or 625Kb. Speck goes unnamed, yet the total of 625.0078Kb includes it.
 */
namespace Game.Tests.Frame;

public class MemoryReportTests() : GameHost(s_pictures)
{
    /// <summary>
    /// Static, because the base constructor needs the folder before instance members can be used.
    /// </summary>
    private static readonly string s_pictures = MakePictures();

    [Fact]
    public void It_names_the_largest_things_and_stops_at_small_ones()
    {
        foreach (var name in (ReadOnlySpan<string>)["Dot", "Wide", "Speck"]) Assert.NotNull(Assets.Load<Texture>(name));
        Logged.Clear();
        Global.ShowMemoryInfo();
        Assert.Equal(
            ["Wide Texture 625Kb\nDot Texture 0.00390625Kb\n", "---------------------------------", "Texture 625.0078Kb\n"],
            Logged.Where(line => line.Kind == LogKind.Error).Select(line => line.Text));
    }

    private static string MakePictures()
    {
        var folder = Directory.CreateTempSubdirectory("game-pictures-").FullName;
        AppDomain.CurrentDomain.ProcessExit += (_, _) => Directory.Delete(folder, recursive: true);
        foreach (var (name, width, height) in (ReadOnlySpan<(string, int, int)>)[("Dot", 1, 1), ("Wide", 800, 200), ("Speck", 1, 1)])
        {
            // An 18-byte TGA header: uncompressed colour, sizes with the low byte first, 24 bits a
            // pixel, top row first. A width of 800 becomes 32, 3.
            byte[] header = [0, 0, 2, 0, 0, 0, 0, 0, 0, 0, 0, 0, (byte)width, (byte)(width >> 8), (byte)height, (byte)(height >> 8), 24, 0x20];
            File.WriteAllBytes(Path.Combine(folder, name + ".tga"), [.. header, .. new byte[width * height * 3]]);
        }
        return folder;
    }
}
