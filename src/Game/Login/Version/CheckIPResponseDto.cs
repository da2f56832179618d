using System.Text.Json;

namespace Game;

/// <summary>How the service that admits players sees this machine.</summary>
public sealed class CheckIPResponseDto(JsonElement data)
{
    public bool success { get; } = data.Flag(nameof(success));

    public string? message { get; } = data.Text(nameof(message));

    public string? ip { get; } = data.Text(nameof(ip));
}
