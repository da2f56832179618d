using DB;
using DB.game;

namespace Service;

/// <summary>Carries out requests. A body gets no way to answer, so nothing can be told too early, twice or never.</summary>
internal static class Deeds
{
    /// <summary>Carries out a deed whose body gives what is answered.</summary>
    public static void Do<T>(this Player player, Func<Deed, T> body, Action<eSERVER_ERROR, T> answer) => Do(player.Service, player, body, answer);

    /// <summary>The same when the answer carries the changes of a set.</summary>
    public static void Do<T>(this Player player, Func<Deed, TouchedSet<T>> body, Action<eSERVER_ERROR, T> answer) where T : RecordSet<T>, new() =>
        Do(player.Service, player, deed => body(deed).InAnswer(), (code, set) => answer(code, set?.Changes!));

    public static void Do(this Player player, Action<Deed> body, Action<eSERVER_ERROR> answer) => Do(player.Service, player, body, answer);

    /// <summary>Carries out what nobody waits for: a kill, the end of a match.</summary>
    public static void Do(this Player player, Action<Deed> body) => player.Do(body, static _ => { });

    /// <summary>Carries out what no player asked for.</summary>
    public static void Do(this GameService service, Action<Deed> body, Action<eSERVER_ERROR>? answer = null) => Do(service, null, body, answer ?? (static _ => { }));

    private static void Do(GameService service, Player? player, Action<Deed> body, Action<eSERVER_ERROR> answer) =>
        Do(service, player, deed =>
        {
            body(deed);
            return true;
        }, (code, _) => answer(code));

    private static void Do<T>(GameService service, Player? player, Func<Deed, T> body, Action<eSERVER_ERROR, T> answer)
    {
        var deed = new Deed(service, player);
        try
        {
            // The rules of the records ask for the character in play.
            RecordHost.Player = player?.Selected?.Tables ?? PCTables.Create();
            var result = body(deed);
            deed.Settle(isKept =>
            {
                if (!isKept) player?.Say(service.Store.IsFull ? Notice.DiskIsFull : Notice.NothingIsKept);
                answer(isKept ? eSERVER_ERROR.SUCCESS : eSERVER_ERROR.FAILURE, isKept ? result : default!);
            });
        }
        catch (Exception exception)
        {
            deed.Undo();
            // Sums that are too large come from clients that send nonsense.
            if (exception is not (Refusal or OverflowException)) (player?.Log ?? GameService.Log).Error("A request failed and changed nothing", exception);
            // Whoever asks again is told again.
            if (exception is Refusal { Notice: { } notice }) player?.Lobby.SystemMessageNotify(notice.In(player.Language));
            answer((exception as Refusal)?.Code ?? eSERVER_ERROR.FAILURE, default!);
        }
    }
}
