/*
 * Gathers the unexpected errors that the game and the service have logged, one of each kind, and
 * clears the game's list so that the next Ask does not tell them again.
 */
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
        ("did not introduce itself", "Who was cut off knocks where he is known no more, and signs in again."),
    ];

    public static List<string> Ask(Wanderer player)
    {
        List<string> errors = [.. player.Logged.Where(static line => line.Kind is LogKind.Error or LogKind.Exception && !IsExpected(line.Text))
            .Select(static line => $"Logged by the game: {line.Text}")];
        player.Logged.Clear();
        // Everything from the first unexpected error on is kept, expected lines too, so what
        // follows an error stays with it.
        var service = player.Service.TakeLog().Split('\n').SkipWhile(static line => !line.Contains("Error ") || IsExpected(line)).ToArray();
        // The index found in the first line also fits the joined text, which begins with that
        // line.
        if (service.Length > 0) errors.Add($"Logged by the service: {string.Join('\n', service)[service[0].IndexOf("Error ")..]}");
        return [.. errors.DistinctBy(Finding.KindOf)];
    }

    private static bool IsExpected(string line) => Array.Exists(s_exceptions, exception => line.Contains(exception.Text));
}
