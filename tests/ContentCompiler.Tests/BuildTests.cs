/*
 * Runs the compiler over small text folders, each time twice into one store, to pin down what a
 * second run does. Unchanged files are left alone, removed ones disappear and problems are told
 * again.
 */
namespace ContentCompiler.Tests;

public sealed class BuildTests : ContentFolders
{
    [Fact]
    public void CompilesOnlyWhatChanged()
    {
        Put("Texts/Kept.txt", "kept");
        Put("Texts/Changed.txt", "old");
        Put("Texts/Removed.txt", "removed");
        Assert.Empty(Compile());

        // What lies in the store is a mark that shows whether a file was written again.
        File.WriteAllText(Compiled("texts/kept.txt"), "mark");
        Put("Texts/Changed.txt", "new text");
        File.Delete(Source("Texts/Removed.txt"));
        Assert.Empty(Compile());

        Assert.Equal("mark", File.ReadAllText(Compiled("texts/kept.txt")));
        Assert.Equal("new text", File.ReadAllText(Compiled("texts/changed.txt")));
        Assert.False(File.Exists(Compiled("texts/removed.txt")));
    }

    [Fact]
    public void TellsEachProblemEveryTime()
    {
        // The names differ only by case, so this needs a file system that keeps both files;
        // elsewhere the second would overwrite the first.
        Put("Twice/Name.txt", "1");
        Put("Twice/name.txt", "2");
        Put("Good.txt", "good");
        Put("unknown.kind", "");

        // The second round finds the store already filled, where unchanged sources must not
        // silence their problems.
        for (var run = 0; run < 2; run++)
        {
            var problems = Compile();
            Assert.Equal([true, false], problems.Select(problem => problem.IsError));
            Assert.Contains("twice/name.txt", problems[0].Message);
            Assert.EndsWith("unknown.kind", problems[1].File);
        }
        Assert.Equal("good", File.ReadAllText(Compiled("good.txt")));
    }
}
