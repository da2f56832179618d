/*
 * Checks the search for loose ends, which compares game source with compiled content and reports
 * what does not meet. Each test writes content and a C# file beside the content folder, compiles,
 * and then searches. The results of compiling are not checked, as only the search matters here.
 */
using ContentCompiler.LooseEnds;

namespace ContentCompiler.Tests;

public sealed class LoosePartsTests : ContentFolders
{
    [Fact]
    public void WhatNoTemplateHasOrSetsIsToldWhereItIsDeclaredUnlessItWaits()
    {
        Put("UI_New/Quest.xml", """<o><Rect/><o name="BtnGo"><Rect/><Button/></o>""" + "\n" + """<UIQuestViewerPopup btnProgress="/BtnGo"/></o>""");
        Put("../src/Game/Quest.cs", "namespace Game;\npublic class UIQuestViewerPopup\n{\n    private Button? btnGetRewards;\n}\npublic class BgmSound;");
        Compile();

        var problems = LooseEnd.Find(Source(""), Compiled("")).Where(problem => problem.File != "").ToArray();
        Assert.Contains(problems, problem => problem is { File: "UI_New/Quest.xml", Line: 2 } && problem.Message.StartsWith("UIQuestViewerPopup sets no btnGetRewards") && problem.Message.Contains("Quest.cs(4)"));
        Assert.Contains(problems, problem => problem.Line == 6 && problem.Message.StartsWith("No template has BgmSound"));
    }

    [Fact]
    public void ANumberThatNoTextHasIsToldWhereItIsNamed()
    {
        Put("Message_UI.Word.tsv", "ID\tText\n950000001\tQuay\n");
        Put("UI_New/Quay.xml", "<o><Rect/>\n<UITextReadTable textIndex=\"950000003\"/></o>");
        Put("../src/Game/Quay.cs", "const int Name = 950000001;\nconst int Lost = 950000002;");
        Compile();

        var problems = LooseEnd.Find(Source(""), Compiled("")).Where(problem => problem.Message.StartsWith("There is no text")).Select(problem => (Path.GetFileName(problem.File), problem.Line));
        // 950000001 has a text and is not told; the other two numbers are, each with the line that
        // names it.
        Assert.Equal([("Quay.cs", 2), ("Quay.xml", 2)], problems.Order());
    }
}
