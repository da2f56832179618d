/*
 * Asks the survey service about this device and keeps the answer in _authType.
 * RequestAdvertisingIdentifierAsync has the phone deliver the id to AdvertisingIdentifierCallback.
 * CheckADID puts whatever id is stored by then into its query and does not wait for one, so the
 * callback has to come first.
 */
namespace Game;

public sealed partial class AppVerifying
{
    private const int PauseMilliseconds = 500;

    private string _advertisingId = "";

    public eAdidType _authType { get; private set; }

    public void RequestAdvertisingIdentifierAsync() => Global.LoginManager.Phone.RequestAdvertisingIdentifier(AdvertisingIdentifierCallback);

    public void AdvertisingIdentifierCallback(string advertisingId, bool trackingEnabled, string errorMsg)
    {
        _advertisingId = advertisingId;
        Log.Info($"AdvertisingIdentifierCallback: {errorMsg}");
    }

    /// <summary>Asks whether the device has registered for the survey.</summary>
    public async Task CheckADID()
    {
        // This limits when a new attempt may begin; one begun just before it may still run for its
        // own timeout.
        var end = Clock.RealTime + Global.NetworkDevice.Setting.RepeatTimeout.TotalSeconds;
        while (Clock.RealTime < end)
        {
            using var request = WebRequest.Get($"{_client_info?.survey_url}/Auth?advertiser_id={Uri.EscapeDataString(_advertisingId)}").Send(Global.NetworkDevice.Setting.RepeatTimeout);
            await request;
            if (request.Outcome == WebOutcome.Success)
            {
                if (JsonFields.Parse(request.Bytes) is { } answer) ReadRegistration(answer);
                return;
            }
            Log.Error(request.Error);
            await Task.Delay(PauseMilliseconds);
        }
    }

    private void ReadRegistration(System.Text.Json.JsonElement answer)
    {
        // The members' names are ignored, and the last known word wins: "SUCCESS" followed by
        // "NEED_REGIST" gives NeedRegist, while an unknown word changes nothing.
        foreach (var member in answer.Members())
        {
            if (member.Value.ValueKind != System.Text.Json.JsonValueKind.String) continue;
            _authType = member.Value.GetString() switch
            {
                "SUCCESS" => eAdidType.Success,
                "ALREADY_REGIST" => eAdidType.AlreadyRegist,
                "NEED_REGIST" => eAdidType.NeedRegist,
                _ => _authType,
            };
        }
    }

    public enum eAdidType
    {
        /// <summary>
        /// Being zero, this is also what _authType reads before any answer.
        /// </summary>
        NeedRegist = 0,
        AlreadyRegist = 1,
        Success = 2,
    }
}
