namespace Service;

/// <summary>Ends a service on which people play: they hear how long they still have, and then why they are signed out.</summary>
internal static class Farewell
{
    private const int Pace = 10, LastSeconds = 5;

    private static readonly TimeSpan s_timeToLeave = TimeSpan.FromSeconds(1);

    /// <summary>Ends as soon as nobody plays.</summary>
    /// <param name="atOnce">Completes when somebody does not want to wait.</param>
    /// <param name="goesOn">Another service takes the players over.</param>
    public static async Task Say(GameService service, Task atOnce, bool goesOn)
    {
        var seconds = service.Options.Farewell;
        if (service.Online.Count > 0 && seconds > 0) GameService.Log.Info($"Players are told that the service ends in {seconds} seconds. Asked again, it ends at once.");
        for (var left = seconds; left > 0 && service.Online.Count > 0 && !atOnce.IsCompleted; left--)
        {
            if (left == seconds || left % Pace == 0 || left <= LastSeconds)
                foreach (var player in service.Online.Values) player.Lobby.ShutdownServerRemainTime(TimeSpan.FromSeconds(left));
            await Task.WhenAny(atOnce, Task.Delay(1000));
        }

        foreach (var player in service.Online.Values)
        {
            if (goesOn) player.Lobby.RequestReConnect();
            else player.Lobby.KickOut();
        }
        // Clients hang up when they have heard it.
        for (var end = DateTime.UtcNow + s_timeToLeave; service.Online.Count > 0 && DateTime.UtcNow < end;) await Task.Delay(10);
    }
}
