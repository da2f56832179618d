namespace Game;

/// <summary>Asks whether this version may play. A service that does not answer, or is the older one, is asked again when the player wants it.</summary>
public sealed class LoginTask_CheckClientVersion : LoginTask
{
    public override LoginSequence sequence => LoginSequence.CheckVersion;

    public override void Run()
    {
        base.Run();
        Global.StartRoutine(Global.AppVerifying.OnCheckClientVersion(OnTaskResult));
    }

    private void OnTaskResult(Exception? ex)
    {
        if (AppVerifying.ProcessException_ClientVersion(ex, ProcessErrorException)) status = LoginTaskStatus.Succeeded;
    }

    private void ProcessErrorException(Exception ex) =>
        status = ex is NetworkTimeoutException or OlderServiceException ? LoginTaskStatus.Retry : LoginTaskStatus.Failed;
}
