/*
 * Builds a particle component from template text and checks that its attributes arrive as curves,
 * ranges and bursts.
 */
using Engine.Tests.Templates;

namespace Engine.Tests.Drawing;

public sealed class ParticleTemplateTests : TemplateHost
{
    [Fact]
    public void TemplatesSetRatesBurstsAndCurves()
    {
        var particles = Build("""
            <o name="Sparks">
              <Particles rate="0 0, 1 1 * 20" startSpeed="1 3" startSize="0.5" bursts="0 5, 0.5 2 4" shape="Ring" loops="false"/>
            </o>
            """).GetComponent<Particles>()!;
        Assert.Empty(Reports);
        // The rate is a curve from 0 to 1 times 20, hence 10 half-way. In "1 3" the second
        // argument of At picks within the range, and 1 gives 3.
        Assert.Equal((10f, 3f, 0.5f), (particles.Rate.At(0.5f, 0), particles.StartSpeed.At(0, 1), particles.StartSize.Max));
        Assert.Equal([new Burst(0, 5), new Burst(0.5f, new Varying(2, 4))], particles.Bursts);
        Assert.Equal((ParticleShape.Ring, false), (particles.Shape, particles.Loops));
    }
}
