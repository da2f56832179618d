using OutGame;

namespace Game;

// The sign-in of developers: any id is an account.
public sealed partial class QXLoginManager
{
    private const string DevelopIdKey = "EditorUserId";
    private const int CannotEnter = 1002;

    /// <summary>The id of this run, else the one that was typed last.</summary>
    public string LoadDevelopId() =>
        Global.NetworkDevice.Account_id is { Length: > 0 } id ? id : Preferences.GetString(DevelopIdKey);

    public void SaveDevelopId(string id)
    {
        Global.NetworkDevice.Account_id = id;
        Preferences.SetString(DevelopIdKey, id);
        Preferences.Flush();
    }

    /// <summary>Brings what the lobby takes for a sign-in.</summary>
    public async Task<(eAccountResult Result, AuthBase? Auth, AccountUid Uid)> GetLogInAuthWithUserId(string userLoginId)
    {
        var (result, otp, uid) = await DevelopGetOTP(Global.AppVerifying, userLoginId);
        return result == eAccountResult.Success ? (result, new DevelopAuth { OTP = otp }, uid) : (result, null, 0);
    }

    /// <summary>Asks until an answer can be read or the time is up. A refusal is told to the player.</summary>
    public async Task<(eAccountResult Result, string Otp, AccountUid Uid)> DevelopGetOTP(AppVerifying appVerifying, string id)
    {
        var address = $"{appVerifying._client_info?.login_url?.TrimEnd('/')}/{Uri.EscapeDataString(id)}";
        var start = NetworkDevice.Now;
        for (TimeSpan left; (left = TimeLeft(start)) > TimeSpan.Zero;)
        {
            using var request = WebRequest.Get(address).Send(left);
            await request;
            if (request.Outcome != WebOutcome.TransportError && GetLoginResult(request.Bytes) is { } answer)
            {
                if (answer.ret__ == eSERVER_ERROR.SUCCESS) return (ResultOf(answer.is_sign_out, answer.block_type), answer.otp, answer.account_uid);
                NetworkException.PacketErrCheck(answer.ret__);
                Global.UIManager.OpenMsgPopup(CannotEnter, Host.Current.Quit);
                break;
            }
            await Task.Delay(s_secondTry);
        }
        return (eAccountResult.Fail, "", 0);
    }

    public static LoginResult? GetLoginResult(byte[] body) => ReadResult(body, static json => new LoginResult(json));

    private static eAccountResult ResultOf(bool isSignOut, eAccountBlockType block) => (isSignOut, block) switch
    {
        (false, eAccountBlockType.None) => eAccountResult.Success,
        (true, eAccountBlockType.None) => eAccountResult.SignOut,
        (false, _) => eAccountResult.Block,
        (true, _) => eAccountResult.SignOutAndBlock,
    };
}
