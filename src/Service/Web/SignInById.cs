/*
 * Signs a developer in by an address made of the sign-in key, a slash and an id, and answers with
 * the otp that is opened for the account.
 */
using System.Globalization;
using System.Text.Json.Nodes;

namespace Service;

/// <summary>The sign-in of developers: any id is an account. Only who has read the client information knows the address.</summary>
internal sealed class SignInById : IWebHandler
{
    private const int LongestId = 64;

    public static string Path => "/account/login/";

    public static WebAnswer? Answer(GameService service, WebRequest request)
    {
        var key = service.Options.SignInKey + "/";
        // Without the key the answer is null, the same as for an address that does not exist.
        if (!request.Rest.StartsWith(key, StringComparison.Ordinal)) return null;
        var id = request.Rest[key.Length..].Trim();
        // Measured after trimming: 64 characters pass, 65 do not. One error name covers an empty
        // id, a long one and control characters.
        if (id.Length is 0 or > LongestId || id.Any(char.IsControl))
            return WebAnswer.Of(new JsonObject { ["ret__"] = nameof(eSERVER_ERROR.STRING_IS_EMPTY) });

        var account = service.Accounts.SignIn(service, id);
        return WebAnswer.Of(new JsonObject
        {
            ["ret__"] = nameof(eSERVER_ERROR.SUCCESS),
            ["otp"] = service.SignIns.Open(account),
            ["account_uid"] = account.Uid.Value.ToString(CultureInfo.InvariantCulture),
            ["is_sign_out"] = false,
            ["block_type"] = 0,
        });
    }
}
