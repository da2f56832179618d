using System.Globalization;
using DB;
using static Game.GameNotificationType;
using static Game.QXEventTriggerType;

namespace Game;

/// <summary>
/// Knows where something new waits for the character in play: the red dots of buttons, tabs and slots. Screens ask when they are drawn,
/// and again when the bus tells that something has changed.
/// </summary>
public static partial class GameNotificationManager
{
    /// <summary>The tabs of the bag that have a dot of their own.</summary>
    public enum GameNotificationInvenTabType
    {
        EquipItem = 0,
        Costume = 1,
        Gem = 2,
        ConsumeItem = 3,
        None = 4,
    }

    /// <summary>When the player last looked at the events.</summary>
    public static DateTime LastEventCheckTime => New.EventsSeen;

    private static NewThings New => InPlay.Of<NewThings>();

    /// <summary>Begins with the records of a character.</summary>
    public static void Initialize()
    {
        New.Clear();
        SetInfo();
    }

    /// <summary>Reads what was kept on this device.</summary>
    public static void SetInfo()
    {
        New.HasMissions = ReadTime(MissionNoti) is not { } seen || IsFromEarlierDay(seen);
        New.EventsSeen = ReadTime(EventNoti) ?? DateTime.MinValue;
    }

    /// <summary>A whole kind, such as new items in the bag.</summary>
    public static bool ShowNotification(GameNotificationType notiType_) => notiType_ switch
    {
        CharacterNoti => New.Titles.Count > 0,
        InventoryNoti => Array.Exists(New.Items, static tab => tab.Count > 0),
        MissionNoti => New.HasMissions,
        EventNoti => Global.EventRewardManager.HasEvent(LastEventCheckTime) || Global.EventRewardManager.HasReward(),
        GuardianNoti => ShowGuardianExplorationNotification() || New.Guardians.Count > 0 || GuardianAwakenManager.IsAwaken(),
        _ => false,
    };

    /// <summary>One thing of a kind: a title, a tab of the bag, an event by its type and number, a kind of guardian.</summary>
    public static bool ShowNotification(GameNotificationType notiType_, int value0_, long value1_) => notiType_ switch
    {
        CharacterNoti => New.Titles.Contains(value0_),
        InventoryNoti => ItemsOf((GameNotificationInvenTabType)value0_) is { Count: > 0 },
        EventNoti => IsNewEvent((eEventRewardType)value0_, new EventId(value1_)),
        GuardianNoti => New.Guardians.Contains(value0_),
        _ => false,
    };

    /// <summary>Marks the titles that the character has got since.</summary>
    public static void UpdateTitleInfo(List<short>? prevIDList_)
    {
        var known = New.Titles.Count;
        foreach (var block in RecordHost.Player.title)
            foreach (var id in block.title_id)
                if (id > 0 && prevIDList_?.Contains(id) != true) New.Titles.Add(id);
        if (New.Titles.Count > known) Tell(CharacterNotificationUpdate);
    }

    /// <summary>These titles have run out.</summary>
    public static void RemoveTitleInfo(List<Player.TitleInfo> removeTitleList_)
    {
        var isRemoved = false;
        foreach (var title in removeTitleList_) isRemoved |= New.Titles.Remove(title.titleId);
        if (isRemoved) Tell(CharacterNotificationUpdate);
    }

    /// <summary>The player has seen all titles.</summary>
    public static void RemoveTitleInfo()
    {
        if (New.Titles.Count == 0) return;
        New.Titles.Clear();
        Tell(CharacterNotificationUpdate);
    }

    /// <summary>The player looks at the events.</summary>
    public static void UpdateEventNotiInfo()
    {
        New.EventsSeen = NetworkDevice.Now;
        KeepTime(EventNoti);
    }

    private static bool IsNewEvent(eEventRewardType type, EventId id) =>
        Global.EventRewardManager.HasEvent(type, id, LastEventCheckTime) || Global.EventRewardManager.HasReward(type, id, -1);

    private static string KeyOf(GameNotificationType kind) => $"{kind}{RecordHost.Player.character.character_uid}";

    private static DateTime? ReadTime(GameNotificationType kind) =>
        long.TryParse(Preferences.GetString(KeyOf(kind)), CultureInfo.InvariantCulture, out var ticks) && ticks >= 0 && ticks <= DateTime.MaxValue.Ticks
            ? new DateTime(ticks)
            : null;

    private static void KeepTime(GameNotificationType kind)
    {
        Preferences.SetString(KeyOf(kind), NetworkDevice.Now.Ticks.ToString(CultureInfo.InvariantCulture));
        Preferences.Flush();
    }

    private static void Tell(QXEventTriggerType what) => Global.EventTriggerManager.TriggerEvent(what);
}
