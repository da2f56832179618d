/*
 * Turns the device's messages to the opposite of what Platform.RegistersForMessages says, and
 * tells the player when that fails.
 */
namespace Game;

public sealed partial class FirebaseManager
{
    private const int DidNotWork = 1204000;

    /// <summary>Switches the messages to the player's device on or off; the service keeps the choice.</summary>
    public void ChangePushOption() => SwitchMessages().LeaveRunning();

    private async Task SwitchMessages()
    {
        // Disposed on each way out, the early return after a failure included.
        using var indicator = new NetworkCommunicationWidgetHelper(true, null);
        var isOn = Platform.RegistersForMessages;
        try
        {
            await (isOn ? Platform.UnregisterFromMessages() : Platform.RegisterForMessages());
        }
        catch (Exception exception)
        {
            Log.Info($"The device's messages were not switched: {exception.Message}");
            Global.UIManager.OpenMsgPopup(DidNotWork);
            return;
        }
        // Written only after the service agreed, so a failure leaves the old choice. The event
        // comes last, so its listeners read the new value.
        Platform.RegistersForMessages = !isOn;
        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.ChangePushOption);
    }
}
