/*
 * Turns the outcome of a version check into a message for the player and a next step.
 * ProcessException_ClientVersion picks the text by the type of the exception; ShowErrorPopup shows
 * it in the game's popup or, before the login tasks are complete, in a system message. The step
 * runs on confirmation: some cases end the game through Leave, others just hand the exception back
 * to the caller.
 */
using UIExtension;

namespace Game;

public sealed partial class AppVerifying
{
    private const int NoService = 1006, NewVersion = 1007, OldService = 1011, PopupWithText = 9900001;

    /// <summary>True when nothing is wrong; else the player is told.</summary>
    /// <param name="msgConfirmCallback">Called when the player has read the message.</param>
    public static bool ProcessException_ClientVersion(Exception? ex, Action<Exception>? msgConfirmCallback)
    {
        switch (ex)
        {
            case null: return true;
            case NotExistClientInfoListException: ShowErrorPopup(NoService, () => Leave("")); break;
            case AppNewVersionDownloadException:
                // TrimEnd drops the line break when DownLoadURL is empty; Leave then quits without
                // showing a page.
                ShowErrorPopup($"{TextExtension.GetLgoinMessageText(NewVersion)}\n{Global.AppVerifying.DownLoadURL}".TrimEnd(), () => Leave(Global.AppVerifying.DownLoadURL));
                break;
            case OlderServiceException old:
                // Here and after a timeout the game is not left: the callback decides what
                // follows.
                ShowErrorPopup(TextExtension.GetLgoinMessageText(OldService, old.Served, Global.DataManager.GetAppVersion()), () => msgConfirmCallback?.Invoke(ex));
                break;
            case NetworkTimeoutException:
                ShowErrorPopup($"{TextExtension.GetLgoinMessageText(NoService)}{AddressOfService()}", () => msgConfirmCallback?.Invoke(ex));
                break;
            case ServerMaintenanceException: ShowErrorPopup(ex.Message, () => Leave(Global.AppVerifying._client_info?.sns_url)); break;
        }
        return false;

        void Leave(string? page)
        {
            // The caller hears of it first, because without a page Quit comes right after.
            msgConfirmCallback?.Invoke(ex);
            if (string.IsNullOrEmpty(page)) Host.Current.Quit();
            else WebPage.Show(page, static () => Host.Current.Quit());
        }
    }

    /// <summary>
    /// Gives the host, and a port that is not the default, without path or query; an address that
    /// is not absolute adds nothing to the message.
    /// </summary>
    private static string AddressOfService() =>
        Uri.TryCreate(Global.AppVerifying.ClientInfoURL, UriKind.Absolute, out var address) ? $"\n({address.Authority})" : "";

    public static void ShowErrorPopup(int loginMessageId, Action msgConfirmCallback) =>
        ShowErrorPopup(TextExtension.GetLgoinMessageText(loginMessageId), msgConfirmCallback);

    /// <summary>The popups of the tables can be used once the login has read them.</summary>
    public static void ShowErrorPopup(string errorText, Action msgConfirmCallback)
    {
        if (Global.LoginManager.loginSequence.IsTasksCompleted) Global.UIManager.OpenMsgPopup(PopupWithText, msgConfirmCallback, null, errorText);
        else SystemMessage.Show(errorText, msgConfirmCallback);
    }
}
