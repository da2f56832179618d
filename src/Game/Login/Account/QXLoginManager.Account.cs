/*
 * Asks the account service about an account and reduces its answers to result enums and lists of
 * characters by region. Questions about the signed-in account post its token through PostToken;
 * the one about a developer's account sends the id in a GET. The static readers unpack a body
 * through ResultOf's counterpart ReadResult, and ResultOf then turns the codes into a result. A
 * transport error becomes an empty body, which yields no record and so ends as a failure, not as
 * an exception.
 */
using System.Text.Json;

namespace Game;

// What the account service answers about an account that has signed in elsewhere.
public sealed partial class QXLoginManager
{
    /// <summary>Whether the signed-in account may play.</summary>
    public async Task<eAccountResult> GetAccountCheckResultAsync() =>
        _GetAccountCheckInfo(await PostToken(Info.auth_url)) is { code: eSERVER_ERROR.SUCCESS } answer
            ? ResultOf(answer.is_sign_out, answer.block_type)
            : eAccountResult.Fail;

    /// <summary>Asks for the account to be deleted.</summary>
    public async Task<eAuthResult> AccountSignOutAsync()
    {
        // An unreadable answer is null here, which makes both arguments null and the result Fail.
        var answer = _GetAccountSignOutInfo(await PostToken(Info.account_signout_url));
        return ResultOf(answer?.code, answer?.authErrorCodeIndex);
    }

    /// <summary>Keeps an account that was to be deleted.</summary>
    public async Task<eAuthResult> AccountSignOutCancelAsync()
    {
        var answer = _GetAccountSignOutCancelInfo(await PostToken(Info.account_signout_cancel_url));
        return ResultOf(answer?.code, answer?.authErrorCodeIndex);
    }

    /// <summary>The characters of a developer's account in all regions.</summary>
    public async Task<(eAuthResult Result, List<RegionCharacterList> Characters)> GetAccountCharacterListAsync(string account_uid)
    {
        // Escaping keeps the id a single value: "a&b" is sent as "a%26b" and cannot begin another
        // parameter.
        using var request = WebRequest.Get($"{Info.character_list_url}?account={Uri.EscapeDataString(account_uid)}").Send(Global.NetworkDevice.Setting.RepeatTimeout);
        await request;
        return CharactersOf(BodyOf(request));
    }

    /// <summary>The characters of the signed-in account in all regions.</summary>
    public async Task<(eAuthResult Result, List<RegionCharacterList> Characters)> GetAccountCharacterListAsync() =>
        CharactersOf(await PostToken(Info.character_list_url));

    public static AccountCheckDto? _GetAccountCheckInfo(byte[] body) => ReadResult(body, static json => new AccountCheckDto(json));

    public static AccountSignOutDto? _GetAccountSignOutInfo(byte[] body) => ReadResult(body, static json => new AccountSignOutDto(json));

    public static AccountSignOutCancelDto? _GetAccountSignOutCancelInfo(byte[] body) => ReadResult(body, static json => new AccountSignOutCancelDto(json));

    public static AccountCharacterListDto? GetAccountCharacterListInfo(byte[] body) => ReadResult(body, static json => new AccountCharacterListDto(json));

    /// <summary>
    /// The list is filled through an out parameter, so this reader needs a body where the others
    /// just call a constructor.
    /// </summary>
    public static RegionCharacterList? GetRegionCharacterCount(byte[] body) => ReadResult(body, static json =>
    {
        RegionCharacterList.LoadRegionCharacterJson(json, out var list);
        return list;
    });

    /// <summary>
    /// Looked up at each use. Before the client info is set it throws, and callers of the async
    /// methods here meet that exception when they await the task.
    /// </summary>
    private static ClientInfo Info => Global.AppVerifying._client_info ?? throw new InvalidOperationException("No version check has passed yet.");

    /// <summary>The record that an answer's envelope holds; none when there is none.</summary>
    private static T? ReadResult<T>(byte[] body, Func<JsonElement, T> read) where T : class =>
        ApiResponseDto.Read(body) is { result.ValueKind: JsonValueKind.Object } answer ? read(answer.result) : null;

    /// <summary>The token goes into the body, since addresses are kept in logs.</summary>
    private static async Task<byte[]> PostToken(string? address)
    {
        // The token is fetched anew for each request. The request is disposed when the method
        // ends, so its bytes are taken before that.
        using var request = WebRequest.Post(address ?? "", [new("IdToken", Global.FirebaseManager.GetToken())]).Send(Global.NetworkDevice.Setting.RepeatTimeout);
        await request;
        return BodyOf(request);
    }

    /// <summary>
    /// Only a transport error drops the bytes. After other outcomes the body is still read, so an
    /// error code inside it can reach ResultOf.
    /// </summary>
    private static byte[] BodyOf(WebRequest request) => request.Outcome == WebOutcome.TransportError ? [] : request.Bytes;

    private static (eAuthResult, List<RegionCharacterList>) CharactersOf(byte[] body)
    {
        var answer = GetAccountCharacterListInfo(body);
        var result = ResultOf(answer?.code, answer?.authErrorCodeIndex);
        // The answer cannot be null in the second branch: a null answer has a null code, which
        // ResultOf turns into Fail, and that takes the empty list.
        return (result, result != eAuthResult.Success
            ? []
            : [.. answer!.region_character_list.Select(static region => new RegionCharacterList { region_index = region.Key, character_list = region.Value })]);
    }

    /// <summary>
    /// The named codes are decided first, and the index matters only for the rest: -1 or 0 asks for
    /// a new sign-in, -2 gives Fail. An answer that lacks the index reads as 0 and so asks for a
    /// new sign-in too.
    /// </summary>
    private static eAuthResult ResultOf(eSERVER_ERROR? code, int? authErrorCodeIndex) => code switch
    {
        null => eAuthResult.Fail,
        eSERVER_ERROR.SUCCESS => eAuthResult.Success,
        eSERVER_ERROR.FAILURE_SIGNIN_RE_TRY => eAuthResult.NeedReSignIn,
        eSERVER_ERROR.FAILURE_SIGNIN_AUTH_TIME => eAuthResult.Fail_AuthTime,
        _ => authErrorCodeIndex >= -1 ? eAuthResult.NeedReSignIn : eAuthResult.Fail,
    };
}
