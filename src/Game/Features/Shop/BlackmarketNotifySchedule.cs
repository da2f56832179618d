/*
 * Supplies a notification that is due on every check: CheckNotify answers true whatever list it
 * gets. Its widget path is empty.
 */
using UIExtension;

namespace Game;

/// <summary>Tells of the black market, always.</summary>
public sealed class BlackmarketNotifySchedule : BaseNotificationSchedule
{
    private const string key = "NOTIFY_BLACKMARKET";

    public override string GetKey() => key;

    public override string GetMessage() => TextExtension.GetMessageText(15000090);

    public override string GetWidgetPath() => "";

    public override bool CheckNotify(List<int> checkList) => true;
}
