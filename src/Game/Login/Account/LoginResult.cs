using System.Text.Json;

namespace Game;

/// <summary>The account service's answer to a developer's id.</summary>
public sealed class LoginResult(JsonElement json)
{
    public eSERVER_ERROR ret__ { get; } = Enum.TryParse<eSERVER_ERROR>(json.Text(nameof(ret__)), out var code) ? code : eSERVER_ERROR.FAILURE;

    /// <summary>A password for one sign-in. It is never logged or stored.</summary>
    public string otp { get; } = json.Text(nameof(otp)) ?? "";

    public AccountUid account_uid { get; } = json.Uid(nameof(account_uid));

    public DateTime expire_date { get; } = json.Date(nameof(expire_date));

    public bool is_sign_out { get; } = json.Flag(nameof(is_sign_out));

    public DateTime sign_out_date { get; } = json.Date(nameof(sign_out_date));

    public eAccountBlockType block_type { get; } = (eAccountBlockType)json.Number(nameof(block_type));

    public DateTime block_period { get; } = json.Date(nameof(block_period));

    public bool SignOutCheck() => is_sign_out;
}
