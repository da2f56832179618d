/*
 * Checks two calculations of the fight page by direct calls: the text of a skill's cool time and
 * the length of a warning beat.
 */
namespace Game.Tests.Ui.Hud;

/// <summary>Figures of the page over a fight that need no fight.</summary>
public class FightFigureTests
{
    /// <summary>
    /// Above one second the text is the whole part plus one, so 2 reads 3 and 1.5 reads 2.
    /// </summary>
    [Theory]
    [InlineData(2, "3")]
    [InlineData(1.5f, "2")]
    [InlineData(1, "1.0")]
    [InlineData(0.24f, "0.2")]
    [InlineData(-1, "0.0")]
    public void Seconds_are_told_as_begun_and_the_last_in_tenths(float seconds, string expected) =>
        Assert.Equal(expected, SkillButtonInfo.GetSkillCoolTime(seconds));

    /// <summary>
    /// The first two rows fit 0.6 plus the share; at 0.3 the beat is a full second, not 0.9.
    /// </summary>
    [Theory]
    [InlineData(0.1f, 0.7f)]
    [InlineData(0.25f, 0.85f)]
    [InlineData(0.3f, 1)]
    public void The_warning_beats_faster_the_less_is_left(float share, float seconds) =>
        Assert.Equal(seconds, new WarningAlarmEffect().CycleAt(share), 0.001f);
}
