/*
 * Checks how sheets parse single rows and look them up by key. Rows are built from text without
 * being stored, except for Label, whose lookup needs a filled sheet.
 */
using TBL;
using TBL.ItemConvert;
using TBL.SampleTable;

namespace Protocol.Tests.Tables;

[Collection("Tables")]
public sealed class SheetTests : TablesTest
{
    /// <summary>
    /// The first number is a position among Sample's columns: 70000 is too large for the short at
    /// 0, and 8 is no day for the column at 5.
    /// </summary>
    [Theory]
    [InlineData(0, "70000")]
    [InlineData(0, "1.5")]
    [InlineData(1, "yes")]
    [InlineData(4, "1,5")]
    [InlineData(5, "Someday")]
    [InlineData(5, "8")]
    [InlineData(8, "tomorrow")]
    [InlineData(9, "1|x")]
    [InlineData(10, "Monday|9")]
    public void ATextThatDoesNotFitItsColumnIsRefusedByName(int column, string text)
    {
        var cells = new string?[Sample.Sheet_.Columns.Count];
        cells[column] = text;
        var failure = Assert.Throws<FormatException>(() => Sample.Sheet_.ParseRow(cells));
        Assert.StartsWith(Sample.Sheet_.Columns[column].Name + ":", failure.Message);
        // In a list only the failing element is quoted: "1|x" is reported as "x".
        Assert.Contains($"\"{text.Split('|')[^1]}\"", failure.Message);
    }

    [Fact]
    public void ARowOfASheetLikeAnotherServesAsOneOfIt()
    {
        ConvertInfo recipe = Rows.One<ConvertInfoField4>("ID=5 CostValue=1|2 ConvertItemID=9");
        Assert.Equal((5, 9), (recipe.ID, recipe.ConvertItemID));
        Assert.Equal([1, 2], recipe.CostValue);
    }

    [Fact]
    public void AMissingRowIsReportedOnce()
    {
        var warnings = new List<string>();
        TableHost.Warn = warnings.Add;
        Label.SetRows(new Label("one", 1));

        Assert.Null(Label.Find("two"));
        // The second miss of the same key must add no warning.
        Assert.Null(Label.Find("two"));
        Assert.Same(Label.Array_[0], Label.Find("one"));
        Assert.Equal(["TBL.SampleTable.Label:two"], warnings);
    }
}
