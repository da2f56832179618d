/*
 * Checks that a copied cut scene drives its own objects and leaves the template's alone. The scene
 * is built inactive, copied, switched on and then looked at during and after its clips.
 */
using Engine.Tests.Templates;
using Engine.Timeline;

namespace Engine.Tests.Timeline;

public sealed class CutSceneTemplateTests : TemplateHost
{
    [Fact]
    public void ACopyPlaysItsOwnTracksAndSendsItsSoundWhereTheTemplateSays()
    {
        // 8000 samples at 8000 a second make the clip 1 s long.
        Provide("Bell", new AudioClip(8000, 1, new short[8000]));
        var template = Build("""
            <o name="Scene" active="false">
              <TimelineDirector/>
              <ActivationTrack target="/Glow"><clips><i start="0.1" duration="0.2"/></clips></ActivationTrack>
              <AudioTrack target="/Glow/Bell"><clips><i start="0.1" clip="@Bell" volume="0.5"/></clips></AudioTrack>
              <o name="Glow" active="false"><o name="Bell"><AudioSource group="Effect"/></o></o>
            </o>
            """);
        var scene = template.Copy();
        scene.SetActive(true);
        // About 0.2 s, inside the activation clip that lasts from 0.1 to 0.3 s.
        Frames(12);
        var glow = scene.Transform.Find("Glow")!.Owner;
        Assert.True(glow.Active);
        Assert.False(template.Transform.Find("Glow")!.Owner.ActiveSelf);
        var director = scene.GetComponent<TimelineDirector>()!;
        var source = director.Tracks.OfType<AudioTrack>().Single().Source!;
        Assert.Same(glow.GetComponentInChildren<AudioSource>(), source);
        // The group is set on the template's AudioSource and must survive the copying.
        Assert.Same(Host.Audio.Mixer.FindGroup("Effect"), source.Group);
        Assert.Equal((1f, 0.5f, true), (source.Clip!.Length, source.Volume, source.IsPlaying));
        // Now about 0.4 s, past the end of the activation clip.
        Frames(12);
        Assert.False(glow.Active);
        Assert.Empty(Reports);
    }
}
