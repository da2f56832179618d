/*
 * Decodes a saved picture and fails the test unless it holds at least nine distinct pixel values.
 */
using StbImageSharp;

namespace Play.Driver;

internal static class Picture
{
    /// <summary>Fails on a window that stayed empty.</summary>
    public static void AssertShowsSomething(string file)
    {
        var image = ImageResult.FromMemory(File.ReadAllBytes(file), ColorComponents.RedGreenBlueAlpha);
        var colors = new HashSet<int>();
        // Four bytes make one pixel, so alpha counts as well.
        for (var at = 0; at < image.Data.Length; at += 4) colors.Add(BitConverter.ToInt32(image.Data, at));
        Assert.True(colors.Count > 8, $"{file} shows {colors.Count} colours.");
    }
}
