/*
 * Compiles object templates and checks which mistakes are told and what is still written. Each
 * test puts XML files into the source folder, calls Compile once and compares the lines or
 * messages of the problems. The tests of screens depend on the folder UI_New, where blocks,
 * sprites and screens have places of their own.
 */
namespace ContentCompiler.Tests;

public sealed class TemplateStepTests : ContentFolders
{
    [Fact]
    public void TellsMistakesWithFileAndLine()
    {
        Put("UI/Label.xml", """<o><Camera depth="3"/><o name="Icon"/></o>""");
        // The reference is written in other letters than the file UI/Label.xml and must still find
        // it. The camera and the icon inside it change parts of the used template.
        Put("UI/Good.xml", """
            <o>
              <o use="@ui/label"><Camera depth="4"/><o name="Icon" active="false"/></o>
            </o>
            """);
        Put("UI/Bad.xml", """
            <o>
              <Camera depth="deep"
                      colour="#FFFFFF"/>
              <o use="@UI/Missing"/>
              <Nothing/>
            </o>
            """);
        Put("UI/Broken.xml", "<o>\n<o>");

        var problems = Compile();
        Assert.Equal(["UI/Bad.xml 2", "UI/Bad.xml 3", "UI/Bad.xml 4", "UI/Bad.xml 5", "UI/Broken.xml 2"], problems.Select(problem => $"{problem.File} {problem.Line}"));
        Assert.All(problems, problem => Assert.True(problem.IsError));

        // What a mistake does not touch is compiled all the same.
        Assert.True(File.Exists(Compiled("ui/bad.template")));
        Assert.True(File.Exists(Compiled("ui/good.template")));
    }

    [Fact]
    public void ScreensNameBlocksAndColoursAndOnlyBlocksSayWhatTheseLookLike()
    {
        Put("UI_New/Blocks/Body.xml", """<o><Rect/><Label fontSize="18" color="#D5DFF0"/></o>""");
        Put("UI_New/Atlas/AT_Common.sprites.xml", """<sprites><sprite name="Coin" size="8 8"><box at="0 0 8 8" fill="gold"/></sprite></sprites>""");
        Put("UI_New/Harbour/Pier.xml", """
            <o>
              <o use="Body"><Label color="gold/40" text="&lt;color=gold&gt;40&lt;/color&gt;"/><o name="Coin"><Rect/><Image sprite="Coin"/></o></o>
              <o use="Body"><Label color="#D5DFF0"/></o>
              <o use="Body"><Label fontSize="20"/></o>
              <o use="Body"><Label text="&lt;color=#FF0000&gt;40&lt;/color&gt;"/></o>
              <o use="Body"><Label color="golden"/></o>
              <o use="Boddy"/>
            </o>
            """);
        Assert.Equal([3, 4, 5, 6, 7], Compile().Select(problem => problem.Line).Order());
    }

    [Fact]
    public void WhatCanBePressedOnAScreenMakesASoundOrIsSilentOnPurpose()
    {
        // BtnWait carries an empty UISound, which marks it as silent on purpose, so BtnSail alone
        // is told.
        Put("UI_New/Harbour/Pier.xml", """<o><Rect/><o name="BtnSail"><Rect/><QXButton/></o><o name="BtnWait"><Rect/><QXButton/><UISound/></o></o>""");
        Assert.StartsWith("BtnSail makes no sound", Assert.Single(Compile()).Message);
    }
}
