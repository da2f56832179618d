namespace Game;

public sealed class SignInWithGoogleId : Authentication
{
    /// <summary>What the dialog fails with when the player leaves it otherwise than by its own button.</summary>
    private const int LeftDialog = unchecked((int)0x80131500);

    public override AuthenticateType Type => AuthenticateType.GoogleId;

    protected override void Begin() => AskPlayer("Google Login Success", Global.FirebaseManager.SignInWithGoogleID).LeaveRunning();

    protected override bool HasGivenUp(Exception exception) => base.HasGivenUp(exception) || exception.HResult == LeftDialog;
}
