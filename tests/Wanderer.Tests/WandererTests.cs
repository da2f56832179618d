/*
 * Plays two stretches from each of several beginnings with a fixed seed, and expects no findings;
 * joining them to one text makes a failure show what was found.
 */
namespace Game.Tests.Wandering;

/// <summary>A minute of what the program beside does for hours.</summary>
public sealed class WandererTests
{
    [Theory]
    [InlineData("newcomer", 1)]
    [InlineData("town", 0)]
    [InlineData("field", 2)]
    [InlineData("dungeon", 7)]
    [InlineData("errand", 11)]
    [InlineData("duel", 12)]
    [InlineData("guildhall", 15)]
    public void Whoever_presses_whatever_he_sees_plays_on(string beginning, int seed)
    {
        using var player = new Wanderer(Beginnings.Find(beginning), seed);
        Assert.Equal("", string.Join('\n', player.Play(2)));
    }
}
