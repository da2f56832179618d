/*
 * Tests sounds from the source that plays them down to the mixed samples. Most tests let the host
 * run for some frames of a sixtieth of a second and then look at the source's time or mix the
 * voices into a buffer themselves, as no device asks for samples here. Others work on a clip or a
 * voice directly, without a source. Source and Tone make what is played, and Loudness measures
 * what would be heard.
 */
using System.Numerics;

namespace Engine.Tests.Audio;

public sealed class AudioSourceTests : HeadlessHost
{
    private const int Rate = 44100;
    /// <summary>
    /// A tenth of a second in stereo, left and right by turns.
    /// </summary>
    private readonly float[] _buffer = new float[Rate / 10 * 2];

    /// <summary>
    /// 35 frames are 0.58 seconds and outlast the clip of 0.5. Looped, 45 frames are 0.75 seconds,
    /// so the time has wrapped round to 0.25.
    /// </summary>
    [Fact]
    public void ASourceEndsWithItsClipAndALoopGoesOn()
    {
        var source = Source(Tone(0.5f));
        Frames(20);
        Assert.True(source.IsPlaying);
        Assert.Equal(20f / 60, source.Time, 0.001);
        Frames(15);
        Assert.False(source.IsPlaying);

        source.Loop = true;
        source.Play();
        Frames(45);
        Assert.True(source.IsPlaying);
        Assert.Equal(0.25f, source.Time, 0.01);
    }

    [Fact]
    public void GroupLevelsAndDistanceSetWhatIsHeard()
    {
        var mixer = new AudioMixer();
        var source = Source(Tone(5));
        source.Group = mixer.FindGroup("Effect");
        var full = Loudness();
        // Were the sound silent from the start, the comparisons below would hold for nothing.
        Assert.True(full > 0.1f);

        mixer.SetLevel("EffectVolume", -20);
        // -20 decibels are a tenth of the amplitude.
        Assert.Equal(full / 10, Loudness(), full / 50);
        mixer.SetLevel("EffectVolume", 0);
        mixer.SetLevel("MasterVolume", -80);
        Assert.Equal(0, Loudness(), 0.0001);
        mixer.SetLevel("MasterVolume", 0);

        new SceneObject("camera").AddComponent<Camera>().IsMain = true;
        source.SpatialBlend = 1;
        source.Transform.Position = new Vector3(0, 0, 21);
        Assert.Equal(full / 2, Loudness(), full / 10);
        source.Transform.Position = new Vector3(0, 0, 50);
        Assert.Equal(0, Loudness(), 0.0001);
        Assert.False(mixer.SetLevel("NoVolume", 0));
    }

    /// <summary>
    /// Nothing is mixed here, so the frames alone must move the voices on. After the jump to 1.5
    /// and 15 frames, 0.25 seconds are left of the clip and 0.2 of the second sound; 60 frames
    /// outlast both.
    /// </summary>
    [Fact]
    public void AJumpGoesOnThereAndWithoutADeviceVoicesEndByThemselves()
    {
        var source = Source(Tone(2));
        source.Time = 1.5f;
        Frames(15);
        Assert.Equal(1.75f, source.Time, 0.01);
        source.PlayOneShot(Tone(0.2f));
        Frames(60);
        Assert.False(source.IsPlaying);
        Assert.Equal(0, Host.Audio.Voices.Count);
    }

    [Fact]
    public void ASoundBeginsWithItsFullAttack()
    {
        var clip = new AudioClip(Rate, 1, [.. Enumerable.Repeat((short)16000, 400)]);
        Source(clip);
        Frames(1);
        Host.Audio.Voices.IsHeard = true;
        Source(clip);
        Frames(1);
        Host.Audio.Voices.Mix(_buffer, Rate);
        // 16000 / 32768 is 0.49. A voice that faded in would begin near 0, and two at once would
        // come to more than 0.5.
        Assert.InRange(_buffer[0], 0.4f, 0.5f);
    }

    [Fact]
    public void ASoundIsStoredWithoutLossAndADamagedOneRefused()
    {
        // Holds the leaps between the two ends of the range, whose difference of 65535 does not
        // fit into a short.
        short[] samples = [0, 1, -1, short.MinValue, short.MaxValue, short.MaxValue, short.MinValue, 12, 13, 14];
        var bytes = new AudioClip(Rate, 2, samples).ToBytes();
        var clip = AudioClip.FromBytes(bytes);
        Assert.Equal(samples, clip.Unpack());
        Assert.Equal(2, clip.Channels);
        // One byte too few must be noticed, and so must bytes that begin like another format.
        Assert.Throws<InvalidDataException>(() => AudioClip.FromBytes(bytes.AsSpan(0, bytes.Length - 1)));
        Assert.Throws<InvalidDataException>(() => AudioClip.FromBytes("RIFFxxxxxxxxxxxx"u8));
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(16300, true)]
    [InlineData(399500, true)]
    [InlineData(399500, false)]
    public void ALongSoundStaysPackedAndIsHeardAsItIs(int first, bool loops)
    {
        // The cast wraps round, so the values run through the whole range. Neighbours mostly
        // differ by 7 / 32768 = 0.0002, more than the tolerance below, so being off by a single
        // sample shows.
        var samples = Enumerable.Range(0, 400_000).Select(static i => (short)(i * 7)).ToArray();
        var voice = new Voice { WishedLeft = 1 };
        voice.Begin(AudioClip.FromBytes(new AudioClip(Rate, 1, samples).ToBytes()), first, loops);
        // The first moments only grow loud.
        var isPlaying = voice.Mix(new float[400], Rate);
        // Nine pieces of 200 samples follow the first. From 399500 the clip has 500 samples left:
        // a loop goes on with sample 0, and without one the rest is silence.
        for (var at = first + 200; at < first + 2000; at += 200)
        {
            // A voice adds to what is in the buffer, and one that has ended is not asked again, so
            // old samples would be taken for new ones.
            Array.Clear(_buffer);
            if (isPlaying) isPlaying = voice.Mix(_buffer.AsSpan(0, 400), Rate);
            for (var i = 0; i < 200; i++)
                Assert.Equal(at + i < samples.Length || loops ? samples[(at + i) % samples.Length] / 32768f : 0, _buffer[i * 2], 0.0001f);
        }
        Assert.Equal(first + 2000 <= samples.Length || loops, isPlaying);
    }

    private static AudioSource Source(AudioClip clip)
    {
        var source = new SceneObject("sound").AddComponent<AudioSource>();
        source.Clip = clip;
        source.Play();
        return source;
    }

    private static AudioClip Tone(float seconds)
    {
        var samples = new short[(int)(seconds * Rate)];
        for (var i = 0; i < samples.Length; i++) samples[i] = (short)(MathF.Sin(i * 0.06f) * 10000);
        return new AudioClip(Rate, 1, samples);
    }

    /// <summary>The mean power of what the device would play next, once the gains have settled.</summary>
    private float Loudness()
    {
        // A new level or place reaches the voices with the next frame. The first mix then lets the
        // gains glide there, and the second is the one that is measured.
        Frames(1);
        Host.Audio.Voices.Mix(_buffer, Rate);
        Host.Audio.Voices.Mix(_buffer, Rate);
        // The root makes this follow the amplitude, so that a tenth of the gain reads as a tenth
        // here.
        return MathF.Sqrt(_buffer.Average(sample => sample * sample));
    }
}
