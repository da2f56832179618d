/*
 * Tells whether the lists of friends hold anything newer than the player's last look at them. For
 * each of three lists a key with the character's uid keeps the date of that look in Preferences.
 * The Save methods write it, and the IsNeed methods compare it with the newest row, so a list's
 * mark stays until its date is saved again.
 */
using System.Globalization;
using System.Text;
using DB;

namespace Game;

// What is new since the player last looked at a list.
public static partial class FriendManager
{
    private static readonly CompositeFormat
        s_friendsSeen = CompositeFormat.Parse("_{0}_FriendNotiDate_"),
        s_acceptWaitSeen = CompositeFormat.Parse("_{0}_FriendAcceptWaitNotiDate_"),
        s_requestWaitSeen = CompositeFormat.Parse("_{0}_FriendRequestWaitNotiDate_");

    /// <summary>Something of friends waits to be seen.</summary>
    public static bool IsNeedNotification() => IsNeedFriendNotification() || IsNeedRequestWaitNotification() || IsNeedAcceptWaitNotification();

    public static bool IsNeedFriendNotification() => IsNews(s_friendsSeen, FriendList, static friend => friend.friend_date);

    public static bool IsNeedRequestWaitNotification() => IsNews(s_requestWaitSeen, RequestWaitList, static request => request.invite_date);

    public static bool IsNeedAcceptWaitNotification() => IsNews(s_acceptWaitSeen, AcceptWaitList, static request => request.accept_date);

    public static void SaveFriendNotification() => SaveDateTime(KeyOf(s_friendsSeen), NetworkDevice.Now);

    public static void SaveRequestWaitNotification() => SaveDateTime(KeyOf(s_requestWaitSeen), NetworkDevice.Now);

    public static void SaveAcceptWaitNotification() => SaveDateTime(KeyOf(s_acceptWaitSeen), NetworkDevice.Now);

    /// <summary>
    /// The invariant culture writes whole seconds without a fraction, in a form that LoadDateTime
    /// reads back whatever the language of the device.
    /// </summary>
    public static void SaveDateTime(string key, DateTime dateTime)
    {
        Preferences.SetString(key, dateTime.ToString(CultureInfo.InvariantCulture));
        Preferences.Flush();
    }

    /// <summary>The zero date when nothing was saved; now when it cannot be read.</summary>
    public static DateTime LoadDateTime(string key) =>
        !Preferences.Has(key) ? DateTime.MinValue
        : DateTime.TryParse(Preferences.GetString(key), CultureInfo.InvariantCulture, out var saved) ? saved
        : NetworkDevice.Now;

    /// <summary>
    /// With nothing saved the bound is the zero date, so one row is enough for news; an empty or
    /// missing list has none. A row dated exactly at the last look still counts.
    /// </summary>
    private static bool IsNews<T>(CompositeFormat seen, List<T>? rows, Func<T, DateTime> dateOf) =>
        rows is { Count: > 0 } && rows.Max(dateOf) >= LoadDateTime(KeyOf(seen));

    private static string KeyOf(CompositeFormat format) => string.Format(CultureInfo.InvariantCulture, format, RecordHost.Player.character_uid);
}
