namespace Engine;

/// <summary>
/// Downloaded bundles on disk, known by their version hash: the same server may have another address tomorrow. What the program's own
/// content holds counts as cached too and is never downloaded.
/// </summary>
public static class BundleCache
{
    private static string s_folder = "";
    private static ShippedBundles? s_shipped;

    /// <summary>True once bundles can be asked for.</summary>
    public static bool Ready { get; private set; }

    public static bool Has(UInt128 hash) => Shipped.Has(hash) || File.Exists(PathOf(hash));

    /// <summary>Gives a bundle from here when it is here, else from the web; then it is here too.</summary>
    public static BundleRequest Request(string url, UInt128 hash) => new(url, hash);

    public static void MarkUsed(UInt128 hash) => Tend(() =>
    {
        var path = PathOf(hash);
        if (File.Exists(path)) File.SetLastWriteTimeUtc(path, DateTime.UtcNow);
    });

    /// <summary>Deletes what was not used for so long.</summary>
    public static void DropUnused(double seconds) => Tend(() =>
    {
        if (!Directory.Exists(s_folder)) return;
        var oldest = DateTime.UtcNow.AddSeconds(-seconds);
        foreach (var file in Directory.GetFiles(s_folder))
            if (File.GetLastWriteTimeUtc(file) < oldest) File.Delete(file);
    });

    private static ShippedBundles Shipped => s_shipped ??= new ShippedBundles(Host.Current.Store);

    internal static void Open(string dataFolder)
    {
        s_shipped = null;
        s_folder = dataFolder.Length == 0 ? "" : Path.Combine(dataFolder, "bundles");
        Ready = true;
    }

    internal static async Task<Bundle?> OpenAsync(UInt128 hash)
    {
        if (Shipped.Open(hash) is { } shipped) return shipped;
        var path = PathOf(hash);
        return await Task.Run(() => Read(path, hash));
    }

    /// <summary>The beginning of a bundle whose download broke off; empty when there is none.</summary>
    internal static byte[] ReadPart(UInt128 hash)
    {
        var path = PartOf(hash);
        byte[] part = [];
        if (File.Exists(path)) Tend(() => part = File.ReadAllBytes(path));
        return part;
    }

    internal static void KeepPart(UInt128 hash, byte[] part)
    {
        if (s_folder.Length == 0) return;
        Tend(() =>
        {
            Directory.CreateDirectory(s_folder);
            File.WriteAllBytes(PartOf(hash), part);
        });
    }

    internal static void ForgetPart(UInt128 hash)
    {
        if (File.Exists(PartOf(hash))) Tend(() => File.Delete(PartOf(hash)));
    }

    /// <summary>False when the disk has no room for the bundle.</summary>
    internal static bool Store(UInt128 hash, byte[] bundle)
    {
        if (s_folder.Length == 0) return true;
        var path = PathOf(hash);
        try
        {
            Directory.CreateDirectory(s_folder);
            // Not reserved in advance: only a write tells a full disk from other faults.
            using (var file = File.Create(path + ".new")) file.Write(bundle);
            File.Move(path + ".new", path, overwrite: true);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            if (File.Exists(path + ".new")) File.Delete(path + ".new");
            if (IsDiskFull(error)) return false;
            Log.Warning($"A bundle could not be kept and will be downloaded again: {error.Message}");
        }
        return true;
    }

    /// <summary>A file that is locked or another user's keeps nobody from playing.</summary>
    private static void Tend(Action work)
    {
        try
        {
            work();
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"The cache of bundles cannot be tended: {error.Message}");
        }
    }

    private static bool IsDiskFull(Exception error)
    {
        const int NoSpace = 28, HandleDiskFull = 39, DiskFull = 112;
        return OperatingSystem.IsWindows() ? (error.HResult & 0xFFFF) is HandleDiskFull or DiskFull : error.HResult == NoSpace;
    }

    private static Bundle? Read(string path, UInt128 hash)
    {
        if (!File.Exists(path)) return null;
        var bundle = Bundle.Open(path, hash);
        if (bundle is not null) return bundle;
        Log.Warning($"The cached bundle {Path.GetFileName(path)} is damaged and is downloaded again.");
        File.Delete(path);
        return null;
    }

    private static string PartOf(UInt128 hash) => PathOf(hash) + ".part";

    /// <summary>Names are numbers, so nothing that a manifest says reaches the file system.</summary>
    private static string PathOf(UInt128 hash) => Path.Combine(s_folder, $"{hash:x32}.bundle");
}
