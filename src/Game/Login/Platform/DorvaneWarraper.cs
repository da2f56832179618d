/*
 * Answers questions about the publisher's library with false, zero, an empty string or None, and
 * accepts calls without acting on them. Callers can therefore call it without a check of their
 * own, and no call here changes what a later one answers.
 */
namespace Game;

/// <summary>The library of a publisher that this edition of the game does not have: nobody is signed in there, and nothing is reported.</summary>
public static class DorvaneWarraper
{
    public static bool IsLogin => false;

    public static bool IsInitialized => false;

    public static string kelvashKey => "";

    public static string kelvashUserId => "";

    public static string faceBookId => "";

    public static ulong userId => 0;

    public static int gameId => 0;

    public static int oemType => 0;

    public static eKelvashBindType bindType => eKelvashBindType.None;

    /// <summary>
    /// Unlike its neighbours this is no fixed value: it is read from the device at each access.
    /// </summary>
    public static DeviceLanguage dorvaneLanguage => Device.Language;

    public static bool IsEnableDorvane() => false;

    /// <summary>
    /// Neither callback is invoked, so nothing may wait for one; IsLogin stays false afterwards.
    /// </summary>
    public static void KelvashlLogin(Action success_callback, Action<string, string> fail_callback) { }

    public static void Logout() { }

    public static void Initialize() { }

    public static void EventLog_GameStart() { }

    public static void EventLog_LoginSuccess() { }

    public static void EventLog_CreateCharacter(eCharacterClassType classType) { }

    public static void EventLog_TutorialComplete(int playerLevel) { }

    public static void EventLog_InAppPurchase(int playerLevel, int price, string productId) { }

    public static void EventLog_Logout() { }

    public static void EventLog_Level(int level, int compareLevel) { }

    public static string ToStringDev() => "";
}
