using System.Collections;

namespace Game;

/// <summary>The first thing that the player sees.</summary>
public partial class UISplashPage : UIScene, IStartupScene
{
    /// <summary>Called once when everything was shown.</summary>
    public Action? closeCallback { get; set; }

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        StartRoutine(Finish());
    }

    private IEnumerator Finish()
    {
        yield return null;
        closeCallback?.Invoke();
    }
}
