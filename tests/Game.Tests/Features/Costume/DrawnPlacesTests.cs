/*
 * Checks over fifty seeds that the places drawn for costumes are distinct, lie inside the draw and
 * come out the same for the same seed.
 */
namespace Game.Tests.Features.Costumes;

public sealed class DrawnPlacesTests
{
    /// <summary>Costumes turn up among the other things; only a draw of nothing else begins with one.</summary>
    [Theory]
    [InlineData(1, 10, false)]
    [InlineData(9, 10, false)]
    [InlineData(10, 10, true)]
    [InlineData(1, 1, true)]
    [InlineData(0, 10, false)]
    public void Each_costume_has_a_place_of_its_own(int costumes, int all, bool hasFirst)
    {
        for (var seed = 0; seed < 50; seed++)
        {
            var places = UICostumeGachaResultPage.DrawPlaces(costumes, all, new Random(seed));
            Assert.Equal(costumes, places.Distinct().Count());
            Assert.All(places, place => Assert.InRange(place, 0, all - 1));
            // With 9 of 10 the costumes must fill exactly places 1 to 9; with 10 of 10 no place is
            // left out, so 0 is among them.
            Assert.Equal(hasFirst, places.Contains(0));
            Assert.Equal(places, UICostumeGachaResultPage.DrawPlaces(costumes, all, new Random(seed)));
        }
    }
}
