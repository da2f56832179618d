/*
 * Checks which unit a time span is written in, given one word ID per unit and a last one for a
 * time that is over.
 */
using Protocol.Tests.Tables;
using UIExtension;

namespace Game.Tests.Controls;

public sealed class TimeTextsTests : GameHost
{
    /// <summary>
    /// An ID of 0 means that the unit has no word: without days, 1.01:02:03 becomes 25h 2m.
    /// </summary>
    [Theory]
    [InlineData("1.01:02:03", 1, 2, 3, 4, "1d 1h")]
    [InlineData("1.01:02:03", 0, 2, 3, 4, "25h 2m")]
    [InlineData("00:02:03", 1, 2, 3, 4, "2:03")]
    [InlineData("00:00:03", 1, 2, 3, 4, "3s")]
    [InlineData("00:00:00", 1, 2, 3, 4, "over")]
    [InlineData("00:02:03", 1, 0, 0, 0, "0d 0h")]
    [InlineData("00:00:03", 0, 2, 3, 0, "0:03")]
    public void ATimeIsToldByTheLargestUnitThatHasAWord(string time, int days, int hours, int minutes, int seconds, string expected)
    {
        Rows.Set<TBL.Message_UI.Word>("ID=1 Text={0}d_{1}h", "ID=2 Text={0}h_{1}m", "ID=3 Text={0}:{1:00}", "ID=4 Text={0}s", "ID=5 Text=over");
        TextExtension.InitMessageTables();
        // Spaces separate the fields of a row, so the texts carry underscores instead.
        Assert.Equal(expected, new TimeTexts(days, hours, minutes, seconds, 5).Write(TimeSpan.Parse(time)).Replace('_', ' '));
    }
}
