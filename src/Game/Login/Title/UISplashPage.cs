using System.Collections;

namespace Game;

/// <summary>The first thing that the player sees: the maker's logo and, in Korea, the age rating.</summary>
public sealed partial class UISplashPage : UIScene, IStartupScene
{
    private const string CountryWithRating = "KR";

    [Authored] private SceneObject BrontivexSplash = null!;
    [Authored] private SceneObject GameRating = null!;
    [Authored] private float _splashDuration = 0.1f;
    [Authored] private float _ratingDuration = 0.1f;

    /// <summary>Called once when everything was shown. Whoever sets it closes the page.</summary>
    public Action? closeCallback { get; set; }

    public override void OnEnterPage(object? t)
    {
        base.OnEnterPage(t);
        StartRoutine(ShowImages());
    }

    public override void OnExitPage(string nextpagepath) => base.OnExitPage("");

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        OnEnterPage(null);
    }

    private IEnumerator ShowImages()
    {
        BrontivexSplash.Show(true);
        yield return Wait.Seconds(_splashDuration);
        if (Global.LoginManager.RegionInfo?.Name == CountryWithRating)
        {
            GameRating.Show(true);
            yield return Wait.Seconds(_ratingDuration);
        }
        closeCallback?.Invoke();
    }
}
