namespace Game;

/// <summary>A step of the login. It sets its status when it is done, at once or in a later frame.</summary>
public abstract class LoginTask
{
    public LoginTaskStatus status { get; set; }

    /// <summary>The step to go on with, none for the next one of the list.</summary>
    public LoginSequence nextSequence { get; set; } = LoginSequence.None;

    public abstract LoginSequence sequence { get; }

    public virtual void Run()
    {
        status = LoginTaskStatus.Running;
        nextSequence = LoginSequence.None;
    }
}
