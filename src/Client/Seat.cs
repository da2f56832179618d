namespace Client;

/// <summary>
/// The place of this program among those that run on one data folder. Each has its own settings, caches and log: the first in the data
/// folder itself, every other in a folder within, which begins with the settings of the first.
/// </summary>
internal sealed class Seat : IDisposable
{
    private const int Most = 100;
    private const string Settings = "preferences.json";

    private readonly FileStream? _taken;

    private Seat(int number, string folder, FileStream? taken) => (Number, Folder, _taken) = (number, folder, taken);

    /// <summary>Counts from 1.</summary>
    public int Number { get; }

    public string Folder { get; }

    /// <summary>Nobody has had the place before.</summary>
    public bool IsNew { get; private init; }

    public static Seat Take(string data)
    {
        for (var number = 1; number < Most; number++)
        {
            var folder = number == 1 ? data : Path.Combine(data, $"window-{number}");
            var isNew = number > 1 && !Directory.Exists(folder);
            try
            {
                Directory.CreateDirectory(folder);
                var taken = new FileStream(Path.Combine(folder, "seat.lock"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
                if (isNew && File.Exists(Path.Combine(data, Settings))) File.Copy(Path.Combine(data, Settings), Path.Combine(folder, Settings));
                return new Seat(number, folder, taken) { IsNew = isNew };
            }
            catch (IOException)
            {
                // Somebody sits there.
            }
        }
        return new Seat(1, data, null);
    }

    public void Dispose() => _taken?.Dispose();
}
