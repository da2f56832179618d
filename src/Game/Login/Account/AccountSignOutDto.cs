using System.Text.Json;

namespace Game;

/// <summary>The answer to an owner who wants his account deleted.</summary>
public sealed class AccountSignOutDto(JsonElement json)
{
    public eSERVER_ERROR code { get; } = (eSERVER_ERROR)json.Number(nameof(code));

    public DateTime sign_out_date { get; } = json.Date(nameof(sign_out_date));

    public int authErrorCodeIndex { get; } = json.Number(nameof(authErrorCodeIndex));
}
