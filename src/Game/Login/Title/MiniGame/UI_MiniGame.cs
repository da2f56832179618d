/*
 * Turns clicks, taps and the space key into calls to MiniGameManager and shows its score. Play
 * begins a run; a stop or a death makes the manager wait a moment and then run Reset here, which
 * darkens the picture, puts everything back and offers the start button again. ResetImmediate does
 * the same without fading when the game is shown. backImage is fetched in OnCreated, which has to
 * come before any of these.
 */
using System.Collections;
using System.Globalization;
using Engine.UI;
using TBL.LoginMessageTable;

namespace MiniGame;

/// <summary>Score, buttons and the area that is tapped, which also darkens the game between two runs.</summary>
public sealed partial class UI_MiniGame : UIComponent, IPointerDown
{
    private const int ScoreText = 2265;

    private static readonly Color s_shade = new(0, 0, 0, 0.3f);

    [Authored] private TextGraphic scoreText = null!;
    [Authored] private Button start = null!;
    [Authored] private Button stop = null!;
    [Authored] private Camera cam = null!;
    private Image backImage = null!;

    private static MiniGameManager Game => MiniGameManager.Instance!;

    public void OnClickStart()
    {
        if (!Game.IsPlaying) Play();
    }

    public void OnClickStop()
    {
        // The stop button may still be there after a death; without the check a press would start
        // a second reset beside the first.
        if (Game.IsPlaying) Stop();
    }

    /// <summary>The moth flaps when the finger goes down; a game that waits for its release feels late.</summary>
    public void OnPointerDown(PointerEvent pointer) => Game.PlayerJump();

    public void Play()
    {
        Game.PlayGame();
        backImage.Color = Color.Clear;
        start!.Owner.SetActive(false);
        stop!.Owner.SetActive(true);
    }

    public void Stop()
    {
        Game.StopGame();
        // The start button stays hidden until Reset has finished, so no run can begin while the
        // picture is dark.
        stop!.Owner.SetActive(false);
    }

    /// <summary>
    /// Without a row for the text, 300 points read "Score: 300".
    /// </summary>
    public void Scored(int score) => scoreText!.Text = LoginMessage.Map_.TryGetValue(ScoreText, out var row) ? string.Format(CultureInfo.InvariantCulture, row.Text, score) : $"Score: {score}";

    /// <summary>Ready for a run at once.</summary>
    public void ResetImmediate()
    {
        StopAllRoutines();
        Game.InitGame();
        Game.Columns.ResetColumnPosition();
        backImage.Color = s_shade;
        start!.Owner.SetActive(true);
    }

    /// <summary>Ready for a run, prepared in the dark.</summary>
    public IEnumerator Reset(float fadeOut, float fadeIn)
    {
        yield return FadeOut(fadeOut);
        // Columns and moth jump to their places only now, when the picture is black and nobody
        // sees it.
        Game.Columns.ResetColumnPosition();
        Game.InitGame();
        yield return Wait.Seconds(0.3f);
        yield return FadeIn(fadeIn);
        start!.Owner.SetActive(true);
    }

    public IEnumerator FadeIn(float seconds) => Fade(s_shade, seconds);

    public IEnumerator FadeOut(float seconds) => Fade(Color.Black, seconds);

    internal void Show(bool shown)
    {
        Owner.SetActive(shown);
        cam.Owner.SetActive(shown);
    }

    protected override void OnCreated()
    {
        backImage = GetComponent<Image>()!;
        start!.OnClick.Set(OnClickStart);
        stop!.OnClick.Set(OnClickStop);
    }

    protected override void OnFrame()
    {
        if (!Input.WentDown(Key.Space)) return;
        // The visible start button tells whether a run may begin. During a reset it is hidden, and
        // PlayerJump then does nothing because no run is on.
        if (start!.Owner.Active) OnClickStart();
        else Game.PlayerJump();
    }

    private IEnumerator Fade(Color to, float seconds)
    {
        // Starting from the present colour lets a fade follow an interrupted one without a jump.
        var from = backImage.Color;
        for (var time = 0f; time <= seconds; time += Clock.Delta)
        {
            backImage.Color = Color.Lerp(from, to, time / seconds);
            yield return null;
        }
        // Frames seldom meet the end exactly, so the loop may stop a little short of the target.
        backImage.Color = to;
    }
}
