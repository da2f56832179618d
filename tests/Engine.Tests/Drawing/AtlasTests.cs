using System.Runtime.CompilerServices;
using Engine.Backend.Null;

namespace Engine.Tests.Drawing;

public sealed class AtlasTests
{
    private static readonly byte[] s_pixels = [.. Enumerable.Range(0, 16).Select(static at => (byte)at)];

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void An_atlas_gives_its_pixels_and_then_lets_go_of_the_file(bool unpacksPictures)
    {
        using var host = new Host(new HostSettings { Graphics = new NullGraphics { UnpacksPictures = unpacksPictures } });
        var (atlas, file) = Read();
        Assert.Equal(s_pixels, atlas.Find("all")!.Texture.Pixels);
        GC.Collect();
        Assert.False(file.IsAlive);
    }

    /// <summary>Apart, so that nothing of the caller keeps the file.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private static (SpriteAtlas Atlas, WeakReference File) Read()
    {
        var file = AtlasFile.Write(2, 2, s_pixels, [new AtlasEntry("all", new(0, 0, 2, 2), default, 1)]);
        return (AtlasFile.Read(file), new WeakReference(file));
    }
}
