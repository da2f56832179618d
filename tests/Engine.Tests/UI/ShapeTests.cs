using System.Numerics;
using Engine.UI;

namespace Engine.Tests.UI;

public sealed class ShapeTests : HeadlessHost
{
    /// <summary>Letters of many scripts lie on many textures, and a stranger chooses how long his name is.</summary>
    [Fact]
    public void AnEdgeAroundManyPartsIsMadeInOneGo()
    {
        const int Letters = 80_000;
        Texture[] pages = [new Texture(1, 1, new byte[4]), new Texture(1, 1, new byte[4])];
        var shape = new Shape();
        for (var i = 0; i < Letters; i++)
        {
            shape.Use(pages[i % 2]);
            shape.AddQuad(Vector2.Zero, Vector2.One, Vector2.Zero, Vector2.One, uint.MaxValue);
        }

        shape.AddBeneath(new Vector2[8], 0);
        Assert.Equal(9 * Letters * 4, shape.Vertices.Length);
    }
}
