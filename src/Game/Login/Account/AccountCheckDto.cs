using System.Text.Json;

namespace Game;

/// <summary>Whether an account may play: not while its owner wants it deleted, and not while it is locked.</summary>
public sealed class AccountCheckDto(JsonElement json)
{
    public eSERVER_ERROR code { get; } = (eSERVER_ERROR)json.Number(nameof(code));

    public AccountUid AccountUid { get; } = json.Uid("account_uid");

    public bool is_sign_out { get; } = json.Flag(nameof(is_sign_out));

    public DateTime sign_out_date { get; } = json.Date(nameof(sign_out_date));

    public eAccountBlockType block_type { get; } = (eAccountBlockType)json.Number(nameof(block_type));

    public DateTime block_period { get; } = json.Date(nameof(block_period));

    public int authErrorCodeIndex { get; } = json.Number(nameof(authErrorCodeIndex));

    public bool SignOutCheck() => is_sign_out;
}
