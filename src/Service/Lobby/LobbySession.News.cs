/*
 * Answers questions about the time, banners, events, renamed characters and game modes. The
 * answers are worked out from tables, accounts and Service.Now at each call, and the code here
 * stores nothing. Events are looked up around the present moment, while game modes get a window
 * laid around today, so that it contains the present whenever they are asked for.
 */
using DB.account;
using TBL.GameModeTable;

namespace Service;

// What clients ask for unprompted. Every mode is open.
internal sealed partial class LobbySession
{
    private const short HoursOfDay = 24;

    public override void GetNow(Delegate_GetNow__out__ return_action__, Current current__) => return_action__(eSERVER_ERROR.SUCCESS, Service.Now);

    public override void GetBanners(Delegate_GetBanners__out__ return_action__, Current current__) =>
        return_action__(eSERVER_ERROR.SUCCESS, Banners.All(Service.WebAddress));

    public override void GetEventDiscountInfo(Delegate_GetEventDiscountInfo__out__ return_action__, Current current__) =>
        return_action__(eSERVER_ERROR.SUCCESS, PriceEvents.Around(Service.Now));

    public override void GetGlobalBuffInfo(Delegate_GetGlobalBuffInfo__out__ return_action__, Current current__) =>
        return_action__(eSERVER_ERROR.SUCCESS, BuffEvents.Around(Service.Now, player.Language));

    /// <summary>Tells the name of who had another one before; nobody asks which.</summary>
    public override void NickNameChangeRequestInfo(CharacterUid characterUid, Delegate_NickNameChangeRequestInfo__out__ return_action__, Current current__)
    {
        // A name whose update_date is still the default counts as never changed and is answered
        // like an unknown character. Otherwise the present name goes into the last value, and the
        // one before it stays empty.
        var known = Service.Accounts.FindCharacter(characterUid)?.Tables.character_name;
        if (known == null || known.update_date == default) return_action__(eSERVER_ERROR.FAILURE, "", "");
        else return_action__(eSERVER_ERROR.SUCCESS, "", known.name);
    }

    public override void GetGameModes(Delegate_GetGameModes__out__ return_action__, Current current__)
    {
        // Read once, so that all modes share one window. It is cut to midnight: asked at 15:00,
        // the window still runs from midnight a year back to midnight a year ahead.
        var today = Service.Now.Date;
        return_action__(eSERVER_ERROR.SUCCESS, [.. GameMode.Array_.Select(mode => new t_game_mode
        {
            game_mode_id = mode.ID,
            is_active = true,
            start_date = today.AddYears(-1),
            end_date = today.AddYears(1),
            end_hours = [HoursOfDay, 0, 0, 0, 0],
        })]);
    }
}
