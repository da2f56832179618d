/*
 * Asks the login manager for things that a small web server of the test's own answers. A test puts
 * answers under paths in _server and then calls Check, which runs a version check that brings the
 * server's addresses to the client; only after that do requests arrive there. The tests of plain
 * reading skip the server and pass bytes to static readers.
 */
using System.Text;
using Engine.Tests.Web;
using OutGame;

namespace Game.Tests.Login;

/// <summary>What the account service answers, and what it is asked.</summary>
public sealed class AccountTests : GameHost
{
    private readonly WebServer _server = new();

    public override void Dispose()
    {
        // The hook is static and would outlive this test, pointing at a server that is gone.
        DataManager.FindClientInfoURL = null;
        _server.Dispose();
        base.Dispose();
    }

    [Theory]
    [InlineData("\"ret__\":\"SUCCESS\"", eAccountResult.Success)]
    [InlineData("\"ret__\":\"100101\",\"is_sign_out\":true", eAccountResult.SignOut)]
    [InlineData("\"ret__\":\"SUCCESS\",\"block_type\":2", eAccountResult.Block)]
    [InlineData("\"ret__\":\"SUCCESS\",\"block_type\":99,\"is_sign_out\":true", eAccountResult.SignOutAndBlock)]
    [InlineData("\"RET__\":\"SUCCESS\"", eAccountResult.Fail)]
    public void A_developers_id_signs_in_and_never_changes_the_address(string answer, eAccountResult expected)
    {
        const string Id = "a/../b?c=d %";
        // Escaped, the id stays one step of the path: a%2F..%2Fb%3Fc%3Dd%20%25. The answer lies
        // only there, behind a single slash, although the address given below ends in two.
        _server.Answers["/login/" + Uri.EscapeDataString(Id)] = Encoding.UTF8.GetBytes($"{{\"RESULT\":{{{answer},\"otp\":\"key\",\"account_uid\":\"18446744073709551615\"}}}}");
        Check("\"login_url\":\"{0}/login//\"");

        var (result, auth, uid) = Await(Global.LoginManager.GetLogInAuthWithUserId(Id));
        Assert.Equal(expected, result);
        // Each row's answer carries the key and the uid, but they are handed on only with Success;
        // otherwise there is no key and the uid is 0.
        Assert.Equal(expected == eAccountResult.Success ? ("key", ulong.MaxValue) : (null, 0), ((auth as DevelopAuth)?.OTP, uid.Value));
    }

    [Theory]
    [InlineData("{\"result\":{\"code\":100101}}", eAuthResult.Success)]
    [InlineData("{\"result\":{\"code\":1002}}", eAuthResult.NeedReSignIn)]
    [InlineData("{\"result\":{\"code\":1001}}", eAuthResult.Fail_AuthTime)]
    [InlineData("{\"result\":{\"code\":0}}", eAuthResult.NeedReSignIn)]
    [InlineData("{\"result\":{\"code\":0,\"authErrorCodeIndex\":-2}}", eAuthResult.Fail)]
    [InlineData("no answer", eAuthResult.Fail)]
    public void The_answers_to_an_owner_are_told_apart(string answer, eAuthResult expected)
    {
        // One body serves three requests, which must judge it alike: a bare 0 asks for a new
        // sign-in, 0 with index -2 is a failure.
        foreach (var path in (string[])["/keep", "/leave", "/characters"]) _server.Answers[path] = Encoding.UTF8.GetBytes(answer);
        Check("\"account_signout_cancel_url\":\"{0}/keep\",\"account_signout_url\":\"{0}/leave\",\"character_list_url\":\"{0}/characters\"");
        Assert.Equal(expected, Await(Global.LoginManager.AccountSignOutCancelAsync()));
        Assert.Equal(expected, Await(Global.LoginManager.AccountSignOutAsync()));
        Assert.Equal(expected, Await(Global.LoginManager.GetAccountCharacterListAsync()).Result);
    }

    [Fact]
    public void A_service_that_takes_requests_and_never_answers_keeps_nobody_waiting()
    {
        Check("\"login_url\":\"{0}/login\",\"auth_url\":\"{0}/auth\",\"region_list_url\":\"{0}/regions\"");
        // Set after Check, whose own request needs a prompt answer. Five minutes outlast the two
        // that Await allows, so only the client's own timeout can end these requests.
        _server.Delay = TimeSpan.FromMinutes(5);
        Global.NetworkDevice.Setting.RepeatTimeout = TimeSpan.FromSeconds(0.3);

        Assert.Equal(eAccountResult.Fail, Await(Global.LoginManager.GetLogInAuthWithUserId("wick")).Result);
        Assert.Equal(eAccountResult.Fail, Await(Global.LoginManager.GetAccountCheckResultAsync()));
        Assert.Empty(Await(Global.LoginManager.AskForRegions()));
    }

    [Fact]
    public void Characters_are_listed_by_region()
    {
        var list = QXLoginManager.GetAccountCharacterListInfo("""
            {"statusCode":200,"result":{"code":100101,"region_character_list":{"2":[{"name":"Mira","level":7,"character_uid":9007199254740993}],"x":[],"1":5}}}
            """u8.ToArray())!.region_character_list;
        // The order of the answer is kept. The key x is no number and is dropped; region 1 stays,
        // with an empty list, because 5 is no list.
        Assert.Equal([2, 1], list.Keys);
        Assert.Empty(list[1]);
        // The uid is 2^53 + 1; read through a double it would end in 992.
        Assert.Equal(("Mira", 7, 9007199254740993UL), (list[2][0].name, list[2][0].level, list[2][0].character_uid));
    }

    [Theory]
    [InlineData("""{"result":[{"region_index":3,"status":"2"},{},4]}""", "3 0 True")]
    [InlineData("""{"result":{}}""", "")]
    [InlineData("<html>", null)]
    public void Regions_are_read_as_far_as_they_go(string body, string? expected)
    {
        // In the first row the text "2" reads as status 0, and the entries {} and 4 are dropped. A
        // result that is no list gives no regions, a body that is no JSON gives null.
        var regions = QXLoginManager.GetRegionList(Encoding.UTF8.GetBytes(body));
        Assert.Equal(expected, regions is null ? null : string.Join('|', regions.Select(region => $"{region.region_index} {region.status} {region.valid_create_character}")));
    }

    [Fact]
    public void The_last_region_is_kept_for_each_account()
    {
        var login = Global.LoginManager;
        login.SaveDevelopId("mira");
        login.SaveLastRegionIndex(new DevelopAuth(), 2);
        login.SaveDevelopId("tam");
        // Region 2 was saved under mira, so tam gets -1, as does a missing auth.
        Assert.Equal((-1, -1), (login.GetLastRegionIndex(new DevelopAuth()), login.GetLastRegionIndex(null)));
        Global.NetworkDevice.Account_id = "";
        Assert.Equal("tam", login.LoadDevelopId());
        login.SaveDevelopId("mira");
        Assert.Equal(2, login.GetLastRegionIndex(new DevelopAuth()));
    }

    /// <summary>Lets a version check bring the addresses.</summary>
    private void Check(string addresses)
    {
        _server.Answers["/info"] = Encoding.UTF8.GetBytes(
            $"{{\"client_info_list\":[{{\"os\":\"Android\",{addresses.Replace("{0}", _server.Address)}}}]}}");
        DataManager.FindClientInfoURL = () => _server.Address + "/info";
        Finish(Global.AppVerifying.CheckClientVersion(Assert.Null));
    }
}
