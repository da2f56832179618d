/*
 * Compiles tab-separated tables and checks the rows that arrive, or the problems that are told in
 * their place. Tests write rows with Put, call Compile and compare file, line and message. Load
 * then reads the compiled files of one language into the static tables, such as Item.Map_, so what
 * a test reads there belongs to the language loaded last. Other tests follow references between
 * tables, from tables to assets, and from one compile to the next.
 */
using TBL;
using TBL.ItemTable;
using TBL.Message_UI;

namespace ContentCompiler.Tests;

public sealed class TableStepTests : ContentFolders
{
    [Fact]
    public void RowsOfSeveralFilesArriveInTheTablesOfEachLanguage()
    {
        // Text before the slashes is English, text after them Korean. Blank lines and remarks are
        // passed over, and row 8 may end early, which leaves its other columns empty.
        Put("Swords/ItemTable.Item.tsv", """
            # Swords
            ID	Name	Stack	Desc	InventoryType
            7	Sword // 검	3		Weapon

            8	Sword // 검
            """);
        // Columns are found by their names, so they may stand in another order here. The name 500
        // is the number of a word and not a text.
        Put("Cups/ItemTable.Item.tsv", "Name\tID\tDesc\n500\t9\tFull of \\nwine\n");
        Put("Cups/Message_UI.Word.tsv", "ID\tText\n500\tCup\n");
        // This row has three cells for four columns: 1|2 is the Quantity, and ClassItemGroupID
        // stays empty.
        Put("Cups/ItemTable.PackageItem.tsv", "ID\tItem\tQuantity\tClassItemGroupID\n9\t7||8\t1|2\n");
        Assert.Empty(Compile());

        Load("korean");
        Assert.Equal("검", Word.Map_[Item.Map_[7].Name].Text);
        Assert.Equal("Cup", Word.Map_[Item.Map_[9].Name].Text);
        Load("english");
        // Cups comes before Swords, so row 9 is first. Three rows after a second Load also show
        // that loading replaces the rows and does not add to them.
        Assert.Equal([9, 7, 8], Item.Array_.Select(item => item.ID));
        Assert.Equal((3, eInvenItemType.Weapon), (Item.Map_[7].Stack, Item.Map_[7].InventoryType));
        Assert.Equal("Sword", Word.Map_[Item.Map_[7].Name].Text);
        // The same text in two rows is stored as one word with one number.
        Assert.Equal(Item.Map_[7].Name, Item.Map_[8].Name);
        Assert.Equal("Full of \nwine", Message.Map_[Item.Map_[9].Desc].Text);
        // An empty element between two bars keeps its place as 0.
        Assert.Equal([7, 0, 8], PackageItem.Map_[9].Item);
        Assert.Empty(PackageItem.Map_[9].ClassItemGroupID);
    }

    [Theory]
    [InlineData("ID\tStack\n1\t70000", 2, "Stack: \"70000\" is no Int16")]
    [InlineData("ID\n\n5\n5", 4, "ItemTable.Item has a row 5 at Items/ItemTable.Item.tsv(3) already")]
    [InlineData("ID\tName\n5\t77", 2, "Name: there is no Word 77")]
    [InlineData("ID\tConentsPopupGroup\n5\t4", 2, "ConentsPopupGroup: there is no ContentsPopup.ContentsPopupGroup 4")]
    [InlineData("ID\tStock\n5\t4", 1, "ItemTable.Item has no column \"Stock\"")]
    [InlineData("Stack\n5", 1, "The key ID is missing")]
    [InlineData("ID\n5\t6", 2, "There are 2 cells for 1 columns")]
    [InlineData("ID\tStack\n\t6", 2, "The row has no ID")]
    public void AMistakeIsToldWithItsLine(string rows, int line, string message)
    {
        Put("Items/ItemTable.Item.tsv", rows);
        var problem = Assert.Single(Compile());
        Assert.Equal(("Items/ItemTable.Item.tsv", line, true), (problem.File, problem.Line, problem.IsError));
        Assert.StartsWith(message, problem.Message);
    }

    /// <summary>
    /// A plus before the key adds to the arrays of a row in another file: 3|4 added to 1|2 gives
    /// four elements, the most that ReactionID holds, so 1|2|3 is one too many.
    /// </summary>
    [Theory]
    [InlineData("+7\t3|4", null)]
    [InlineData("+9\t3", "There is no NPCTable.NPC 9 to add to.")]
    [InlineData("+7\t5", "ReactionID: there is no Reaction.ReactionGroup 5.")]
    [InlineData("+7\t1|2|3", "ReactionID: 5 elements are more than the 4 that it has room for.")]
    [InlineData("+7\t\t2", "Scale holds one thing, to which nothing can be added.")]
    public void ARowAddsToTheArraysOfOneElsewhere(string row, string? message)
    {
        Put("Arena/NPCTable.NPC.tsv", $"NPCID\tReactionID\tScale\n{row}\n");
        Put("People/NPCTable.NPC.tsv", "NPCID\tReactionID\n7\t1|2\n8\t1\n");
        // The remark keeps rows that a case does not name from being told as unused, which would
        // add problems to the expected one.
        Put("Reaction.ReactionGroup.tsv", "# Unnamed: only some cases name them.\nID\n1\n2\n3\n4\n");
        Assert.Equal(message is null ? [] : [new Problem("Arena/NPCTable.NPC.tsv", 2, true, message)], Compile());
        if (message is not null) return;
        Load("english");
        // Two people arrive and not three, as the row with the plus makes none of its own. Person
        // 8 keeps the single element.
        Assert.Equal([[1, 2, 3, 4], [1]], TBL.NPCTable.NPC.Array_.Select(person => person.ReactionID));
    }

    [Fact]
    public void ARowThatIsMadeForOthersAndThatNoneNamesIsToldUnlessARemarkSaysWhy()
    {
        Put("Items/ItemTable.Item.tsv", "ID\n7");
        Put("Items/Drop.Drop.tsv", "# Unnamed: monsters come later.\nID\tNormalDropID\n1\t10|11");
        Put("Items/Drop.NormalDrop.tsv", "ID\tItemID\n10\t7\n12\t7\n# Unnamed: a chest has the number of what it holds.\n13\t7\n14\t7\n# For crabs.\n11\t7\n15\t7");
        Assert.Equal([("Items/Drop.NormalDrop.tsv", 3), ("Items/Drop.NormalDrop.tsv", 9)], Compile().Select(problem => (problem.File, problem.Line)));
    }

    [Theory]
    [InlineData("Forge", "Message_UI.Word", "ID", 912000001, null)]
    [InlineData("Forge", "Message_UI.Word", "ID", 61103001, null)]
    [InlineData("Forge", "Message_UI.Message", "ID", 913000001, "913000001 belongs to Quest. The numbers of Forge begin with 912: 912000001.")]
    [InlineData("Forge", "MessagePopupTable.MessagePopup", "PopUpID", 999000001, "999000001 belongs to no folder.")]
    [InlineData("Weather", "Message_UI.Word", "ID", 912000001, "Weather has no numbers yet")]
    public void AFolderKeepsToItsOwnNumbers(string folder, string sheet, string key, int number, string? message)
    {
        Put($"Tables/{folder}/{sheet}.tsv", $"{key}\n{number}\n");
        // A problem with another message becomes -1 and fails the comparison. Where no message is
        // expected, any problem fails as well, since StartsWith throws on null.
        Assert.Equal(message is null ? [] : [2], Compile().Select(problem => problem.Message.StartsWith(message!) ? problem.Line : -1));
    }

    [Theory]
    [InlineData("Skill.Attack", "Attack_ID", "HitFXResourceName", "fx_spark", "FX_Sprak", "Object")]
    [InlineData("Skill.Attack", "Attack_ID", "HitFXResourceName", "Effects/FX_Spark", "Sparks/FX_Spark", "Object")]
    [InlineData("Skill.Attack", "Attack_ID", "HitSFXResourceName", "Sounds/Knock", "FX_Spark", "Sound")]
    // The game would find the effect of that name, which comes first.
    [InlineData("Skill.Attack", "Attack_ID", "HitSFXResourceName", "Sounds/Bang", "Bang", "Sound")]
    [InlineData("PathInfoTable.FootstepPath", "ID", "FootStepSoundPath", "Knock|Sounds/Bang", "Knock|Knack", "Sound")]
    [InlineData("PathInfoTable.CharacterPath", "Path_ID", "Path", "Models/Crab", "Scenes/Quay", "Object")]
    [InlineData("PathInfoTable.CharacterPath", "Path_ID", "InGameControllerPath", "", "Models/Crab", "Controller")]
    [InlineData("PathInfoTable.AreaPath", "Path_ID", "ScenePath", "Quay", "Crab", "Scene")]
    [InlineData("PathInfoTable.AreaPath", "Path_ID", "LevelPath", "", "Level_Quay", "Level")]
    public void ARowThatNamesNoAssetOfTheRightKindIsToldWithItsLine(string sheet, string key, string column, string right, string wrong, string kind)
    {
        foreach (var template in (string[])["Effects/FX_Spark", "Effects/Bang", "Sounds/Bang", "Sounds/Knock", "Models/Crab"]) Put(template + ".xml", "<o/>");
        Put("Scenes/Quay.xml", "<scene/>");
        Put($"{sheet}.tsv", $"{key}\t{column}\n1\t{right}\n2\t{wrong}\n");
        // Of an array only the faulty element is named: Knock|Knack is told for Knack, the last
        // one. Assert.Single shows that the right row, even an empty one, brings no problem.
        Assert.Equal(new Problem($"{sheet}.tsv", 3, true, $"There is no asset {wrong.Split('|')[^1]} of the kind {kind}."), Assert.Single(Compile()));
    }

    [Fact]
    public void ANumberIsHeldAgainstWhatItsRowIsAbout()
    {
        Put("NPCTable.NPC.tsv", "NPCID\n7\n");
        Put("Quest.QuestTask.tsv", "TaskID\tTargetType\tTargetID\n1\tNpc\t7\n2\tMonster\t8\n3\tNpc\t8\n");
        var problem = Assert.Single(Compile());
        Assert.Equal((4, "TargetID: there is no NPCTable.NPC 8."), (problem.Line, problem.Message));
    }

    [Fact]
    public void WhoeverNamesSomethingWithAMistakeIsNotBlamedForIt()
    {
        // Item 1 is at fault for its Stack but still counts as there, and so does the broken
        // template for the attack and for Fire, which name it. Only the two files with the
        // mistakes are told.
        Put("ItemTable.Item.tsv", "ID\tStack\n1\t70000\n");
        Put("Skill.Attack.tsv", "Attack_ID\tHitFXResourceName\n1\tFX_Spark\n");
        Put("ItemTable.Potion.tsv", "ID\n1\n");
        Put("Effects/FX_Spark.xml", "<o>\n<o>");
        Put("Effects/Fire.xml", "<o use='@Effects/FX_Spark'/>");
        Assert.Equal(["Effects/FX_Spark.xml", "ItemTable.Item.tsv"], Compile().Select(problem => problem.File));
    }

    [Fact]
    public void RowsThatDidNotChangeMissAnAssetThatIsRemoved()
    {
        Put("Effects/FX_Spark.xml", "<o/>");
        Put("Skill.Attack.tsv", "Attack_ID\tHitFXResourceName\n1\tFX_Spark\n");
        // This compile has to succeed first, so that the table is unchanged when the second one
        // runs and only the asset is gone.
        Assert.Empty(Compile());
        File.Delete(Source("Effects/FX_Spark.xml"));
        Assert.Equal(2, Assert.Single(Compile()).Line);
    }

    [Fact]
    public void ATextThatAnotherWouldHideIsRefused()
    {
        Put("A/Message_Item.Word.tsv", "ID\tText\n5\tSword");
        Put("B/Message_UI.Word.tsv", "ID\tText\n5\tShield");
        // One of the two files is told, and its message leads to the place of the other.
        Assert.Contains("B/Message_UI.Word.tsv(2)", Assert.Single(Compile()).Message);
    }

    [Fact]
    public void EveryDeclaredReferenceLeadsFromAColumnToAColumn()
    {
        var sheets = TableFiles.All.SelectMany(file => file.Sheets).ToDictionary(sheet => sheet.Name);
        foreach (var reference in sheets.Values.SelectMany(Tables.Reference.Of))
        {
            Assert.Contains(sheets[reference.Sheet].Columns, column => column.Name == reference.Column);
            // The pattern matches only where a reference has a kind. GetNames throws unless the
            // kind's column is an enum, so both the type and the word are checked.
            if (reference.Kind is var (kindColumn, word)) Assert.Contains(word, Enum.GetNames(sheets[reference.Sheet].Columns.First(column => column.Name == kindColumn).Type));
            // Texts, assets and icons are no sheets and are left out. A target is a sheet or a
            // column of one; sheet names hold a dot themselves, so the column is what follows the
            // last dot.
            foreach (var target in reference.Targets.Where(target => reference.Texts.All(kind => kind.Name != target) && reference.Assets is null && !reference.IsIcon))
                Assert.True(sheets.ContainsKey(target) || sheets[target[..target.LastIndexOf('.')]].Columns.Any(column => target.EndsWith("." + column.Name)), target);
        }
    }

    /// <summary>
    /// Reads each table file of one language, so a table that was not compiled fails here. The
    /// static tables keep these rows until the next call.
    /// </summary>
    private void Load(string language)
    {
        foreach (var file in TableFiles.All) file.ReadStream(File.OpenRead(Compiled($"scripttable/{language}/{file.GetFileName().ToLowerInvariant()}.bytes")));
    }
}
