/*
 * Drives one slider and its labels through two phases: OnStartDownloadAssetBundle opens the
 * download, then LoadAssetBundleStart reuses the slider from 0 for opening the bundles. Callers
 * report progress as a share, which goes to the slider unchanged. Everything stays hidden from
 * creation until a phase starts.
 */
using Engine.UI;
using TBL.LoginMessageTable;
using UIExtension;

namespace Game;

/// <summary>Shows on the download page how far bundles are downloaded and opened.</summary>
public sealed partial class AssetBundleLoadingWidget : Component
{
    private const int LoadingText = 1014;
    private const int FailureMessage = 1005;
    private const int DownloadMessage = 1025;

    [Authored] private Label mainText = null!;
    [Authored] private Slider slider_counting = null!;
    [Authored] private Label text_fileCount = null!;
    [Authored] private Label text_downloadMessage = null!;
    private bool _hideprogress;

    public void OnStartDownloadAssetBundle()
    {
        SetVisibleSlider_Count(true);
        // The ID 0 is not looked up, because a hidden text is not written.
        SetMainText(false, 0);
        HideProgress(false);
    }

    public void SetVisibleSlider_Count(bool visible)
    {
        slider_counting.Show(visible);
        text_fileCount.Show(visible);
        text_downloadMessage.Show(visible);
    }

    public void HideProgress(bool hideprogress)
    {
        _hideprogress = hideprogress;
        // Acts only when the slider's state contradicts the wish. A call with false during the
        // opening phase therefore leaves the two labels hidden, since the slider is already seen.
        if (slider_counting && slider_counting.Owner.ActiveSelf == _hideprogress) SetVisibleSlider_Count(!_hideprogress);
    }

    /// <summary>Shows a text that is known before the tables are.</summary>
    public void SetMainText(bool isVisible, int messageID)
    {
        mainText.Show(isVisible);
        // An ID without a row empties the label; hiding it keeps the old text.
        if (isVisible) Write(mainText, LoginMessage.Map_.TryGetValue(messageID, out var row) ? row.Text : "");
    }

    public void OnProgressDownloadAssetBundle(AssetbundleDownloadProgress downloadProgress)
    {
        SetLoadAssetBundleProgress(downloadProgress.Share);
        // The share is a fraction: file 3 of 12 at 0.256 reads "3 / 12 (25.6%)".
        Write(text_fileCount, $"{downloadProgress._fileIndex} / {downloadProgress._fileCount} ({downloadProgress.Share * 100:F1}%)");
    }

    public void LoadAssetBundleStart()
    {
        SetMainText(true, LoadingText);
        text_fileCount.Show(false);
        text_downloadMessage.Show(false);
        slider_counting.Show(true);
        SetLoadAssetBundleProgress(0);
    }

    public void SetLoadAssetBundleProgress(float progress)
    {
        slider_counting.Value = progress;
    }

    /// <summary>Without its content the program can only quit.</summary>
    public void ShowPatchError() => SystemMessage.Show(TextExtension.GetMessageText(FailureMessage), GiveUp);

    protected override void OnCreated()
    {
        SetLoadAssetBundleProgress(0);
        SetVisibleSlider_Count(false);
        Write(text_fileCount, "");
        // Written only here; later phases just show or hide this label.
        Write(text_downloadMessage, TextExtension.GetMessageText(DownloadMessage));
        Write(mainText, "");
        mainText.Show(false);
    }

    /// <summary>
    /// Handed to the message by ShowPatchError; it clears the progress display before quitting.
    /// </summary>
    private void GiveUp()
    {
        SetVisibleSlider_Count(false);
        SetMainText(false, LoadingText);
        Host.Current.Quit();
    }

    private static void Write(Label? label, string text)
    {
        if (label) label.Text = text;
    }
}
