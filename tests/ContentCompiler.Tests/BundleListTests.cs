/*
 * Checks the bundle lists that are written after a compilation: which bundles get a new hash when
 * sources change, and whether a listed bundle can be had without a download. Both tests compile
 * first, then write the lists into the store, and only then start a host on it.
 */
using ContentCompiler.Bundles;
using Engine;

namespace ContentCompiler.Tests;

public sealed class BundleListTests : ContentFolders
{
    [Fact]
    public void ABundleHasANewVersionWhenAFileOfItChangesOrGoes()
    {
        Put("A/One.txt", "one");
        Put("A/Two.txt", "two");
        Put("B/Three.txt", "three");
        var first = Versions();
        Assert.Equal(first, Versions());

        // The new text is as long as the old and its time is set back, so neither size nor a later
        // time gives the change away.
        Put("A/One.txt", "eno");
        File.SetLastWriteTimeUtc(Source("A/One.txt"), DateTime.UnixEpoch);
        var changed = Versions();
        // Whole pairs of name and hash are compared, so a bundle that keeps its name but has
        // another hash is left over.
        Assert.Equal(["assets__editor__resources__a"], changed.Except(first).Select(bundle => bundle.Name));

        File.Delete(Source("A/Two.txt"));
        Assert.Contains("assets__editor__resources__a", Versions().Except(changed).Select(bundle => bundle.Name));

        (string Name, UInt128 Hash)[] Versions()
        {
            Assert.Empty(Compile());
            BundleLists.Write(Compiled(""));
            using var host = new Host(new HostSettings { ContentFolder = Compiled("") });
            return [.. Bundle.Open(File.ReadAllBytes(Compiled("bundles/resources.bundle")))!.Load<BundleManifest>(BundleManifest.AssetName)!.Bundles];
        }
    }

    [Fact]
    public void TheProgramHasEveryListedBundleWithoutADownload()
    {
        Put("UI/Popup/Message.txt", "message");
        Put("Loose.txt", "loose");
        Put("ScriptTable/Korean/Const.txt", "korean");
        Put("ScriptTable/English/Const.txt", "english");
        Assert.Empty(Compile());
        BundleLists.Write(Compiled(""));

        using var host = new Host(new HostSettings { ContentFolder = Compiled("") });
        Assert.Equal("message", LoadFrom("resources", "assets__editor__resources__ui__popup", "Message"));
        Assert.Equal("loose", LoadFrom("resources", "assets__editor__resources", "Loose"));
        Assert.Equal("korean", LoadFrom("korean", "table-bundle", "Const"));
        Assert.Equal("english", LoadFrom("english", "table-bundle", "Const"));

        string? LoadFrom(string set, string name, string asset)
        {
            var manifest = Bundle.Open(File.ReadAllBytes(Compiled($"bundles/{set}.bundle")))!.Load<BundleManifest>(BundleManifest.AssetName)!;
            // The tab ends the name: without it, "assets__editor__resources" would also be found
            // at the start of "assets__editor__resources__ui__popup".
            Assert.Contains(name + "\t", File.ReadAllText(Compiled($"bundles/{set}-sizes.txt")));
            var hash = manifest.Bundles.Single(bundle => bundle.Name == name).Hash;
            Assert.True(BundleCache.Has(hash));
            // The address is not meant to answer, so the bundle has to come from what the program
            // already has.
            var request = BundleCache.Request("http://127.0.0.1:1/" + name, hash);
            // A request is given a few frames to finish; if it has none by then, the result is
            // null and the comparison fails.
            for (var frame = 0; frame < 5; frame++) host.Tick();
            return request.Bundle?.Load<string>(asset);
        }
    }
}
