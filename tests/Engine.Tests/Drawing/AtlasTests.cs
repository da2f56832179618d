/*
 * Tests that an atlas file gives back the sprites written into it, that files in an older layout
 * can still be read, and that damaged pixel data does no more than spoil a picture. The tests of
 * the present format share one set of made-up pixels with a fixed seed, so a failure can be
 * repeated.
 */
using System.IO.Compression;
using System.Runtime.InteropServices;

namespace Engine.Tests.Drawing;

public sealed class AtlasTests
{
    /// <summary>Runs, colours that come back, steps of every size, and noise.</summary>
    private static readonly uint[] s_pixels = MakePixels();

    [Fact]
    public void Sprites_come_back_as_they_were_written()
    {
        var bytes = MemoryMarshal.AsBytes(s_pixels.AsSpan()).ToArray();
        var atlas = AtlasFile.Read(AtlasFile.Write(
            (new AtlasEntry("dot", 1, 1, default, 1), [1, 2, 3, 4]),
            (new AtlasEntry("all", 64, s_pixels.Length / 64, new(1, 2, 3, 4), 2), bytes)));

        Assert.Equal(bytes, atlas.Find("all")!.Texture.Pixels);
        Assert.Equal([1, 2, 3, 4], atlas.Find("dot")!.Texture.Pixels);
        // The size is in units, at 2 pixels to each: 64 × 128 pixels become 32 × 64.
        Assert.Equal((new(32, s_pixels.Length / 128), new(1, 2, 3, 4)), (atlas.Find("all")!.Size, atlas.Find("all")!.Border));
    }

    [Fact]
    public void An_older_atlas_shows_the_same_sprites()
    {
        using var file = new MemoryStream();
        // The inner braces close the writer before the bytes are taken, as Brotli writes its last
        // part only when it is closed.
        using (var writer = new BinaryWriter(new BrotliStream(file, CompressionMode.Compress, leaveOpen: true)))
        {
            // Two rows of three pixels, of which a sprite covers the last two of the second.
            foreach (var number in (int[])[3, 2, 1]) writer.Write(number);
            writer.Write("end");
            foreach (var number in (int[])[1, 1, 2, 1]) writer.Write(number);
            foreach (var number in (float[])[0, 0, 0, 0, 2]) writer.Write(number);
            for (byte i = 0; i < 24; i++) writer.Write(i);
        }
        var sprite = AtlasFile.Read(file.ToArray()).Find("end")!;
        // A row is 3 × 4 = 12 bytes. The sprite starts in the second row, one pixel in, so at byte
        // 12 + 4 = 16, and its two pixels are 8 bytes long.
        Assert.Equal([16, 17, 18, 19, 20, 21, 22, 23], sprite.Texture.Pixels);
        Assert.Equal(new(1, 0.5f), sprite.Size);
    }

    /// <summary>
    /// There is nothing to compare: the test holds if Unpack returns each time without an
    /// exception. The lengths run from nothing to the whole, and up to five bytes are changed in
    /// each round.
    /// </summary>
    [Fact]
    public void A_broken_picture_fills_its_place_and_no_more()
    {
        var packed = PackedPixels.Pack(s_pixels);
        var dice = new Random(1);
        for (var round = 0; round < 2000; round++)
        {
            var broken = packed[..dice.Next(packed.Length + 1)];
            for (var i = 0; i < 5 && broken.Length > 0; i++) broken[dice.Next(broken.Length)] = (byte)dice.Next(256);
            PackedPixels.Unpack(broken, new uint[s_pixels.Length]);
        }
    }

    /// <summary>
    /// Changes its pattern every 512 pixels. The 8192 pixels make 16 such stretches, so each of the
    /// six patterns comes at least twice, and the changes between them are covered as well.
    /// </summary>
    private static uint[] MakePixels()
    {
        var dice = new Random(1);
        var pixels = new uint[64 * 128];
        // Starts at 1 because some patterns build on the pixel before; the first one stays 0.
        for (var i = 1; i < pixels.Length; i++)
            pixels[i] = (i / 512 % 6) switch
            {
                0 => 0x80402010,
                1 => pixels[Math.Max(0, i - dice.Next(1, 9))],
                2 => pixels[i - 1] + (uint)dice.Next(4) + ((uint)dice.Next(4) << 8) + ((uint)dice.Next(4) << 16),
                3 => pixels[i - 1] - 0x00141210 + (uint)dice.Next(8),
                4 => 0xFF000000 | (uint)dice.Next(),
                _ => (uint)dice.NextInt64(uint.MaxValue + 1L),
            };
        return pixels;
    }
}
