/*
 * Answers the lobby's requests for names, buffs, discounts, game modes and invite chats with a
 * plain success, leaving the rest of most replies as constructed. Nothing here reads or changes
 * the character's tables, so these calls work before a character has been created.
 */
using OutGame;

namespace Game;

// The client asks for these by itself on the way into the world. Without other players nothing is going on.
public partial class LocalOutGameServerPrx
{
    public override ValueTask<TwowayResponseObject_UsableCharacterNameListAsync__> UsableCharacterNameListAsync() =>
        new(new TwowayResponseObject_UsableCharacterNameListAsync__ { ret__ = eSERVER_ERROR.SUCCESS });

    public override ValueTask<TwowayResponseObject_GetGlobalBuffInfo__> GetGlobalBuffInfo() =>
        new(new TwowayResponseObject_GetGlobalBuffInfo__ { ret__ = eSERVER_ERROR.SUCCESS });

    public override ValueTask<TwowayResponseObject_GetEventDiscountInfo__> GetEventDiscountInfo() =>
        new(new TwowayResponseObject_GetEventDiscountInfo__ { ret__ = eSERVER_ERROR.SUCCESS });

    public override ValueTask<TwowayResponseObject_GetGameModes__> GetGameModes() =>
        new(new TwowayResponseObject_GetGameModes__ { ret__ = eSERVER_ERROR.SUCCESS });

    public override ValueTask<TwowayResponseObject_InviteChatListAsync__> InviteChatListAsync() =>
        new(new TwowayResponseObject_InviteChatListAsync__ { ret__ = eSERVER_ERROR.SUCCESS });

    /// <summary>
    /// Looks nothing up: whatever channel is preferred, the caller gets a new LocalInviteChatPrx
    /// for it, though InviteChatListAsync names none.
    /// </summary>
    public override ValueTask<TwowayResponseObject_JoinInviteChatAsync__> JoinInviteChatAsync(ChannelUid preferChannelUid) =>
        new(new TwowayResponseObject_JoinInviteChatAsync__ { ret__ = eSERVER_ERROR.SUCCESS, outChannelPrx = new LocalInviteChatPrx(preferChannelUid, null) });
}
