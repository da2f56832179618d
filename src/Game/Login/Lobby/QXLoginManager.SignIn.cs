/*
 * Signs the player in through FirebaseManager and hands the resulting token on as a FirebaseAuth.
 * The wait polls the session until it reports an end, then TakeOutcome decides which waiting
 * caller may go on.
 */
using OutGame;

namespace Game;

public sealed partial class QXLoginManager
{
    private static readonly TimeSpan s_signInPoll = TimeSpan.FromSeconds(0.1);

    /// <summary>Two buttons may wait for one sign-in; the first takes its outcome.</summary>
    private bool _isAuthenticateFinished;

    /// <summary>Signs in with an account of another company, unless somebody is signed in already.</summary>
    public async Task<(eLoginResult Result, AuthBase? Auth)> GetLogInAuthWithExternalProvider(AuthenticateType authenticateType)
    {
        var session = Global.FirebaseManager;
        if (!session.IsAuthenticated())
        {
            if (!session.CreateExternalProvider(authenticateType)) return (eLoginResult.CreateExternalProviderFailed, null);
            // Cleared before SignIn starts, or the outcome of an earlier attempt would make this
            // one look taken.
            _isAuthenticateFinished = false;
            if (!session.SignIn()) return (eLoginResult.AlreadySignIn, null);
            do await Task.Delay(s_signInPoll);
            while (!session.isAuthenticateFinished());
            if (TakeOutcome(session, authenticateType) is var outcome and not eLoginResult.Success) return (outcome, null);
        }
        return (eLoginResult.Success, new FirebaseAuth { IdToken = session.GetToken() });
    }

    private eLoginResult TakeOutcome(FirebaseManager session, AuthenticateType asked)
    {
        // Checked before the flag is touched: a wait for the kind the player has given up leaves
        // the outcome to the wait for the new kind.
        if (session.GetAuthenticateType() != asked) return eLoginResult.OtherAuthenticateInProgress;
        if (_isAuthenticateFinished) return eLoginResult.AlreadyAuthenticateFinished;
        // With two waits on one session, the first to get here sets the flag and goes on with the
        // real outcome; the second returns AlreadyAuthenticateFinished, so the lobby isn't entered
        // twice.
        _isAuthenticateFinished = true;
        var outcome = session.IsAuthenticateSuccess() ? eLoginResult.Success
            : session.IsSignInCanceled() ? eLoginResult.SignInCanceled
            : eLoginResult.AuthenticateFailed;
        Log.Info(outcome switch
        {
            eLoginResult.Success => "authenticate success",
            eLoginResult.SignInCanceled => "authenticate canceled",
            _ => "authenticate fail",
        });
        return outcome;
    }
}
