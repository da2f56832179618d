/*
 * Holds input from construction to disposal and then releases the routine, if there is one. The
 * constructor does not touch isWaiting, so the routine must already be waiting.
 */
namespace Game;

/// <summary>Shows the network indicator, which keeps input back, and keeps a routine waiting, until it is disposed.</summary>
public sealed class NetworkCommunicationWidgetHelper : IDisposable
{
    private readonly bool _ControlLoadingWidget;
    private readonly RoutineOperation? _async;
    private bool _isDispose;

    public NetworkCommunicationWidgetHelper(bool ControlLoadingWidget, RoutineOperation? async)
    {
        (_ControlLoadingWidget, _async) = (ControlLoadingWidget, async);
        if (ControlLoadingWidget) Global.UIManager.HoldInput(this);
    }

    public void Dispose()
    {
        // A second call must not let go of input again or wake the routine twice.
        if (_isDispose) return;
        _isDispose = true;
        try
        {
            if (_ControlLoadingWidget) Global.UIManager.LetGoOfInput(this);
        }
        catch (Exception exception)
        {
            // An error here is only logged, and the routine is released in either case.
            Log.Info(exception.ToString());
        }
        finally
        {
            if (_async != null) _async.isWaiting = false;
        }
    }
}
