using System.Text.Json;

namespace Game;

/// <summary>The answer to an owner who wants to keep his account after all.</summary>
public sealed class AccountSignOutCancelDto(JsonElement json)
{
    public eSERVER_ERROR code { get; } = (eSERVER_ERROR)json.Number(nameof(code));

    public int authErrorCodeIndex { get; } = json.Number(nameof(authErrorCodeIndex));
}
