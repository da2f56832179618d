/*
 * Turns an account with its characters into bytes and back. Write and Read go through the same
 * sequence: version, the account's own values, shared rows, a count, then the rows of each
 * character. Nothing in between names a part, so a change of order in one must be made in the
 * other.
 */
using ZozivuVIR.StreamExtensions;

namespace Service;

/// <summary>The form in which an account is kept in its file.</summary>
internal static class AccountForm
{
    private const int Version = 2, FirstVersionWithWhispers = 2;

    public static byte[] Write(Account account)
    {
        var writer = new BinaryWriter();
        writer.Write(Version);
        writer.WriteValue(account.Uid);
        account.Id.EncryptToStream(writer);
        writer.WriteValue(account.LastCharacter);
        WriteRows(writer, account.Shared);
        writer.Write(account.Characters.Count);
        foreach (var character in account.Characters)
        {
            WriteRows(writer, character.Tables);
            WriteRows(writer, character.Friends);
            WriteRows(writer, character.Mails);
            writer.WriteObjects(character.Whispers.Sent());
        }
        return writer.Written.ToArray();
    }

    public static Account Read(byte[] bytes)
    {
        var reader = new BinaryReader(bytes);
        // Checked before the rest, since the layout depends on it: 1 and 2 are read, 0 or 3
        // throws.
        if (reader.ReadInt32() is var version && version is < 1 or > Version) throw new InvalidDataException($"Version {version} is not known.");
        var account = new Account
        {
            Uid = reader.ReadValue<AccountUid>(),
            Id = reader.ReadDecryptString(),
            LastCharacter = reader.ReadValue<CharacterUid>(),
        };
        ReadRows(ref reader, ref account.Shared);
        for (var count = reader.ReadInt32(); count > 0; count--)
        {
            var character = new Character();
            ReadRows(ref reader, ref character.Tables);
            ReadRows(ref reader, ref character.Friends);
            ReadRows(ref reader, ref character.Mails);
            // Form 1 holds no whispers here; reading them would eat into the next character.
            if (version >= FirstVersionWithWhispers) reader.ReadObjects(ref character.Whispers!);
            account.Characters.Add(character);
        }
        return account;
    }

    // Unmarked rows are written without their columns.
    private static void WriteRows<T>(BinaryWriter writer, T rows) where T : RecordSet<T>, new()
    {
        rows.MarkAll(eDirtyFlag.TRANSPORT);
        writer.WriteObject(rows);
        // Marks that the rows had before are lost, too: after Write they count as unchanged.
        rows.MarkAll(eDirtyFlag.NONE);
    }

    private static void ReadRows<T>(ref BinaryReader reader, ref T rows) where T : RecordSet<T>, new()
    {
        reader.ReadObject(ref rows!);
        rows.MarkAll(eDirtyFlag.NONE);
    }
}
