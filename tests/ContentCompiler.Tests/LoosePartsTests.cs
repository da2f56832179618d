using ContentCompiler.LooseEnds;

namespace ContentCompiler.Tests;

public sealed class LoosePartsTests : ContentFolders
{
    [Fact]
    public void WhatNoTemplateHasOrSetsIsToldWhereItIsDeclaredUnlessItWaits()
    {
        Put("UI_New/Quest.xml", """<o><Rect/><o name="BtnGo"><Rect/><Button/></o><UIQuestViewerPopup btnProgress="/BtnGo"/></o>""");
        Put("../src/Game/Quest.cs", "namespace Game;\npublic class UIQuestViewerPopup\n{\n    private Button? btnGetRewards;\n}\npublic class BgmSound;");
        Compile();

        var problems = LooseEnd.Find(Source(""), Compiled("")).Where(problem => problem.File != "").ToArray();
        Assert.Equal([4, 6], problems.Select(problem => problem.Line).Order());
        Assert.Contains(problems, problem => problem.Message.StartsWith("Nothing sets UIQuestViewerPopup.btnGetRewards"));
        Assert.Contains(problems, problem => problem.Message.StartsWith("No template has BgmSound"));
    }
}
