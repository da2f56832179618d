/*
 * Starts the client as a plain process, without the driver for a running game, and judges it by
 * its exit code and its error stream. The code is 0 after a run without a window, 2 for arguments
 * it does not understand, and 1 when the machine lacks something.
 */
using Play.Driver;

namespace Play.Walks;

public sealed class CommandLineWalk
{
    [Fact]
    public void TheProgramRunsWithoutAWindow()
    {
        var data = Directory.CreateTempSubdirectory("lanternreach-play-").FullName;
        using var program = Programs.Start("Client", null, ["--headless", "--frames", "30", "--content", Programs.Content, "--data", data]);
        // Reading to the end comes before waiting for the exit: a process that fills the pipe
        // while nobody reads would never finish.
        var log = program.StandardError.ReadToEnd();
        program.WaitForExit();
        // Deleted before the checks, so a failed one leaves no folder behind.
        Directory.Delete(data, recursive: true);

        Assert.True(program.ExitCode == 0, log);
        Assert.DoesNotMatch(@"\[(Error|Exception|Assert)\]", log);
    }

    [Theory]
    [InlineData("--frames")]
    [InlineData("--frames", "many")]
    [InlineData("--unknown")]
    [InlineData("--server", "here")]
    public void WhatItDoesNotUnderstandIsNamedBelowTheOptions(params string[] arguments)
    {
        using var program = Programs.Start("Client", null, arguments);
        var answer = program.StandardError.ReadToEnd();
        program.WaitForExit();
        Assert.Equal(2, program.ExitCode);
        Assert.Contains("--content FOLDER", answer);
        // TrimEnd drops the closing line break, or the last piece would be empty. For "--frames
        // many" the last line has to contain "--frames".
        Assert.Contains(arguments[0], answer.TrimEnd().Split('\n')[^1]);
    }

    [Theory]
    [InlineData("There is no screen")]
    [InlineData("Nothing can be kept in /dev/null/data", "--headless", "--data", "/dev/null/data")]
    public void WhatTheMachineLacksIsSaidInASentence(string sentence, params string[] arguments)
    {
        using var program = Programs.Start("Client", null, ["--content", Programs.Content, .. arguments]);
        Assert.StartsWith(sentence, program.StandardError.ReadToEnd());
        program.WaitForExit();
        Assert.Equal(1, program.ExitCode);
    }
}
