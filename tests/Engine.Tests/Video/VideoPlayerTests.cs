/*
 * Plays tiny films of three plain pictures without a window, and checks timing, sound, black bars
 * and the reading of stored films. Player puts a VideoPlayer on an object of its own, and the
 * tests then tick the host until a state is reached, since pictures and time move on only with its
 * frames. The films are built from s_frames and Tone, whose lengths are matched to each other.
 */
namespace Engine.Tests.Video;

public sealed class VideoPlayerTests : HeadlessHost
{
    /// <summary>Pictures of 2 × 2 pixels in the simplest format: red, green, blue.</summary>
    private static readonly byte[][] s_frames = [Picture(255, 0, 0), Picture(0, 255, 0), Picture(0, 0, 255)];

    [Fact]
    public void PlaysPictureAfterPictureToTheEnd()
    {
        var player = Player(new VideoClip(2, 2, 2, s_frames, Tone()));
        player.Play();
        Assert.True(player.IsPlaying);
        Host.TickUntil(() => player.IsPrepared);
        Assert.Equal(1, player.Texture!.GetPixel(0, 0).R);

        // Three pictures in 1.5 seconds make two a second, so green is due from 0.5 to 1.0. The
        // test ticks on until it shows, as the picture may come later than the time.
        Host.TickUntil(() => player.Time > 0.7);
        Host.TickUntil(() => player.Texture!.GetPixel(0, 0).G == 1);
        Assert.True(player.GetComponentInChildren<AudioSource>()!.IsPlaying);
        Host.TickUntil(() => !player.IsPlaying);
        // The time stops at the end of the film, 3 / 2 = 1.5 seconds, and the sound ends with it.
        Assert.Equal(1.5, player.Time, 0.001);
        Assert.False(player.GetComponentInChildren<AudioSource>()!.IsPlaying);
    }

    [Fact]
    public void WithoutAFilmItNeverPlays()
    {
        var player = Player(null);
        player.Play();
        Assert.False(player.IsPlaying);
        Frames(3);
        Assert.False(player.IsPrepared);
    }

    [Fact]
    public void ALowPictureLiesBetweenBlackBars()
    {
        var player = Player(new VideoClip(2, 2, 2, s_frames, null));
        // A target three times as high as wide turns the picture 2 wide into one 2 × 30 / 10 = 6
        // high. The film fills rows 2 and 3; rows 0, 1, 4 and 5 stay black.
        player.Target = new RenderTexture(10, 30);
        player.Prepare();
        Host.TickUntil(() => player.IsPrepared);
        var picture = player.Texture!;
        Assert.Equal(6, picture.Height);
        Assert.Equal((0, 1, 0), (picture.GetPixel(0, 1).R, picture.GetPixel(0, 2).R, picture.GetPixel(0, 4).R));
        // Preparing shows the first picture but does not start the film.
        Assert.False(player.IsPlaying);
    }

    [Fact]
    public void ADamagedFilmIsRefusedBeforeAnythingIsReserved()
    {
        var whole = new VideoClip(2, 2, 2, s_frames, Tone()).ToBytes();
        Assert.Equal(3, VideoClip.FromBytes(whole).FrameCount);
        Assert.Throws<InvalidDataException>(() => VideoClip.FromBytes(whole[..^3]));
        // The four bytes from offset 16 on now hold 2147483647, which must be refused as bad data
        // and not lead to a huge allocation.
        BitConverter.GetBytes(int.MaxValue).CopyTo(whole, 16);
        Assert.Throws<InvalidDataException>(() => VideoClip.FromBytes(whole));
    }

    /// <summary>The film before a new character's first steps takes twenty megabytes, of which it shows one picture at a time.</summary>
    [Fact]
    public void AStoredFilmLeavesItsPicturesOnDisk()
    {
        using var folder = new TemporaryFolder();
        // Each picture carries 8 MiB of padding, about 24 MiB in all, while the loaded clip may
        // hold no more than 1 MiB.
        var padding = new byte[8 << 20];
        folder.Write("film.video", new VideoClip(2, 2, 2, [.. s_frames.Select(frame => (byte[])[.. frame, .. padding])], Tone()).ToBytes());
        var file = new AssetFile("film.video", () => File.ReadAllBytes(folder.PathOf("film.video"))) { Place = folder.PathOf("film.video") };

        // Both measurements collect garbage first, so only what the clip keeps alive counts. The
        // difference may be negative, hence the open lower bound.
        var before = GC.GetTotalMemory(forceFullCollection: true);
        var clip = (VideoClip)new VideoClipLoader().Read(file, typeof(VideoClip))!;
        Assert.InRange(GC.GetTotalMemory(forceFullCollection: true) - before, long.MinValue, 1 << 20);

        Assert.Equal((3, 1.5f), (clip.FrameCount, clip.Sound!.Length));
        for (var i = 0; i < clip.FrameCount; i++)
        {
            using var picture = clip.Decode(i);
            // Picture i is full in channel i: red at byte 0, green at byte 1, blue at byte 2. So
            // this also proves that the pictures come in order.
            Assert.Equal(255, picture.Pixels[i]);
        }
    }

    private static VideoPlayer Player(VideoClip? clip)
    {
        var player = new SceneObject("screen").AddComponent<VideoPlayer>();
        player.Clip = clip;
        return player;
    }

    /// <summary>
    /// 12000 samples at 8000 a second last 1.5 seconds, as long as the three pictures.
    /// </summary>
    private static AudioClip Tone() => new(8000, 1, new short[12000]);

    private static byte[] Picture(byte red, byte green, byte blue)
    {
        byte[] header = [0, 0, 2, 0, 0, 0, 0, 0, 0, 0, 0, 0, 2, 0, 2, 0, 24, 0];
        // The colours are stored blue first, the reverse of the parameters.
        byte[] pixel = [blue, green, red];
        return [.. header, .. pixel, .. pixel, .. pixel, .. pixel];
    }
}
