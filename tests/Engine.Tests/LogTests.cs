/*
 * Links log.txt to /dev/full, where Linux fails every write for lack of space, and checks that
 * both messages still reach the listener without an exception.
 */
namespace Engine.Tests;

public sealed class LogTests : IDisposable
{
    private readonly TemporaryFolder _folder = new();

    [Fact]
    public void AFullDiskEndsNothing()
    {
        File.CreateSymbolicLink(_folder.PathOf("log.txt"), "/dev/full");
        using (new Host(new HostSettings { DataFolder = _folder.PathOf("") }))
        {
            var heard = 0;
            Log.Message += (_, _, _) => heard++;
            Log.Info("one");
            Log.Error("two");
            Assert.Equal(2, heard);
        }
    }

    public void Dispose() => _folder.Dispose();
}
