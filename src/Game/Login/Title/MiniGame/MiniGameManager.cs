using System.Collections;
using System.Numerics;
using Engine.UI;

namespace MiniGame;

/// <summary>
/// The little game of the download page: a moth flies between columns, kept up by taps. It is shown and hidden by
/// <see cref="SetOn"/> and survives scene loads until it is disposed of.
/// </summary>
public sealed partial class MiniGameManager : Component
{
    [Authored] private MiniPlayer player = null!;
    [Authored] private SceneryManager sceneryManager = null!;
    [Authored] private ColumnObjectPool objectPool = null!;
    [Authored] private UI_MiniGame uiMiniGame = null!;
    [Authored] private Camera cam = null!;
    [Authored] private float gravity = -9.81f;
    [Authored] private float jumpForce = 200;
    [Authored] private float scrollSpeed = -1.5f;
    private int totalScore;
    private bool isPlaying;

    public static MiniGameManager? Instance { get; private set; }

    /// <summary>A run is in progress.</summary>
    public bool IsPlaying => isPlaying;

    /// <summary>The game is shown.</summary>
    public bool IsOn { get; private set; }

    /// <summary>Of the columns, in units a second; negative is leftward.</summary>
    public float ScrollSpeed => scrollSpeed;

    public int TotalScore => totalScore;

    internal MiniPlayer Player => player!;

    internal ColumnObjectPool Columns => objectPool!;

    private static FlatWorld World => Host.Current.Flat;

    public static void Dispose()
    {
        if (Instance) EngineObject.Destroy(Instance.Owner);
        Instance = null;
    }

    /// <summary>Shows the game ready to start, or hides it and stops whatever was under way.</summary>
    public void SetOn(bool isOn)
    {
        IsOn = isOn;
        cam.Owner.SetActive(isOn);
        Player.Owner.SetActive(isOn);
        uiMiniGame!.Show(isOn);
        StopAllRoutines();
        if (isOn) uiMiniGame.ResetImmediate();
        else uiMiniGame.StopAllRoutines();
    }

    /// <summary>Everything stands still, the moth in its place.</summary>
    public void InitGame()
    {
        World.Gravity = Vector2.Zero;
        Columns.Init();
        Player.Initialize();
        SetColliders(false);
        isPlaying = false;
    }

    public void PlayGame()
    {
        World.Gravity = new Vector2(0, gravity);
        SetColliders(true);
        isPlaying = true;
        totalScore = 0;
        uiMiniGame!.Scored(0);
    }

    public void StopGame()
    {
        World.Gravity = Vector2.Zero;
        SetColliders(false);
        isPlaying = false;
        StartRoutine(ResetGame(0.1f));
    }

    public void PlayerJump()
    {
        if (isPlaying && !Player.IsDead) Player.Jump(jumpForce);
    }

    public void PlayerDied()
    {
        SetColliders(false);
        Player.Dead();
        StartRoutine(ResetGame(1.5f));
    }

    public void AddScored(int score)
    {
        if (!isPlaying) return;
        totalScore += score;
        uiMiniGame!.Scored(totalScore);
    }

    /// <summary>Makes the game ready for another run behind a dark picture.</summary>
    public IEnumerator ResetGame(float delay)
    {
        isPlaying = false;
        if (delay > 0.01f) yield return Wait.Seconds(delay);
        yield return uiMiniGame!.Reset(1, 0.5f);
    }

    public IEnumerator FinishGame()
    {
        yield return uiMiniGame!.FadeOut(0.3f);
        Dispose();
    }

    protected override void OnCreated()
    {
        if (Instance)
        {
            EngineObject.Destroy(Owner);
            return;
        }
        Instance = this;
        Owner.SurviveLoads();
        SetOn(false);
    }

    protected override void OnDestroyed()
    {
        if (ReferenceEquals(Instance, this)) Instance = null;
    }

    private void SetColliders(bool enabled)
    {
        sceneryManager!.SetEnableGround(enabled);
        Columns.SetEnableColumn(enabled);
    }
}
