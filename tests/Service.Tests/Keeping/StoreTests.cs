/*
 * Checks that Store returns every account unchanged after its file was damaged, and that files in
 * an older form are taken over exactly once. Keep writes sixty rows through a Store of its own and
 * waits for the confirmation, so the file is complete before the test touches it. OldAccount
 * builds an old account file byte by byte, which a real ServiceProcess then reads at its start.
 */
using System.Text;
using DB.game;
using DB.game.friend;
using DB.game.mail;
using DB.game.pc.shared;
using ZozivuVIR.StreamExtensions;

namespace Service.Tests;

public sealed class StoreTests : IDisposable
{
    private const int Owners = 60, Damages = 300;

    private readonly string _data = Directory.CreateTempSubdirectory("store").FullName;

    public void Dispose() => Directory.Delete(_data, recursive: true);

    [Fact]
    public void Damage_changes_nobodys_belongings() => DispatchLoop.Run(async () =>
    {
        // The first change of a day makes the backup.
        await Keep("earlier");
        // The same rows go in a second time, so whichever copy the store reads later, the expected
        // text is the same.
        await Keep("earlier");
        // The fixed seed repeats the same series of random numbers in each run.
        var (path, random) = (Path.Combine(_data, "game.db"), new Random(4));
        var whole = File.ReadAllBytes(path);
        for (var i = 0; i < Damages; i++)
        {
            // Each round starts from the whole file, so damages do not add up.
            var damaged = (byte[])whole.Clone();
            var place = random.Next(damaged.Length);
            // The three kinds take turns, a hundred of each: the file is cut off at the place, up
            // to 4096 bytes are overwritten, or one bit is flipped. Ten bytes before the end, the
            // second kind overwrites just ten.
            if (i % 3 == 0) Array.Resize(ref damaged, place);
            else if (i % 3 == 1) random.NextBytes(damaged.AsSpan(place, Math.Min(4096, damaged.Length - place)));
            else damaged[place] ^= (byte)(1 << random.Next(8));
            File.WriteAllBytes(path, damaged);
            await using var store = Store.Open(_data)!;
            var rows = store.Load<AccountRow>(Part.Account);
            Assert.Equal(Owners, rows.Count);
            // The text carries the owner's number, so a row that turns up under another key is
            // noticed too.
            Assert.All(rows, row => Assert.Equal($"earlier {row.Key}", row.Value.id));
        }
    });

    [Fact]
    public void What_earlier_versions_kept_is_taken_over_once() => DispatchLoop.Run(async () =>
    {
        File.WriteAllBytes(Path.Combine(_data, "5.account"), OldAccount());
        File.WriteAllText(Path.Combine(_data, "next-id"), "");
        CharacterUid made;
        using (var service = new ServiceProcess(_data))
        {
            using var hero = await TestClient.SignIn(service, "old");
            Assert.Equal("Veteran", (await hero.Lobby.GetCharacterListAsync()).out_character_list.characterNameList.Single().name);
            made = (await hero.Lobby.CreateCharacter(eCharacterClassType.Quenlor, "Recruit", new t_customizing())).out_character_uid;
            // The shift binds before the comparison, so the limit is 1,073,741,824. The old file
            // uses only small numbers such as 5 and 6.
            Assert.True(made.Value > 1 << 30);
        }
        // Taking over moves the old files into a folder of their own. They are sorted because a
        // directory listing has no promised order.
        Assert.Equal(["5.account", "next-id"], Directory.GetFiles(Path.Combine(_data, "before")).Select(Path.GetFileName).Order());
        using (var service = new ServiceProcess(_data))
        {
            using var hero = await TestClient.SignIn(service, "old");
            // After a second start the old character 6 is there once, followed by the new one.
            Assert.Equal([6, made], (await hero.Lobby.GetCharacterListAsync()).out_character_list.characterList.Select(character => character.character_uid));
        }
    });

    private async Task Keep(string text)
    {
        await using var store = Store.Open(_data)!;
        // The store reports the outcome through a callback. Awaiting it keeps the store open until
        // the rows are dealt with.
        var kept = new TaskCompletionSource<bool>();
        var rows = Enumerable.Range(1, Owners).Select(owner => new StoredRow(Part.Account, (ulong)owner, Form.Of(new AccountRow { account_uid = (ulong)owner, id = $"{text} {owner}" })));
        store.Keep(new Store.Change([.. rows], () => { }, kept.SetResult));
        Assert.True(await kept.Task);
    }

    /// <summary>The second version of the form, with one character.</summary>
    private static byte[] OldAccount()
    {
        // Nothing in the stream names its fields, so the order of the writes below is the form
        // itself and must not be changed.
        var writer = new BinaryWriter();
        writer.Write(2);
        writer.Write(5UL);
        "old".EncryptToStream(writer);
        writer.Write(6UL);
        var (shared, tables) = (PCSharedTables.Create(), PCTables.Create());
        shared.SetKey(5);
        shared.character_list.character_uids[0] = 6;
        tables.SetKey(6);
        (tables.character.class_type, tables.character.level, tables.character_name.name, tables.character_name.account_uid) = (eCharacterClassType.Varnoth, 3, "Veteran", 5);
        shared.MarkAll(eDirtyFlag.TRANSPORT);
        writer.WriteObject(shared);
        writer.Write(1);
        tables.MarkAll(eDirtyFlag.TRANSPORT);
        writer.WriteObject(tables);
        writer.WriteObject(Friends.Create());
        writer.WriteObject(MailTables.Create());
        writer.WriteObjects(new List<DB.game.chat.t_whisper>());
        return writer.Written.ToArray();
    }
}
