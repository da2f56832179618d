/*
 * Runs the client's version check against a small web server and compares how it ends with a short
 * text. Each test puts answers on paths of _server with Answer; Check then runs the check to its
 * end and turns the result into that text. The service's address is read through the static
 * DataManager.FindClientInfoURL, which the constructor sets, some tests replace and Dispose
 * clears, so it has to be in place before Check is called.
 */
using System.Text;
using Engine.Tests.Web;
using Game.Tests.Ui;

namespace Game.Tests.Login;

public sealed class VersionCheckTests : UiHost
{
    private readonly WebServer _server = new();

    public VersionCheckTests() => DataManager.FindClientInfoURL = () => _server.Address + "/info";

    public override void Dispose()
    {
        // The hook is static and captures _server, so if it stayed, later tests would be given the
        // address of a stopped server.
        DataManager.FindClientInfoURL = null;
        _server.Dispose();
        base.Dispose();
    }

    /// <param name="entries">"version language number more", where the number tells which entry was chosen; "own" is the program's version.</param>
    [Theory]
    [InlineData(DeviceLanguage.English, "1", "own - 1", "own Korean 2")]
    [InlineData(DeviceLanguage.Korean, "2", "own - 1", "own Korean 2")]
    [InlineData(DeviceLanguage.Korean, "3", "own Korean 2", "own Korean,Japanese 3", "own - 1")]
    [InlineData(DeviceLanguage.English, "1", "0.9 - 5", "own - 1", "own - 2")]
    [InlineData(DeviceLanguage.English, "AppNewVersionDownloadException http://new", "99.0 - 1 \"package_download_url\":\"http://new\"")]
    [InlineData(DeviceLanguage.English, "OlderServiceException", "0.9 - 1", "0.8 - 2")]
    [InlineData(DeviceLanguage.English, "AppNewVersionDownloadException ", "0.9 - 1", "10.0 - 2")]
    [InlineData(DeviceLanguage.English, "NotExistClientInfoListException", "own - 1 \"os\":\"iOS\"")]
    [InlineData(DeviceLanguage.English, "AppNewVersionDownloadException ", "own - 1 \"bundle_identifier\":\"other\"")]
    [InlineData(DeviceLanguage.English, "ServerMaintenanceException Back at noon", "own - 1 \"is_maintenance\":true,\"white_ip_check_url\":\"{0}/refused\"")]
    [InlineData(DeviceLanguage.English, "ServerMaintenanceException The service is down for maintenance.", "own - 1 \"white_ip_check_url\":\"{0}/refused\"")]
    [InlineData(DeviceLanguage.English, "ServerMaintenanceException Back at noon", "own - 1 \"white_ip_check_url\":\"{0}/broken\"")]
    [InlineData(DeviceLanguage.English, "ServerMaintenanceException The service is down for maintenance.", "own - 1 \"is_maintenance\":true,\"maintenance_url\":\"{0}/lost\"")]
    [InlineData(DeviceLanguage.English, "1 from 7.7.7.7", "own - 1 \"white_ip_check_url\":\"{0}/admitted\"")]
    public void The_service_decides_which_versions_play(DeviceLanguage language, string outcome, params string[] entries)
    {
        Global.DataManager.ReadLoginMessageTable();
        Global.DataManager.Language = language;
        // A null and an empty object precede the entries, so each case also shows that such
        // members do not end the search.
        Answer("/info", $"{{\"StatusCode\":\"OK\",\"result\":{{\"client_info_list\":[null,{{}},{string.Join(',', entries.Select(Entry))}]}}}}");
        // The byte order mark must be gone from the message, since the expected outcome is plain
        // "Back at noon".
        Answer("/notice", "\uFEFFBack at noon");
        Answer("/refused", """{"statuscode":"Unauthorized","message":"no"}""");
        Answer("/broken", "what?");
        Answer("/admitted", """{"statuscode":200,"result":{"success":false,"ip":"7.7.7.7"}}""");
        Assert.Equal(outcome, Check());
    }

    /// <summary>
    /// The list is absent, is a number, holds a lone surrogate that cannot become text, or mixes a
    /// number with an entry that lacks a bundle identifier. Each must end in the same refusal and
    /// not in a parsing error.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("{\"statuscode\":200}")]
    [InlineData("{\"client_info_list\":7}")]
    [InlineData("{\"client_info_list\":[{\"os\":\"\\uD800\"}]}")]
    [InlineData("{\"client_info_list\":[5,{\"os\":\"Android\",\"version\":\"1.0\"}]}")]
    public void An_answer_without_versions_is_no_permission(string body)
    {
        Answer("/info", body);
        Assert.Equal("NotExistClientInfoListException", Check());
    }

    [Fact]
    public void A_service_that_is_silent_is_asked_again_until_the_time_is_up()
    {
        // Gives null for the first three calls and the address from the fourth on. No answer is
        // set for /info, so the requests are repeated until the 1.2 seconds are over.
        var starts = 3;
        DataManager.FindClientInfoURL = () => starts-- > 0 ? null : _server.Address + "/info";
        Global.NetworkDevice.Setting.RepeatTimeout = TimeSpan.FromSeconds(1.2);
        Assert.Equal("NetworkTimeoutException", Check());
        Assert.True(_server.Requests.Count > 1);

        DataManager.FindClientInfoURL = () => "";
        Assert.Equal("NotExistClientInfoListException", Check());
    }

    [Fact]
    public void The_own_service_is_waited_for_however_long_a_slow_machine_needs_to_start_it()
    {
        // The list stands here without a "result" around it, a form that must be read as well.
        Answer("/info", $"{{\"client_info_list\":[{Entry("own - 1")}]}}");
        Global.NetworkDevice.Setting.RepeatTimeout = TimeSpan.FromSeconds(1);
        var start = Clock.RealTime;
        // Null for two seconds, twice the RepeatTimeout: waiting for an address must not count
        // towards that limit.
        DataManager.FindClientInfoURL = () => Clock.RealTime - start < 2 ? null : _server.Address + "/info";
        Assert.Equal("1", Check());
    }

    /// <summary>
    /// The callback hands over null when the version may play, and the text then starts with the
    /// chosen entry's number. An empty DownLoadURL leaves the blank at the end that some expected
    /// outcomes have.
    /// </summary>
    private string Check()
    {
        Exception? failure = null;
        Finish(Global.AppVerifying.OnCheckClientVersion(result => failure = result));
        return failure switch
        {
            null => $"{Global.AppVerifying._client_info!.table_bundle_version}" + (Global.AppVerifying.CheckIPResponseDto is { } seen ? $" from {seen.ip}" : ""),
            AppNewVersionDownloadException => $"{failure.GetType().Name} {Global.AppVerifying.DownLoadURL}",
            ServerMaintenanceException => $"{failure.GetType().Name} {failure.Message}",
            _ => failure.GetType().Name,
        };
    }

    private string Entry(string entry)
    {
        // At most four parts, so blanks inside the JSON of the last one survive. "own - 1
        // "os":"iOS"" gives the own version, an empty language once the dash is trimmed, number 1,
        // and an os that overrides Android.
        var parts = entry.Split(' ', 4);
        var defaults = "\"os\":\"Android\",\"bundle_identifier\":\"lanternreach\",\"maintenance_url\":\"{0}/notice\"";
        // Of two members with one name the last counts.
        var more = parts.Length > 3 ? "," + parts[3] : "";
        return $"{{\"version\":\"{parts[0].Replace("own", Global.DataManager.GetAppVersion())}\",\"language\":\"{parts[1].Trim('-')}\",\"table_bundle_version\":{parts[2]},{(defaults + more).Replace("{0}", _server.Address)}}}";
    }

    private void Answer(string path, string body) => _server.Answers[path] = Encoding.UTF8.GetBytes(body);
}
