/*
 * Checks that table files are written and read back unchanged, and that damaged ones are refused
 * with a TableException naming the table. A file starts with the hash length, the MD5 hash and two
 * lengths, and its compressed payload begins at byte 25. Reading fills the static sheets that
 * writing takes its rows from, so a round trip has to empty them in between. Pack and Rehashed
 * give damaged content a fitting hash, which lets it get past the hash check to the code behind
 * it.
 */
using System.Security.Cryptography;
using ICSharpCode.SharpZipLib.BZip2;
using TBL;
using TBL.SampleTable;

namespace Protocol.Tests.Tables;

[Collection("Tables")]
public sealed class TableFileTests : TablesTest
{
    /// <summary>
    /// Hides System.IO.File inside this class, which is why that one is written with its namespace
    /// below.
    /// </summary>
    private static readonly Loader File = new();

    [Fact]
    public void AFileGivesBackTheRowsItWasWrittenFrom()
    {
        var sheet = Sample.Sheet_;
        string[] cells =
        [
            "-7", "true", "-3", "9000000000", "0.25", "Friday", "안녕", "1.02:03:04", "2026-05-06T07:08:09Z",
            "1|-2|3", "Monday|Sunday", "a|", "1|0", "00:00:01|1.00:00:00", "2026-01-02|2026-01-02T03:04:05Z",
        ];
        // The second row has only its key; all its other cells are null.
        sheet.SetRows([sheet.ParseRow(cells), sheet.ParseRow(["300", .. new string?[cells.Length - 1]])]);
        Label.SetRows(new Label("second", 2), new Label("", 1));

        var bytes = File.ToBytes();
        // Emptied first, so that the rows checked below can only come from the bytes.
        Sample.SetRows();
        Label.SetRows();
        File.ReadStream(new MemoryStream(bytes));

        var row = Sample.Map_[-7];
        Assert.Equal((true, -3, 9000000000, 0.25f), (row.Flag, row.Small, row.Large, row.Ratio));
        Assert.Equal((DayOfWeek.Friday, "안녕"), (row.Day, row.Text));
        Assert.Equal((new TimeSpan(1, 2, 3, 4), new DateTime(2026, 5, 6, 7, 8, 9), DateTimeKind.Utc), (row.Span, row.Date, row.Date.Kind));
        Assert.Equal([1, -2, 3], row.Numbers);
        Assert.Equal([DayOfWeek.Monday, DayOfWeek.Sunday], row.Days);
        Assert.Equal(["a", ""], row.Texts);
        Assert.Equal([true, false], row.Flags);
        Assert.Equal([TimeSpan.FromSeconds(1), TimeSpan.FromDays(1)], row.Spans);
        // A date written without Z keeps an unspecified kind, so the kind has to be stored along
        // with the time.
        Assert.Equal([DateTimeKind.Unspecified, DateTimeKind.Utc], row.Dates.Select(date => date.Kind));
        Assert.Equal([-7, 300], Sample.Array_.Select(sample => (int)sample.ID));
        // Null cells come back as an empty text and an empty array, not as null.
        Assert.Equal(("", 0), (Sample.Map_[300].Text, Sample.Map_[300].Numbers.Length));
        // Rows keep the order they were set in and are not sorted by key.
        Assert.Equal([2, 1], Label.Array_.Select(label => (int)label.Weight));
        Assert.Equal(bytes, File.ToBytes());
    }

    [Fact]
    public void TheFileHoldsItsHashAndLengthsBeforeThePayload()
    {
        TBL.ConstTable.Const.SetRows(new((eConstValue)1, 2), new((eConstValue)3, 4));
        var bytes = new TBL.ConstTable.Loader().ToBytes();

        Assert.Equal(16, bytes[0]);
        Assert.Equal(MD5.HashData(bytes.AsSpan(25)), bytes[1..17]);
        Assert.Equal(MD5.HashData(bytes.AsSpan(25)), File.GetHash(new MemoryStream(bytes)));
        // The first length is that of the decompressed sheets: 4 bytes of row count and two rows
        // of 8 bytes make 20. The second is that of the compressed payload.
        Assert.Equal(20, BitConverter.ToInt32(bytes, 17));
        Assert.Equal(bytes.Length - 25, BitConverter.ToInt32(bytes, 21));
        Assert.Equal("BZh1"u8, bytes.AsSpan(25, 4));
        // The row count 2 comes first, then each row as a four-byte key and a float, low byte
        // first: 00000040 is 2.0 and 00008040 is 4.0.
        Assert.Equal(Convert.FromHexString("02000000" + "0100000000000040" + "0300000000008040"), Decompress(bytes));
    }

    [Fact]
    public void WritesTheFileIntoAFolderOverTheOldOne()
    {
        var folder = Directory.CreateTempSubdirectory();
        try
        {
            var path = Path.Combine(folder.FullName, "SampleTable.bytes");
            System.IO.File.WriteAllText(path, "old");
            Label.SetRows(new Label("one", 1));
            File.WriteFile(folder.FullName);
            Assert.Equal(File.ToBytes(), System.IO.File.ReadAllBytes(path));
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }

    /// <summary>
    /// The bytes hold Sample's row count, then Label's. A Label row is a four-byte text length, the
    /// text and one byte of weight, so 0000000001 is an empty key with weight 1.
    /// </summary>
    [Theory]
    [InlineData("01000000" + "00000000" + "00" + "00000000", "one row, cut short")]
    [InlineData("FFFFFFFF", "negative row count")]
    [InlineData("FFFFFF7F", "more rows than bytes")]
    [InlineData("00000000" + "01000000" + "FFFFFFFF" + "00", "negative text length")]
    [InlineData("00000000" + "01000000" + "FFFFFF7F" + "00", "text longer than the file")]
    [InlineData("00000000" + "02000000" + "0000000001" + "0000000002", "two rows of one key")]
    public void SheetsThatCannotBeReadFailWithTheFilesName(string sheets, string why)
    {
        var failure = Assert.Throws<TableException>(() => Read(Pack(Convert.FromHexString(sheets))));
        Assert.True(failure.Message.Contains("SampleTable"), why);
    }

    [Fact]
    public void TheOlderFilesKeepTheirForms()
    {
        var boss = new TBL.EquipItemMakeTable.EquipItemBoss(1, 2, 3, new string('b', 200));
        TBL.EquipItemMakeTable.EquipItemBoss.SetRows(boss);
        var sheets = Decompress(new TBL.EquipItemMakeTable.Loader().ToBytes());
        // This table writes text lengths seven bits a byte, not in four bytes: 200 is 0x48 with
        // the continuation bit, giving C8, and then 01.
        Assert.Equal([0xC8, 0x01, (byte)'b'], sheets[20..23]);

        // A row count of -1 means an empty sheet here, whereas SampleTable refuses it.
        new TBL.StaminaTable.Loader().ReadStream(new MemoryStream(Pack([0xFF, 0xFF, 0xFF, 0xFF])));
        Assert.Empty(TBL.StaminaTable.Stamina.Array_);
    }

    [Fact]
    public void ADuplicateKeyNamesTheRow()
    {
        var failure = Assert.Throws<TableException>(() => Label.SetRows(new("a", 0), new("b", 0), new("a", 0)));
        // Rows are counted from 0, and the one named is the later of the two. The space keeps
        // Row:20 from matching.
        Assert.StartsWith("Row:2 ", failure.Message);
    }

    /// <summary>Whatever happens to a file, it is read whole or refused cleanly, without reserving what it only claims to hold.</summary>
    [Fact]
    public void CutAndAlteredFilesAreRefused()
    {
        Sample.SetRows([.. Enumerable.Range(0, 4).Select(i => (Sample)Sample.Sheet_.ParseRow(
            [$"{i}", "1", "2", "3", "4", "Monday", "text", "00:01", "2026-01-01", "1|2|3", "Monday", "a|b", "1", "00:01", "2026-01-01"]))]);
        Label.SetRows(new Label("one", 1), new Label("two", 2));
        var good = File.ToBytes();
        var sheets = Decompress(good);
        // A fixed seed makes a failure repeatable.
        var random = new Random(1);

        for (var length = 0; length < good.Length; length++) AssertRefused(good[..length]);
        for (var i = 0; i < good.Length; i++)
        {
            // The lengths after the hash are not covered by it; the second is not even read.
            if (i is < 17 or > 24) AssertRefused(Altered(good, i, random));
        }
        AssertRefused([.. good, 0]);
        // The stated length is one more than the sheets really have; the next case claims the
        // largest length an int can hold.
        AssertRefused([.. good[..17], .. BitConverter.GetBytes(sheets.Length + 1), .. good[21..]]);
        AssertRefused([.. good[..17], .. BitConverter.GetBytes(int.MaxValue), .. good[21..]]);

        // With a fitting hash the damage reaches the sheets themselves.
        for (var length = 0; length < sheets.Length; length++) AssertRefused(Pack(sheets.AsSpan(0, length)));
        // A changed byte may still make a valid row, such as another number, so reading may
        // succeed. If it fails, it has to be with a TableException.
        for (var i = 0; i < sheets.Length; i++) ReadOrRefuse(Pack(Altered(sheets, i, random)));
        for (var i = 25; i < good.Length; i++) ReadOrRefuse(Rehashed(Altered(good, i, random)));
    }

    private static byte[] Altered(byte[] bytes, int index, Random random)
    {
        var altered = (byte[])bytes.Clone();
        // The range starts at 1 because XOR with 0 would leave the byte as it was.
        altered[index] ^= (byte)random.Next(1, 256);
        return altered;
    }

    private static byte[] Pack(ReadOnlySpan<byte> sheets) => TableContainer.Pack(sheets, TableCompression.BZip2);

    /// <summary>
    /// Keeps the hash length and both stated lengths, and renews only the hash over the payload.
    /// </summary>
    private static byte[] Rehashed(byte[] file) => [.. file[..1], .. MD5.HashData(file.AsSpan(25)), .. file[17..]];

    private static byte[] Decompress(byte[] file)
    {
        using var sheets = new MemoryStream();
        BZip2.Decompress(new MemoryStream(file, 25, file.Length - 25), sheets, isStreamOwner: false);
        return sheets.ToArray();
    }

    private static void AssertRefused(byte[] file) =>
        Assert.Contains("SampleTable", Assert.Throws<TableException>(() => Read(file)).Message);

    private static void ReadOrRefuse(byte[] file)
    {
        if (Record.Exception(() => Read(file)) is not { } failure) return;
        Assert.Contains("SampleTable", Assert.IsType<TableException>(failure).Message);
    }

    private static void Read(byte[] file) => File.ReadStream(new MemoryStream(file));
}
