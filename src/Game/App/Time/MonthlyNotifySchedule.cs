using UIExtension;

namespace Game;

/// <summary>The notice of a new month; it never shows by itself.</summary>
public sealed class MonthlyNotifySchedule : BaseNotificationSchedule
{
    private const string key = "NOTIFY_MONTHLY";

    public override string GetKey() => key;

    public override string GetMessage() => TextExtension.GetMessageText(15000070);

    public override string GetWidgetPath() => "";
}
