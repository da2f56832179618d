/*
 * Checks the screens between the program's start and a character's first steps: splash, login,
 * terms, permissions, films, welcome and captcha. Each test opens one screen through Manager, acts
 * on it by clicks or by calling its handlers, and lets frames pass before it looks at the result.
 * Web content comes from a local server whose answers are set per path, and SilentPhone leaves
 * permission answers to the test. Closed and its counter serve the films.
 */
using System.Globalization;
using System.Text;
using Engine.Tests.Web;
using Engine.UI;
using Game.Tests.Data;
using Game.Tests.Ui;
using Protocol.Tests.Tables;
using TBL.ClientOnlyTable;
using TBL.PlayerTable;

namespace Game.Tests.Login;

/// <summary>The screens from the program's start to the first steps of a character.</summary>
public sealed class TitleScreenTests : UiHost
{
    private readonly WebServer _server = new();

    public override void Dispose()
    {
        _server.Dispose();
        base.Dispose();
    }

    [Theory]
    [InlineData("US", false, 8)]
    [InlineData("KR", true, 188)]
    public void The_splash_lasts_as_long_as_its_images_are_read(string country, bool hasRating, int frames)
    {
        Global.LoginManager.SetRegionInfo(new RegionInfo(country));
        var page = Manager.OpenUIScene<UISplashPage>()!;
        var calls = 0;
        page.closeCallback = () => calls++;
        Assert.True(page.Transform.Find("Maker")!.Owner.Active);
        // The callback must come within the last four frames: after frame 4 and by frame 8 for US,
        // after 184 and by 188 for KR, where the rating is shown as well.
        Frames(frames - 4);
        Assert.Equal(0, calls);
        Frames(4);
        Assert.Equal((1, hasRating), (calls, page.Transform.Find("Rating")!.Owner.Active));
    }

    [Fact]
    public void Blanks_are_no_account()
    {
        var page = Manager.OpenUIScene<UILoginPage>()!;
        page.id_Input.Text = "  ";
        page.OnLoginInputID();
        // An id of blanks brings up a message and is not saved.
        Assert.Equal((true, ""), (Manager.HasMsgPopup, Global.LoginManager.LoadDevelopId()));
    }

    /// <param name="taps">W, S and P tap the marks of all terms, the service's and the personal data's.</param>
    [Theory]
    [InlineData("", false, "")]
    [InlineData("W", true, "WSP")]
    [InlineData("WS", false, "WP")]
    [InlineData("SP", true, "SP")]
    [InlineData("SPW", true, "WSP")]
    [InlineData("WW", false, "")]
    public void Both_consents_are_needed_however_they_are_given(string taps, bool agreed, string marks)
    {
        var scene = Manager.OpenUIScene<UITermsOfServiceScene>()!;
        bool? answer = null;
        scene.confirmCallback = agree => answer = agree;
        (char Key, string Path)[] rows = [('W', "Box/Whole"), ('S', "Box/Service"), ('P', "Box/Personal")];
        // The two single consents decide, not the mark for the whole. "WS" marks all three and
        // then takes the service back, which leaves W and P marked but no agreement; "SP" agrees
        // although W stays unmarked.
        foreach (var tap in taps) Click(scene, rows.First(row => row.Key == tap).Path);
        Click(scene, "Box/BtnOk");
        Assert.Equal(agreed, answer);
        Assert.Equal(marks, string.Concat(rows.Where(row => scene.Transform.Find(row.Path + "/Box/Check")!.Owner.Active).Select(row => row.Key)));
    }

    /// <summary>
    /// A bar separates the expected paragraphs. An empty line closes a paragraph and stays with it,
    /// so three breaks in a row leave a paragraph that is only a break. "\r\n" and a lone "\r" both
    /// become "\n", and the last paragraph gets a break too.
    /// </summary>
    [Theory]
    [InlineData("a\nb\r\n\r\nc\r\rd", "a\nb\n\n|c\n\n|d\n")]
    [InlineData("a\n\n\nb", "a\n\n|\n|b\n")]
    [InlineData("a", "a\n")]
    public void Documents_are_laid_out_by_paragraphs(string text, string expected) =>
        Assert.Equal(expected.Split('|'), TermsDocument.SplitParagraphs(text));

    [Fact]
    public void A_shorter_document_leaves_nothing_of_the_longer_one()
    {
        // The first three bytes are the UTF-8 byte order mark, which must not show up in the text;
        // the unclosed tag, however, is shown as it stands.
        _server.Answers["/terms"] = [0xEF, 0xBB, 0xBF, .. "<b>one\n\ntwo\n\nthree"u8];
        _server.Answers["/privacy"] = "four"u8.ToArray();
        var scene = Manager.OpenUIScene<UITermsOfServiceScene>()!;
        scene.OnClick_ServiceTermsView();
        var pages = scene.Transform.Find("Document/Box/Inset/List/Viewport/Content")!;
        var paragraph = pages.Children[0].Owner.GetComponent<TextGraphic>()!;

        // Three paragraphs need three text objects. The later, shorter document must switch off
        // those it does not use.
        Finish(scene.WebRequest(paragraph, _server.Address + "/terms"));
        Assert.Equal(["<b>one\n\n", "two\n\n", "three\n"], Shown());
        Finish(scene.WebRequest(paragraph, _server.Address + "/privacy"));
        Assert.Equal(["four\n"], Shown());
        Finish(scene.WebRequest(paragraph, _server.Address + "/missing"));
        // A page that the server does not have clears the view instead of leaving the previous
        // document.
        Assert.Empty(Shown());

        scene.OnBackButton();
        Assert.False(pages.Owner.Active);
        // Going back closes only the document; the terms scene stays.
        Assert.Same(scene, Manager.GetCurScene());

        // Goes by each page's own switch, so paragraphs that were switched off are left out.
        string[] Shown() => [.. pages.Children.Where(page => page.Owner.ActiveSelf).Select(page => page.Owner.GetComponent<TextGraphic>()!.Text)];
    }

    /// <summary>
    /// Each answer is a permission and a sign: + allows, - denies, ! denies for good. In the last
    /// row a is first denied and then allowed, and the later answer counts.
    /// </summary>
    [Theory]
    [InlineData(PermissionStatus.Allow, "a+ b+")]
    [InlineData(PermissionStatus.Deny, "a+ b-")]
    [InlineData(PermissionStatus.DenyAndNeverAskAgain, "b- a!")]
    [InlineData(PermissionStatus.Allow, "a- a+ b+")]
    public void A_permission_page_waits_for_every_answer(PermissionStatus expected, string answers)
    {
        Global.LoginManager.Phone = new SilentPhone();
        var scene = Manager.OpenUIScene<UIAndroidPermissionCheckScene>()!;
        var heard = new List<PermissionStatus>();
        scene.SetPermissionInfo(["a", "b"], heard.Add);
        Click(scene, "Box/BtnConfirm");
        // A second press while answers are outstanding must not lead to a second result.
        Click(scene, "Box/BtnConfirm");
        foreach (var answer in answers.Split(' '))
        {
            // Checked before each answer, so a page that reports too early fails at once.
            Assert.Empty(heard);
            var permission = answer[..1];
            if (answer[1] == '+') scene.OnAllow(permission);
            else if (answer[1] == '-') scene.OnDeny(permission);
            else scene.OnDenyAndNeverAskAgain(permission);
        }
        Frames(2);
        Assert.Equal([expected], heard);
    }

    /// <summary>
    /// The start of a caption belongs to it and the end does not: at 7.0 the ones from 2 to 7 are
    /// over, so nothing is shown. At 5.5 the caption from 3 to 4 has ended and the one from 2 shows
    /// again.
    /// </summary>
    [Theory]
    [InlineData(0.0, 1)]
    [InlineData(2.5, 2)]
    [InlineData(3.5, 3)]
    [InlineData(5.5, 2)]
    [InlineData(7.0, null)]
    public void The_caption_that_began_last_is_shown(double time, int? expected)
    {
        UIVideoPlayer.CaptionData?[] captions =
        [
            null, Caption(0, 5, 1), Caption(2, 5, 2), Caption(2, 5, 9), Caption(3, 1, 3), Caption(3, 9, -1), Caption(-1, 99, 8), Caption(6, 0, 7),
        ];
        // Of two captions that begin together the earlier entry wins, hence 2 and not 9. Empty
        // entries, a negative start or message, and a duration of zero are passed over.
        Assert.Equal(expected, UIVideoPlayer.FindCaption(captions, time)?._messageIndex);

        static UIVideoPlayer.CaptionData Caption(double time, double duration, int message) =>
            new() { _time = time, _duration = duration, _messageIndex = message };
    }

    [Fact]
    public void A_film_that_is_missing_ends_at_once_and_says_so()
    {
        GameTables.Open(Path.Combine(AppContext.BaseDirectory, "../../../content"), FramesUntil);
        var scene = Manager.OpenUIScene<UIVideoScene>()!;
        scene.PlayVideo("Videos/Nothing", Closed);
        Frames(2);
        // The missing film closes its scene by itself and still calls back, so whoever waits for
        // the end can go on.
        Assert.Null(Manager.GetCurScene());
        Assert.Equal(1, _closed);

        scene = Manager.OpenUIScene<UIVideoScene>()!;
        scene.PlayVideo("Videos/Title", Closed);
        Global.SoundManager.BgmVolume = 40;
        Frames(5);
        Assert.Same(scene, Manager.GetCurScene());
        Click(scene, "BtnSkip");
        // Skipping calls back just as the end does; the count goes on from the missing film.
        Assert.Equal(2, _closed);
    }

    /// <summary>
    /// xUnit makes a new object for each test, so this starts at 0.
    /// </summary>
    private int _closed;

    private void Closed() => _closed++;

    [Fact]
    public void The_exit_of_a_film_closes_its_popup()
    {
        GameTables.Open(Path.Combine(AppContext.BaseDirectory, "../../../content"), FramesUntil);
        Global.SoundManager.EffectVolume = 0;
        var popup = Manager.OpenUI<UIVideoPopup>(false)!;
        popup.Init("Videos/Preview");
        var player = popup.GetComponentInChildren<UIVideoPlayer>()!;
        Frames(3);
        // The popup's film follows the effect volume, and it plays without being started by hand.
        Assert.Equal((0f, true), (player.Volume, player.GetComponentInChildren<VideoPlayer>()!.IsPlaying));
        player.OnClick_Exit();
        Frames(1);
        // The local still holds the object; the engine's own comparison reports a destroyed one as
        // null, which Assert.Null would not notice.
        Assert.True(popup == null);
        Assert.DoesNotContain(Logged, entry => entry.Kind == LogKind.Exception);
    }

    [Theory]
    [InlineData(1, "1|2|3", 500, 3)]
    [InlineData(1, "1|2|3|4|5|6|7", 500, 5)]
    [InlineData(1, "", 340, 0)]
    [InlineData(2, "1|2|3", 340, 0)]
    public void A_welcome_shows_what_the_class_carries(int id, string items, float height, int slots)
    {
        Rows.Set<CutscenePopup>("CutscenePopupID=1 CutscenePopupType=WelcomePopup", "CutscenePopupID=2 CutscenePopupType=None");
        // The same list serves as item numbers and as counts; for an empty one both columns are
        // left out of the row.
        Rows.Set<EquipInfo>("ClassType=Varnoth" + (items == "" ? "" : $" Inventory_ItemID={items} Inventory_ItemCount={items}"));
        Global.DataManager.GameDataTable.character.class_type = eCharacterClassType.Varnoth;
        var popup = Manager.OpenUI<UICutScenePopup>(false)!;
        popup.Init(id);
        Frames(1);
        var box = (Rect)popup.Transform.Find("Box")!;
        // Slots stop at five even for seven items. Without items, or when the popup is not a
        // welcome, there are none and the box shrinks from 500 to 340.
        Assert.Equal((height, slots), (box.Height, popup.Owner.GetComponentsInChildren<RewardItemSlot>().Count));
        Click(popup, "Box/BtnOk");
        Frames(1);
        Assert.True(popup == null);
    }

    [Fact]
    public void Only_the_right_characters_close_the_captcha()
    {
        var popup = Manager.OpenUI<UICaptchaPopup>(false)!;
        (popup.gateway, popup.clientID, popup.clientSecret) = (_server.Address, "id", "secret");
        var solved = 0;
        popup.closeCallback = () => solved++;
        var ok = popup.Transform.Find("Box/BtnOk")!.Owner.GetComponent<Button>()!;
        var input = popup.GetComponentInChildren<InputField>()!;
        // The key contains an ampersand, so the later requests match their answers only if it is
        // escaped as k%261.
        _server.Answers["/captcha/v1/nkey?code=0"] = """{"key":"k&1"}"""u8.ToArray();
        _server.Answers["/captcha-bin/v1/ncaptcha?key=k%261&X-NCP-APIGW-API-KEY-ID=id"] = Engine.Tests.Pictures.RedDot;
        Answer("a%20%26b", "false");
        Answer("right", "true");

        Assert.False(ok.Interactable);
        popup.OnClick_Refresh();
        popup.OnClick_Refresh();
        FramesUntil(() => ok.Interactable);
        // One request for the key and one for the picture: refreshing while the button is barred
        // adds none.
        Assert.Equal(2, _server.Requests.Count);
        Assert.Contains("X-NCP-APIGW-API-KEY: secret", _server.Requests[0]);

        input.Text = "a &b";
        Click(popup, "Box/BtnOk");
        Assert.False(ok.Interactable);
        FramesUntil(() => ok.Interactable);
        // A wrong answer costs one request, empties the field and frees the button without closing
        // the popup or fetching a new key.
        Assert.Equal(("", 0, 3), (input.Text, solved, _server.Requests.Count));

        input.Text = "right";
        Click(popup, "Box/BtnOk");
        FramesUntil(() => popup == null);
        Assert.Equal(1, solved);

        // Takes the value already escaped, as it stands in the request: "a &b" is "a%20%26b".
        void Answer(string value, string result) =>
            _server.Answers[$"/captcha/v1/nkey?code=1&key=k%261&value={value}"] = Encoding.UTF8.GetBytes($$"""{"result":{{result}}}""");
    }

    /// <summary>Never answers by itself.</summary>
    private sealed class SilentPhone : IPhone
    {
        /// <summary>
        /// Nothing is granted beforehand, so the page has to ask, and the test gives the answers.
        /// </summary>
        public PermissionStatus HasPermission(string permission) => PermissionStatus.Deny;

        public void RequestPermission(string permission, Action<PermissionStatus>? answer) { }

        public void ShowApplicationSetting() { }

        public void RequestAdvertisingIdentifier(Action<string, bool, string> answer) { }

        public void OpenKeyboard(string text, bool isPassword) { }

        public void StartCaptcha(string captchaId, int timeoutMilliseconds, string language, ICaptchaAnswer answer) { }
    }
}
