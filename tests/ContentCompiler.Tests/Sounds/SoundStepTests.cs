/*
 * Compiles descriptions of sounds and measures the samples that come out. Each test writes its
 * XML, adds the instrument Pad where a part plays it, and compiles; the results are then unpacked
 * to 16-bit samples, or loaded through a Host as the game would. The last test feeds in single
 * mistakes and checks the line and the message.
 */
using Engine;

namespace ContentCompiler.Tests.Sounds;

public sealed class SoundStepTests : ContentFolders
{
    [Fact]
    public void ALoopIsAsLongAsItsBarsAndRunsOnWithoutAClick()
    {
        // Two bars of 4 beats at 120 beats a minute last 8 times 0.5, so 4 seconds.
        Put("Tune.sounds.xml", """
            <Sound group="BGM" loops="true" tempo="120" bar="4" room="0.3 2">
              <Harmony>Am:4 | F</Harmony>
              <Part instrument="Pad" from="A3" figure="1+2+3:4"/>
              <Part instrument="Pad" octave="1">A3:2 C4 | F4:4</Part>
            </Sound>
            """);
        PutPad();
        Assert.Empty(Compile());

        using var host = new Host(new HostSettings { ContentFolder = Compiled("") });
        var clip = Assets.Load<AudioClip>("Tune")!;
        Assert.Equal(4, clip.Length, 0.001);
        var samples = Samples("tune");
        // Left and right samples alternate, so the last left one is at Length - 2 and the step
        // over the seam goes from there to 0. It may not be larger than the largest step within
        // the tune.
        var seam = Step(samples, samples.Length - 2, 0);
        Assert.InRange(seam, 0, Enumerable.Range(0, samples.Length / 2 - 1).Max(i => Step(samples, i * 2, i * 2 + 2)));
        // Silence would pass the check of the seam too. The cast is needed because Math.Abs throws
        // on the lowest short.
        Assert.True(samples.Max(sample => Math.Abs((int)sample)) > 500);
        var source = Assets.Load<SceneObject>("Tune")!.GetComponent<AudioSource>()!;
        Assert.Equal((clip, true), (source.Clip, source.Loop));
    }

    [Fact]
    public void DeepAndBrightSoundsComeOutAlikeAndNoneIsBroken()
    {
        Put("A.sounds.xml", """
            <Sounds>
              <Sound name="Deep" loudness="-18"><Tone pitch="130" length="0.5"/></Sound>
              <Sound name="Bright" loudness="-18"><Tone pitch="1500" level="0.01" length="0.5"/></Sound>
              <Sound name="Knock" loudness="-14" variants="2"><Tone pitch="200" length="0.01" fade="0.05"/></Sound>
            </Sounds>
            """);
        Assert.Empty(Compile());
        var (deep, bright) = (Power(Samples("a/deep")), Power(Samples("a/bright")));
        // The bright tone is given a hundredth of the level, yet has to come out within a factor
        // of five of the deep one.
        Assert.InRange(deep / bright, 1, 5);
        Assert.NotEqual(Samples("a/knock1"), Samples("a/knock2"));
        // A sample at either end of the short range fails here, so the knock may not be clipped.
        Assert.True(Samples("a/knock1").Max(sample => Math.Abs((int)sample)) < short.MaxValue);
    }

    [Theory]
    [InlineData("<Part instrument='Pad'>A4 B4 | C5:4</Part>", "2 beats instead of 4")]
    [InlineData("<Part instrument='Pad'>A4 C#5 E5 A5</Part>", "C#5 is not in the scale")]
    [InlineData("<Part instrument='Kazoo'>A4</Part>", "no instrument Kazoo")]
    [InlineData("<Part instrument='Pad'>(Chorus)</Part>", "no phrase (Chorus)")]
    [InlineData("<Part instrument='Pad' figure='1:2 9x'/>", "9x")]
    [InlineData("<Tone wave='Sinus'/>", "no wave Sinus")]
    [InlineData("<Tone pich='A4'/>", "pich")]
    public void MistakesAreToldWithTheirLine(string part, string told)
    {
        PutPad();
        // The part stands alone on the third line, which is the line that the problem must name.
        Put("Tune.sounds.xml", $"<Sound loops='true' bar='4' scale='A B C D E F G'>\n<Harmony>Am:4</Harmony>\n{part}\n</Sound>");
        var problem = Assert.Single(Compile());
        Assert.Equal(3, problem.Line);
        Assert.Contains(told, problem.Message);
    }

    /// <summary>
    /// Without this file each part for Pad would bring a problem of its own, and Assert.Single
    /// would fail.
    /// </summary>
    private void PutPad() =>
        Put("Sounds/Band.instruments.xml", "<instruments><Instrument name='Pad'><Tone wave='Triangle' attack='0.1' release='0.5'/></Instrument></instruments>");

    private short[] Samples(string path) => AudioClip.FromBytes(File.ReadAllBytes(Compiled(path + ".sound"))).Unpack();

    private static int Step(short[] samples, int from, int to) => Math.Abs(samples[to] - samples[from]);

    /// <summary>
    /// The root of the mean square, so it grows in step with the amplitude: twice as loud a wave
    /// gives twice the value.
    /// </summary>
    private static double Power(short[] samples) => Math.Sqrt(samples.Average(sample => (double)sample * sample));
}
