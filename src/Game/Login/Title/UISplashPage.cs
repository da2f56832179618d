using System.Collections;
using Engine.UI;
using TBL.LoginMessageTable;

namespace Game;

/// <summary>The first thing that the player sees: the maker's logo and, in Korea, the age rating.</summary>
public sealed partial class UISplashPage : UIScene, IStartupScene
{
    private const string CountryWithRating = "KR";
    private const int FirstRatingText = 2190;

    [Authored] private SceneObject BrontivexSplash = null!;
    [Authored] private SceneObject GameRating = null!;

    /// <summary>What the rating says, from <see cref="FirstRatingText"/> on.</summary>
    [Authored] private TextGraphic[] _ratingTexts = [];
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
        if (Global.LoginManager.NoticeRegion?.Name == CountryWithRating)
        {
            WriteRating();
            GameRating.Show(true);
            yield return Wait.Seconds(_ratingDuration);
        }
        closeCallback?.Invoke();
    }

    /// <summary>In the player's language, which no other text before this one needs.</summary>
    private void WriteRating()
    {
        Global.DataManager.ReadLoginMessageTable();
        foreach (var (index, label) in _ratingTexts.Index())
            if (LoginMessage.Map_.TryGetValue(FirstRatingText + index, out var row)) label.Text = row.Text;
    }
}
