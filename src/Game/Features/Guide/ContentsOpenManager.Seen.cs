/*
 * Remembers on this device what each character has seen open, one key in Preferences for each
 * place. The key's presence is the mark; its value is not read here. Keys carry the character's
 * uid, so characters on one device do not share marks. Changing a key's form would make everything
 * seen so far count as new again.
 */
using DB;

namespace Game;

// What the character has seen open, on this device.
public static partial class ContentsOpenManager
{
    /// <summary>
    /// Read at each call, so the marks follow a change of character; the player's record must be
    /// there first.
    /// </summary>
    private static CharacterUid Me => RecordHost.Player.character.character_uid;

    public static bool GetContentsOpenInfo(string content) => Preferences.Has(ContentKey(content));

    public static void SaveContentsOpenInfo(string content) => Keep(ContentKey(content));

    public static bool GetZoneOpenInfo(int zoneId) => Preferences.Has(ZoneKey(zoneId));

    public static void SaveZoneOpenInfo(int zoneId) => Keep(ZoneKey(zoneId));

    public static bool GetChapterOpenInfo(short chapterId) => Preferences.Has(ChapterKey(chapterId));

    public static void SaveChapterOpenInfo(short chapterId) => Keep(ChapterKey(chapterId));

    public static bool GetVelmarchOpenInfo() => Preferences.Has(VelmarchKey);

    public static void SaveVelmarchOpenInfo() => Keep(VelmarchKey);

    public static bool GetDungeonOpenInfo(int dungeonId, int levelType) => Preferences.Has(DungeonKey(dungeonId, levelType));

    public static void SaveDungeonOpenInfo(int dungeonId, int levelType) => Keep(DungeonKey(dungeonId, levelType));

    private static string VelmarchKey => $"_VelmarchOpenInfo_{Me}_";

    private static string ContentKey(string content) => $"_ContentsOpenInfo_{Me}_{content}_";

    private static string ZoneKey(int zoneId) => $"_ZoneOpenInfo_{Me}_{zoneId}_";

    private static string ChapterKey(short chapterId) => $"_ChapterOpenInfo_{Me}_{chapterId}_";

    /// <summary>
    /// Each difficulty has its own mark: dungeon 12 with level type 1 ends in _12_1_.
    /// </summary>
    private static string DungeonKey(int dungeonId, int levelType) => $"_DungeonOpenInfo_{Me}_{dungeonId}_{levelType}_";

    /// <summary>
    /// Flushes after each mark instead of leaving it to a later save.
    /// </summary>
    private static void Keep(string key)
    {
        Preferences.SetInt(key, 1);
        Preferences.Flush();
    }
}
