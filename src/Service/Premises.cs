using System.Security.Cryptography;

namespace Service;

/// <summary>
/// A data folder and who serves it: one process at a time, the host. Others that are started for the folder are its guests, and one of
/// them takes over when the host is gone. All of these rights end with the process that has them.
/// </summary>
internal sealed class Premises(string folder) : IDisposable
{
    private const int KeyBytes = 16;

    private readonly string _address = Path.Combine(folder, "address");
    private string? _key;
    private FileStream? _host, _guest;

    /// <summary>Whether others would take over. Only the host asks.</summary>
    public bool HasGuests
    {
        get
        {
            using var all = Open("guests", FileAccess.ReadWrite, FileShare.None);
            // With the folder they are gone, too, and the host must not wait for them.
            return _host != null && all == null && Directory.Exists(folder);
        }
    }

    /// <summary>Becomes the host, or, when there is one, its guest.</summary>
    public bool TryServe()
    {
        Directory.CreateDirectory(folder);
        // Whoever can only read the folder is in nobody's way, and his player can at least look round.
        if (!IsWritable()) return true;
        _host = Open("host", FileAccess.ReadWrite, FileShare.None);
        if (_host == null)
        {
            _guest ??= Open("guests", FileAccess.Read, FileShare.Read);
            return false;
        }
        _guest?.Dispose();
        _key = Read()?.Key;
        // Nobody shall find the host before.
        File.Delete(_address);
        return true;
    }

    /// <summary>Where clients of this folder begin, and the key that their sign-in has; null while no host has told.</summary>
    public (string Address, string Key)? Read()
    {
        try
        {
            return File.ReadAllLines(_address) is [var address, { Length: 2 * KeyBytes } key] ? (address, key) : null;
        }
        catch (IOException)
        {
            return null;
        }
    }

    /// <summary>What sign-in addresses hold. It outlives the host, since clients go on with the address that they were given.</summary>
    public string Key => _key ??= Convert.ToHexString(RandomNumberGenerator.GetBytes(KeyBytes));

    /// <summary>Tells the guests, and no other user of the machine, where the host serves.</summary>
    public void Announce(string address)
    {
        var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows()) options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        try
        {
            using var file = new StreamWriter(_address, options);
            file.Write($"{address}\n{Key}\n");
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            GameService.Log.Error($"Other clients of {folder} will not find this service: {exception.Message}");
        }
    }

    public void Dispose()
    {
        _guest?.Dispose();
        _host?.Dispose();
    }

    private bool IsWritable()
    {
        try
        {
            File.Create(Path.Combine(folder, $"{Environment.ProcessId}.probe"), 1, FileOptions.DeleteOnClose).Dispose();
            return true;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }

    private FileStream? Open(string name, FileAccess access, FileShare share)
    {
        try
        {
            return new FileStream(Path.Combine(folder, name + ".lock"), FileMode.OpenOrCreate, access, share);
        }
        catch (IOException)
        {
            return null;
        }
    }
}
