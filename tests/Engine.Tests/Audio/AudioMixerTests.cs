/*
 * Builds a mixer from a template and checks that its trims and the chosen levels add up in
 * decibels before they become a gain: -20 and -20 make -40, which is 10^(-40/20) = 0.01. Far
 * enough down the gain is exactly 0, and the other group keeps its 1.
 */
using System.Xml.Linq;
using Engine.Tests.Templates;

namespace Engine.Tests.Audio;

public sealed class AudioMixerTests : TemplateHost
{
    [Fact]
    public void APlacesMixerAddsToTheLevelsThatThePlayerChose()
    {
        var cave = (AudioMixer)new TemplateBuilder(this).BuildData(TemplateNode.FromXml(XElement.Parse("""<AudioMixer trims="0, 0, -20"/>""")))!;
        Assert.True(cave.SetLevel("EffectVolume", -20));
        Assert.Equal(0.01f, cave.FindGroup("Effect")!.Gain, 0.0001);
        cave.SetLevel("EffectVolume", -100);
        Assert.Equal(0, cave.FindGroup("Effect")!.Gain);
        Assert.Equal(1, cave.FindGroup("BGM")!.Gain);
    }
}
