using System.Collections;
using System.Globalization;
using System.Text;

namespace Game;

public sealed partial class QXLoginManager
{
    private const string DefaultCountry = "US";

    /// <summary>The whole start waits for the answer.</summary>
    private static readonly TimeSpan s_patienceForCountry = TimeSpan.FromSeconds(5);

    private RegionInfo? _regionInfo;

    /// <summary>The player's country; its name is the code of two letters.</summary>
    public RegionInfo? RegionInfo => _regionInfo;

    /// <summary>
    /// The country whose rules on terms and age ratings the player is told. Where no service tells it, the machine's own region counts; that
    /// closes no feature, for it need not be where somebody is.
    /// </summary>
    public RegionInfo? NoticeRegion { get; private set; }

    public void SetRegionInfo(RegionInfo info) => _regionInfo = NoticeRegion = info;

    /// <summary>A routine that finds the country of those who play in Korean, since only Korea has rules of its own.</summary>
    public IEnumerator CheckRegionInfo()
    {
        SetRegionInfo(new RegionInfo(DefaultCountry));
        if (Global.DataManager.Language != DeviceLanguage.Korean) yield break;
        if (Setting.countryServiceHost.Length == 0)
        {
            NoticeRegion = Device.Region ?? _regionInfo;
            yield break;
        }

        using var request = WebRequest.Get($"https://{Setting.countryServiceHost}/geoip/v2.1/country/me?pretty");
        var credentials = Encoding.ASCII.GetBytes($"{Setting.countryServiceAccount}:{Setting.countryServiceKey}");
        request.SetHeader("Authorization", "Basic " + Convert.ToBase64String(credentials));
        yield return request.Send(s_patienceForCountry);
        if (request.Outcome != WebOutcome.Success) Log.Info($"<color=brown>Failed Error( {request.Error} )</color>");
        else if (ReadCountry(request.Bytes) is { } country) SetRegionInfo(country);
    }

    /// <summary>A routine that notes players in Taiwan by their language.</summary>
    public IEnumerator CheckCountryIP()
    {
        if (Global.DataManager.Language == DeviceLanguage.ChineseTraditional) Setting.countryIP = QXLoginManagerSetting.ConnectCountryType.TW;
        else if (Setting.countryIP == QXLoginManagerSetting.ConnectCountryType.None) yield return Wait.Seconds(0.1f);
    }

    /// <summary>None for an answer without a country that exists.</summary>
    internal static RegionInfo? ReadCountry(byte[] body)
    {
        if (JsonFields.Parse(body)?.Member("country")?.Text("iso_code") is not { } code) return null;
        try
        {
            return new RegionInfo(code);
        }
        catch (ArgumentException)
        {
            return null;
        }
    }
}
