namespace ContentCompiler.Tests;

public sealed class TemplateStepTests : ContentFolders
{
    [Fact]
    public void TellsMistakesWithFileAndLine()
    {
        Put("UI/Label.xml", """<o><Camera depth="3"/><o name="Icon"/></o>""");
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
}
