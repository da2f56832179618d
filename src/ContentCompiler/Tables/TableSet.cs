/*
 * Holds the rows of all sheets and tests them against each other: text numbers that clash,
 * references to numbers or sprites that are not there, and rows that nothing names. TableStep
 * first fills the sheets, also with the rows made for written-out texts, and only then calls
 * Check, because the numbers of a target are gathered once and kept. Mistakes go to the job and
 * the checks go on; the caller writes tables only when the job has no problems. Targets are plain
 * strings, which SheetsOf turns into sheets and ColumnOf into a column.
 */
using ContentCompiler.Sprites;
using TBL;

namespace ContentCompiler.Tables;

/// <summary>The rows of every sheet, and how they are checked against each other.</summary>
internal sealed class TableSet(ContentJob job)
{
    private readonly Dictionary<string, SheetRows> _sheets =
        TableFiles.All.SelectMany(file => file.Sheets).ToDictionary(sheet => sheet.Name, sheet => new SheetRows(sheet));

    /// <summary>
    /// By target, as a reference writes it. An entry is never renewed, so rows added after the
    /// first question would be missed.
    /// </summary>
    private readonly Dictionary<string, HashSet<long>> _known = [];

    /// <summary>
    /// Gathered at the first icon reference, so the job is not asked for pictures when no sheet has
    /// one.
    /// </summary>
    private readonly Lazy<HashSet<string>> _icons = new(() =>
    [
        .. job.UseAll(".sprites.xml").SelectMany(SpriteStep.NamesIn),
        .. job.UseAll(".png").Select(picture => Path.GetFileNameWithoutExtension(picture.Path)),
    ]);

    public SheetRows this[ISheet sheet] => _sheets[sheet.Name];

    public SheetRows? Find(string sheetName) => _sheets.GetValueOrDefault(sheetName);

    public void Check()
    {
        foreach (var sheet in _sheets.Values) sheet.CheckAdditions(job);
        foreach (var kind in TextKind.All) CheckNumbersOf(kind);
        // LoginMessage belongs to several kinds; without Distinct its rows would be checked once
        // for each of them.
        foreach (var sheet in TextKind.All.SelectMany(kind => kind.Sheets).Append(TBL.MessagePopupTable.MessagePopup.Sheet_).Distinct())
            foreach (var (source, row) in this[sheet].Rows) OwnNumbers.Check(source, Convert.ToInt64(sheet.KeyOf(row)), job);
        foreach (var sheet in _sheets.Values)
            foreach (var reference in Reference.Of(sheet.Sheet))
            {
                if (reference.Assets is { } kind) NeedAssets(sheet, reference, kind);
                else if (reference.IsIcon) CheckIcons(sheet, reference);
                else CheckNumbers(sheet, reference);
            }
        foreach (var sheet in _sheets.Values.Where(sheet => sheet.IsNamed)) CheckNames(sheet);
        new Formulas(this).Check(job);
    }

    /// <summary>A text is found in the first sheet that has its number; one of the same number in another would never be seen.</summary>
    private void CheckNumbersOf(TextKind kind)
    {
        // The home sheet is walked first, so in a clash between sheets the later one gets the
        // error and the earlier one is given as the place.
        var seen = new Dictionary<object, SourceRow>();
        foreach (var sheet in kind.Sheets.Select(sheet => this[sheet]))
            foreach (var (source, row) in sheet.Rows)
                if (!seen.TryAdd(sheet.Sheet.KeyOf(row), source))
                    job.Error(source.File, source.Line, $"There is a text {sheet.Sheet.KeyOf(row)} at {seen[sheet.Sheet.KeyOf(row)].Place} already.");
    }

    private void CheckNumbers(SheetRows sheet, Reference reference)
    {
        // A sheet whose file had mistakes may lack the very row that is named, which would raise
        // false errors here.
        if (reference.Targets.SelectMany(SheetsOf).Any(target => target.LacksRows)) return;
        // Zero and below name nothing, and one target that has the number is enough.
        foreach (var (source, value) in sheet.Numbers(reference.Column))
            if (value > 0 && reference.Concerns(source, sheet.Sheet) && !reference.Targets.Any(target => Known(target).Contains(value)))
                job.Error(source.File, source.Line, $"{reference.Column}: there is no {string.Join(" or ", reference.Targets)} {value}.");
    }

    /// <summary>Tells rows that were made for others, and that none of these names.</summary>
    private void CheckNames(SheetRows named)
    {
        // Pairs of column and number, since a row may be named by something other than its key:
        // "Guardian.Guardian.GroupID" with 7 gives (GroupID, 7), while "Guardian.Guardian" alone
        // gives the key's column. The dot in the prefix keeps out sheets whose names merely begin
        // alike.
        var names = (from sheet in _sheets.Values
                     from reference in Reference.Of(sheet.Sheet)
                     from target in reference.Targets
                     where target == named.Sheet.Name || target.StartsWith(named.Sheet.Name + '.', StringComparison.Ordinal)
                     from number in sheet.Numbers(reference.Column)
                     where reference.Concerns(number.Source, sheet.Sheet)
                     select (Column: ColumnOf(target) ?? named.Key, number.Value)).ToHashSet();
        // Who has no other tables has nobody who could name them.
        if (names.Count == 0 || _sheets.Values.Any(sheet => sheet.LacksRows)) return;
        var columns = names.Select(name => name.Column).Distinct();
        // One matching column is enough, and rows that share a group number are all found through
        // a single reference to it.
        var found = columns.SelectMany(column => named.Numbers(column).Where(number => names.Contains((column, number.Value)))).Select(number => number.Source).ToHashSet();
        foreach (var (source, row) in named.Rows)
            if (!source.IsUnnamed && !found.Contains(source))
                job.Error(source.File, source.Line, $"No row names {named.Sheet.Name} {named.Sheet.KeyOf(row)}: name it where it belongs, or say above it \"{SourceRow.Unnamed}why\".");
    }

    /// <summary>The numbers that a target has: "Word", the keys of "ItemTable.Item", or "Guardian.Guardian.GroupID".</summary>
    private HashSet<long> Known(string target)
    {
        if (_known.TryGetValue(target, out var known)) return known;
        known = [.. SheetsOf(target).SelectMany(sheet => sheet.Numbers(ColumnOf(target) ?? sheet.Key)).Select(number => number.Value)];
        _known.Add(target, known);
        return known;
    }

    /// <summary>The column that a target names besides its sheet.</summary>
    private string? ColumnOf(string target) => Find(target) == null && target.LastIndexOf('.') is > 0 and var dot ? target[(dot + 1)..] : null;

    /// <summary>
    /// Tries a text kind first, then a whole sheet name, then the name without its last part; a
    /// target that fits none of these throws.
    /// </summary>
    private IEnumerable<SheetRows> SheetsOf(string target) =>
        Array.Find(TextKind.All, kind => kind.Name == target) is { } kind ? kind.Sheets.Select(sheet => this[sheet])
        : [Find(target) ?? _sheets[target[..target.LastIndexOf('.')]]];

    private void NeedAssets(SheetRows sheet, Reference reference, AssetKind kind)
    {
        foreach (var (source, name) in Names(sheet, reference)) job.Need(source.File, source.Line, name, kind);
    }

    /// <summary>Tables that are compiled without any atlas, as for a test, are not asked for sprites.</summary>
    private void CheckIcons(SheetRows sheet, Reference reference)
    {
        if (_icons.Value.Count == 0) return;
        foreach (var (source, name) in Names(sheet, reference))
            if (!_icons.Value.Contains(name)) job.Error(source.File, source.Line, $"{reference.Column}: there is no sprite {name}.");
    }

    private static IEnumerable<(SourceRow Source, string Name)> Names(SheetRows sheet, Reference reference)
    {
        var column = sheet.Sheet.Columns.Index().First(column => column.Item.Name == reference.Column).Index;
        // Works on the cells as written, not on parsed values: a cell left out gives no names, and
        // empty elements are passed over.
        return from row in sheet.Written
               from name in row.Source.Cells[column]?.Split(RowText.ElementSeparator, StringSplitOptions.TrimEntries) ?? []
               where name != ""
               select (row.Source, name);
    }
}
