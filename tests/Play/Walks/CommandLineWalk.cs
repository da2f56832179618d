using Play.Driver;

namespace Play.Walks;

public sealed class CommandLineWalk
{
    [Fact]
    public void TheProgramRunsWithoutAWindow()
    {
        var data = Directory.CreateTempSubdirectory("lanternreach-play-").FullName;
        using var program = Programs.Start("Client", null, ["--headless", "--frames", "30", "--content", Programs.Content, "--data", data]);
        var log = program.StandardError.ReadToEnd();
        program.WaitForExit();
        Directory.Delete(data, recursive: true);

        Assert.True(program.ExitCode == 0, log);
        Assert.DoesNotMatch(@"\[(Error|Exception|Assert)\]", log);
    }

    [Theory]
    [InlineData("--frames")]
    [InlineData("--frames", "many")]
    [InlineData("--unknown")]
    public void WhatItDoesNotUnderstandIsAnsweredWithTheOptions(params string[] arguments)
    {
        using var program = Programs.Start("Client", null, arguments);
        Assert.Contains("--content FOLDER", program.StandardError.ReadToEnd());
        program.WaitForExit();
        Assert.Equal(2, program.ExitCode);
    }
}
