/*
 * Checks that a character made before an event quest was written gets that quest later. The first
 * service runs on the small world and leaves the character in the data directory; the second
 * starts on the same directory with a copy of that world to which the quest has been added. The
 * quest must be missing when the character is selected and come once he has entered the town.
 */
using TBL;
using TBL.Quest;
using TableRows = Protocol.Tests.Tables.Rows;

namespace Service.Tests;

/// <summary>The game goes on being written while somebody is away.</summary>
public sealed class LaterQuestTests : IDisposable
{
    private const int Torches = SmallWorld.Quest + 1;

    private readonly string _data = Directory.CreateTempSubdirectory("service").FullName;

    public void Dispose()
    {
        // Writing the changed world loads the tables into static state of the test process, which
        // other tests would otherwise find.
        TableFiles.Reset();
        Directory.Delete(_data, recursive: true);
    }

    [Fact]
    public void What_was_written_since_begins_when_the_player_can_see_how_it_opens() => DispatchLoop.Run(async () =>
    {
        CharacterUid uid;
        // Client and service are both disposed at the end of this block, before the second service
        // opens the same directory.
        using (var before = new ServiceProcess(_data))
        using (var hero = await TestClient.Play(before, "a"))
        {
            await hero.Enter(SmallWorld.Town);
            uid = hero.Uid;
        }

        using var service = new ServiceProcess(_data, "--content", WriteWorldWithEvent());
        using var again = await TestClient.SignIn(service, "a");
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await again.Lobby.SelectCharacterAsync(uid, 11, "")).ret__);
        Assert.DoesNotContain(again.Records.quest, static quest => quest.id == Torches);
        await again.Enter(SmallWorld.Town);
        await Until.True(() => again.Records.quest.Exists(static quest => quest is { id: Torches, is_new: true }));
    });

    private string WriteWorldWithEvent()
    {
        const string Tables = "scripttable/english";
        var folder = Path.Combine(_data, "content");
        var tables = Directory.CreateDirectory(Path.Combine(folder, Tables)).FullName;
        // The copy comes first, so that the tables written below replace their files and the rest
        // stay as they are.
        foreach (var file in Directory.GetFiles(Path.Combine(SmallWorld.Folder, Tables))) File.Copy(file, Path.Combine(tables, Path.GetFileName(file)));
        Assert.True(GameTables.Load(SmallWorld.Folder, "English"));
        TableRows.Set<QuestGroup>($"QuestID={SmallWorld.Quest} QuestType=Sub TaskID=301 RewardID=302", $"QuestID={Torches} QuestType=Event TaskID=301 RewardID=302");
        foreach (var file in TableFiles.All) file.WriteFile(tables);
        return folder;
    }
}
