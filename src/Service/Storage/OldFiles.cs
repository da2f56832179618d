/*
 * Moves accounts from their files into the store. TakeOver reads each file into rows, adds the
 * next free number, hands them to the store together, and puts the files aside once they are kept.
 * Reading follows the layout of AccountForm.Write and turns each piece into the form that
 * Store.Load expects. Since the store adds just what it lacks, the whole can be run again after a
 * stop halfway.
 */
using System.Globalization;
using DB.game;
using DB.game.friend;
using DB.game.mail;
using DB.game.pc.shared;
using ZozivuVIR.StreamExtensions;

namespace Service;

/// <summary>Takes over what earlier versions kept: a file for each account, and the next number in a text.</summary>
internal static class OldFiles
{
    private const int Version = 2, FirstVersionWithWhispers = 2;

    public static void TakeOver(string folder, Store store)
    {
        var files = Directory.Exists(folder) ? Directory.GetFiles(folder, "*.account") : [];
        // After a success the files are in a subfolder that GetFiles does not look into, so later
        // starts end here.
        if (files.Length == 0) return;
        var rows = files.SelectMany(Read).ToList();
        rows.Add(Numbers.RowOf(ReadNext(Path.Combine(folder, "next-id"), rows)));
        // False leaves the files where they are for another attempt; the store still lends the
        // rows for reading.
        if (!store.TakeOver(rows)) return;
        var before = Directory.CreateDirectory(Path.Combine(folder, "before")).FullName;
        foreach (var file in Directory.GetFiles(folder, "*.account*").Append(Path.Combine(folder, "next-id")).Where(File.Exists))
            File.Move(file, Path.Combine(before, Path.GetFileName(file)), overwrite: true);
        GameService.Log.Info($"{files.Length} accounts were taken over; their old files are in {before}.");
    }

    /// <summary>
    /// Without a readable number it begins far beyond the largest owner: 1000000005 gives
    /// 1000000005 + 4294967296 = 5294967301.
    /// </summary>
    private static ulong ReadNext(string path, List<StoredRow> rows) =>
        File.Exists(path) && ulong.TryParse(File.ReadAllText(path), CultureInfo.InvariantCulture, out var next) ? next : Numbers.Beyond(rows.Select(row => row.Owner));

    private static IEnumerable<StoredRow> Read(string path)
    {
        try
        {
            // A bad file costs just its own rows, as they are returned complete or not at all.
            return Read(File.ReadAllBytes(path)).ToArray();
        }
        catch (Exception exception)
        {
            GameService.Log.Error($"{path} cannot be read and is left as it is", exception);
            return [];
        }
    }

    private static List<StoredRow> Read(byte[] bytes)
    {
        var reader = new BinaryReader(bytes);
        if (reader.ReadInt32() is var version && version is < 1 or > Version) throw new InvalidDataException($"Version {version} is not known.");
        // Initializers run as written, so their order here is the order of the bytes.
        var account = new AccountRow { account_uid = reader.ReadValue<AccountUid>(), id = reader.ReadDecryptString(), last_character_uid = reader.ReadValue<CharacterUid>() };
        List<StoredRow> rows = [new(Part.Account, account.account_uid.Value, Form.Of(account)), Take<PCSharedTables>(ref reader, Part.Shared, account.account_uid.Value)];
        for (var count = reader.ReadInt32(); count > 0; count--)
        {
            var tables = PCTables.Create();
            reader.ReadObject(ref tables!);
            var uid = tables.character_uid;
            rows.Add(new StoredRow(Part.Character, uid, Form.Of(tables)));
            rows.Add(Take<Friends>(ref reader, Part.Friends, uid));
            rows.Add(Take<MailTables>(ref reader, Part.Mails, uid));
            var whispers = Whispers.Create();
            // Form 1 has no whispers here; an empty set is stored for them.
            if (version >= FirstVersionWithWhispers) reader.ReadObjects(ref whispers.list!);
            rows.Add(new StoredRow(Part.Whispers, uid, Form.Of(whispers)));
        }
        return rows;
    }

    private static StoredRow Take<T>(ref BinaryReader reader, Part part, ulong owner) where T : RecordSet<T>, new()
    {
        var rows = RecordSet<T>.Create();
        reader.ReadObject(ref rows!);
        return new StoredRow(part, owner, Form.Of(rows));
    }
}
