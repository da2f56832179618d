namespace Game;

/// <summary>Would tell of what only events sell; it never has anything to say.</summary>
public sealed class EventShopNotifySchedule : BaseNotificationSchedule
{
    public override string GetKey() => "NOTIFY_EVENTSHOP";

    public override string GetMessage() => "";

    public override string GetWidgetPath() => "Widgets/EventShopWindowWidget";
}
