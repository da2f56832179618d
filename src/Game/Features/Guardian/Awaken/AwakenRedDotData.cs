using DB;
using DB.game;
using System.Globalization;

namespace Game;

/// <summary>The guardians that can be awakened and of which the player knows it. They stay from one start to the next.</summary>
internal sealed class AwakenRedDotData
{
    private const int Most = 100_000;

    private readonly string _path;
    private readonly List<ulong> _seen = [];

    public AwakenRedDotData()
    {
        _path = Path.Combine(Device.DataFolder, string.Create(CultureInfo.InvariantCulture, $"AwakenGuardian_{RecordHost.Player.character_uid}.dat"));
        Load();
    }

    public bool IsUid(GuardianUid uid) => _seen.Contains(uid.Value);

    /// <summary>Adds some, and forgets whom the player has no longer.</summary>
    public void Refresh(List<t_guardian> guardianList, List<GuardianUid> addUidList)
    {
        var forgotten = _seen.RemoveAll(uid => !guardianList.Exists(guardian => guardian.guardian_uid.Value == uid));
        foreach (var uid in addUidList) _seen.Add(uid.Value);
        if (forgotten + addUidList.Count > 0) Save();
    }

    /// <summary>What cannot be read counts as not seen.</summary>
    private void Load()
    {
        try
        {
            if (!File.Exists(_path)) return;
            using var reader = new System.IO.BinaryReader(File.OpenRead(_path));
            var count = reader.ReadInt32();
            if (count < 0 || count > Math.Min(Most, (reader.BaseStream.Length - sizeof(int)) / sizeof(ulong))) return;
            for (var i = 0; i < count; i++) _seen.Add(reader.ReadUInt64());
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            _seen.Clear();
        }
    }

    private void Save()
    {
        // A program without a folder of its own keeps nothing.
        if (Device.DataFolder.Length == 0) return;
        try
        {
            using (var writer = new System.IO.BinaryWriter(File.Create(_path + ".new")))
            {
                writer.Write(_seen.Count);
                foreach (var uid in _seen) writer.Write(uid);
            }
            File.Move(_path + ".new", _path, overwrite: true);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // They are shown as new once more.
            Log.Error($"Who can be awakened cannot be kept: {error.Message}");
        }
    }
}
