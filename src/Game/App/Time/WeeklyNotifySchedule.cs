using UIExtension;

namespace Game;

/// <summary>The notice of a new week; it never shows by itself.</summary>
public sealed class WeeklyNotifySchedule : BaseNotificationSchedule
{
    private const string key = "NOTIFY_WEEKLY";

    public override string GetKey() => key;

    public override string GetMessage() => TextExtension.GetMessageText(15000060);

    public override string GetWidgetPath() => "";
}
