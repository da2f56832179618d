/*
 * Sends generated rows of every table file through its own writer and reader, and pins row sizes
 * and column counts for chosen sheets. Text cells become rows through ParseRow, SetRows installs
 * them, ToBytes writes the file and ReadStream loads it again. The loaded rows are then found by
 * reflection and compared column by column. Sheets keep their rows in static state, so a test has
 * to empty or refill them before it measures.
 */
using TBL;

namespace Protocol.Tests.Tables;

/// <summary>Every table file of the game, filled with values of which no two in a row are alike.</summary>
[Collection("Tables")]
public sealed class AllTablesTests : TablesTest
{
    public static TheoryData<string> Files => [.. TableFiles.All.Select(file => file.GetFileName())];

    [Theory]
    [MemberData(nameof(Files))]
    public void AFileGivesBackEveryColumn(string name)
    {
        var file = TableFiles.All.Single(file => file.GetFileName() == name);
        // ToArray fixes the parsed rows: the sequence is walked twice, and a lazy one would parse
        // new rows the second time.
        var rows = file.Sheets.Select(sheet => new[] { sheet.ParseRow(Cells(sheet, 1)), sheet.ParseRow(Cells(sheet, 2)) }).ToArray();
        foreach (var (sheet, its) in file.Sheets.Zip(rows)) sheet.SetRows(its);
        var bytes = file.ToBytes();
        // Emptying the sheets proves that the compared rows come from the bytes and not from the
        // earlier SetRows.
        foreach (var sheet in file.Sheets) sheet.SetRows([]);
        file.ReadStream(new MemoryStream(bytes));

        foreach (var (sheet, its) in file.Sheets.Zip(rows))
        {
            var type = its[0].GetType();
            // Array_ is a static property of the generic base class, so it is looked up on the
            // base type of the row and read without an instance.
            var read = (object[])type.BaseType!.GetProperty("Array_")!.GetValue(null)!;
            Assert.Equal(its.Length, read.Length);
            foreach (var column in sheet.Columns)
            {
                var field = type.GetField(column.Name)!;
                Assert.Equal(its.Select(field.GetValue), read.Select(field.GetValue));
            }
        }
    }

    /// <summary>The bytes of a row whose strings and arrays are empty.</summary>
    [Theory]
    [InlineData("ServerList.ServerList", 8)]
    [InlineData("ItemEnchant.ItemEnchantGroup", 16)]
    [InlineData("ItemEnchant.ItemEnchantInfo", 34)]
    [InlineData("ItemEnchant.ItemEnchantCost", 50)]
    [InlineData("ItemEnchant.ItemEnchantStat", 66)]
    [InlineData("EventReward.SeasonalChargingRanking", 10)]
    [InlineData("DevClientOnlyTable.CharacterItemPreset", 16)]
    [InlineData("StaminaTable.Stamina", 8)]
    [InlineData("EquipItemMakeTable.EquipItemBoss", 13)]
    public void ARowTakesItsBytes(string name, int size)
    {
        // The dot keeps a file whose name merely begins like another one from matching.
        var file = TableFiles.All.Single(file => name.StartsWith(file.GetFileName() + "."));
        var sheet = file.Sheets.Single(sheet => sheet.Name == name);
        foreach (var other in file.Sheets) other.SetRows([]);
        // Taken while the sheets are empty. The same number is read again with one row, so the
        // fixed part cancels out and the size of the row remains.
        var empty = BitConverter.ToInt32(file.ToBytes(), 17);
        // A null for each column makes ParseRow use the empty value of its type.
        sheet.SetRows([sheet.ParseRow(new string?[sheet.Columns.Count])]);
        Assert.Equal(size, BitConverter.ToInt32(file.ToBytes(), 17) - empty);
    }

    [Theory]
    [InlineData("DungeonTable.DungeonInfo", 26)]
    [InlineData("DungeonTable.DungeonLevelInfo", 27)]
    [InlineData("PveVelmarch.Floor", 13)]
    [InlineData("BossDictionary.DungeonBoss", 22)]
    [InlineData("BossDictionary.RaidBoss", 15)]
    [InlineData("Shop.MonthlyAmountShop", 25)]
    [InlineData("Shop.MileageShop", 13)]
    [InlineData("Shop.EventLevelUpPackage", 12)]
    [InlineData("VIP.VIPInfo", 33)]
    [InlineData("PlayerPassive.Info", 14)]
    public void ASheetHasItsColumns(string name, int columns) =>
        Assert.Equal(columns, TableFiles.All.SelectMany(file => file.Sheets).Single(sheet => sheet.Name == name).Columns.Count);

    private static string[] Cells(ISheet sheet, int seed) => [.. sheet.Columns.Select((column, i) =>
    {
        // An array column gets as many elements as the seed, so its two rows differ in length as
        // well. In column 0, the rows hold 41, and 82 with 83.
        var values = Enumerable.Range(seed * 41 + i, column.IsArray ? seed : 1).Select(value => Cell(column.ValueType, value));
        return string.Join(RowText.ElementSeparator, values);
    })];

    /// <summary>
    /// The remainder keeps the index within the names of the enum: value 41 with five names takes
    /// index 1.
    /// </summary>
    private static string Cell(Type type, int value) =>
        type.IsEnum ? Enum.GetNames(type)[value % Enum.GetNames(type).Length]
        : type == typeof(bool) ? (value % 3 == 0 ? "1" : "0")
        : type == typeof(TimeSpan) ? TimeSpan.FromMinutes(value).ToString()
        : type == typeof(DateTime) ? new DateTime(2026, 1, 1).AddDays(value).ToString("s")
        : $"{value}";
}
