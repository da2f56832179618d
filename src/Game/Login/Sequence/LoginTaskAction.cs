namespace Game;

/// <summary>A step that only runs a callback.</summary>
public sealed class LoginTaskAction(LoginSequence sequenceType, Action? action) : LoginTask
{
    public override LoginSequence sequence => sequenceType;

    public override void Run()
    {
        status = LoginTaskStatus.Succeeded;
        nextSequence = LoginSequence.None;
        action?.Invoke();
    }
}
