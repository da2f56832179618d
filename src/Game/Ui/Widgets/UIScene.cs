namespace Game;

/// <summary>A screen that fills the window and has its place in the history.</summary>
public abstract partial class UIScene : UIWidget
{
    /// <summary>Keeps the world visible behind this screen when it is the first of the history.</summary>
    public bool IsAllowWorldMainCamera;

    /// <summary>What is shown when the page is entered.</summary>
    [Waiting("Pages show themselves whole.")]
    public SceneObject? MainContents;

    public SceneObject? BgmSoundObject;

    [Authored] protected UIHeader? _uiHeader;

    /// <summary>Hides the page over the world when this screen is the first of the history.</summary>
    [Authored] protected bool _hudForceHide = true;

    /// <summary>The screen's bar with its title and currencies, if it has one.</summary>
    public UIHeader? Header => _uiHeader.Live();

    internal bool HidesHud => _hudForceHide;

    public override void InitializeWidget()
    {
        base.InitializeWidget();
        PlayBGM();
        Header?.SetHeaderInfo(GetType().Name);
    }

    /// <summary>Makes the screen's own music the current one, if it has any.</summary>
    public void PlayBGM() => BgmSound.PlayBGM(BgmSoundObject);

    /// <summary>The music comes back too, unless there is silence.</summary>
    public override void RestoreFromForceHidden()
    {
        base.RestoreFromForceHidden();
        if (BgmSound.Instance) PlayBGM();
    }

    /// <summary>The routines of a screen run on.</summary>
    public override void OnRemoveSelf() { }

    public virtual void OnEnterPage(object? t)
    {
        MainContents.Show(true);
        Owner.SetActive(true);
    }

    public virtual void OnExitPage(string nextpagepath)
    {
        StopAllRoutines();
        Owner.SetActive(false);
    }

    public virtual void BackPage() { }

    /// <summary>Opens a tab of the screen, as links do; the base only starts the tab's tutorial.</summary>
    public virtual void SetTab(int index) => ContentsTutorialManager.StartTutoral(GetType().Name, index);

    public virtual void SetDivisionDataSheet(string sheetName) { }

    public void OnFinalizePage() { }
}
