using DB;
using TBL.ContentsTable;
using TBL.Quest;
using UIExtension;

namespace Game;

/// <summary>
/// Tells which contents and places are open to the character, and why others are not. What is open and was not seen yet counts as new;
/// that is remembered for each character on this device.
/// </summary>
public static partial class ContentsOpenManager
{
    private const string Deactivated = "Deactivated", Level = "Level", Quest = "Quest";
    private const int ByLevel = 12000001, ContentsByQuest = 12000002, PlaceByQuest = 12000003, ByLevelAndItems = 12000004, Closed = 12000005, SwitchedOff = 12000010;
    private const int LevelLabel = 2110000040, QuestLabel = 2110000050;

    /// <summary>Whether a screen is open, by its class or that of its page.</summary>
    /// <param name="saveInfo">The player sees it now, so that it is new for the last time.</param>
    public static ContentsOpenStatus GetContentsOpenStatus(string contents, bool saveInfo)
    {
        if (Find(contents) is not { } row) return ContentsOpenStatus.AlreadyOpen;
        return row.ContentsLockType == Deactivated ? ContentsOpenStatus.NotOpen : GetStatus(row, contents, saveInfo);
    }

    /// <summary>The same by number, as links know it; asking means that the player goes there. A link opens also what is switched off.</summary>
    public static ContentsOpenStatus GetContentsOpenStatus(int contentsId) =>
        Contents.Map_.TryGetValue(contentsId, out var row)
            ? GetStatus(row, string.IsNullOrEmpty(row.UISubClassName) ? row.UIMainClassName : row.UISubClassName, saveInfo: true)
            : ContentsOpenStatus.AlreadyOpen;

    /// <summary>What opens a content, for the label on its closed entrance; nothing for what is switched off.</summary>
    public static string GetContentsNotOpenMsg(string content)
    {
        if (Find(content) is not { } row) return "";
        if (row.ContentsLockType == Level) return TextExtension.GetMessageText(LevelLabel, row.ContentsLockValue);
        return row.ContentsLockType == Quest && TitleOfQuest(row.ContentsLockValue) is { } quest
            ? TextExtension.GetMessageText(QuestLabel, quest)
            : "";
    }

    public static void ShowContentsNotOpenPopup(string content)
    {
        if (Find(content) is not { } row) return;
        if (row.ContentsLockType == Deactivated) Tell(SwitchedOff, TextExtension.GetText(row.TitleName), row.ContentsLockValue);
        else TellLock(row);
    }

    public static void ShowContentsNotOpenPopup(int contentsId)
    {
        if (Contents.Map_.TryGetValue(contentsId, out var row)) TellLock(row);
    }

    /// <summary>Asked again and again for the dots of the menu, so it leaves no garbage.</summary>
    private static Contents? Find(string name)
    {
        foreach (var row in Contents.Array_)
            if (row.UISubClassName == name) return row;
        foreach (var row in Contents.Array_)
            if (row.UIMainClassName == name) return row;
        return null;
    }

    private static ContentsOpenStatus GetStatus(Contents row, string name, bool saveInfo)
    {
        if (row.ContentsLockType is not (Level or Quest)) return ContentsOpenStatus.AlreadyOpen;
        var isOpen = row.ContentsLockType == Level
            ? RecordHost.Player.character.level >= row.ContentsLockValue
            : RecordHost.Player.ClearQuest(row.ContentsLockValue);
        if (!isOpen) return ContentsOpenStatus.NotOpen;
        if (GetContentsOpenInfo(name)) return ContentsOpenStatus.AlreadyOpen;
        if (saveInfo) SaveContentsOpenInfo(name);
        return ContentsOpenStatus.NewOpen;
    }

    private static void TellLock(Contents row)
    {
        var title = TextExtension.GetText(row.TitleName);
        if (row.ContentsLockType == Level) Tell(ByLevel, title, row.ContentsLockValue);
        if (row.ContentsLockType == Quest && TitleOfQuest(row.ContentsLockValue) is { } quest) Tell(ContentsByQuest, title, quest);
    }

    private static string? TitleOfQuest(int questId) =>
        QuestGroup.Map_.TryGetValue(questId, out var group) ? TextExtension.GetMessageText(group.Title) : null;

    private static void Tell(int popup, params object[] arguments) => Global.UIManager.OpenMsgPopup(popup, null, null, arguments);
}
