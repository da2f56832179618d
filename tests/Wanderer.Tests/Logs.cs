using ZozivuVIR;

namespace Game.Tests.Wandering;

/// <summary>Do the logs of game and service tell of an error?</summary>
internal static class Logs
{
    /// <summary>Errors that tell of what has really happened.</summary>
    private static readonly (string Text, string Why)[] s_exceptions =
    [
        ("!Transceiver.IsConnected", "The line was cut, or the service has ended."),
        (nameof(ConnectLostException), "The same, while something was asked."),
    ];

    public static List<string> Ask(Wanderer player)
    {
        List<string> errors = [.. player.Logged.Where(static line => line.Kind is LogKind.Error or LogKind.Exception && !Array.Exists(s_exceptions, exception => line.Text.Contains(exception.Text)))
            .Select(static line => $"Logged by the game: {line.Text}")];
        player.Logged.Clear();
        var service = player.Service.TakeLog();
        if (service.Contains("Error ")) errors.Add($"Logged by the service: {service[service.IndexOf("Error ")..]}");
        return [.. errors.DistinctBy(Finding.KindOf)];
    }
}
