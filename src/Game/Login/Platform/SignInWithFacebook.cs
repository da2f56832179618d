/*
 * Gets the account's token through AskPlayer and hands it to FirebaseManager. The provider already
 * counts as succeeded before the service has judged the token.
 */
namespace Game;

public sealed class SignInWithFacebook : Authentication
{
    public override AuthenticateType Type => AuthenticateType.Facebook;

    public override string ToStringInfo() => $"  ----------------  Sign In With Facebook \n{state}\n";

    protected override void Begin() => AskPlayer("", Global.FirebaseManager.SignInWithFacebook).LeaveRunning();
}
