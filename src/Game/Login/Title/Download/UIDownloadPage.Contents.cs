/*
 * Switches the download page between films and the mini game. SetContentsGroup ties each button to
 * the first row of its kind in the player's language, then clicks the story button itself. A click
 * leads to ShowVideo or ShowMiniGame, which stop whatever the other one had running;
 * CurContentsType remembers the choice and makes a second click on the same button do nothing.
 */
using System.Collections;
using Engine.UI;
using MiniGame;
using TBL.LoginMessageTable;

namespace Game;

public sealed partial class UIDownloadPage
{
    [Authored] private VideoPlayer videoPlayer = null!;
    [Authored] private RawImage videoImage = null!;
    [Authored] private QXButton buttonScenario = null!;
    [Authored] private QXButton buttonBattle = null!;
    [Authored] private QXButton buttonMiniGame = null!;
    [Authored] private SceneObject objBackGroundPanel = null!;
    private RenderTexture? renderTexture;

    /// <summary>
    /// Starts as _NONE, which no button stands for, so the first choice is never taken for a
    /// repeated one.
    /// </summary>
    public ContentsType CurContentsType { get; private set; } = ContentsType._NONE;

    /// <summary>Offers what there is in the player's language, and begins with the story.</summary>
    public void SetContentsGroup()
    {
        videoPlayer.Volume = VideoPicture.MusicVolume;
        var language = (int)Global.DataManager.Language;
        var rows = UpdatePageMovieClip.Array_.Where(row => row.National == language).ToList();
        SetContents(ContentsType._SCENARIO, buttonScenario, rows);
        SetContents(ContentsType._BATTLE, buttonBattle, rows);
        // The battle button is wired like the others and then hidden at once, whether or not it
        // has a row.
        buttonBattle.Show(false);
        SetContents(ContentsType._MINI_GAME, buttonMiniGame, rows);
        if (buttonScenario == null) return;
        buttonScenario.OnClick.Invoke();
        buttonScenario.GetComponent<ClickTargetActive>()?.Active();
    }

    public void SetContents(ContentsType contentsType, QXButton? button, List<UpdatePageMovieClip> dataList)
    {
        // The mini game needs a row too, although that row only supplies the label; without one
        // the button keeps the handler and text it had.
        if (button == null || dataList.Find(row => row.MovieType == (int)contentsType) is not { } data) return;
        if (button.GetComponentInChildren<TextGraphic>() is { } label && LoginMessage.Map_.TryGetValue(data.ButtonText, out var text))
            label.Text = text.Text;
        StopAllRoutines();
        button.OnClick.Set(contentsType == ContentsType._MINI_GAME ? ShowMiniGame : () => ShowVideo(contentsType, data));
    }

    public IEnumerator PlayVideo(string url)
    {
        if (videoPlayer == null) yield break;
        videoImage.Show(false);
        // Made for the first film, in the size of Rect, and used again for later ones as long as
        // it is there.
        if (renderTexture == null) renderTexture = VideoPicture.Connect(videoPlayer, videoImage, (int)Rect.Width, (int)Rect.Height, VideoFit.Width);
        videoPlayer.Stop();
        // The game brings some films along; all others come from the web.
        if (videoPlayer.Address != url) (videoPlayer.Address, videoPlayer.Clip) = (url, Assets.Load<VideoClip>(url));
        videoPlayer.Prepare();
        // Prepared means that its first picture is in the texture already, so no older one can show.
        while (!videoPlayer.IsPrepared) yield return null;
        videoPlayer.Play();
        videoImage.Show(true);
    }

    private void ShowVideo(ContentsType type, UpdatePageMovieClip data)
    {
        if (CurContentsType == type) return;
        CurContentsType = type;
        MiniGameManager.Instance.Live()?.SetOn(false);
        videoPlayer.Show(true);
        objBackGroundPanel.Show(true);
        // Ends a PlayVideo that may still be waiting for its film; otherwise it would go on beside
        // the new one and both would steer the same player.
        StopAllRoutines();
        StartRoutine(PlayVideo(Choose(data)));
    }

    /// <summary>Empty when the row names no film.</summary>
    private static string Choose(UpdatePageMovieClip data)
    {
        // Blank entries go before the choice, so a draw cannot hit one. Of "a", "" and "b" two
        // remain: a row with isRandomPlay draws one of them, any other takes "a".
        var addresses = Array.FindAll(data.ClipURL, static address => !string.IsNullOrEmpty(address));
        return addresses.Length == 0 ? "" : addresses[data.isRandomPlay ? Dice.Range(0, addresses.Length) : 0];
    }

    private void ShowMiniGame()
    {
        if (CurContentsType == ContentsType._MINI_GAME) return;
        CurContentsType = ContentsType._MINI_GAME;
        StopAllRoutines();
        // The player has to stop before its texture is released, since it draws into it.
        videoPlayer.Stop();
        ReleaseTexture();
        videoPlayer.Show(false);
        videoImage.Show(false);
        objBackGroundPanel.Show(false);
        MiniGameManager.Instance.Live()?.SetOn(true);
    }

    private void ReleaseTexture() => VideoPicture.Release(ref renderTexture, videoPlayer, videoImage);
}
