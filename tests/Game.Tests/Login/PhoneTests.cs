/*
 * Checks what the client does with a phone's answers on permissions, captcha and keyboard, and how
 * the analytics measure time. FakePhone stands in for the device: it gives prepared permission
 * answers and collects the captcha handlers, which the test then calls itself. The clock is set by
 * hand through NetworkDevice, so durations are exact.
 */
using Engine;

namespace Game.Tests.Login;

public sealed class PhoneTests : GameHost
{
    [Theory]
    [InlineData(PermissionStatus.Allow, PermissionStatus.Allow, PermissionStatus.Allow)]
    [InlineData(PermissionStatus.Deny, PermissionStatus.Deny, PermissionStatus.Allow)]
    [InlineData(PermissionStatus.DenyAndNeverAskAgain, PermissionStatus.Deny, PermissionStatus.DenyAndNeverAskAgain)]
    [InlineData(PermissionStatus.DenyAndNeverAskAgain, PermissionStatus.DenyAndNeverAskAgain, PermissionStatus.Deny)]
    public void What_was_refused_for_good_outweighs_the_rest(PermissionStatus expected, params PermissionStatus[] answers)
    {
        Global.LoginManager.Phone = new FakePhone { Permissions = answers };
        // The permissions are named "0", "1" and so on, because FakePhone reads the name as an
        // index into its answers. One refusal for good decides the result wherever it stands; a
        // plain refusal outweighs only consent.
        Assert.Equal(expected, new LoginTask_Permission([.. answers.Select((_, number) => $"{number}")]).GetPermissionStatus());
    }

    [Fact]
    public void A_captcha_that_breaks_off_begins_anew_and_a_solved_one_goes_on()
    {
        // The handlers below are called from pool threads; with this context, work posted back
        // runs on the host's main thread while frames pass.
        SynchronizationContext.SetSynchronizationContext(Host.MainThread);
        var phone = new FakePhone();
        Global.LoginManager.Phone = phone;
        var solved = 0;
        Global.CaptchaManager.StartCaptcha(() => solved++, 0);
        FramesUntil(() => phone.Captchas.Count == 1);

        Task.Run(() => phone.Captchas[0].gt4ErrorHandler("no network")).Wait();
        FramesUntil(() => phone.Captchas.Count == 2);
        // An answer of false neither solves the captcha nor may call the callback; the same
        // handler can still report success later.
        Task.Run(() => phone.Captchas[1].gt4SuccessHandler(false, "")).Wait();
        Frames(2);
        Assert.Equal(0, solved);
        Task.Run(() => phone.Captchas[1].gt4SuccessHandler(true, "")).Wait();
        FramesUntil(() => solved == 1);
    }

    [Fact]
    public void The_keyboard_writes_to_the_field_that_was_opened_last()
    {
        var (first, second) = ("", "");
        AndroidKeyboard.Instance.Open(text => first = text, "", 0);
        AndroidKeyboard.Instance.Open(text => second = text, "", 1);
        AndroidKeyboard.Instance.OnValueChange("lantern");
        Assert.Equal(("", "lantern"), (first, second));

        EngineObject.Destroy(AndroidKeyboard.Instance.Owner);
        // After its owner is destroyed, Instance must supply a usable keyboard again instead of
        // the dead one.
        Assert.Equal("AndroidKeyboard", AndroidKeyboard.Instance.Owner.Name);
    }

    [Fact]
    public void A_run_is_measured_without_its_days_and_from_the_forge_on()
    {
        var events = new List<string>();
        // Single throws if an event carries neither of the two durations, or both.
        Global.AnalyticsManager.Output = (name, values) => events.Add($"{name} {values.Single(value => value.Name is "클리어타임" or "체류시간").Value}");
        var now = new DateTime(2026, 12, 26, 8, 0, 0);
        NetworkDevice.SetNow(now);
        // An end without a start must send nothing; the expected list has no entry for it.
        Global.AnalyticsManager.SetContentEnd();
        Global.AnalyticsManager.SetContentStart(eWorldType.Dungeon, 3);
        // 26 hours and 5 seconds are one day and 02:00:05, and only the latter is reported.
        NetworkDevice.SetNow(now += new TimeSpan(26, 0, 5));
        Global.AnalyticsManager.SetContentEnd();
        Global.AnalyticsManager.SetContentStart(eWorldType.Raid, 3);
        NetworkDevice.SetNow(now += TimeSpan.FromMinutes(3));
        Global.AnalyticsManager.SmithStart();
        // The forge runs from minute 3 to minute 4 of the raid. The raid ends at minute 4 too, yet
        // reports one minute and not four, as its time counts from the start of the forge.
        NetworkDevice.SetNow(now + TimeSpan.FromMinutes(1));
        Global.AnalyticsManager.SmithEnd();
        Global.AnalyticsManager.SetContentEnd();
        Assert.Equal(["Dungeon 02:00:05", "대장간 00:01:00", "Raid 00:01:00"], events);
    }

    private sealed class FakePhone : IPhone
    {
        public PermissionStatus[] Permissions { get; init; } = [];

        public List<ICaptchaAnswer> Captchas { get; } = [];

        public PermissionStatus HasPermission(string permission) => Permissions[int.Parse(permission)];

        public void RequestPermission(string permission, Action<PermissionStatus>? answer) { }

        public void ShowApplicationSetting() { }

        public void RequestAdvertisingIdentifier(Action<string, bool, string> answer) { }

        public void OpenKeyboard(string text, bool isPassword) { }

        public void StartCaptcha(string captchaId, int timeoutMilliseconds, string language, ICaptchaAnswer answer) => Captchas.Add(answer);
    }
}
