using System.Globalization;
using DB;

namespace Game;

// Dots that lead the player to what is new in the guild.
public static partial class GuildManager
{
    /// <summary>Things of the guild that a dot points at.</summary>
    public enum GuildRedDotType
    {
        _NONE = -1,

        /// <summary>The player is new in the guild.</summary>
        _JOIN = 0,

        /// <summary>Somebody wants to join.</summary>
        _JOIN_REQUEST = 1,

        /// <summary>Guilds invite the player.</summary>
        _INVATE_REQUEST = 2,
    }

    /// <summary>Something of the guild waits to be seen.</summary>
    public static bool IsGuildRedDotList => State.RedDots.Count > 0;

    /// <summary>The number of the character in play, as preferences name it.</summary>
    public static string CurUID
    {
        get => State.CurUID;
        set => State.CurUID = value;
    }

    private static string SeenKey => $"{GuildRedDotType._JOIN}{CurUID}";

    public static bool IsRedDot(GuildRedDotType redDot) => State.RedDots.Contains(redDot);

    /// <summary>Forgets who listens, too.</summary>
    public static void ClearRedDot()
    {
        State.RedDots.Clear();
        State.RedDotActions.Clear();
    }

    public static void InitRedDot()
    {
        ClearRedDot();
        CurUID = RecordHost.Player.character_uid.ToString(CultureInfo.InvariantCulture);
        RegRedDot(GuildRedDotType._JOIN_REQUEST);
        RegRedDot(GuildRedDotType._INVATE_REQUEST);
    }

    public static void OnRedDot(eGuildUpdateType updateType)
    {
        switch (updateType)
        {
            case eGuildUpdateType.None when HasGuild():
                RemoveRedDot(GuildRedDotType._INVATE_REQUEST);
                break;
            case eGuildUpdateType.JoinRequest:
                RegRedDot(GuildRedDotType._JOIN_REQUEST);
                break;
            case eGuildUpdateType.JoinApproval when IsOfficer():
                RemoveRedDot(GuildRedDotType._JOIN_REQUEST);
                break;
            case eGuildUpdateType.InviteRequest:
                RegRedDot(GuildRedDotType._INVATE_REQUEST);
                break;
            case eGuildUpdateType.InviteApproval when IsOfficer():
                RemoveRedDot(GuildRedDotType._INVATE_REQUEST);
                break;
            case eGuildUpdateType.JoinApproval or eGuildUpdateType.InviteApproval:
                RegRedDot(GuildRedDotType._JOIN);
                break;
        }
    }

    /// <summary>Lights a dot if there is a reason; who listens hears of it again when it is lit already.</summary>
    public static void RegRedDot(GuildRedDotType redDot)
    {
        if (!IsRedDot(redDot))
        {
            if (!SetRedDot(redDot, true)) return;
            State.RedDots.Add(redDot);
        }
        State.RedDotActions.GetValueOrDefault(redDot)?.Invoke();
    }

    public static void RemoveRedDot(GuildRedDotType redDot)
    {
        if (!IsRedDot(redDot) || !SetRedDot(redDot, false)) return;
        State.RedDots.Remove(redDot);
        State.RedDotActions.GetValueOrDefault(redDot)?.Invoke();
    }

    /// <summary>Whether a dot may be lit, or put out, now.</summary>
    public static bool SetRedDot(GuildRedDotType redDot, bool isAdd) => redDot switch
    {
        GuildRedDotType._JOIN => SetGuildJoin(isAdd),
        GuildRedDotType._JOIN_REQUEST => SetGuildJoinRequest(isAdd),
        GuildRedDotType._INVATE_REQUEST => SetGuildInvateRequest(isAdd),
        _ => false,
    };

    /// <summary>Once put out, the dot of a new guild never comes back for this character.</summary>
    public static bool SetGuildJoin(bool isAdd)
    {
        if (!isAdd) Preferences.SetInt(SeenKey, 1);
        var mayBe = !isAdd || Preferences.GetInt(SeenKey) != 1 && HasGuild();
        Preferences.Flush();
        return mayBe;
    }

    public static bool SetGuildJoinRequest(bool isAdd) => GuildJoinRequestList is { Count: > 0 } == isAdd;

    public static bool SetGuildInvateRequest(bool isAdd) => InvitedList is { Count: > 0 } == isAdd;

    /// <summary>Begins or ends listening to one kind of dot.</summary>
    public static void RegRedDotAction(GuildRedDotType redDot, bool isAdd, Action? action)
    {
        if (action is null) return;
        var listeners = State.RedDotActions;
        var earlier = listeners.GetValueOrDefault(redDot);
        if (!isAdd)
        {
            if (listeners.ContainsKey(redDot)) listeners[redDot] = earlier - action;
        }
        else if (earlier is null || Array.IndexOf(earlier.GetInvocationList(), action) < 0)
        {
            listeners[redDot] = earlier + action;
        }
    }
}
